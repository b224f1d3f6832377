using System.Numerics;
using Platform;

namespace Content;

public sealed partial class GroundPicture
{
    private const float RowDepth = 1.9f, RowRise = 1.25f, FrontWall = 1.6f, RoofClearance = 5, CornerRadius = 6;

    /// <summary>Inside the stands.</summary>
    private static readonly Rect arena = field.Grow(6);

    // Rows of seats by level. The far stands grow first, so that the near ones hide little; from so many rows on one has a roof.
    private static readonly (int Main, int FarEnd, int Opposite, int NearEnd, int Corners, int RoofedFrom)[] plans =
    [
        (3, 0, 0, 0, 0, 9),
        (6, 3, 2, 0, 0, 6),
        (7, 5, 3, 3, 0, 7),
        (8, 7, 4, 4, 0, 7),
        (10, 8, 5, 5, 4, 8),
        (11, 9, 7, 7, 6, 9),
        (12, 11, 8, 8, 8, 9),
        (13, 12, 10, 10, 10, 11),
        (14, 14, 12, 12, 12, 12),
        (15, 15, 15, 15, 15, 15),
    ];

    /// <summary>
    /// A piece of a stand, between two points of the arena's edge and the directions in which they look outwards.
    /// </summary>
    private readonly record struct Sector(Vector2 From, Vector2 FromOut, Vector2 To, Vector2 ToOut, int Rows)
    {
        public float Depth => Rows * RowDepth;
        public float Height => FrontWall + Rows * RowRise;
        public Vector2 Outward => Vector2.Normalize(FromOut + ToOut);

        public Vector3 At(float along, float depth, float height) =>
            new(Vector2.Lerp(From + FromOut * depth, To + ToOut * depth, along), height);

        public Vector3 Seat(float along, float row) => At(along, row * RowDepth, FrontWall + row * RowRise);
    }

    private (int Main, int FarEnd, int Opposite, int NearEnd, int Corners, int RoofedFrom) Plan => plans[level - 1];

    private Rect Footprint => Rect.Between(
        arena.X - Plan.FarEnd * RowDepth, arena.Y - Plan.Main * RowDepth,
        arena.Right + Plan.NearEnd * RowDepth, arena.Bottom + Plan.Opposite * RowDepth).Grow(4);

    private void AddStadium()
    {
        builtOn.Add(Footprint.Grow(2));
        model.Patch(Footprint, paving);
        AddPitch();
        foreach ((int number, Sector sector) in Sectors().Index())
        {
            Vector3 middle = sector.At(0.5f, 0, 0);
            if (sector.Rows > 0)
                model.Stand(new Vector2(middle.X, middle.Y), () => PaintSector(sector, number % 4 == 0 ? second : first));
        }
    }

    private void AddPitch()
    {
        const int Stripes = 14;
        model.Patch(arena, Colour.Hex("#2F9A55"));
        for (int i = 0; i < Stripes; i++)
            model.Patch(
                field with { X = field.X + field.Width * i / Stripes, Width = field.Width / Stripes },
                Colour.Hex(i % 2 == 0 ? "#45B865" : "#3AA95B"));
        model.Pool(Vector2.Zero, 62, Colour.Hex("#F4FFD040"));
        model.Mark(chalk, 0.45f, Diorama.Corners(field));
        model.Line(new(0, field.Y, 0), new(0, field.Bottom, 0), chalk, 0.45f);
        model.Mark(
            chalk, 0.45f, [.. Enumerable.Range(0, 32).Select(static i => new Vector3(9.15f * Heading(i * MathF.Tau / 32), 0))]);
        foreach (int end in (int[])[-1, 1])
        {
            float line = end * field.Right;
            model.Mark(chalk, 0.45f, Diorama.Corners(new Rect(line, -20, -end * 16.5f, 40)));
            model.Mark(chalk, 0.45f, Diorama.Corners(new Rect(line, -9, -end * 5.5f, 18)));
            Vector3[] goal = [new(line, -4.5f, 0), new(line, -4.5f, 3), new(line, 4.5f, 3), new(line, 4.5f, 0)];
            model.Face(Look.Ink.WithAlpha(0.3f), goal);
            model.Mark(Look.Ink, 0.45f, goal);
        }
    }

