using System.Numerics;

namespace Platform;

/// <summary>Something that an <see cref="Image"/> can show.</summary>
public abstract class Picture
{
    public abstract Vector2 Size { get; }

    /// <summary>Rises when the content changes, so that what a painter keeps of it is made anew.</summary>
    public int Version { get; protected set; }

    public object? Prepared { get; set; }
}
