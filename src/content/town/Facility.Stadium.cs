using System.Numerics;
using Platform;
using static Content.StadiumPlan;
using static Content.Town;

namespace Content;

// A pitch with one low stand at first, a closed arena at the top level.
internal sealed partial class Facility
{
    private static readonly Colour[] clothes =
        [Modeller.Own, Modeller.Own, Modeller.Own, Chalk, Look.Line, Colour.Hex("#E8B890")];
    private static readonly Colour[] carPaints = [Chalk, Look.Bad, Look.Information, Look.Quiet, Look.Premium];

    private void AddStadium(StadiumPlan plan)
    {
        Rect footprint = plan.Footprint, path = Rect.Between(-4, footprint.Bottom, 4, 87.5f);
        builtOn.AddRange([footprint.Grow(2), path]);
        ground.AddRange([(footprint, Paving, 1), (path, Paving, 2)]);
        AddPitch();
        foreach ((int number, Sector sector) in plan.Sectors().Index().Where(static piece => piece.Item.Rows > 0))
            AddSector(sector, number % 4 == 0 ? Concrete : Modeller.Own, plan.HasRoof(sector));

        MarkSite(footprint.Grow(-2), height * 0.6f);
        if (!plan.HasLightsInRoof)
            AddFloodlights(Arena.Grow(1 + plan.Plan.Corners * RowDepth * 0.75f));
        AddCarPark(Rect.Between(84 - 7 * level, 78, 92, 87.5f));
        AddCrane(new Vector2(footprint.Right + 1, footprint.Y + 14), new Vector2(-0.94f, 0.34f));
        AddCrane(new Vector2(footprint.X + 14, footprint.Bottom + 3), new Vector2(0.5f, -0.87f));
    }

    private void AddPitch()
    {
        const int Stripes = 14, Arcs = 24;
        ground.Add((Arena, Colour.Hex("#35934F"), 2));
        for (int i = 0; i < Stripes; i++)
            ground.Add((
                Field with { X = Field.X + Field.Width * i / Stripes, Width = Field.Width / Stripes },
                Colour.Hex(i % 2 == 0 ? "#48B260" : "#3CA356"), 3));

        model.Outline(Field, Chalk, 0.55f, 4);
        model.Patch(new Rect(-0.27f, Field.Y, 0.55f, Field.Height), Chalk, 4);
        for (int i = 0; i < Arcs; i++)
            model.Face(Chalk, OnCircle(i, 8.9f), OnCircle(i, 9.45f), OnCircle(i + 1, 9.45f), OnCircle(i + 1, 8.9f));
        foreach (int end in (int[])[-1, 1])
        {
            float line = end * Field.Right;
            model.Outline(new Rect(end < 0 ? line : line - 16.5f, -20, 16.5f, 40), Chalk, 0.55f, 4);
            model.Outline(new Rect(end < 0 ? line : line - 5.5f, -9, 5.5f, 18), Chalk, 0.55f, 4);
            Vector3[] goal = [new(line, -4.5f, 0), new(line, -4.5f, 3), new(line, 4.5f, 3), new(line, 4.5f, 0)];
            for (int i = 0; i < 3; i++)
                model.Bar(goal[i], goal[i + 1], Chalk, 0.6f);
        }

        static Vector3 OnCircle(int step, float radius) => new(radius * Heading(step * MathF.Tau / Arcs), 0.24f);
    }

    private void AddSector(Sector sector, Colour seats, bool hasRoof)
    {
        float top = sector.Height + (hasRoof ? RoofClearance : 1);
        height = MathF.Max(height, top + 2);
        Band(0, 0, FrontWall, Chalk);
        Band(sector.Depth, 0, top - 2, Colour.Hex("#7485AB"));
        Band(sector.Depth, top - 2, top, Modeller.Own);
        model.Face(
            Colour.Lerp(seats, Colour.Black.WithAlpha(seats.A), 0.45f),
            sector.Seat(0, 0), sector.Seat(1, 0), sector.Seat(1, sector.Rows), sector.Seat(0, sector.Rows));
        foreach (float end in (float[])[0, 1])
            model.Face(Concrete, sector.At(end, 0, 0), sector.Seat(end, 0), sector.Seat(end, sector.Rows),
                sector.At(end, sector.Depth, 0));
        for (float z = 1; z < top - 5; z += 5)
            model.Light(Window(), Outside(0.15f), Outside(0.85f), z, z + 2.2f);
        AddCrowd(sector);
        if (!hasRoof)
            return;

        float edge = sector.Depth * 0.55f, lifted = top + 1.5f;
        model.Face(
            Chalk, sector.At(0, edge, lifted), sector.At(1, edge, lifted),
            sector.At(1, sector.Depth + 1, top), sector.At(0, sector.Depth + 1, top));
        model.Bar(sector.At(0, edge, lifted), sector.At(1, edge, lifted), Modeller.Own, 1);
        model.Bar(sector.At(0, edge, lifted), sector.At(0, sector.Depth + 1, top), Concrete, 0.5f);
        floodlight.Light(Colour.White, sector.At(0.2f, edge - 0.6f, 0).AsVector2(),
            sector.At(0.8f, edge - 0.6f, 0).AsVector2(), top, lifted);

        void Band(float depth, float from, float to, Colour colour) => model.Face(
            colour, sector.At(0, depth, from), sector.At(1, depth, from), sector.At(1, depth, to), sector.At(0, depth, to));

        Vector2 Outside(float along) => sector.At(along, sector.Depth + 0.1f, 0).AsVector2();
    }

