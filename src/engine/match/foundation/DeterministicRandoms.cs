namespace ME;

/// <summary>The generators of the running match. Their seeds are saved and restored with every engine state.</summary>
public static class DeterministicRandoms
{
    private const int NoiseSalt = 0x2A5C_71E3;

    /// <summary>The match's own chance.</summary>
    public static DeterministicRandom Match = new(1);

    /// <summary>Chance that must not move the match's own sequence.</summary>
    public static DeterministicRandom Noise = new(1);

    /// <summary>Chance of the picture, made by its first draw; the simulation never draws here.</summary>
    [OutlivesMatch]
    public static DeterministicRandom? EventModifiers;

    /// <summary>A seed far from the match's own, the same for the same fixture.</summary>
    public static int NoiseSeed(int matchSeed) => ((matchSeed ^ NoiseSalt) & int.MaxValue) % (DeterministicRandom.m - 1) + 1;
}
