namespace Zavo;

/// <summary>One of the two readers of the movement stick. Up on the stick is away from the camera.</summary>
public abstract class AnalogStick(Stick widget) : Component
{
    public const float MIN_JOYSTICK_MOVEMENT = 0.1f;

    private double noInputTime;

    public Stick Widget => widget;

    /// <summary>On the pitch, at most 1 long.</summary>
    public Vector2 StickDirection => RotateStick(new Vector2(-widget.Horizontal, widget.Vertical),
        SwipeLayer.Camera?.Object.Forward is { } view ? MathF.Atan2(view.X, view.Z) : 0);

    protected static SeController Scene => SeController.instance;

    protected static cMatch Match => cMatch.instance;

    protected static AnalogInputController Controls => AnalogInputController.Instance!;

    protected static bool IsMatchRunning => Scene is { quon: not null, matchQuitting: false };

    protected bool TakesInput => IsMatchRunning && Clock.RealTime >= noInputTime && Controls.TakesKeys;

    public static Vector2 RotateStick(Vector2 stick, float radians)
    {
        (float sin, float cos) = MathF.SinCos(radians);
        return new Vector2(-(stick.X * cos - stick.Y * sin), -(stick.X * sin + stick.Y * cos));
    }

    public void DisableInputForTime(float seconds) => noInputTime = Clock.RealTime + seconds;

    protected static float DegreesOf(Vector2 direction) => float.RadiansToDegrees(MathF.Atan2(direction.Y, direction.X));

    /// <summary>A thumb that stays on the stick while the ball changes sides keeps its push.</summary>
    protected override void OnEnabled()
    {
        if (Input.TouchCount == 0 && AnalogInputController.Instance is not { TakesKeys: true })
            widget.Reset();
    }
}
