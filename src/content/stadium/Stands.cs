using System.Numerics;
using ME;
using Platform;
using static Content.StandPlan;

namespace Content;

/// <summary>The templates of stands and corners: a few rows at level 1, boxes from level 4, a second tier from level 6.</summary>
internal static class Stands
{
    private static readonly Material stone = new("Matte");
    private static readonly Colour steel = Colour.Hex("#9A9CB8"), dark = Colour.Hex("#1A2232");

    public static SceneObject Make(StandPlan plan)
    {
        var piece = new SceneObject();
        StadiumPieceModel model = piece.Add(new StadiumPieceModel { isEmpty = !plan.Rows.Any() });
        model.construction = Hidden(piece.Part("Construction", Scaffolding(plan), stone));
        if (model.isEmpty)
            return piece;
        piece.Add(new MeshModel(Terraces(plan), stone) { CastsShadow = false });
        model.seats = piece.Part("Seats", Seats(plan), stone);
        model.roof = piece.Part("Roof", Roof(plan), stone);
        model.crowd = [.. Enumerable.Range(0, plan.Blocks).Select(block => Spectators.AddBlock(piece, plan, block))];
        model.crowdBlocks = [.. model.crowd.Select(static block => block.Object)];
        model.stewards = piece.Part("Stewards", Bystanders.Stewards(plan), stone).Object;

        model.leftSupportParent = piece.AddChild(new SceneObject("LeftSupports"));
        for (int level = 1; level <= Stadium.MAX_STAND_LEVEL; level++)
            Hidden(model.leftSupportParent.Part($"Support{level}", Pillar(plan, 1, new StandPlan(false, level).Eaves.Y), stone));
        model.rightSupport = Hidden(piece.Part("RightSupport", Pillar(plan, 0, 0), stone));
        if (plan is { IsCorner: false, HasBoxes: true })
        {
            SceneObject banner = piece.Part("Banner", Banner(plan), new Material("Banner")).Object;
            banner.Add(new LoadBannerMaterial());
            banner.Add(new ScreenScore());
        }
        return piece;
    }

    /// <summary>A child that shows a mesh and casts no shadow.</summary>
    public static MeshModel Part(this SceneObject parent, string name, Mesh mesh, params Material[] materials) =>
        parent.AddChild(new SceneObject(name)).Add(new MeshModel(mesh, materials) { CastsShadow = false });

    private static SceneObject Hidden(MeshModel part)
    {
        part.Object.SetActive(false);
        return part.Object;
    }

    private static Mesh Terraces(StandPlan plan)
    {
        var builder = new MeshBuilder { Colour = Colour.Hex("#39435A") };
        Vector2 front = plan.Lower[0], back = plan.Lower[^1];
        plan.Strip(builder, Vector2.Zero, new(0, FrontHeight + 0.3f));
        builder.Colour = Colour.Hex("#7C8594");
        plan.Strip(builder, new(0, FrontHeight + 0.3f), new(0.2f, FrontHeight + 0.3f));
        builder.Colour = Colour.Hex("#454C5A");
        plan.Strip(builder, new(0, FrontHeight), front);
        Steps(builder, plan, plan.Lower);
        Steps(builder, plan, plan.Upper);
        builder.Colour = dark;
        plan.Strip(builder, back, back + new Vector2(0, plan.HasBoxes ? BoxesHeight + 0.5f : 3));
        if (plan.Upper.Length > 0)
            plan.Strip(builder, plan.Upper[^1], plan.Eaves);
        if (plan.HasBoxes)
            Boxes(builder, plan, back);
        Gables(builder, plan);
        return builder.Build("terraces");
    }

    private static void Steps(MeshBuilder builder, StandPlan plan, Vector2[] rows)
    {
        if (rows.Length == 0)
            return;
        // Under the seats a slope will do. Only the aisles show their steps.
        builder.Colour = Colour.Hex("#262C38");
        for (int i = 0; i < rows.Length - 1; i += 4)
            plan.Strip(builder, rows[i] with { X = rows[i].X + Tread },
                rows[Math.Min(i + 4, rows.Length - 1)] + new Vector2(Tread, 0));
        plan.Strip(builder, rows[0], rows[0] + new Vector2(Tread, 0));
        for (int i = 0; i < rows.Length - 1; i++)
        {
            float half = AisleWidth / 2 / plan.LengthAt(rows[i].X);
            Vector2 foot = new(rows[i + 1].X, rows[i].Y + 0.01f);
            for (int aisle = 0; aisle <= plan.Blocks; aisle++)
            {
                float from = MathF.Max((float)aisle / plan.Blocks - half, 0), to =
                    MathF.Min((float)aisle / plan.Blocks + half, 1);
                builder.Colour = Colour.Hex("#666D7A");
                plan.Strip(builder, rows[i] with { Y = foot.Y }, foot, from, to);
                builder.Colour = Colour.Hex("#525966");
                plan.Strip(builder, foot, rows[i + 1], from, to);
            }
        }
    }

