namespace Zavo;

/// <summary>On a button: slides the panel that holds it in from the edge of the screen, and out again.</summary>
public sealed class PopoutTab : Component
{
    public enum PopoutDirection { LEFT_TO_RIGHT, RIGHT_TO_LEFT, TOP_TO_BOTTOM, BOTTOM_TO_TOP }

    public PopoutDirection direction;
    public Widget? arrow;

    /// <summary>Seconds for the whole way, and how soon most of it is done.</summary>
    public float speed = 0.25f, exp = 0.7f;

    private bool poppedOut;
    private float popDistance, startX, endX, time = 1, arrowStartX, arrowEndX;

    private Widget parentRect => (Widget)Object.Parent!;

    private bool IsLevel => direction is PopoutDirection.LEFT_TO_RIGHT or PopoutDirection.RIGHT_TO_LEFT;

    public void Popout()
    {
        popDistance = FindDistance();
        (startX, endX) = poppedOut ? (popDistance, 0f) : (0f, popDistance);
        (float closed, float open) = direction switch
        {
            PopoutDirection.LEFT_TO_RIGHT => (-90, -180),
            PopoutDirection.RIGHT_TO_LEFT => (90, 180),
            PopoutDirection.TOP_TO_BOTTOM => (0, 90),
            _ => (0, -90),
        };
        (arrowStartX, arrowEndX) = poppedOut ? (open, closed) : (closed, open);
        time = 0;
        poppedOut = !poppedOut;
    }

    protected override void OnStart()
    {
        popDistance = FindDistance();
        ((Button)Object).Clicked = Popout;
    }

    protected override void OnUpdate()
    {
        if (MathF.Abs(popDistance) != parentRect.Size.X && MathF.Abs(popDistance) != parentRect.Size.Y)
            popDistance = FindDistance();
        if (time >= 1)
            return;
        time = MathF.Min(time + Clock.RealDelta / speed, 1);
        float share = MathF.Pow(time, exp), place = float.Lerp(startX, endX, share);
        parentRect.Offset = IsLevel ? parentRect.Offset with { X = place } : parentRect.Offset with { Y = place };
        arrow?.TurnDegrees = -float.Lerp(arrowStartX, arrowEndX, share);
    }

    /// <summary>To the right and down.</summary>
    private float FindDistance() => direction switch
    {
        PopoutDirection.LEFT_TO_RIGHT => parentRect.Size.X,
        PopoutDirection.RIGHT_TO_LEFT => -parentRect.Size.X,
        PopoutDirection.TOP_TO_BOTTOM => parentRect.Size.Y,
        _ => -parentRect.Size.Y,
    };
}
