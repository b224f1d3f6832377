using System.Numerics;

namespace Platform;

/// <summary>Shows a picture, whole or filled up to a share of its width.</summary>
public class Image : Widget
{
    private readonly Action<Painter> drawAll;
    private object? kept;

    public Image(Picture? picture = null)
    {
        drawAll = DrawAll;
        Picture = picture;
    }

    public Picture? Picture
    {
        get;
        set
        {
            if (field == value)
                return;
            kept = null;
            ChangeLayout(ref field, value);
            Repaint();
        }
    }

    /// <summary>Multiplies the picture's colours; with no picture, fills the box.</summary>
    public Colour Colour
    {
        get;
        set
        {
            if (field == value)
                return;
            kept = null;
            Change(ref field, value);
        }
    } = Colour.White;

    /// <summary>For a picture that is still to come: nothing is shown until then.</summary>
    public bool WaitsForPicture { get; init; }

    public bool KeepsAspect { get; set => Change(ref field, value); } = true;

    /// <summary>0 shows nothing, 1 all, from the left.</summary>
    public float FillAmount { get; set => Change(ref field, value); } = 1;

    public float Corner { get; set => Change(ref field, value); }

    protected override Vector2 MeasureContent(Vector2 room)
    {
        Vector2 size = Picture?.Size ?? Vector2.Zero;
        if (!KeepsAspect || size.X <= 0 || size.Y <= 0)
            return size;
        // With one side given the other follows.
        if (Width is { } width && Height == null)
            return size * (width / size.X);
        if (Height is { } height && Width == null)
            return size * (height / size.Y);
        return size;
    }

    protected override void Paint(Painter painter)
    {
        if (Picture == null && WaitsForPicture)
            return;
        float fill = Math.Clamp(FillAmount, 0, 1);
        Rect area = Picture == null || !KeepsAspect ? new Rect(default, Size) : FitIn(Size, Picture.Size);
        Rect shown = area with { Width = area.Width * fill };
        if (shown.IsEmpty)
            return;
        if (Picture == null)
            painter.Box(shown, Colour, Corner);
        else if (Picture is DrawnPicture drawn && fill == 1)
            PaintKept(painter, drawn, area);
        else
            painter.Picture(Picture, shown, Colour, fill < 1 ? new Rect(0, 0, fill, 1) : null, Corner);
    }

    /// <summary>Images that show a picture as it is share what was painted: a page of cards has one backing.</summary>
    private void PaintKept(Painter painter, DrawnPicture drawn, Rect area)
    {
        if (Colour != Colour.White || Corner > 0)
        {
            painter.Kept(ref kept, area, drawAll);
            return;
        }
        kept ??= drawn.Kept;
        painter.Kept(ref kept, area, drawAll);
        drawn.Kept = kept;
    }

    private void DrawAll(Painter painter) =>
        painter.Picture(Picture!, KeepsAspect ? FitIn(Size, Picture!.Size) : new Rect(default, Size), Colour, corner: Corner);

    private static Rect FitIn(Vector2 room, Vector2 size)
    {
        float scale = MathF.Min(room.X / MathF.Max(size.X, 1), room.Y / MathF.Max(size.Y, 1));
        return new Rect((room - size * scale) / 2, size * scale);
    }
}
