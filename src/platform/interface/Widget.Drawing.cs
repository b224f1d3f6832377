using System.Numerics;

namespace Platform;

public partial class Widget
{
    /// <summary>Where it was painted last, on the canvas.</summary>
    private Rect painted;

    internal Pending Pending { get; set; }

    /// <summary>Moves the widget away from its place, without a new layout. Right and down are positive.</summary>
    public Vector2 Offset { get; set => Move(ref field, value); }
    public float Scale { get; set => Move(ref field, value); } = 1;

    /// <summary>Narrows it about its pivot, as something flat looks that turns about its upright axis.</summary>
    public float ScaleAcross { get; set => Move(ref field, value); } = 1;

    /// <summary>Turned clockwise about its pivot.</summary>
    public float TurnDegrees { get; set => Move(ref field, value); }

    /// <summary>Of the widget and all in it, drawn as one.</summary>
    public float Opacity { get; set => Move(ref field, value); } = 1;

    /// <summary>
    /// Draws it, and lets the pointer find it, above everything of a lower order wherever it stands in the tree.
    /// </summary>
    public int? Order
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            RepaintAll();
            InterfaceHost.RequestLayers();
        }
    }

    /// <summary>Cuts its content off at its edge.</summary>
    public bool Clips { get; set => Move(ref field, value); }

    /// <summary>How far its own drawing reaches over its edge.</summary>
    protected virtual float Overflow => 8;

    protected virtual float ClipCorner => 0;

    /// <summary>Draws the widget itself, from (0, 0) to <see cref="Size"/>, below its content.</summary>
    protected virtual void Paint(Painter painter) { }

    /// <summary>A mark on the edge of something, which the focus ring must not cross.</summary>
    public bool StandsOut { get; init; }

    /// <summary>Draws over its content.</summary>
    protected virtual void PaintOver(Painter painter) { }

    /// <summary>Only the widget itself looks different now.</summary>
    public void Repaint()
    {
        if (Scene != null)
            InterfaceHost.Damage(this, painted, withContent: false);
    }

    /// <summary>The widget moved, or came or went, with all in it.</summary>
    protected internal void RepaintAll()
    {
        if (Scene != null)
            InterfaceHost.Damage(this, PaintedWithContent(), withContent: true);
    }

    internal Rect PaintedWithContent()
    {
        Rect all = painted;
        foreach (SceneObject child in Children)
        {
            if (child is Widget widget)
                all = Rect.Around(all, widget.PaintedWithContent());
        }
        return all;
    }

    /// <summary>From the widget's own units to the canvas.</summary>
    public Matrix3x2 ToCanvas => Parent is Widget above ? ToParent * above.ToCanvas : ToParent;

    internal Matrix3x2 ToParent
    {
        get
        {
            Vector2 place = Area.Position + Offset;
            if (Scale == 1 && ScaleAcross == 1 && TurnDegrees == 0)
                return Matrix3x2.CreateTranslation(place);
            Vector2 pivot = Size * (Pivot ?? new Vector2(0.5f));
            return Matrix3x2.CreateTranslation(-pivot) * Matrix3x2.CreateScale(Scale * ScaleAcross, Scale)
                * Matrix3x2.CreateRotation(TurnDegrees * MathF.PI / 180) * Matrix3x2.CreateTranslation(place + pivot);
        }
    }

    public Rect AreaOnCanvas => new Rect(Vector2.Zero, Size).Through(ToCanvas);

    /// <summary>The opacity of everything above it in the tree.</summary>
    internal float OpacityAbove
    {
        get
        {
            float opacity = 1;
            for (var above = Parent as Widget; above != null; above = above.Parent as Widget)
                opacity *= above.Opacity;
            return opacity;
        }
    }

    /// <summary>Where it will be painted, cut to what the widgets above it let through.</summary>
    internal Rect BoundsOnCanvas(bool withContent)
    {
        Rect bounds = withContent ? BoundsWithContent(ToCanvas) : PlaceOnCanvas(ToCanvas);
        if (Order != null)
            return bounds;
        for (var above = Parent as Widget; above is { Order: null }; above = above.Parent as Widget)
        {
            if (above.Clips)
                bounds = Rect.Common(bounds, above.AreaOnCanvas);
        }
        return bounds;
    }

    private Rect BoundsWithContent(in Matrix3x2 toCanvas)
    {
        Rect all = PlaceOnCanvas(toCanvas);
        foreach (SceneObject child in Children)
        {
            if (child is Widget { ActiveSelf: true } widget)
                all = Rect.Around(all, widget.BoundsWithContent(widget.ToParent * toCanvas));
        }
        return all;
    }

    internal Rect PlaceOnCanvas(in Matrix3x2 toCanvas) => new Rect(Vector2.Zero, Size).Grow(Overflow).Through(toCanvas);

    /// <summary>
    /// The ring around what has the focus, or as much further in as it takes to be seen whole. No card has an edge of its
    /// colour, and the dark line below holds it off from any ground.
    /// </summary>
    protected void PaintFocus(Painter painter, float gap, float corner)
    {
        Rect ring = Rect.Common(new Rect(Vector2.Zero, Size).Grow(gap + 1), VisibleArea);
        painter.Frame(ring, Look.GroundTop, 7, corner + gap + 1);
        painter.Frame(ring.Grow(-1), Look.Accent, 4, corner + gap);
    }

    /// <summary>What the widgets above it let through, in its own units.</summary>
    private Rect VisibleArea
    {
        get
        {
            var visible = new Rect(Vector2.Zero, InterfaceHost.CanvasSize);
            for (Widget widget = this; widget is { Order: null, Parent: Widget above }; widget = above)
            {
                if (above.Clips)
                    visible = Rect.Common(visible, above.AreaOnCanvas);
            }
            return Matrix3x2.Invert(ToCanvas, out Matrix3x2 inverse) ? visible.Through(inverse) : Rect.Empty;
        }
    }

    internal void Draw(Painter painter, in Matrix3x2 parentToCanvas, Rect visible)
    {
        if (!ActiveSelf || Opacity <= 0 || Scale == 0)
            return;
        Matrix3x2 toParent = ToParent, toCanvas = toParent * parentToCanvas;
        painted = PlaceOnCanvas(toCanvas);
        if (Clips)
        {
            visible = Rect.Common(visible, new Rect(Vector2.Zero, Size).Through(toCanvas));
            if (visible.IsEmpty)
                return;
        }
        painter.Save();
        painter.Transform(toParent);
        if (Opacity < 1)
            painter.Fade(new Rect(Vector2.Zero, Size).Grow(64), Opacity);
        bool isVisible = painted.Meets(visible);
        if (isVisible)
            PaintGuarded(painter, over: false);
        if (Clips)
        {
            painter.Save();
            painter.Clip(new Rect(Vector2.Zero, Size), ClipCorner);
        }
        for (int i = 0; i < Children.Count; i++)
        {
            if (Children[i] is Widget { Order: null, StandsOut: false } child)
                child.Draw(painter, toCanvas, visible);
        }
        if (Clips)
            painter.Restore();
        if (isVisible)
            PaintGuarded(painter, over: true);
        for (int i = 0; i < Children.Count; i++)
        {
            if (Children[i] is Widget { Order: null, StandsOut: true } mark)
                mark.Draw(painter, toCanvas, visible);
        }
        if (Opacity < 1)
            painter.Restore();
        painter.Restore();
    }

    private void PaintGuarded(Painter painter, bool over)
    {
        int depth = painter.Depth;
        try
        {
            if (over)
                PaintOver(painter);
            else
                Paint(painter);
        }
        catch (Exception exception)
        {
            Guard.Report(this, exception);
            // What it had cut off or turned must not hold for the rest of the page.
            while (painter.Depth > depth)
                painter.Restore();
        }
    }

    private void Move<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        RepaintAll();
    }
}
