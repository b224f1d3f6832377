using System.Numerics;

namespace Platform;

public partial class Widget
{
    private (Vector2 Room, Vector2 Size) lastMeasure = (new(float.NaN), default), earlierMeasure = (new(float.NaN), default);
    private bool isArranged, isOpen;

    /// <summary>A fixed size; without one the content or the <see cref="Anchor"/> decides.</summary>
    public float? Width { get; set => ChangeLayout(ref field, value); }
    public float? Height { get; set => ChangeLayout(ref field, value); }
    public float MinWidth { get; set => ChangeLayout(ref field, value); }
    public float MinHeight { get; set => ChangeLayout(ref field, value); }
    public float MaxWidth { get; set => ChangeLayout(ref field, value); } = float.PositiveInfinity;

    /// <summary>Of one that is stretched down its parent.</summary>
    public float MaxHeight { get; set => ChangeLayout(ref field, value); } = float.PositiveInfinity;

    /// <summary>Where it is held in its parent; without one the parent's <see cref="ContentAnchor"/> holds.</summary>
    public Anchor? Anchor { get; set => ChangeLayout(ref field, value); }

    /// <summary>The point of the widget that is held, and about which it turns and grows, in fractions of its size.</summary>
    public Vector2? Pivot { get; set => ChangeLayout(ref field, value); }

    public Edges Margin { get; set => ChangeLayout(ref field, value); }
    public Edges Padding { get; set => ChangeLayout(ref field, value); }

    /// <summary>Its share of the room that a row or column has left over.</summary>
    public float Grow { get; set => ChangeLayout(ref field, value); }

    /// <summary>Keeps its own anchor inside a row, column or grid, and takes no room there.</summary>
    public bool IgnoresLayout { get; set => ChangeLayout(ref field, value); }

    public Anchor ContentAnchor { get; set => ChangeLayout(ref field, value); } = Anchor.Fill;

    /// <summary>The place in the parent, as the last layout gave it.</summary>
    public Rect Area { get; private set; }

    public Vector2 Size => Area.Size;

    protected Rect Inside =>
        new(Padding.Left, Padding.Top, MathF.Max(0, Area.Width - Padding.Across), MathF.Max(0, Area.Height - Padding.Down));

    public void InvalidateLayout()
    {
        for (Widget? widget = this; widget != null; widget = widget.Parent as Widget)
        {
            widget.isArranged = false;
            widget.lastMeasure.Room = widget.earlierMeasure.Room = new Vector2(float.NaN);
        }
        InterfaceHost.RequestLayout();
    }

    /// <summary>The size it would like within a room, margin included.</summary>
    protected internal Vector2 Measure(Vector2 room)
    {
        if (lastMeasure.Room == room)
            return lastMeasure.Size;
        if (earlierMeasure.Room == room)
            return earlierMeasure.Size;

        Vector2 inner = room - Margin.Size;
        inner = new Vector2(Width ?? MathF.Min(inner.X, MaxWidth), Height ?? inner.Y);
        Vector2 size = MeasureContent(Vector2.Max(Vector2.Zero, inner - Padding.Size)) + Padding.Size;
        size.X = Width ?? Math.Clamp(size.X, MinWidth, MathF.Max(MinWidth, MaxWidth));
        size.Y = Height ?? MathF.Max(size.Y, MinHeight);
        earlierMeasure = lastMeasure;
        lastMeasure = (room, size + Margin.Size);
        return lastMeasure.Size;
    }

    protected virtual Vector2 MeasureContent(Vector2 room)
    {
        Vector2 size = Vector2.Zero;
        foreach (SceneObject child in Children)
        {
            if (child is Widget { ActiveSelf: true, IgnoresLayout: false } widget)
                size = Vector2.Max(size, widget.Measure(room));
        }
        return size;
    }

    internal void Arrange(Rect area)
    {
        if (area != Area)
            RepaintAll();
        bool isSameSize = area.Size == Area.Size;
        Area = area;
        if (isArranged && isSameSize)
            return;
        isArranged = true;
        ArrangeContent();
        RepaintAll();
    }

    protected virtual void ArrangeContent()
    {
        foreach (SceneObject child in Children)
        {
            if (child is Widget { ActiveSelf: true } widget)
                widget.ArrangeIn(Inside);
        }
    }

    /// <summary>Takes its place in a room of its parent, by its anchor.</summary>
    protected internal void ArrangeIn(Rect room) =>
        ArrangeIn(room, Anchor ?? (Parent as Widget)?.ContentAnchor ?? Anchor.Fill);

    protected internal void ArrangeIn(Rect room, Anchor anchor)
    {
        Vector2 pivot = Pivot ?? anchor.Pivot;
        var region = Rect.Between(
            room.X + room.Width * anchor.Left, room.Y + room.Height * anchor.Top, room.X + room.Width * anchor.Right,
            room.Y + room.Height * anchor.Bottom);
        (bool stretchesAcross, bool stretchesDown) = (anchor.Left < anchor.Right, anchor.Top < anchor.Bottom);
        var given = new Vector2(stretchesAcross ? region.Width : room.Width, stretchesDown ? region.Height : room.Height);
        Vector2 size = Measure(given) - Margin.Size;
        if (stretchesAcross && Width == null)
            size.X = Math.Clamp(region.Width - Margin.Across, MinWidth, MathF.Max(MinWidth, MaxWidth));
        if (stretchesDown && Height == null)
            size.Y = MathF.Max(MathF.Min(region.Height - Margin.Down, MaxHeight), MinHeight);
        Arrange(new Rect(region.Position + (region.Size - size - Margin.Size) * pivot + Margin.Start, size));
    }

    protected override void OnChildrenChanged()
    {
        InterfaceHost.RequestLayers();
        InvalidateLayout();
    }

    protected override void OnActiveChanged()
    {
        RepaintAll();
        InterfaceHost.RequestLayers();
        InvalidateLayout();
    }

    protected override void OnPlaced()
    {
        if (Scene != null && Parent is not Widget)
            InterfaceHost.AddRoot(this);
        else
            InterfaceHost.RemoveRoot(this);
        bool wasOpen = isOpen;
        isOpen = Scene != null;
        if (!isOpen)
            InterfaceHost.Remove(this, painted);
        else if (!wasOpen)
            Open();
    }

    private void Open()
    {
        if (!CanInteract)
            OnInteractableChanged();
        Guard.Run(this, static widget => widget.OnOpened());
        Tell(Opened);
    }
}
