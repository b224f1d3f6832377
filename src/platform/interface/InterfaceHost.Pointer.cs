using System.Numerics;

namespace Platform;

public static partial class InterfaceHost
{
    /// <summary>Longer than the two clicks of a double-click lie apart.</summary>
    private const double SettlingSeconds = 0.4;

    /// <summary>Long enough to see what nobody had asked for; and for how long a press is the reason for what comes.</summary>
    private const double SurpriseSeconds = 0.8, AnswerSeconds = 0.6;

    private static double settledAt, pressedAt;
    private static bool isSurprise;
    private static readonly Hand[] hands = [.. Enumerable.Range(0, Input.MaxPointers).Select(static _ => new Hand())];

    /// <summary>One pointer or finger: what is below it, what it pressed and what it drags.</summary>
    private sealed class Hand
    {
        public Widget? Pressed, Dragging, Hit;
        public List<Widget> Over = [], WasOver = [];
        public Vector2 DownAt, At;

        /// <summary>A mouse moves without pressing; a finger never does.</summary>
        public bool Hovers;
    }

    /// <summary>One switch for all input to the interface.</summary>
    public static bool TakesInput { get; set; } = true;

    /// <summary>Off while keys and gamepad steer something else, such as a match.</summary>
    public static bool KeysMoveFocus { get; set; } = true;

    /// <summary>No press counts just now.</summary>
    public static bool IsSettling => Clock.RealTime < settledAt;

    /// <summary>
    /// A page or a dialog has come or gone, so the second half of a double-click would land on something unseen. If it did so
    /// by itself, or in place of what was asked for, no key counts either until the user can have seen it.
    /// </summary>
    public static void Settle(bool isUnasked = false)
    {
        // What comes before a surprise could be seen was not asked for either.
        isSurprise = isUnasked || Clock.RealTime - pressedAt > AnswerSeconds || IsSettling && isSurprise;
        settledAt = Clock.RealTime + (isSurprise ? SurpriseSeconds : SettlingSeconds);
    }

    internal static void NotePress() => pressedAt = Clock.RealTime;

    public static Vector2 ToCanvas(Vector2 pixels) => pixels / Scale;

    public static Vector2 ToPixels(Vector2 onCanvas) => onCanvas * Scale;

