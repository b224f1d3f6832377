using System.Numerics;
using Platform;
using static Content.PitchMeasures;

namespace Content;

/// <summary>Those who work round the pitch. They are never near, so a few round shapes make each.</summary>
internal static class Bystanders
{
    private static readonly Colour night = Colour.Hex("#232936");

    public static Mesh Stewards(StandPlan plan)
    {
        var builder = new MeshBuilder();
        for (int i = 0; i < plan.Blocks; i++)
        {
            Stand(builder, plan.At((i + 0.5f) / plan.Blocks, -0.7f, 0), plan.IsCorner ? 45 : 0);
            Person(builder, Colour.Hex("#B5642C"), hips: 0.9f, i);
        }
        return builder.Build("stewards");
    }

    /// <summary>On stools along a goal line, their lenses towards the goalmouth.</summary>
    public static Mesh Photographers(int end)
    {
        var builder = new MeshBuilder();
        foreach ((int i, float z) in ((float[])[-25, -21.4f, -19.8f, -14.5f, -12.6f, 11.5f, 13.2f, 17.4f, 22.1f, 23.6f]).Index())
        {
            var place = new Vector3(end * (HalfLength + EndMargin - 0.9f), 0, z);
            Stand(builder, place, float.RadiansToDegrees(MathF.Atan2(end * 34 - place.X, -z * 0.7f)));
            Person(builder, Colour.Hex(i % 3 == 0 ? "#B8622E" : "#5C6878"), hips: 0.36f, i);
            builder.Colour = Colour.Hex("#4E5B50");
            builder.Box(new Vector3(0, 0.27f, -0.03f), new Vector3(0.4f, 0.05f, 0.34f));
            foreach (float side in (ReadOnlySpan<float>)[-0.17f, 0.17f])
                builder.Bar([new(side, 0.26f, -0.03f), new(-side, 0, -0.03f)], 0.02f, 4);
            builder.Colour = night;
            builder.Box(new Vector3(0, 1.03f, 0.19f), new Vector3(0.16f, 0.14f, 0.12f));
            builder.Bar([new(0, 0, 0.5f), new(0, 1, 0.42f)], 0.016f, 4);
            builder.Colour = Colour.Hex("#B9BBB6");
            builder.Bar([new(0, 1.03f, 0.24f), new(0, 1.03f, 0.54f)], 0.05f, 6);
            builder.Colour = night;
            builder.Bar([new(0, 1.03f, 0.54f), new(0, 1.03f, 0.66f)], 0.066f, 6);
        }
        return builder.Build("photographers");
    }

    /// <summary>Along x on a bench, looking towards -z.</summary>
    public static Mesh Substitutes(float length, bool areGuests)
    {
        var builder = new MeshBuilder();
        int first = areGuests ? 3 : 0;
        // For those who are about to warm up.
        string bib = areGuests ? "#A8532F" : "#B9A03C";
        for (int i = first; i < first + 6; i++)
        {
            Stand(builder, new Vector3((i - first - 2.5f + i % 2 * 0.15f) * length / 7, 0, 0.2f), 168 + i * 37 % 26);
            string jacket = i switch { 0 or 8 => "#20252F", 2 or 5 => bib, _ => "#3C4C68" };
            Person(builder, Colour.Hex(jacket), hips: 0.52f, i, (Posture)(1 + i * i % 7 % 3));
        }
        return builder.Build("substitutes");
    }

    private static void Stand(MeshBuilder builder, Vector3 place, float headingDegrees) =>
        builder.Place = Matrix4x4.CreateRotationY(float.DegreesToRadians(headingDegrees)) * Matrix4x4.CreateTranslation(place);

    private enum Posture { AtWork, ArmsFolded, OnHisKnees, LeaningBack }

    /// <summary>With low hips he sits.</summary>
    private static void Person(MeshBuilder builder, Colour jacket, float hips, int number, Posture posture = Posture.AtWork)
    {
        Colour skin = Colour.Lerp(Colour.Hex("#E2B494"), Colour.Hex("#8A5C3E"), number * 3 % 5 / 4f);
        float lap = hips < 0.7f ? 0.4f : 0.03f, apart = posture == Posture.OnHisKnees ? 0.17f : 0.12f;
        float lean = posture switch { Posture.OnHisKnees => 0.62f, Posture.LeaningBack => -0.2f, _ => 0 };
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            builder.Colour = night;
            builder.Bar([new(side * 0.09f, hips, 0), new(side * apart, 0.48f, lap), new(side * apart, 0, lap * 0.9f)], 0.075f, 5);
            // Darker sleeves, hanging clear of the body, or he would look like a bottle from afar.
            builder.Colour = Colour.Lerp(jacket, night, 0.45f);
            Vector3 shoulder = Leaning(new(side * 0.21f, 0.51f, 0));
            Vector3[] arm = posture switch
            {
                Posture.ArmsFolded => [shoulder, new(side * 0.27f, hips + 0.27f, 0.06f), new(side * -0.06f, hips + 0.31f, 0.2f)],
                Posture.OnHisKnees => [shoulder, new(side * 0.2f, hips + 0.08f, lap), new(side * 0.02f, hips + 0.1f, 0.58f)],
                _ => [shoulder, new(side * 0.29f, hips + 0.25f, lap / 4 - 0.02f), new(side * 0.25f, hips + 0.02f, lap + 0.04f)],
            };
            builder.Bar(arm, 0.052f, 5);
            builder.Colour = skin;
            builder.Ball(arm[2], new Vector3(0.055f), 5, 3);
        }
        builder.Place = Matrix4x4.CreateTranslation(0, -hips, 0) * Matrix4x4.CreateRotationX(lean)
            * Matrix4x4.CreateTranslation(0, hips, 0) * builder.Place;
        builder.Colour = jacket;
        builder.Surface(8, 4, (u, v) =>
        {
            // Hem, waist, chest, shoulders and collar.
            (float height, float wide) = ((int)MathF.Round(v * 4)) switch
            {
                0 => (-0.06f, 0.16f),
                1 => (0.16f, 0.155f),
                2 => (0.4f, 0.205f),
                3 => (0.53f, 0.19f),
                _ => (0.58f, 0.05f),
            };
            (float sin, float cos) = MathF.SinCos(u * MathF.Tau);
            return new Vector3(-sin * wide, hips + height, cos * MathF.Min(wide, 0.13f));
        });
        if (posture == Posture.AtWork)
        {
            // The bands that shine in a lamp's light.
            builder.Colour = Colour.Lerp(jacket, Colour.White, 0.55f);
            builder.Box(new Vector3(0, hips + 0.27f, 0), new Vector3(0.37f, 0.045f, 0.25f));
        }
        builder.Colour = skin;
        builder.Bar([new(0, hips + 0.52f, 0), new(0, hips + 0.68f, 0.01f)], 0.055f, 5);
        builder.Ball(new Vector3(0, hips + 0.75f, 0.03f), new Vector3(0.085f, 0.115f, 0.1f), 6, 4);
        builder.Colour = Colour.Hex("#2A211B");
        builder.Ball(new Vector3(0, hips + 0.8f, 0), new Vector3(0.093f, 0.085f, 0.105f), 6, 3);

        Vector3 Leaning(Vector3 at) => Vector3.Transform(at, Matrix4x4.CreateRotationX(lean)) + new Vector3(0, hips, 0);
    }
}
