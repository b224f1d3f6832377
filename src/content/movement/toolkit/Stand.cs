using System.Numerics;

namespace Content;

/// <summary>A time for which a foot stands, by its ball, at one place of the ground. The heading is in degrees.</summary>
public readonly record struct Stand(float From, float To, Vector3 Place, float Heading)
{
    /// <summary>Before or after every clip.</summary>
    public const float Ever = 99;

    public float Middle => (From + To) / 2;
}
