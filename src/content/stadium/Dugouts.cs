using System.Numerics;
using Platform;
using static Content.PitchMeasures;

namespace Content;

/// <summary>The benches on the far side, each in three sizes of which the stadium shows one.</summary>
internal static class Dugouts
{
    private static readonly float[] lengths = [4.6f, 6.4f, 8.2f];

    public static SceneObject Make()
    {
        var benches = new SceneObject("Benches");
        foreach ((string name, float x) in (ReadOnlySpan<(string, float)>)[("HomeDugout", 8.5f), ("AwayDugout", -8.5f)])
        {
            SceneObject dugout = benches.AddChild(
                new SceneObject(name) { LocalPosition = new Vector3(x, 0, HalfWidth + SideMargin - 0.9f) });
            foreach ((int kind, float length) in lengths.Index())
            {
                SceneObject bench = dugout.Part($"Dugout{kind}", Bench(length), new Material("Matte")).Object;
                bench.Part("Cover", Cover(length), new Material("Matte") { IsTwoSided = true }).CastsShadow = true;
                bench.Part("Substitutes", Bystanders.Substitutes(length, x < 0), new Material("Matte")).CastsShadow = true;
                bench.SetActive(kind == 1);
            }
        }
        return benches;
    }

    private static Mesh Bench(float length)
    {
        var builder = new MeshBuilder { Colour = Colour.Hex("#3A4150"), Tint = 0 };
        builder.Box(new Vector3(0, 0.03f, -0.1f), new Vector3(length, 0.06f, 1.7f));
        builder.Colour = Colour.Hex("#1C2330");
        builder.Box(new Vector3(0, 0.7f, 0.62f), new Vector3(length, 1.4f, 0.06f));
        (builder.Colour, builder.Tint) = (new Colour(0.75f, 0.75f, 0.75f), 1);
        for (float x = 0.45f - length / 2; x < length / 2 - 0.3f; x += 0.61f)
        {
            builder.Box(new Vector3(x, 0.42f, 0.25f), new Vector3(0.52f, 0.1f, 0.5f));
            builder.Box(new Vector3(x, 0.82f, 0.48f), new Vector3(0.5f, 0.75f, 0.1f));
        }
        return builder.Build("bench");
    }

    private static Mesh Cover(float length)
    {
        var builder = new MeshBuilder { Colour = Colour.Hex("#8496AC"), Tint = 0 };
        builder.Surface(1, 6, (u, v) => Arch((u - 0.5f) * length, v));
        (builder.Colour, builder.Tint) = (new Colour(0.85f, 0.85f, 0.85f), 1);
        builder.Box(Arch(0, 1), new Vector3(length + 0.1f, 0.2f, 0.1f));
        for (int rib = 0; rib <= 4; rib++)
            builder.Bar([.. Enumerable.Range(0, 7).Select(i => Arch((rib / 4f - 0.5f) * length, i / 6f))], 0.045f, 4);
        return builder.Build("dugout cover");

        static Vector3 Arch(float x, float v) => new(x, 2 * MathF.Sin(v * MathF.PI / 2), 0.72f - 1.3f * v * v * v * v);
    }
}