    /// <summary>Once round the arena, clockwise from the far corner.</summary>
    private IEnumerable<Sector> Sectors()
    {
        const int PiecesOfCorner = 4;
        Vector3[] corners = Diorama.Corners(arena.Grow(-CornerRadius));
        int[] rows = [Plan.Main, Plan.NearEnd, Plan.Opposite, Plan.FarEnd];
        for (int side = 0; side < 4; side++)
        {
            Vector2 from = corners[side].AsVector2(), to = corners[(side + 1) % 4].AsVector2();
            float angle = (side - 1) * MathF.PI / 2;
            Vector2 outward = Heading(angle);
            int pieces = side % 2 == 0 ? 13 : 9;
            for (int i = 0; i < pieces; i++)
                yield return new Sector(Along(i), outward, Along(i + 1), outward, rows[side]);
            for (int i = 0; i < PiecesOfCorner; i++)
                yield return new Sector(
                    to + Round(i) * CornerRadius, Round(i), to + Round(i + 1) * CornerRadius, Round(i + 1), Plan.Corners);

            Vector2 Along(int i) => Vector2.Lerp(from, to, i / (float)pieces) + outward * CornerRadius;
            Vector2 Round(int i) => Heading(angle + i * MathF.PI / 2 / PiecesOfCorner);
        }
    }

    private void PaintSector(Sector sector, Colour seats)
    {
        bool isSeenFromBehind = Diorama.FacesViewer(sector.Outward), hasRoof = sector.Rows >= Plan.RoofedFrom;
        float top = sector.Height + (hasRoof ? RoofClearance : 1);
        if (!isSeenFromBehind)
        {
            PaintBand(sector, sector.Depth, sector.Height, top, Diorama.Darker(concrete, 0.65f));
            PaintBand(sector, 0, 0, FrontWall, Look.Ink);
        }
        model.Face(
            Diorama.Darker(seats, 0.42f), sector.Seat(0, 0), sector.Seat(1, 0), sector.Seat(1, sector.Rows),
            sector.Seat(0, sector.Rows));
        if (!IsEmpty)
            PaintCrowd(sector);
        PaintFlank(sector);
        if (isSeenFromBehind)
            PaintFacade(sector, top);
        if (hasRoof)
            PaintRoof(sector, top);
    }

    private void PaintCrowd(Sector sector)
    {
        Colour[] clothes = [first, first, first, second, Look.Ink, Colour.Hex("#E8B890")];
        for (float row = 0.5f; row < sector.Rows; row++)
        {
            int places = (int)(Vector3.Distance(sector.Seat(0, row), sector.Seat(1, row)) / 1.5f);
            for (int place = 0; place < places; place++)
            {
                Vector3 seat = sector.Seat((place + 0.3f + 0.4f * chance.NextSingle()) / places, row);
                model.Ball(seat, 0.5f, Diorama.Darker(clothes[chance.Next(clothes.Length)], 0.3f * chance.NextSingle()));
            }
        }
        model.Line(sector.Seat(0, 0), sector.Seat(0, sector.Rows), concrete.WithAlpha(0.6f), 0.45f);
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
        model.Line(sector.At(0, edge, lifted), sector.At(1, edge, lifted), HasLightsInRoof ? Colour.White : first, 0.9f);
        if (HasLightsInRoof)
            model.Glow(sector.At(0.5f, edge, lifted), 5, Colour.White.WithAlpha(0.35f));
    }

    private void PaintBand(Sector sector, float depth, float bottom, float top, Colour colour) =>
        model.Face(
            colour, sector.At(0, depth, bottom), sector.At(1, depth, bottom), sector.At(1, depth, top), sector.At(0, depth, top));

    private bool HasLightsInRoof => Plan.Corners >= Plan.RoofedFrom;

    private void AddFloodlights()
    {
        if (HasLightsInRoof)
            return;
        float height = 20 + 2.6f * level, panel = 2 + 0.25f * level;
        foreach (Vector3 corner in Diorama.Corners(arena.Grow(1 + Plan.Corners * RowDepth * 0.75f)))
        {
            var at = new Vector2(corner.X, corner.Y);
            var across = new Vector2(0.84f, -0.55f) * panel;
            // Nearer than the corner stand if it is in front of it, and further if it is behind.
            model.Stand(at * 1.3f, () =>
            {
                model.Line(corner, new(at, height), concrete, 0.8f);
                model.Glow(new(at, height + panel / 2), panel * 6, Colour.Hex("#DCEBFF60"));
                model.Wall(at - across, at + across, height, height + panel, Colour.White);
            });
        }
    }

    private static Vector2 Heading(float radians) => new(MathF.Cos(radians), MathF.Sin(radians));
}
