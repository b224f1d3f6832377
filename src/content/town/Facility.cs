using System.Numerics;
using Platform;
using static Content.Town;

namespace Content;

/// <summary>What stands on one plot of the club's map at one level, with the site on which it is built.</summary>
internal sealed partial class Facility
{
    private const float Storey = 4.6f;

    private readonly Modeller model = new(), site = new(), cranes = new(), floodlight = new();
    private readonly List<Rect> builtOn = [];
    private readonly List<(Rect Area, Colour Colour, int Layer)> ground = [];
    private readonly Random chance = new(7);
    private readonly int level;
    private float height = 4;

    private Facility(int level) => this.level = level;

    /// <summary>The model comes first; its second material is its ground.</summary>
    public static SceneObject Make(string area, int level)
    {
        var facility = new Facility(level);
        Rect plot = Array.Find(Plots, one => one.Name == area).Area;
        facility.Add(area, plot);
        facility.model.NextPart();
        foreach ((Rect patch, Colour colour, int layer) in facility.ground)
            facility.model.Patch(patch, colour, layer);

        bool isStadium = area == "Stadium";
        Material walls = Modeller.Material(isStadium ? $"Stadium Level {level} (Instance)" : "Training_Buildings (Instance)");
        var root = new SceneObject(area);
        root.AddChild(facility.model.Build(
            "Model", walls.Set("_Height", facility.height * Modeller.Scale),
            Modeller.Material(isStadium ? "Vorn_Mat_Pitch (Instance)" : "Ground")));
        root.AddChild(Wood(at => plot.Contains(at), facility.builtOn));
        SceneObject construction = root.AddChild(new SceneObject("Construction"));
        construction.AddChild(facility.site.Build("Scaffolding"));
        if (!isStadium)
            return root;

        construction.AddChild(facility.cranes.Build("Cranes"));
        root.AddChild(facility.floodlight.Build("StadiumLight", Modeller.Material("Floodlight").Set("_EMISSION", 1)));
        return root;
    }

    private void Add(string area, Rect plot)
    {
        switch (area)
        {
            case "Stadium":
                AddStadium(new StadiumPlan(level));
                break;
            case "Training":
                AddTrainingPitch(new Rect(111, 6, 38, 46));
                if (level >= 5)
                    AddTrainingPitch(new Rect(111, -46, 38, 46));
                AddHouse(new Rect(113, level >= 5 ? -72 : -18, 10 + 2.6f * level, 16), 1 + level / 4, Colour.Hex("#9FC4D6"));
                break;
            case "Annex":
                AddHouse(new Rect(112 + (level - 1) % 2 * 22, 32 - (level - 1) / 2 * 25, 15, 16), 1 + level / 3, Concrete);
                break;
            case "Clans":
                AddHouse(new Rect(112, 62, 13 + 2.4f * level, 18), 1 + level / 3, Colour.Hex("#D9B79A"));
                break;
            case "Tactics":
                var school = new Rect(plot.X + 6, 105, 14 + 3 * level, 16);
                AddHouse(school, 1 + level / 5, Concrete);
                model.Ball(new(school.Centre, height), 3.5f + 0.25f * level, Chalk);
                height += 6;
                break;
            case "Exchange":
                AddHouse(new Rect(plot.X + 6, 105, 12 + 3.4f * level, 16), 1 + level / 4, Colour.Hex("#8FA6DB"));
                break;
            default:
                AddShop(new Rect(plot.X + 8, 104, 24, 13));
                break;
        }
    }

    private void AddHouse(Rect area, int storeys, Colour walls)
    {
        float top = storeys * Storey + 1;
        height = top + 3;
        builtOn.Add(area.Grow(3));
        ground.Add((area.Grow(3), Paving, 1));
        model.Block(area, 0, top, walls);
        model.Block(area.Grow(0.6f), top, top + 1, Modeller.Own);
        model.Block(area.Grow(-0.6f), top + 1, top + 1.1f, Paving);
        model.Block(new Rect(area.X + 2, area.Y + 3, 3.5f, 3), top + 1, top + 2.6f, Concrete);
        for (float z = 1.4f; z < top - 2; z += Storey)
        {
            for (float x = area.X + 1.5f; x < area.Right - 3; x += 4)
                model.Light(Window(), new(x, area.Bottom + 0.1f), new(x + 2.4f, area.Bottom + 0.1f), z, z + 2.2f);
            for (float y = area.Y + 1.8f; y < area.Bottom - 3; y += 4)
                model.Light(Window(), new(area.Right + 0.1f, y), new(area.Right + 0.1f, y + 2.4f), z, z + 2.2f);
        }

        MarkSite(area.Grow(0.8f), top);
    }

    private void AddShop(Rect area)
    {
        const float Stripe = 2;
        AddHouse(area, 1, Chalk);
        for (int i = 0; i < area.Width / Stripe; i++)
        {
            float x = area.X + i * Stripe;
            model.Face(
                i % 2 == 0 ? Modeller.Own : Chalk, new(x, area.Bottom, 5.2f), new(x + Stripe, area.Bottom, 5.2f),
                new(x + Stripe, area.Bottom + 3, 3.9f), new(x, area.Bottom + 3, 3.9f));
        }
    }

    private void AddTrainingPitch(Rect area)
    {
        Rect lines = area.Grow(-2.5f);
        builtOn.Add(area);
        ground.Add((area, Colour.Hex("#3C9C58"), 1));
        foreach (Rect marked in (Rect[])
            [
                lines, lines with { Height = lines.Height / 2 }, new(lines.Centre.X - 8, lines.Y, 16, 6),
                new(lines.Centre.X - 8, lines.Bottom - 6, 16, 6)
            ])
            model.Outline(marked, Chalk, 0.45f, 2);
        for (int i = 0; i < 4 + level / 2; i++)
        {
            Vector2 at = Somewhere(lines.Grow(-3), chance);
            model.Bar(new(at, 0), new(at, 2.4f), i % 2 == 0 ? Modeller.Own : Look.Accent, 1.4f);
            model.Ball(new(at, 3), 0.6f, Colour.Hex("#E8B890"));
        }
    }

    /// <summary>Corner posts; the scaffolding goes round the box that they span.</summary>
    private void MarkSite(Rect area, float top)
    {
        foreach (Vector3 corner in Diorama.Corners(area))
            site.Bar(corner, corner with { Z = top }, Concrete, 0.3f);
    }

    private Colour Window() => chance.Next(4) == 0 ? Look.Line : Lamplight;
}
