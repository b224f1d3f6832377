using System.Numerics;

namespace Platform;

/// <summary>
/// A window on content larger than itself. Moved by wheel, by dragging, by keys, and by code. Its content is its first child.
/// Keys stop at the view itself where it shows nothing else that takes them.
/// </summary>
public class ScrollView : Widget
{
    private const float WheelStep = 120, BarWidth = 6, BarGap = 2, RingGap = 14;

    /// <summary>What an arrow and a key that turns pages scroll, in lengths of the view.</summary>
    private const float ArrowStep = 0.5f, PageStep = 0.8f;

    private const string Scrolling = "scroll";

    private Vector2 speed;
    private float target;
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

    internal bool Overflows => MaxPosition > 1;

    /// <summary>Where it comes to rest.</summary>
    private float Destination => Tween.IsMoving(this, Scrolling) ? target : ScrollPosition;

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

    /// <summary>Scrolls only as far as is needed to show a widget whole, or to the very end if that is near.</summary>
    public void Reveal(Widget widget)
    {
        InterfaceHost.Layout();
        (float start, float end) = SpanOf(widget);
        (start, end) = (start - Look.Gap, end + Look.Gap);
        float from = Destination, length = Along(Size);
        float to = start < from ? start : end > from + length ? end - length : from;
        if (to < Look.ControlHeight && end <= length)
            to = 0;
        else if (to > MaxPosition - Look.ControlHeight && start >= MaxPosition)
            to = MaxPosition;
        if (to != from)
            MoveTo(to, Look.Quick);
    }

    /// <summary>Scrolls by a key that leads along it. False at the end.</summary>
    internal bool ScrollBy(Key key)
    {
        (Key back, Key on) = IsLevel ? (Key.Left, Key.Right) : (Key.Up, Key.Down);
        float length = Along(Size), from = Destination, to = Math.Clamp(
            key == back ? from - length * ArrowStep
            : key == on ? from + length * ArrowStep
            : key switch
            {
                Key.PageUp => from - length * PageStep,
                Key.PageDown => from + length * PageStep,
                Key.Home => 0,
                Key.End => MaxPosition,
                _ => from,
            }, 0, MaxPosition);
        if (MathF.Abs(to - from) <= 1)
            return false;
        MoveTo(to, Look.Calm);
        InterfaceHost.KeepFocusIn(this, key);
        return true;
    }

    /// <summary>It will be seen whole, once nothing moves any more.</summary>
    internal bool WillShow(Widget widget)
    {
        (float start, float end) = SpanOf(widget);
        return start >= Destination - 1 && end <= Destination + Along(Size) + 1;
    }

    /// <summary>Going there skips less than one view.</summary>
    internal bool IsNear(Widget widget)
    {
        (float start, float end) = SpanOf(widget);
        float length = Along(Size);
        return start >= Destination - length && end <= Destination + 2 * length;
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

    protected override float Overflow => RingGap + 4;

    /// <summary>The bar lies in the view's own margin or beside it, never on what is scrolled.</summary>
    protected override void PaintOver(Painter painter)
    {
        if (IsFocused && InterfaceHost.ShowsFocus)
            PaintFocus(painter, RingGap, Look.SmallCorner);
        float length = Along(Size), all = length + MaxPosition;
        if (!Overflows || !IsOver && !isHeld && !IsFocused)
            return;
        float bar = MathF.Max(48, length * length / all);
        float at = (length - bar) * NormalisedPosition;
        float room = IsLevel ? Padding.Bottom : Padding.Right, edge = IsLevel ? Size.Y : Size.X;
        float aside = room >= BarWidth + 2 ? edge - BarWidth - 2 : edge + BarGap;
        painter.Box(
            IsLevel ? new Rect(at, aside, bar, BarWidth) : new Rect(aside, at, BarWidth, bar), Look.Quiet.WithAlpha(0.5f),
            BarWidth / 2);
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
        MoveTo(Destination - steps * WheelStep, Look.Quick);
        return true;
    }

    protected internal override bool OnKey(Key key) =>
        key is Key.PageUp or Key.PageDown or Key.Home or Key.End && Overflows && ScrollBy(key);

    private void MoveTo(float position, float seconds)
    {
        float from = ScrollPosition, to = Math.Clamp(position, 0, MaxPosition);
        target = to;
        if (seconds <= 0)
            ScrollPosition = to;
        else
            Tween.Run(this, seconds, t => Place(float.Lerp(from, to, t)), purpose: Scrolling);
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
        Tween.Stop(this, Scrolling);
    }

    /// <summary>From where to where it reaches, as scroll positions do.</summary>
    private (float Start, float End) SpanOf(Widget widget)
    {
        Rect place = PlaceOf(widget).Move(Padding.Start);
        return (Along(place.Position), Along(place.Position + place.Size));
    }

    private float Along(Vector2 size) => IsLevel ? size.X : size.Y;
}
