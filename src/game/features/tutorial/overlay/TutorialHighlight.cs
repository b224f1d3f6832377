using static Zavo.TutorialStep;

namespace Zavo;

/// <summary>
/// Lifts a part of the page above the tutorial's dark sheet and lies over it as a frame, which takes the presses meant for it.
/// The part itself is lifted, for a copy would listen on the bus and load its pictures again.
/// </summary>
internal sealed class TutorialHighlight : Control
{
    /// <summary>For what is carried about over a lifted part.</summary>
    public const int AboveLifted = 350;

    private const int LiftedOrder = 300, FrameOrder = 400;
    private const float FrameGap = 8, ArrowSize = 56, ArrowSwing = 14, HandSize = 84, HandLean = -35;

    private static readonly Shape arrow = new("M12 2L22 13H15.5V22H8.5V13H2Z");

    private static readonly Shape hand = new(
        "M8.2 3.6 A1.9 1.9 0 0 1 12 3.6 L12 9.6 A1.6 1.6 0 0 1 15 10 A1.6 1.6 0 0 1 17.9 10.8 A1.5 1.5 0 0 1 20.5 12 L20.5 16 "
        + "C20.5 19.5 18 22 14.5 22 L12.5 22 C10.5 22 9.2 21.2 8.2 19.8 L4 14.2 A1.8 1.8 0 0 1 6.8 11.9 L8.2 13.4 Z");

    private static readonly DrawnPicture handPicture = new(Icon.Field, Icon.Field, static painter =>
    {
        painter.Draw(hand, Look.Ink);
        painter.Stroke(hand, Look.GroundTop, 1);
    });

    private readonly Widget target;
    private readonly List<(Widget Widget, int? Order)> lifted = [];
    private Icon? pointer;
    private Image? handAnimation;

    public TutorialHighlight(Widget target, int index, TutorialInteractionType interaction, Action<Widget> pressed)
    {
        this.target = target;
        (Name, Order, Anchor) = (target.Name + "Tutorial", FrameOrder, Anchor.TopLeft);
        HandleSpinners(target);
        OffsetHighlightedComponents(LiftedOrder + index);
        HandleInteractivity(interaction, pressed);
        Add(new EveryFrame(Follow));
    }

    public bool IsWayOn { get; private set; }
    public override bool CanFocus => Clicked != null;
    protected override float Overflow => 2 * FrameGap;

    public void Release()
    {
        foreach ((Widget widget, int? order) in lifted)
            widget.Order = order;
        SetActive(false);
        Destroy();
    }

    protected override void OnOpened()
    {
        Follow();
        handAnimation?.Get<HandAnimationController>()!.InitialiseHandPosition();
        if (CanFocus)
            Focus();
    }

    protected override void Paint(Painter painter)
    {
        var area = new Rect(Vector2.Zero, Size);
        if (Clicked != null)
            painter.Box(area, Colour.White.WithAlpha(0.12f * Lit), Look.Corner);
        painter.Frame(area.Grow(FrameGap), IsWayOn ? Look.Accent : Look.Information, 4, Look.Corner + FrameGap);
    }

    protected override void PaintOver(Painter painter) { }

    private void HandleInteractivity(TutorialInteractionType interaction, Action<Widget> pressed)
    {
        MakeUninteractable();
        if (interaction != TutorialInteractionType.NoInteraction)
            MakeInteractable(interaction, pressed);
    }

    /// <summary>The frame takes the presses; only cards of the line-up may change places while they are explained.</summary>
    private void MakeUninteractable() => IgnoresPointer = target.GetInChildren<TacticsPlayer>() != null;

    private void MakeInteractable(TutorialInteractionType interaction, Action<Widget> pressed)
    {
        if (interaction == TutorialInteractionType.ForcedDrag)
        {
            IgnoresPointer = IsWayOn = true;
            return;
        }
        if (target is not Button)
            return;
        (Clicked, IsWayOn) = (() => pressed(target), true);
        InitialiseArrowTap();
    }

    private void InitialiseArrowTap()
    {
        pointer = AddChild(new Icon(arrow, Look.Accent)
        {
            Name = "TutorialPointerArrow", IsFilled = true, Width = ArrowSize, Height = ArrowSize, IgnoresLayout = true,
        });
        // On a small button it would lie over the sign.
        bool isSmall = target.AreaOnCanvas.Width < 2 * HandSize;
        handAnimation = AddChild(new Image(handPicture)
        {
            Name = "TutorialPointerHand", Width = HandSize, Height = HandSize,
            Anchor = isSmall ? Anchor.At(1.2f, 1.1f) : Anchor.At(0.95f, 0.5f),
            Pivot = new Vector2(0.5f), TurnDegrees = HandLean, IgnoresLayout = true,
        });
        handAnimation.Add<HandAnimationController>();
        Tween.Run(this, 0.5f, Point, Ease.InOut, swings: true);
    }

    /// <summary>They would turn on in what is meant to be looked at.</summary>
    private static void HandleSpinners(Widget widget)
    {
        foreach (Widget child in widget.Children.OfType<Widget>().ToArray())
        {
            if (child is { Tag: "Spinner", ActiveSelf: true })
                child.Destroy();
            else
                HandleSpinners(child);
        }
    }

    private void OffsetHighlightedComponents(int order)
    {
        lifted.Add((target, target.Order));
        target.Order = order;
        OffsetCanvases(target, order);
    }

    /// <summary>Parts with a layer of their own stay above the rest.</summary>
    private void OffsetCanvases(Widget own, int order)
    {
        foreach (Widget child in own.Children.OfType<Widget>())
        {
            if (child.Order != null)
            {
                lifted.Add((child, child.Order));
                child.Order += order + 1;
            }
            OffsetCanvases(child, order);
        }
    }

    private void Follow()
    {
        Rect area = Rect.Common(target.AreaOnCanvas, new Rect(Vector2.Zero, InterfaceHost.CanvasSize).Grow(-2 * FrameGap));
        (Offset, Width, Height) = (area.Position, area.Width, area.Height);
        // A press beside it takes the focus away, and Enter has nothing else to press.
        if (CanFocus && InterfaceHost.Focused == null)
            Focus();
    }

    /// <summary>From below where there is no room above.</summary>
    private void Point(float swing)
    {
        bool isBelow = Offset.Y < 2 * ArrowSize;
        float away = Size.Y / 2 + ArrowSize / 2 + 2 * FrameGap + ArrowSwing * swing;
        (pointer!.TurnDegrees, pointer.Offset) = (isBelow ? 0 : 180, new Vector2(0, isBelow ? away : -away));
        handAnimation!.Scale = 1 - 0.12f * swing;
    }
}
