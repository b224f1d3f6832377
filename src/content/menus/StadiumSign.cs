using System.Numerics;
using Platform;
using static Content.StadiumPlan;

namespace Content;

/// <summary>The club's stadium at one level as a small sign, for lists.</summary>
internal sealed class StadiumSign(Diorama model, StadiumPlan plan)
{
    private static readonly Colour first = Look.Information, second = Look.Ink, paving = Colour.Hex("#3B4A66");
    private static readonly Colour concrete = Colour.Hex("#8FA0BF"), lamplight = Colour.Hex("#FFE3A3");
    private static readonly Colour chalk = Colour.Hex("#F3F6FBD0");

    // The same windows are lit each time.
    private readonly Random chance = new(7);

    public static void Register()
    {
        for (int level = 0; level <= 10; level++)
        {
            var plan = new StadiumPlan(level);
            MenuPictures.Add($"Stadium[Stadium{level}]", 300, 200,
                painter => new StadiumSign(new Diorama(painter, new Vector2(150, 114), 1.6f), plan).AddStadium());
        }
    }

    private void AddStadium()
    {
        model.Patch(plan.Footprint, paving);
        AddPitch();
        foreach ((int number, Sector sector) in plan.Sectors().Index())
        {
            Vector3 middle = sector.At(0.5f, 0, 0);
            if (sector.Rows > 0)
                model.Stand(new Vector2(middle.X, middle.Y), () => PaintSector(sector, number % 4 == 0 ? second : first));
        }
        model.PaintWhatStands();
    }

    private void AddPitch()
    {
        const int Stripes = 14;
        model.Patch(Arena, Colour.Hex("#2F9A55"));
        for (int i = 0; i < Stripes; i++)
            model.Patch(
                Field with { X = Field.X + Field.Width * i / Stripes, Width = Field.Width / Stripes },
                Colour.Hex(i % 2 == 0 ? "#45B865" : "#3AA95B"));
        model.Pool(Vector2.Zero, 62, Colour.Hex("#F4FFD040"));
        model.Mark(chalk, 0.45f, Diorama.Corners(Field));
        model.Line(new(0, Field.Y, 0), new(0, Field.Bottom, 0), chalk, 0.45f);
        model.Mark(
            chalk, 0.45f, [.. Enumerable.Range(0, 32).Select(static i => new Vector3(9.15f * Heading(i * MathF.Tau / 32), 0))]);
        foreach (int end in (int[])[-1, 1])
        {
            float line = end * Field.Right;
            model.Mark(chalk, 0.45f, Diorama.Corners(new Rect(line, -20, -end * 16.5f, 40)));
            model.Mark(chalk, 0.45f, Diorama.Corners(new Rect(line, -9, -end * 5.5f, 18)));
            Vector3[] goal = [new(line, -4.5f, 0), new(line, -4.5f, 3), new(line, 4.5f, 3), new(line, 4.5f, 0)];
            model.Face(Look.Ink.WithAlpha(0.3f), goal);
            model.Mark(Look.Ink, 0.45f, goal);
        }
    }

    private void PaintSector(Sector sector, Colour seats)
    {
        bool isSeenFromBehind = Diorama.FacesViewer(sector.Outward), hasRoof = plan.HasRoof(sector);
        float top = sector.Height + (hasRoof ? RoofClearance : 1);
        if (!isSeenFromBehind)
        {
            PaintBand(sector, sector.Depth, sector.Height, top, Diorama.Darker(concrete, 0.65f));
            PaintBand(sector, 0, 0, FrontWall, Look.Ink);
        }
        model.Face(
            Diorama.Darker(seats, 0.42f), sector.Seat(0, 0), sector.Seat(1, 0), sector.Seat(1, sector.Rows),
            sector.Seat(0, sector.Rows));
        PaintFlank(sector);
        if (isSeenFromBehind)
            PaintFacade(sector, top);
        if (hasRoof)
            PaintRoof(sector, top);
    }

    /// <summary>The side that is turned to the viewer; a neighbour as high as this piece covers it again.</summary>
    private void PaintFlank(Sector sector)
    {
        Vector2 onwards = new(-sector.ToOut.Y, sector.ToOut.X), backwards = new(sector.FromOut.Y, -sector.FromOut.X);
        foreach ((float end, Vector2 outward) in ((float, Vector2)[])[(0, backwards), (1, onwards)])
        {
            if (Diorama.FacesViewer(outward))
                model.Face(
                    Diorama.Lit(concrete, outward), sector.At(end, 0, 0), sector.Seat(end, 0), sector.Seat(end, sector.Rows),
                    sector.At(end, sector.Depth, 0));
        }
    }

    private void PaintFacade(Sector sector, float top)
    {
        PaintBand(sector, sector.Depth, 0, top, Diorama.Lit(Colour.Hex("#56688F"), sector.Outward));
        PaintBand(sector, sector.Depth, top - Math.Min(3, top * 0.25f), top, Diorama.Lit(first, sector.Outward));
        for (float z = 1; z < top - 6; z += 5)
            PaintBand(sector, sector.Depth, z, z + 2.4f, Diorama.Darker(lamplight, 0.1f + 0.35f * chance.NextSingle()));
        foreach (float along in (float[])[0, 0.5f, 1])
            model.Line(
                sector.At(along, sector.Depth, 0), sector.At(along, sector.Depth, top), Diorama.Lit(concrete, sector.Outward),
                0.7f);
    }

    private void PaintRoof(Sector sector, float top)
    {
        float edge = sector.Depth * 0.5f, lifted = top + 1.5f;
        Colour sheet = Diorama.Lit(Colour.White, sector.Outward * 0.4f);
        model.Face(
            sheet, sector.At(0, edge, lifted), sector.At(1, edge, lifted), sector.At(1, sector.Depth + 1, top),
            sector.At(0, sector.Depth + 1, top));
        foreach (float along in (float[])[0, 1])
            model.Line(
                sector.At(along, edge, lifted), sector.At(along, sector.Depth + 1, top), Diorama.Darker(sheet, 0.25f), 0.35f);
        model.Line(sector.At(0, edge, lifted), sector.At(1, edge, lifted), plan.HasLightsInRoof ? Colour.White : first, 0.9f);
        if (plan.HasLightsInRoof)
            model.Glow(sector.At(0.5f, edge, lifted), 5, Colour.White.WithAlpha(0.35f));
    }

    private void PaintBand(Sector sector, float depth, float bottom, float top, Colour colour) =>
        model.Face(
            colour, sector.At(0, depth, bottom), sector.At(1, depth, bottom), sector.At(1, depth, top), sector.At(0, depth, top));
}
