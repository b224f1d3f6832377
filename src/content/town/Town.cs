using System.Numerics;
using Platform;

namespace Content;

/// <summary>The club's map as a model in the low sun: a slab of woodland with two roads, and a plot for each building.</summary>
internal static class Town
{
    public static readonly Colour Tarmac = Colour.Hex("#39445C"), Paving = Colour.Hex("#66738F"), Concrete =
        Colour.Hex("#B4C0D6");
    public static readonly Colour Lamplight = Colour.Hex("#FFE3A3"), Chalk = Colour.Hex("#F3F6FB");

    /// <summary>In the order of the game's facility areas, after the overview.</summary>
    public static readonly (string Name, Rect Area)[] Plots =
    [
        ("Training", Rect.Between(108, -78, 154, 54)), ("Stadium", Rect.Between(-94, -76, 93, 87)),
        ("Clans", Rect.Between(108, 56, 154, 86)), ("Tactics", Rect.Between(-84, 99, -28, 127)),
        ("Exchange", Rect.Between(-4, 99, 56, 127)), ("Shop", Rect.Between(84, 99, 124, 127)),
    ];

    private static readonly Rect land = Rect.Between(-104, -82, 156, 130);
    private static readonly Rect road = Rect.Between(land.X, 87.5f, land.Right, 97.5f), drive =
        Rect.Between(94, land.Y, 104, road.Y);

    // A car goes on to the next node, or to the next of one of the branches. It comes in at the first three.
    private static readonly (float X, float Y, int Next, int[] Branches)[] lanes =
    [
        (-101, 95, 3, []), (153, 90, 5, []), (96.5f, -79, 7, []),
        (92, 95, 4, [8]), (153, 95, -1, []),
        (108, 90, 6, [8]), (-101, 90, -1, []),
        (96.5f, 86, -1, [11, 13]),
        (101.5f, 90, 9, []), (101.5f, 82, 10, []), (101.5f, -79, -1, []),
        (96.5f, 90, 12, []), (88, 90, 6, []),
        (96.5f, 95, 14, []), (106, 95, 4, []),
    ];

    public static void Register()
    {
        Resources.Register<SceneObject>("ClubMap/Town", Make);
        Resources.Register<SceneObject>("ClubMap/Car", Car);
        Resources.Register<Material>("ClubMap/DaySky", TownSky.Day);
        Resources.Register<Material>("ClubMap/NightSky", TownSky.Night);
        Resources.Register<SceneObject>("Drill/Stage", DrillStage.Make);
        Resources.Register<SceneObject>("ClubMap/Scaffold", Scaffold);
        Resources.Register<Func<string, int, SceneObject>>("ClubMap/Facility", static () => Facility.Make);
        Resources.Register<(Vector3 At, int Next, int[] Branches)[]>("ClubMap/Lanes", static () =>
            [.. lanes.Select(static node => (Modeller.InScene(new(node.X, node.Y, 0.1f)), node.Next, node.Branches))]);
    }

    /// <summary>Trees have their places for good, and give way where something is built.</summary>
    public static SceneObject Wood(Predicate<Vector2> isHere, List<Rect> builtOn)
    {
        var (wood, places) = (new Modeller(), new Random(11));
        for (int i = 0; i < 520; i++)
        {
            Vector2 at = Somewhere(land.Grow(-4), places);
            float size = 2.6f + 2.2f * places.NextSingle();
            Colour leaves = Colour.Lerp(Colour.Hex("#2E8B63"), Colour.Hex("#7CC157"), places.NextSingle());
            if (!isHere(at) || builtOn.Exists(area => area.Grow(size).Contains(at)))
                continue;

            wood.Bar(new(at, 0), new(at, size), Colour.Hex("#4A3A30"), 0.9f);
            wood.Ball(new(at, size * 1.7f), size, leaves);
        }

        return wood.Build("Trees");
    }

    public static Vector2 Somewhere(Rect area, Random chance) =>
        area.Position + area.Size * new Vector2(chance.NextSingle(), chance.NextSingle());

    /// <summary>Its nose points north.</summary>
    public static void AddCar(Modeller model, Vector2 at, Colour paint)
    {
        model.Block(new Rect(at.X - 1.4f, at.Y - 3, 2.8f, 6), 0.2f, 1.4f, paint);
        model.Block(new Rect(at.X - 1.25f, at.Y - 1.3f, 2.5f, 3.2f), 1.4f, 2.2f, Look.Line);
        model.Block(new Rect(at.X - 1.25f, at.Y - 1.1f, 2.5f, 2.8f), 2.2f, 2.4f, paint);
        model.Light(Lamplight, at + new Vector2(-1.2f, -3.05f), at + new Vector2(1.2f, -3.05f), 0.7f, 1.2f);
        model.Light(Look.Bad, at + new Vector2(-1.2f, 3.05f), at + new Vector2(1.2f, 3.05f), 0.8f, 1.2f);
    }

