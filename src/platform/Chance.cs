namespace Platform;

/// <summary>Chance for the eye and the ear only. The simulation has its own, seeded generators and never draws here.</summary>
public static class Chance
{
    private static Random source = new();

    /// <summary>Makes pictures repeatable, for tests and screenshots.</summary>
    public static void Seed(int seed) => source = new Random(seed);

    public static float Value => source.NextSingle();

    public static float Range(float from, float to) => from + (to - from) * source.NextSingle();

    /// <summary>From <paramref name="from"/> up to, not including, <paramref name="to"/>.</summary>
    public static int Range(int from, int to) => source.Next(from, Math.Max(from + 1, to));

    public static T Pick<T>(IReadOnlyList<T> items) => items[source.Next(items.Count)];

    public static void Shuffle<T>(Span<T> items) => source.Shuffle(items);
}