    private static void Boxes(MeshBuilder builder, StandPlan plan, Vector2 back)
    {
        const float sill = 1.5f, lintel = 3.4f, width = 3.2f, post = 0.04f;
        Vector2 wall = back - new Vector2(0.1f, 0);
        builder.Colour = Colour.Hex("#4A5468");
        plan.Strip(builder, wall, wall + new Vector2(0, sill - 0.1f));
        int count = (int)(plan.LengthAt(back.X) / width);
        var random = new Random(count);
        for (int i = 0; i < count; i++)
        {
            float from = (i + post) / count, to = (i + 1 - post) / count, lamp = 0.3f + random.NextSingle() * 0.6f;
            // Brightest under the ceiling, where the lamps are.
            builder.Surface(1, 1, (u, v) => plan.At(float.Lerp(from, to, u), wall.X, wall.Y + float.Lerp(sill, lintel, v)),
                paint: (_, v) => (Colour.Lerp(Colour.Hex("#2B3C58"), Colour.Hex("#FFDCA4"), lamp * (0.2f + 0.8f * v)), 1));
        }
    }

    /// <summary>They close the ends, which show beside a lower neighbour.</summary>
    private static void Gables(MeshBuilder builder, StandPlan plan)
    {
        builder.Colour = Colour.Hex("#4A5468");
        foreach (Vector2[] rows in new[] { plan.Lower, plan.Upper }.Where(static rows => rows.Length > 0))
        {
            (Vector2 low, Vector2 high) = (rows[0] - new Vector2(0, 0.6f), rows[^1] - new Vector2(0, 0.6f));
            builder.Quad(plan.At(0, high.X, 0), plan.At(0, high.X, high.Y), plan.At(0, low.X, low.Y), plan.At(0, low.X, 0));
            builder.Quad(plan.At(1, low.X, 0), plan.At(1, low.X, low.Y), plan.At(1, high.X, high.Y), plan.At(1, high.X, 0));
        }
    }

    private static Mesh Seats(StandPlan plan)
    {
        var builder = new MeshBuilder { Colour = new Colour(0.42f, 0.42f, 0.42f) };
        foreach (Vector2 row in plan.Rows)
        {
            for (int block = 0; block < plan.Blocks; block++)
            {
                (float from, float to) = plan.SeatsOf(block, row.X);
                plan.Strip(builder, row + new Vector2(0.66f, 0.15f), row + new Vector2(0.76f, 0.7f), from, to);
            }
        }
        // A band in the club's colour runs round the ground, at its foot and above the boxes.
        builder.Colour = new Colour(0.7f, 0.7f, 0.7f);
        plan.Strip(builder, new(-0.04f, FrontHeight), new(-0.04f, FrontHeight + 0.22f));
        if (plan.HasBoxes)
            plan.Strip(builder, plan.Lower[^1] + new Vector2(-0.12f, 3.7f), plan.Lower[^1] + new Vector2(-0.12f, 4.6f));
        return builder.Build("seats");
    }

    private static Mesh Roof(StandPlan plan)
    {
        var builder = new MeshBuilder { Colour = Colour.Hex("#6A6C96") };
        Vector2 edge = new(RoofFront, plan.RoofHeight), glass = Vector2.Lerp(edge, plan.Eaves, 0.3f);
        plan.Strip(builder, plan.Eaves, glass);
        builder.Colour = Colour.Hex("#E6E2FF");
        plan.Strip(builder, glass, edge);
        builder.Colour = Colour.Hex("#E4E9F0");
        plan.Strip(builder, edge, edge + new Vector2(0, 0.8f));
        builder.Colour = steel;
        int beams = plan.IsCorner ? 4 : 12;
        for (int i = 0; i < beams; i++)
        {
            float middle = (i + 0.5f) / beams, half = 0.18f / plan.LengthAt(glass.X);
            plan.Strip(builder, plan.Eaves - new Vector2(0.2f, 0.5f), edge - new Vector2(0, 0.12f), middle - half, middle + half);
        }
        return builder.Build("roof");
    }

    /// <summary>It carries the higher of two roofs that meet.</summary>
    private static Mesh Pillar(StandPlan plan, float along, float neighbourHeight) => new MeshBuilder { Colour = steel }
        .Bar(
        [
            plan.At(along, plan.Eaves.X - 0.3f, 0), plan.At(along, plan.Eaves.X - 0.3f, MathF.Max(plan.Eaves.Y, neighbourHeight))
        ],
            0.25f, 6).Build("pillar");

    private static Mesh Banner(StandPlan plan)
    {
        const float half = 5.4f / StandLength, height = 3.6f;
        (float distance, float foot) = (plan.Lower[^1].X - 0.5f, plan.Lower[^1].Y + 1.3f);
        return new MeshBuilder().Quad(plan.At(0.5f - half, distance, foot), plan.At(0.5f - half, distance, foot + height),
            plan.At(0.5f + half, distance, foot + height), plan.At(0.5f + half, distance, foot)).Build("banner");
    }

    private static Mesh Scaffolding(StandPlan plan)
    {
        var builder = new MeshBuilder { Colour = Colour.Hex("#E8B23A") };
        float top = plan.Eaves.Y, distance = plan.Eaves.X / 2;
        for (int i = 0; i <= 12; i++)
        {
            float middle = i / 12f, half = 0.08f / plan.LengthAt(distance);
            plan.Strip(builder, new(distance, 0), new(distance, top), middle - half, middle + half);
        }
        for (float height = top; height > 0; height -= 2)
            plan.Strip(builder, new(distance, height - 0.2f), new(distance, height));
        return builder.Build("scaffolding");
    }
}
