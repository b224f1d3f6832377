using System.Numerics;

namespace Platform;

/// <summary>A picture that is drawn anew at every size, and so is sharp at every size.</summary>
public sealed class DrawnPicture(float width, float height, Action<Painter> draw) : Picture
{
    /// <summary>Makes pixels of a picture, so many to its unit, on any thread; the program that can draw sets it.</summary>
    public static Func<DrawnPicture, float, object>? Device { get; set; }

    public Action<Painter> Draw { get; private set; } = draw;

    /// <summary>The pixels of the last size in which it was painted.</summary>
    internal object? Kept { get; set; }

    public override Vector2 Size => new(width, height);

    /// <summary>Gives it another content, for all surfaces that show it.</summary>
    public void Redraw(Vector2 size, Action<Painter> newDraw)
    {
        (width, height, Draw, Kept) = (size.X, size.Y, newDraw, null);
        Version++;
    }

    /// <summary>For a picture that takes longer than a frame: paints it beside the frames, to be shown in its own size.</summary>
    public async Task PaintAhead()
    {
        float scale = InterfaceHost.Scale;
        if (Device is { } device)
            Kept = await Task.Run(() => device(this, scale));
    }
}
