using System.Numerics;

namespace Platform;

/// <summary>
/// A window on content larger than itself. Moved by wheel, by dragging, by keys, and by code. Its content is its first child.
/// </summary>
public class ScrollView : Widget
{
    private const float WheelStep = 120, BarWidth = 6;

    private Vector2 speed;
    private Vector2 target;
    private bool isHeld;

    public ScrollView() => Clips = true;

    public bool IsLevel { get; set => ChangeLayout(ref field, value); }

    /// <summary>What is scrolled; setting it swaps the content.</summary>
    public Widget? Scrolled
    {
        get => Children.Count > 0 ? Children[0] as Widget : null;
        set
        {
            Scrolled?.SetParent(null);
            if (value != null)
            {
                AddChild(value);
                value.SiblingIndex = 0;
            }
            ScrollPosition = 0;
        }
    }

    /// <summary>Units that are scrolled out at the start.</summary>
    public float ScrollPosition
    {
        get => -Along(Scrolled?.Offset ?? Vector2.Zero);
        set
        {
            StopMoving();
            Place(value);
        }
    }

    public float MaxPosition =>
        MathF.Max(0, Along(Scrolled?.Size ?? Vector2.Zero) + (IsLevel ? Padding.Across : Padding.Down) - Along(Size));

    /// <summary>0 at the start, 1 at the end.</summary>
    public float NormalisedPosition
    {
        get => MaxPosition <= 0 ? 0 : ScrollPosition / MaxPosition;
        set => ScrollPosition = value * MaxPosition;
    }

    protected override bool CatchesByNature => true;

    /// <summary>Brings a widget of the content to the start of the view, or as near as the content's end allows.</summary>
    public void ScrollTo(Widget row, float seconds = 0)
    {
        InterfaceHost.Layout();
        MoveTo(Along(PlaceOf(row).Position), seconds);
    }

    /// <summary>Scrolls only as far as is needed to show a widget whole.</summary>
    public void Reveal(Widget widget)
    {
        InterfaceHost.Layout();
        Rect place = PlaceOf(widget);
        float start = Along(place.Position) - Look.Gap, end = Along(place.Position + place.Size) + Look.Gap;
        if (start < ScrollPosition)
            MoveTo(start, Look.Quick);
        else if (end > ScrollPosition + Along(Size))
            MoveTo(end - Along(Size), Look.Quick);
    }

    /// <summary>A widget's place in the content, whatever the view shows of it.</summary>
    public Rect PlaceOf(Widget widget) =>
        Scrolled != null && Matrix3x2.Invert(Scrolled.ToCanvas, out Matrix3x2 inverse)
            ? widget.AreaOnCanvas.Through(inverse)
            : Rect.Empty;

    protected override Vector2 MeasureContent(Vector2 room) =>
        Scrolled?.Measure(IsLevel ? room with { X = float.PositiveInfinity } : room with { Y = float.PositiveInfinity })
        ?? Vector2.Zero;

    protected override void ArrangeContent()
    {
        if (Scrolled is not { } content)
            return;
        Rect inside = Inside;
        Vector2 size = content.Measure(
            IsLevel ? inside.Size with { X = float.PositiveInfinity } : inside.Size with { Y = float.PositiveInfinity });
        content.Arrange(
            new Rect(
                inside.Position,
                IsLevel
                    ? new Vector2(MathF.Max(size.X, inside.Width), inside.Height)
                    : new Vector2(inside.Width, MathF.Max(size.Y, inside.Height))
            )
        );
        Place(ScrollPosition);
    }

    protected override void PaintOver(Painter painter)
    {
        float length = Along(Size), all = length + MaxPosition;
        if (MaxPosition <= 1 || !IsOver && !isHeld)
            return;
        float bar = MathF.Max(48, length * length / all);
        float at = (length - bar) * NormalisedPosition;
        Rect area = IsLevel
            ? new Rect(at, Size.Y - BarWidth - 2, bar, BarWidth)
            : new Rect(Size.X - BarWidth - 2, at, BarWidth, bar);
        painter.Box(area, Look.Quiet.WithAlpha(0.5f), BarWidth / 2);
    }

    protected override void OnStateChanged() => Repaint();

    protected internal override bool AcceptsDrag(Vector2 moved) =>
        MaxPosition > 0 && MathF.Abs(Along(moved)) >= MathF.Abs(IsLevel ? moved.Y : moved.X);

    protected override void OnDragStart(Vector2 onCanvas)
    {
        StopMoving();
        isHeld = true;
    }

    protected override void OnDrag(Vector2 onCanvas, Vector2 moved)
    {
        Place(ScrollPosition - Along(moved));
        speed = Vector2.Lerp(speed, moved / MathF.Max(Clock.RealDelta, 0.004f), 0.4f);
    }

    /// <summary>Runs on a little after a flick.</summary>
    protected override void OnDragEnd(Vector2 onCanvas)
    {
        isHeld = false;
        if (MathF.Abs(Along(speed)) > 200)
            MoveTo(ScrollPosition - Along(speed) * 0.25f, 0.5f);
        speed = Vector2.Zero;
    }

    protected internal override bool OnWheel(float steps)
    {
        if (MaxPosition <= 0)
            return false;
        float from = Tween.IsMoving(this) ? Along(target) : ScrollPosition;
        MoveTo(from - steps * WheelStep, Look.Quick);
        return true;
    }

    protected internal override bool OnKey(Key key)
    {
        if (key is not (Key.PageUp or Key.PageDown) || MaxPosition <= 0)
            return false;
        MoveTo(ScrollPosition + Along(Size) * (key == Key.PageDown ? 0.8f : -0.8f), Look.Calm);
        return true;
    }

    private void MoveTo(float position, float seconds)
    {
        float from = ScrollPosition, to = Math.Clamp(position, 0, MaxPosition);
        target = new Vector2(to);
        if (seconds <= 0)
            ScrollPosition = to;
        else
            Tween.Run(this, seconds, t => Place(float.Lerp(from, to, t)), purpose: "scroll");
    }

    private void Place(float position)
    {
        if (Scrolled is not { } content)
            return;
        float before = ScrollPosition, held = Math.Clamp(position, 0, MaxPosition);
        content.Offset = IsLevel ? new Vector2(-held, 0) : new Vector2(0, -held);
        if (before != held)
            Repaint();
    }

    private void StopMoving()
    {
        speed = Vector2.Zero;
        Tween.StopAll(this);
    }

    private float Along(Vector2 size) => IsLevel ? size.X : size.Y;
}
