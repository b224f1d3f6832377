using System.Numerics;
using Platform;

namespace Content;

/// <summary>The club's ground as a model in the evening: a pitch in a wood at first, a closed arena at the top level.</summary>
public sealed partial class GroundPicture
{
    private const int TopLevel = 10;

    private static readonly Rect land = Rect.Between(-104, -82, 156, 104), field = Rect.Between(-52, -34, 52, 34);
    private static readonly Rect road = Rect.Between(land.X, 88, land.Right, 97), drive = Rect.Between(96, land.Y, 102, road.Y);

    private static readonly Colour meadow = Colour.Hex("#17493C"), tarmac = Colour.Hex("#26324A"), paving = Colour.Hex("#3B4A66");
    private static readonly Colour concrete = Colour.Hex("#8FA0BF"), lamplight = Colour.Hex("#FFE3A3");
    private static readonly Colour chalk = Colour.Hex("#F3F6FBD0");

    private readonly Diorama model;
    private readonly int level;
    private readonly Colour first, second;

    // The same trees and the same crowd each time.
    private readonly Random chance = new(7);
    private readonly List<Rect> builtOn = [road, drive];

    private GroundPicture(Diorama model, int level, Colour first, Colour second) =>
        (this.model, this.level, this.first, this.second) = (model, Math.Clamp(level, 1, TopLevel), first, second);

    private bool IsEmpty { get; init; }

    public static void Register()
    {
        Resources.Register<Func<int, bool, Colour, Colour, DrawnPicture>>("ClubGround", static () => Make);
        for (int level = 0; level <= TopLevel; level++)
        {
            Picture sign = MakeSign(level);
            Resources.Register<Picture>($"Stadium[Stadium{level}]", () => sign);
        }
    }

    /// <summary>With cranes while the next level is being built, and in the club's colours.</summary>
    public static DrawnPicture Make(int level, bool isBuilding, Colour first, Colour second) => new(1_200, 800, painter =>
    {
        var ground = new GroundPicture(new Diorama(painter, new Vector2(542, 372), 3.62f), level, first, second);
        ground.AddLand();
        ground.AddStadium();
        ground.AddFloodlights();
        ground.AddFacilities();
        if (isBuilding)
            ground.AddCranes();
        ground.AddWood();
        ground.model.PaintWhatStands();
    });

    /// <summary>The stadium alone, and empty: at this size nobody would see the crowd.</summary>
    private static Picture MakeSign(int level) => new DrawnPicture(300, 200, painter =>
    {
        var model = new Diorama(painter, new Vector2(150, 114), 1.6f);
        var ground = new GroundPicture(model, level, Look.Information, Look.Ink) { IsEmpty = true };
        ground.AddStadium();
        ground.model.PaintWhatStands();
    });

    private void AddLand()
    {
        model.Block(land, -9, -2, Colour.Hex("#33405E"), meadow);
        model.Block(land, -2, 0, Colour.Hex("#1F6650"), meadow);
        model.Patch(land, Fill.Glow(Colour.Hex("#2B7A55"), Colour.Hex("#123A35"), new Vector2(0.45f), new Vector2(0.6f)));
        model.Patch(road, tarmac);
        model.Patch(drive, tarmac);
        for (float x = road.X + 4; x < road.Right - 6; x += 12)
            model.Line(new(x, road.Centre.Y, 0), new(x + 5, road.Centre.Y, 0), Look.Quiet.WithAlpha(0.5f), 0.4f);
        for (float x = road.X + 16; x < road.Right; x += 38)
            AddStreetLamp(new Vector2(x, road.Y - 1.5f));
        model.Patch(Rect.Between(-4, 30, 4, road.Y), paving);
        builtOn.Add(Rect.Between(-4, 30, 4, road.Y));
    }

    private void AddFacilities()
    {
        AddHouse(new Rect(112, 60, 12 + 2.4f * level, 18), storeys: 1 + level / 3);
        if (level >= 2)
            AddTrainingPitch(new Rect(110, 6, 38, 46));
        if (level >= 5)
            AddTrainingPitch(new Rect(110, -46, 38, 46));
        if (level >= 8)
            AddHouse(new Rect(110, -74, 38, 20), storeys: 2);
        AddCarPark(Rect.Between(84 - 7 * level, 76, 92, road.Y));
    }

    private void AddTrainingPitch(Rect area)
    {
        builtOn.Add(area);
        model.Patch(area, Colour.Hex("#2F8F58"));
        Rect lines = area.Grow(-2.5f);
        model.Mark(chalk.WithAlpha(0.55f), 0.35f, Diorama.Corners(lines));
        model.Line(new(lines.X, lines.Centre.Y, 0), new(lines.Right, lines.Centre.Y, 0), chalk.WithAlpha(0.55f), 0.35f);
        foreach (float y in (float[])[lines.Y, lines.Bottom - 6])
            model.Mark(chalk.WithAlpha(0.55f), 0.35f, Diorama.Corners(new Rect(lines.Centre.X - 8, y, 16, 6)));
        for (int i = 0; i < 8; i++)
            AddPerson(Somewhere(lines.Grow(-3), chance), i % 2 == 0 ? first : Look.Accent);
    }

