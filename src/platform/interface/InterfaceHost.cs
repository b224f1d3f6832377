using System.Numerics;

namespace Platform;

/// <summary>
/// Everything of the interface that is on screen. The window tells it its size in pixels, feeds <see cref="Input"/>,
/// and paints it whenever <see cref="NeedsPaint"/> says so.
/// </summary>
public static partial class InterfaceHost
{
    private static readonly Vector2 reference = new(1920, 1080);
    private static readonly List<Widget> roots = [];
    private static readonly List<Widget> layers = [];
    private static readonly List<Widget> changed = [];
    private static readonly DamagedRegions damage = new();
    private static readonly List<Rect> painted = [];
    private static bool layoutNeeded = true, layersNeeded = true, modalNeeded = true;

    /// <summary>Pixels of the window.</summary>
    public static int Width { get; private set; } = 1920;

    public static int Height { get; private set; } = 1080;

    /// <summary>Pixels of the window for one unit of the canvas.</summary>
    public static float Scale { get; private set; } = 1;

    /// <summary>At least 1920 x 1080; a window of another shape gives more room one way.</summary>
    public static Vector2 CanvasSize { get; private set; } = reference;

    /// <summary>Something on screen changed since the last paint.</summary>
    public static bool NeedsPaint { get; private set; } = true;

    /// <summary>What is on screen, in the order in which it is drawn.</summary>
    public static IReadOnlyList<Widget> Roots => roots;

    /// <summary>
    /// A small, soft picture of the interface as it is now, over what a camera sees; the program that can draw sets it.
    /// </summary>
    public static Func<Camera?, Picture?>? TakeBlurredStill { get; set; }

    public static void Resize(int width, int height)
    {
        if (width <= 0 || height <= 0 || width == Width && height == Height)
            return;
        float before = Scale;
        (Width, Height) = (width, height);
        Scale = MathF.Min(width / reference.X, height / reference.Y);
        CanvasSize = Vector2.Max(reference, new Vector2(width, height) / Scale);
        // A pointer that rests has moved over the page all the same.
        foreach (Hand hand in hands)
            hand.At *= before / Scale;
        foreach (Widget root in roots)
            root.InvalidateLayout();
        PaintEverything();
    }

    /// <summary>
    /// Paints the whole interface over what the surface shows, and leaves what waits for <see cref="PaintChanges"/>.
    /// </summary>
    public static void Paint(Painter painter)
    {
        Layout();
        Draw(painter, new Rect(Vector2.Zero, CanvasSize));
    }

    /// <summary>
    /// Paints only what changed, on a surface of its own that still shows the last paint.
    /// Gives the places that were painted, in whole pixels, until the next call.
    /// </summary>
    public static IReadOnlyList<Rect> PaintChanges(Painter painter)
    {
        FindChanges();
        painted.Clear();
        for (int i = 0; i < damage.Regions.Count; i++)
        {
            Rect pixels = ToWholePixels(damage.Regions[i]);
            if (pixels.IsEmpty)
                continue;
            painted.Add(pixels);
            var area = new Rect(pixels.Position / Scale, pixels.Size / Scale);
            painter.Save();
            painter.Transform(Matrix3x2.CreateScale(Scale));
            painter.Clip(area);
            painter.Clear(area);
            painter.Restore();
            Draw(painter, area);
        }
        foreach (Widget widget in changed)
            widget.Pending = Pending.Nothing;
        changed.Clear();
        damage.Clear();
        NeedsPaint = false;
        return painted;
    }

    /// <summary>How many pixels <see cref="PaintChanges"/> would paint now.</summary>
    public static float CountChangedPixels()
    {
        FindChanges();
        float count = 0;
        for (int i = 0; i < damage.Regions.Count; i++)
        {
            Rect pixels = ToWholePixels(damage.Regions[i]);
            count += pixels.Width * pixels.Height;
        }
        return count;
    }

    /// <summary>The next <see cref="PaintChanges"/> paints all; for a new or lost surface.</summary>
    public static void PaintEverything()
    {
        damage.Add(new Rect(Vector2.Zero, CanvasSize));
        NeedsPaint = true;
    }

