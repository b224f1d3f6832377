namespace Content;

/// <summary>A time for which a foot stands at one place of the ground. The heading is in degrees.</summary>
public readonly record struct Stand(float From, float To, float X, float Z, float Heading = 0);
