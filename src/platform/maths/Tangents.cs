namespace Platform;

public enum Tangents
{
    /// <summary>Passes through the key without a corner.</summary>
    Smooth,
    Flat,
    /// <summary>Runs straight to the neighbouring keys.</summary>
    Straight,
}