    private static void FindChanges()
    {
        Layout();
        foreach (Widget widget in changed)
        {
            if (widget.Scene != null && widget.IsActive)
                damage.Add(widget.BoundsOnCanvas(widget.Pending == Pending.WithContent));
        }
    }

    /// <summary>With one more pixel around, so that no soft edge is cut.</summary>
    private static Rect ToWholePixels(Rect region) => Rect.Common(new Rect(0, 0, Width, Height), Rect.Between(
        MathF.Floor(region.X * Scale) - 1, MathF.Floor(region.Y * Scale) - 1,
        MathF.Ceiling(region.Right * Scale) + 1, MathF.Ceiling(region.Bottom * Scale) + 1));

    private static void Draw(Painter painter, Rect region)
    {
        CollectLayers();
        painter.Save();
        painter.Transform(Matrix3x2.CreateScale(Scale));
        painter.Clip(region);
        foreach (Widget layer in layers)
            DrawLayer(painter, layer, region);
        painter.Restore();
    }

    private static void DrawLayer(Painter painter, Widget layer, Rect region)
    {
        if (!layer.IsActive)
            return;
        Matrix3x2 above = (layer.Parent as Widget)?.ToCanvas ?? Matrix3x2.Identity;
        float opacity = layer.OpacityAbove;
        if (opacity <= 0)
            return;
        painter.Save();
        if (opacity < 1)
            painter.Fade(region, opacity);
        painter.Transform(above);
        layer.Draw(painter, above, region);
        if (opacity < 1)
            painter.Restore();
        painter.Restore();
    }

    public static void Layout()
    {
        // A size that follows from another's layout may ask for one more pass; more than a few would be a quarrel.
        for (int pass = 0; layoutNeeded && pass < 4; pass++)
        {
            layoutNeeded = false;
            for (int i = 0; i < roots.Count; i++)
                Guard.Run(roots[i], static root => root.ArrangeIn(new Rect(Vector2.Zero, CanvasSize)));
        }
    }

    internal static void RequestLayout()
    {
        layoutNeeded = true;
        NeedsPaint = true;
    }

    internal static void RequestLayers() => layersNeeded = modalNeeded = true;

    internal static void AddRoot(Widget widget)
    {
        if (roots.Contains(widget))
            return;
        roots.Add(widget);
        RequestLayers();
        RequestLayout();
    }

    internal static void RemoveRoot(Widget widget)
    {
        if (!roots.Remove(widget))
            return;
        RequestLayers();
        RequestLayout();
    }

    internal static void Damage(Widget widget, Rect before, bool withContent)
    {
        NeedsPaint = true;
        damage.Add(before);
        if (widget.Pending == Pending.Nothing)
            changed.Add(widget);
        if (widget.Pending != Pending.WithContent)
            widget.Pending = withContent ? Pending.WithContent : Pending.Itself;
    }

    /// <summary>A widget that left the screen: its place is painted again without it.</summary>
    internal static void Remove(Widget widget, Rect place)
    {
        damage.Add(place);
        NeedsPaint = true;
        RequestLayers();
        ForgetHands(widget);
    }

    internal static void Reset()
    {
        roots.Clear();
        layers.Clear();
        changed.Clear();
        ResetHands();
        (Width, Height, Scale, CanvasSize) = (1920, 1080, 1, reference);
        layoutNeeded = layersNeeded = modalNeeded = true;
        PaintEverything();
    }

    private static void CollectLayers()
    {
        if (!layersNeeded)
            return;
        layersNeeded = false;
        layers.Clear();
        foreach (Widget root in roots)
            CollectLayers(root, isRoot: true);
        Widget[] sorted = [.. layers.OrderBy(static layer => layer.Order ?? 0)];
        layers.Clear();
        layers.AddRange(sorted);
    }

    private static void CollectLayers(Widget widget, bool isRoot)
    {
        if (isRoot || widget.Order != null)
            layers.Add(widget);
        foreach (SceneObject child in widget.Children)
        {
            if (child is Widget inner)
                CollectLayers(inner, isRoot: false);
        }
    }
}
