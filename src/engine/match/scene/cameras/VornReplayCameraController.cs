namespace ME;

/// <summary>Flies round the ball of a replay, and sets the pace of every replay, whichever camera shows it.</summary>
public sealed class VornReplayCameraController : Component
{
    private const float LongestLeadSeconds = 12;

    /// <param name="Offset">Metres from the ball, for a side that plays towards positive x.</param>
    /// <param name="Speed">Smoothing, in frames.</param>
    public record struct CameraNode(Vector3 Offset, float Time, float Speed);

    public record struct TimeScaleSetting(float TimeScale, float Time, float Speed);

    public Camera Camera = null!;
    public SceneObject? Target;
    public Vector3 TargetPosition;
    public float PlayersGoalDirection = 1, ContactTime, PlaybackTime, TimeScale = 1;

    public CameraNode[] CameraPath =
    [
        new(new Vector3(-12,  4,   0), 0,  5),
        new(new Vector3( -6,  1,  -4), 5,  2),
        new(new Vector3(-48, 10, -20), 8, 10),
    ];

    public TimeScaleSetting[] TimeScales =
        [new(1, 0, 5), new(0.7f, 1, 5), new(0.7f, 4, 5), new(0.1f, 5, 5), new(0.1f, 6, 5), new(0.7f, 7, 5), new(1, 12, 10)];

    private readonly ClearView clearView = new();
    private Vector3 CameraPos;
    private Quaternion CameraOrientation;

    public static VornReplayCameraController? Instance { get; internal set; }

    public void SetTarget(SceneObject target, float goalDirection, float contactTime)
    {
        ShowElements(false);
        (Target, PlayersGoalDirection, TargetPosition, ContactTime) = (target, goalDirection, Object.Position, contactTime);
        if (contactTime - SeController.instance.time is > 0 and < LongestLeadSeconds and var contact)
        {
            (CameraPath[1].Time, CameraPath[2].Time) = (contact, contact + 3);
            (TimeScales[2].Time, TimeScales[3].Time) = (contact - 0.5f, contact);
            (TimeScales[4].Time, TimeScales[5].Time) = (contact + 1.5f, contact + 3);
        }
        int side = target.Position.Z < 0 ? -1 : 1;
        CameraPath[1].Offset = CameraPath[1].Offset with { Z = 6 * side };
        CameraPath[2].Offset = CameraPath[2].Offset with { Z = -20 * side };
        Restart();
    }

    public void Stop()
    {
        ShowElements(true);
        Target = null;
    }

    public void Restart()
    {
        (PlaybackTime, Camera.Object.Position, Camera.Object.Rotation) = (0, CameraPos, CameraOrientation);
        clearView.Forget();
    }

    public float GetTimescale() => TimeScale;

    public CameraNode GetCameraNode(float time)
    {
        for (int i = CameraPath.Length - 1; i >= 0; i--)
        {
            if (CameraPath[i].Time <= time)
                return CameraPath[i];
        }
        return CameraPath[^1];
    }

    public float GetTimeScale(float time, out float speed)
    {
        speed = 1;
        if (time >= TimeScales[^1].Time)
            return TimeScales[^1].TimeScale;
        for (int i = TimeScales.Length - 2; i >= 0; i--)
        {
            (TimeScaleSetting from, TimeScaleSetting to) = (TimeScales[i], TimeScales[i + 1]);
            if (from.Time > time)
                continue;
            speed = from.Speed;
            return float.Lerp(from.TimeScale, to.TimeScale, (time - from.Time) / (to.Time - from.Time));
        }
        return TimeScales[0].TimeScale;
    }

    /// <summary>The rings under the players and the tackle line belong to live play.</summary>
    public void ShowElements(bool show)
    {
        if (SeController.instance is { quon: not null, PlayerObjectBridge.SetCircleVisibility: { } showCircle } scene)
        {
            foreach (cPlayer player in scene.GetPlayers())
                showCircle(player, show);
        }
        PageSlots.Instance.ShowTackleLine?.Invoke(show);
    }

    protected override void OnCreated() =>
        (Instance, CameraPos, CameraOrientation) = (this, Camera.Object.Position, Camera.Object.Rotation);

    protected override void OnDestroyed()
    {
        if (Instance == this)
            Instance = null;
    }

    protected override void OnLateUpdate()
    {
        if (!Target.Exists())
            return;
        CameraNode node = GetCameraNode(PlaybackTime);
        float side = PlayersGoalDirection < 0 ? -1 : 1;
        Vector3 ball = Target.Position, wanted = ball + node.Offset * new Vector3(side, 1, side), fromRest = Vector3.Zero;
        wanted.Y += clearView.Lift(wanted, ball);
        SceneObject lens = Camera.Object;
        lens.Position = Smoothing.Damp(lens.Position, wanted, ref fromRest, node.Speed * Clock.Delta, Clock.Delta);
        TargetPosition = Vector3.Lerp(TargetPosition, ball, 0.25f);
        lens.LookAt(TargetPosition, Vector3.UnitY);
        TimeScale = GetTimeScale(PlaybackTime, out _);
        PlaybackTime += Clock.Delta;
    }
}
