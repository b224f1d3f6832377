namespace Zavo;

/// <summary>Records a clip's way over the ground when Z is pressed: some twenty samples, and one at its end.</summary>
public sealed class AnimRecorder : Component
{
    private const float numPoints = 20;
    private const float RunOutShare = 0.98f;

    public PlayerAnimationData.ClipData clipData = new();
    public PlayerAnimationData.CurveShape curveShape;
    public bool inProgress;

    private ClipAnimator playerAnimator = null!;
    private PlayerAnimationData playerAnimData = null!;
    private int pointsAdded;
    private Vector3 rootMotion, eulerRootRotation;
    private float footWeight, highestNrmTime;

    public static void AddNewKeyframe(Curve curve, float time, float value) => curve.AddKey(time, value);

    protected override void OnStart()
    {
        playerAnimator = Get<ClipAnimator>()!;
        playerAnimator.Moved += Record;
        playerAnimData = Scenes.Find("PlayerAnimationData")!.Get<PlayerAnimationData>()!;
    }

    protected override void OnUpdate()
    {
        if (Input.WasPressed(Key.Z))
            playerAnimator.Enabled = true;
    }

    private void Record()
    {
        rootMotion += playerAnimator.DeltaPosition;
        Vector3 turn = Rotations.ToEulerDegrees(playerAnimator.DeltaRotation);
        eulerRootRotation += turn with { Y = turn.Y - 360 * MathF.Round(turn.Y / 360) };
        footWeight = (playerAnimator.PivotWeight - 0.5f) * 2;
        Vector3 velocity = Clock.Delta > 0 ? playerAnimator.DeltaPosition / Clock.Delta : Vector3.Zero;
        if (!(playerAnimator.speed > 0))
            return;
        if (highestNrmTime > RunOutShare)
        {
            playerAnimator.Play(1);
            pointsAdded = Add(1, rootMotion, eulerRootRotation);
            (playerAnimator.speed, highestNrmTime) = (0, 1);
            (inProgress, clipData.hasRecordedData) = (false, true);
            return;
        }
        inProgress = true;
        float time = playerAnimator.NormalisedTime;
        if (time > pointsAdded / numPoints)
            pointsAdded = pointsAdded == 0 ? Add(0, default, default) : Add(time, rootMotion, eulerRootRotation);
        highestNrmTime = time;

        int Add(float at, Vector3 position, Vector3 rotation) =>
            playerAnimData.AddKeyframeToClip(clipData, at, position, rotation, velocity, footWeight, curveShape);
    }
}