    /// <summary>The map is seen from one side only, so a spectator is a single face turned that way.</summary>
    private void AddCrowd(Sector sector)
    {
        Vector3 across = new(0.42f, -0.27f, 0), up = new(-0.3f, -0.45f, 1.2f);
        for (float row = 0.5f; row < sector.Rows - 0.5f; row++)
        {
            int places = (int)(Vector3.Distance(sector.Seat(0, row), sector.Seat(1, row)) / 1.5f);
            for (int place = 0; place < places; place++)
            {
                Vector3 seat = sector.Seat((place + 0.3f + 0.4f * chance.NextSingle()) / places, row) + Vector3.UnitZ * 0.3f;
                model.Face(clothes[chance.Next(clothes.Length)], seat - across, seat - across + up,
                    seat + across + up, seat + across);
            }
        }
    }

    private void AddFloodlights(Rect around)
    {
        float top = 20 + 2.6f * level, panel = 2 + 0.25f * level;
        Vector2 across = new Vector2(0.84f, -0.55f) * panel, nearer = new(0.3f, 0.5f);
        foreach (Vector3 corner in Diorama.Corners(around))
        {
            Vector2 at = corner.AsVector2();
            model.Bar(corner, new(at, top), Concrete, 1);
            model.Light(Colour.White, at - across, at + across, top, top + panel);
            floodlight.Light(Colour.White, at + nearer - across * 1.2f, at + nearer + across * 1.2f,
                top - 0.5f, top + panel + 0.5f);
        }
    }

    private void AddCarPark(Rect area)
    {
        builtOn.Add(area);
        ground.Add((area, Tarmac, 2));
        for (float x = area.Right - 3; x > area.X + 2; x -= 4.5f)
        {
            if (chance.Next(5) > 0)
                AddCar(model, new Vector2(x, area.Y + 4), carPaints[chance.Next(carPaints.Length)]);
        }
    }

    private void AddCrane(Vector2 at, Vector2 pointing)
    {
        const float Jib = 44, CounterJib = 13;
        float top = 38 + level;
        Vector2 across = new(1.1f, -0.7f), hook = at + pointing * Jib * 0.8f, back = at - pointing * CounterJib;
        cranes.Block(new Rect(at, Vector2.Zero).Grow(2.5f), 0, 1.5f, Concrete);
        AddLattice(new(at - across, 1.5f), new(at - across, top), new(2 * across, 0));
        AddLattice(new(back, top), new(at + pointing * Jib, top), new(0, 0, 2));
        foreach (Vector2 end in (Vector2[])[at, hook, back])
            cranes.Bar(new(at, top + 9), new(end, top + 2), Look.Premium, end == at ? 0.8f : 0.4f);
        cranes.Block(new Rect(back, Vector2.Zero).Grow(1.8f), top - 3, top, Concrete);
        cranes.Bar(new(hook, top), new(hook, top - 14), Chalk, 0.3f);
        cranes.Block(new Rect(hook.X - 6, hook.Y - 0.8f, 12, 1.6f), top - 15, top - 14, Look.Bad);
    }

    private void AddLattice(Vector3 from, Vector3 to, Vector3 across)
    {
        const int Struts = 16;
        cranes.Bar(from, to, Look.Premium, 0.7f);
        cranes.Bar(from + across, to + across, Look.Premium, 0.7f);
        for (int i = 0; i < Struts; i++)
            cranes.Bar(Joint(i), Joint(i + 1), Look.Premium, 0.45f);

        Vector3 Joint(int i) => Vector3.Lerp(from, to, i / (float)Struts) + across * (i % 2);
    }
}