    private void AddHouse(Rect area, int storeys)
    {
        const float Storey = 4.2f;
        builtOn.Add(area.Grow(3));
        model.Patch(area.Grow(3), paving);
        model.Stand(area.Centre, () =>
        {
            float height = storeys * Storey + 1;
            model.Block(area, 0, height, concrete, concrete);
            model.Block(area.Grow(0.6f), height, height + 1, first, Diorama.Darker(concrete, 0.4f));
            for (float z = 1.4f; z < height - 2; z += Storey)
            {
                for (float x = area.X + 1.5f; x < area.Right - 3; x += 4)
                    model.Wall(new(x, area.Bottom), new(x + 2.4f, area.Bottom), z, z + 2, Window());
                for (float y = area.Y + 1.8f; y < area.Bottom - 3; y += 4)
                    model.Wall(new(area.Right, y), new(area.Right, y + 2.4f), z, z + 2, Window());
            }
        });
    }

    private void AddCarPark(Rect area)
    {
        Colour[] paints = [Look.Ink, Look.Bad, Look.Information, Look.Quiet, Look.Premium];
        builtOn.Add(area);
        model.Patch(area, tarmac);
        for (float x = area.Right - 5; x > area.X; x -= 4.5f)
        {
            var car = new Rect(x, area.Y + 1.5f, 2.8f, 6);
            Colour paint = paints[chance.Next(paints.Length)];
            if (chance.Next(5) == 0)
                continue;
            model.Stand(car.Centre, () =>
            {
                model.Block(car, 0.2f, 1.3f, paint, Diorama.Darker(paint, 0.15f));
                model.Block(new Rect(car.X + 0.2f, car.Y + 1.4f, 2.4f, 3), 1.3f, 2.2f, Look.Line, paint);
            });
        }
    }

    private void AddStreetLamp(Vector2 at)
    {
        model.Pool(at + new Vector2(0, 3), 13, lamplight.WithAlpha(0.25f));
        model.Stand(at, () =>
        {
            model.Line(new(at, 0), new(at, 8), concrete, 0.35f);
            model.Glow(new(at, 8), 3.5f, lamplight.WithAlpha(0.5f));
            model.Ball(new(at, 8), 0.7f, lamplight);
        });
    }

    private void AddPerson(Vector2 at, Colour shirt) => model.Stand(at, () =>
    {
        model.Line(new(at, 0.3f), new(at, 1.9f), shirt, 1);
        model.Ball(new(at, 2.9f), 0.48f, Colour.Hex("#E8B890"));
    });

    /// <summary>Trees have their places for good, and give way where something is built.</summary>
    private void AddWood()
    {
        var places = new Random(11);
        for (int i = 0; i < 420; i++)
        {
            Vector2 at = Somewhere(land.Grow(-4), places);
            float size = 2.6f + 2.2f * places.NextSingle();
            Colour leaves = Colour.Lerp(Colour.Hex("#2E8B63"), Colour.Hex("#69B657"), places.NextSingle());
            if (builtOn.Exists(area => area.Grow(size).Contains(at)))
                continue;
            model.Pool(at + new Vector2(1.5f, 0), size * 1.6f, Look.ShadowColour);
            model.Stand(at, () =>
            {
                model.Line(new(at, 0), new(at, size), Colour.Hex("#3A2F2A"), 0.7f);
                model.Ball(new(at, size * 1.7f), size, Fill.Slant(leaves, Diorama.Darker(leaves, 0.75f)));
            });
        }
    }

    private void AddCranes()
    {
        AddCrane(new Vector2(Footprint.Right - 2, Footprint.Y + 14), new Vector2(-0.94f, 0.34f));
        AddCrane(new Vector2(Footprint.X + 14, Footprint.Bottom - 1), new Vector2(0.5f, -0.87f));
    }

    private void AddCrane(Vector2 at, Vector2 pointing)
    {
        const float Jib = 44, CounterJib = 13;
        float height = 38 + level;
        Vector2 left = at + new Vector2(-1.1f, 0.7f), right = at + new Vector2(1.1f, -0.7f), hook = at + pointing * Jib * 0.8f;
        // It towers over all the rest.
        model.Stand(new Vector2(land.Right, land.Bottom), () =>
        {
            model.Block(new Rect(at, Vector2.Zero).Grow(2.5f), 0, 1.5f, concrete, concrete);
            AddLattice(new(left, 1.5f), new(left, height), new(right - left, 0));
            AddLattice(new(at - pointing * CounterJib, height), new(at + pointing * Jib, height), new(0, 0, 2));
            foreach (Vector2 end in (Vector2[])[at, hook, at - pointing * CounterJib])
                model.Line(new(at, height + 9), new(end, height + 2), Look.Premium, end == at ? 0.6f : 0.25f);
            model.Block(
                new Rect(at - pointing * (CounterJib - 2), Vector2.Zero).Grow(1.8f), height - 3, height, concrete, concrete);
            model.Line(new(hook, height), new(hook, height - 14), Look.Ink, 0.2f);
            model.Block(new Rect(hook.X - 6, hook.Y - 0.8f, 12, 1.6f), height - 15, height - 14, Look.Bad, Look.Bad);
            model.Glow(new(at, height + 9), 3, Look.Bad);
        });
    }

    private void AddLattice(Vector3 from, Vector3 to, Vector3 across)
    {
        const int Struts = 16;
        model.Mark(Look.Premium, 0.45f, from, to, to + across, from + across);
        for (int i = 0; i < Struts; i++)
            model.Line(Joint(i), Joint(i + 1), Look.Premium, 0.3f);

        Vector3 Joint(int i) => Vector3.Lerp(from, to, i / (float)Struts) + across * (i % 2);
    }

    private Colour Window() => chance.Next(4) == 0 ? Look.Line : lamplight;

    private static Vector2 Somewhere(Rect area, Random chance) =>
        area.Position + area.Size * new Vector2(chance.NextSingle(), chance.NextSingle());
}
