using System.Numerics;

namespace Desktop;

/// <summary>Where a measurement was taken, so that it can be looked at.</summary>
internal readonly record struct Sighting(int Seed, float Time, string Family, string Clip, uint Person)
{
    public string Joint { get; init; } = "";

    /// <summary>Metres per second sideways and forwards.</summary>
    public Vector2 Speed { get; init; }

    public bool IsSameMoment(Sighting other) => (Seed, Person) == (other.Seed, other.Person) && MathF.Abs(Time - other.Time) < 1;

    public override string ToString() => $"seed {Seed} at {Time:0.00} s, person {Person}, {Clip} {Joint}".TrimEnd()
        + (Speed == default ? "" : $", going {Speed:0.0}");
}