    /// <summary>The topmost widget that stands in the pointer's way at a place on the canvas.</summary>
    public static Widget? WidgetAt(Vector2 onCanvas)
    {
        CollectLayers();
        for (int i = layers.Count - 1; i >= 0; i--)
        {
            if (layers[i].IsActive && Find(layers[i], onCanvas, null) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>All such widgets there, the topmost first.</summary>
    public static List<Widget> WidgetsAt(Vector2 onCanvas)
    {
        CollectLayers();
        List<Widget> found = [];
        for (int i = layers.Count - 1; i >= 0; i--)
        {
            if (layers[i].IsActive)
                Find(layers[i], onCanvas, found);
        }
        return found;
    }

    internal static void Handle(InputEvent input)
    {
        if (!TakesInput && input.Kind is not (InputKind.PointerUp or InputKind.PadLost or InputKind.FocusLost))
            return;
        switch (input.Kind)
        {
            case InputKind.PointerMove:
                MoveHand(hands[input.Code], ToCanvas(input.Position));
                break;
            case InputKind.PointerDown when !IsSettling:
                PressHand(hands[input.Code], ToCanvas(input.Position));
                break;
            case InputKind.PointerUp:
                LiftHand(hands[input.Code], ToCanvas(input.Position), isTouch: input.Code > 0);
                break;
            case InputKind.Wheel:
                TurnWheel(ToCanvas(input.Position), input.Amount);
                break;
            case InputKind.FocusLost:
                foreach (Hand hand in hands)
                    Release(hand);
                ReleaseKeys();
                break;
            case InputKind.PadLost:
                ReleaseKeys();
                break;
            default:
                HandleKeys(input);
                break;
        }
    }

    private static void MoveHand(Hand hand, Vector2 at)
    {
        Vector2 moved = at - hand.At;
        hand.At = at;
        if (hand.Dragging != null)
        {
            hand.Dragging.Drag(at, moved);
            return;
        }
        if (hand.Hit != null)
            TryDrag(hand, at);
        else
            hand.Hovers = true;
        SetOver(hand, WidgetAt(at));
    }

    /// <summary>What moved or came below a still pointer is under it too.</summary>
    internal static void FollowHover()
    {
        if (NeedsPaint && TakesInput && hands[0] is { Hovers: true, Dragging: null } mouse)
            SetOver(mouse, WidgetAt(mouse.At));
    }

    private static void TryDrag(Hand hand, Vector2 at)
    {
        Vector2 moved = at - hand.DownAt;
        for (Widget? widget = hand.Hit; widget != null; widget = widget.Parent as Widget)
        {
            if (moved.Length() < widget.DragThreshold || !widget.CanInteract || !widget.AcceptsDrag(moved))
                continue;
            if (hand.Pressed != widget)
            {
                hand.Pressed?.PressUp();
                hand.Pressed = null;
            }
            hand.Dragging = widget;
            widget.StartDrag(hand.DownAt);
            widget.Drag(at, moved);
            return;
        }
    }

    private static void PressHand(Hand hand, Vector2 at)
    {
        Release(hand);
        hand.At = hand.DownAt = at;
        ShowsFocus = false;
        Widget? hit = WidgetAt(at);
        SetOver(hand, hit);
        hand.Hit = hit;
        Widget? target = hit;
        while (target is { RespondsToPress: false })
            target = target.Parent as Widget;
        SetFocus(target is { CanFocus: true, CanInteract: true } ? target : null);
        if (target is not { CanInteract: true })
            return;
        hand.Pressed = target;
        target.PressDown(ToOwn(target, at));
    }

    private static void LiftHand(Hand hand, Vector2 at, bool isTouch)
    {
        hand.At = at;
        (Widget? pressed, Widget? dragging) = (hand.Pressed, hand.Dragging);
        (hand.Pressed, hand.Dragging, hand.Hit) = (null, null, null);
        if (dragging != null)
        {
            DropTarget(dragging, at)?.Drop(dragging);
            dragging.EndDrag(at);
        }
        Widget? below = WidgetAt(at);
        if (pressed != null)
            pressed.PressUp(ToOwn(pressed, at), isClick: dragging == null && TakesInput && IsWithin(below, pressed));
        // A finger that left the glass is over nothing.
        SetOver(hand, isTouch ? null : WidgetAt(at));
    }

    private static void Release(Hand hand)
    {
        hand.Pressed?.PressUp();
        hand.Dragging?.EndDrag(hand.At);
        (hand.Pressed, hand.Dragging, hand.Hit) = (null, null, null);
    }

    private static void TurnWheel(Vector2 at, float steps)
    {
        for (Widget? widget = WidgetAt(at); widget != null; widget = widget.Parent as Widget)
        {
            if (widget.OnWheel(steps))
                return;
        }
    }

    private static Widget? DropTarget(Widget dragged, Vector2 at)
    {
        foreach (Widget candidate in WidgetsAt(at))
        {
            for (Widget? widget = candidate; widget != null; widget = widget.Parent as Widget)
            {
                if (widget.Dropped != null && !IsWithin(widget, dragged))
                    return widget;
            }
        }
        return null;
    }

    /// <summary>Everything from the widget up to its page counts as under the pointer.</summary>
    private static void SetOver(Hand hand, Widget? over)
    {
        List<Widget> left = hand.Over, now = hand.WasOver;
        now.Clear();
        for (Widget? widget = over; widget != null; widget = widget.Parent as Widget)
            now.Add(widget);
        (hand.Over, hand.WasOver) = (now, left);
        // What they tell may take widgets off the screen, and so out of these lists.
        for (int i = 0; i < left.Count; i++)
        {
            if (!now.Contains(left[i]))
                left[i].SetOver(false);
        }
        for (int i = 0; i < now.Count; i++)
            now[i].SetOver(true);
    }

    internal static bool IsWithin(Widget? widget, Widget above)
    {
        for (; widget != null; widget = widget.Parent as Widget)
        {
            if (widget == above)
                return true;
        }
        return false;
    }

    private static Vector2 ToOwn(Widget widget, Vector2 onCanvas) =>
        Matrix3x2.Invert(widget.ToCanvas, out Matrix3x2 inverse) ? Vector2.Transform(onCanvas, inverse) : Vector2.Zero;

    private static Widget? Find(Widget layer, Vector2 onCanvas, List<Widget>? all)
    {
        for (var above = layer.Parent as Widget; above != null; above = above.Parent as Widget)
        {
            if (above.IgnoresPointer || above.Opacity <= 0)
                return null;
        }
        return FindIn(layer, layer.Parent is Widget parent ? ToOwn(parent, onCanvas) : onCanvas, all);
    }

    private static Widget? FindIn(Widget widget, Vector2 inParent, List<Widget>? all)
    {
        if (
            !widget.ActiveSelf
            || !widget.IsAlive
            || widget.IgnoresPointer
            || widget.Opacity <= 0
            || !Matrix3x2.Invert(widget.ToParent, out Matrix3x2 inverse)
        )
            return null;
        Vector2 at = Vector2.Transform(inParent, inverse);
        bool isInside = new Rect(Vector2.Zero, widget.Size).Contains(at);
        if (widget.Clips && !isInside)
            return null;
        for (int i = widget.Children.Count - 1; i >= 0; i--)
        {
            if (widget.Children[i] is Widget { Order: null } child && FindIn(child, at, all) is { } found)
                return found;
        }
        if (!isInside || !widget.CatchesPointer)
            return null;
        if (all == null)
            return widget;
        all.Add(widget);
        return null;
    }

    private static void ForgetHands(Widget widget)
    {
        foreach (Hand hand in hands)
        {
            hand.Over.Remove(widget);
            hand.Pressed = hand.Pressed == widget ? null : hand.Pressed;
            hand.Dragging = hand.Dragging == widget ? null : hand.Dragging;
            hand.Hit = hand.Hit == widget ? null : hand.Hit;
        }
        if (Focused == widget)
            Focused = null;
    }

    private static void ResetHands()
    {
        foreach (Hand hand in hands)
        {
            hand.Over.Clear();
            (hand.Pressed, hand.Dragging, hand.Hit, hand.Hovers) = (null, null, null, false);
        }
        Focused = null;
        remembered.Clear();
        ShowsFocus = UsesPad = false;
        settledAt = focusedAt = pressedAt = 0;
        TakesInput = KeysMoveFocus = true;
    }
}