    private static SceneObject Make()
    {
        var town = new SceneObject("Map");
        town.AddChild(Land());
        town.AddChild(Wood(static at => !Plots.Any(plot => plot.Area.Contains(at)), [road, drive]));
        town.AddChild(new SceneObject("Vehicles"));
        town.AddChild(new SceneObject("DaytimeLighting")).Add(Light("#FFE6BD", 1.45f, "#5C7FC4", 0.8f));
        town.AddChild(new SceneObject("NighttimeLighting")).Add(Light("#9DB8FF", 0.35f, "#31467F", 0.5f));

        SceneObject facilities = town.AddChild(new SceneObject("Facilities"));
        foreach ((string name, Rect area) in Plots.Prepend(("Overview", land)))
        {
            SceneObject plot = facilities.AddChild(new SceneObject($"{name}Area"));
            Vector3 middle = Modeller.InScene(new(area.Centre, 0));
            plot.AddChild(new SceneObject("PrefabLocation"));
            plot.AddChild(new SceneObject("UpgradePosition") { LocalPosition = middle });
            plot.AddChild(new SceneObject("CameraPosition") { LocalPosition = middle + new Vector3(22.4f, 29, -34) })
                .LookAt(middle, Vector3.UnitY);
        }

        town.AddChild(new SceneObject("Map_Camera")).Add(new Camera { FlatSize = 29, Far = 120, Ground = CameraGround.Colour });
        return town;
    }

    private static Daylight Light(string sun, float sunStrength, string sky, float skyStrength) => new()
    {
        TowardsSun = Vector3.Normalize(new Vector3(-0.6f, 0.6f, -0.52f)), Sun = Colour.Hex(sun), SunStrength = sunStrength,
        SkyTop = Colour.Hex(sky), Horizon = Colour.Lerp(Colour.Hex(sky), Colour.White, skyStrength - 0.4f),
        SkyStrength = skyStrength,
        Bounce = Colour.Hex("#55648A"), ShadowReach = 36,
    };

    /// <summary>Four parts: earth, grass, roads, and what stands beside them.</summary>
    private static SceneObject Land()
    {
        var model = new Modeller();
        model.Block(land, -9, -2, Colour.Hex("#46557A"));
        model.NextPart();
        model.Block(land, -2, 0, Colour.Hex("#2F7650"));
        model.NextPart();
        model.Patch(road, Tarmac, 1);
        model.Patch(drive, Tarmac, 1);
        for (float x = road.X + 4; x < road.Right - 6; x += 12)
            model.Patch(new Rect(x, road.Centre.Y - 0.25f, 5, 0.5f), Concrete, 2);
        for (float y = drive.Y + 4; y < drive.Bottom - 6; y += 12)
            model.Patch(new Rect(drive.Centre.X - 0.25f, y, 0.5f, 5), Concrete, 2);
        model.NextPart();
        for (float x = road.X + 16; x < road.Right; x += 38)
        {
            var at = new Vector2(x, road.Bottom + 0.8f);
            model.Bar(new(at, 0), new(at, 8), Concrete, 0.5f);
            model.Light(Lamplight, at - Vector2.UnitX, at + Vector2.UnitX, 7.6f, 8.6f);
        }

        return model.Build("Land", [.. ((string[])["Earth", "Grass", "Roads", "Buildings"]).Select(Modeller.Material)]);
    }

    private static SceneObject Car()
    {
        var model = new Modeller();
        AddCar(model, Vector2.Zero, Modeller.Own);
        return model.Build("Car");
    }

    /// <summary>One bay. It is made lying down and stood up by its own rotation, as those who place it expect.</summary>
    private static SceneObject Scaffold()
    {
        const float Wide = 8, High = 5, Deep = 1.4f;
        var model = new Modeller();
        model.Block(new Rect(-Wide / 2, -High, 0.35f, High), -0.2f, 0.2f, Concrete);
        model.Block(new Rect(-Wide / 2, -High, Wide, 0.3f), -Deep / 2, Deep / 2, Colour.Hex("#D9A04A"));
        model.Face(Concrete, new(-Wide / 2, 0, 0), new(-Wide / 2 + 0.4f, 0, 0), new(Wide / 2, -High, 0),
            new(Wide / 2 - 0.4f, -High, 0));
        SceneObject bay = model.Build("Scaffold");
        bay.LocalEulerDegrees = new Vector3(-90, 0, 0);
        return bay;
    }
}
