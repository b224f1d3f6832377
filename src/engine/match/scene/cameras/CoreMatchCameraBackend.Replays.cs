using static ME.eReplayCameraID;

namespace ME;

/// <summary>The angles from which a goal is shown again.</summary>
public sealed partial class CoreMatchCameraBackend
{
    private const float BuildupSeconds = 8;

    public eReplayCameraID replayPart1Camera = REPLAY_FOLLOW_BALL, replayPart2Camera = REPLAY_GOAL_LINE;

    private readonly SceneObject? positiveGoalDirReplayAimer, negativeGoalDirReplayAimer;

    public void SwitchToReplayCamera(eReplayCameraID replayCam)
    {
        (CameraTypes type, bool follows, int side) = AngleOf(replayCam);
        if (Cameras.GetCameraFromType(type) is not { } rig)
            return;
        int end = Scene.replayGoalLocation ? 1 : -1;
        if (replayCam == REPLAY_FOLLOW_BALL)
        {
            rig.target2 = end > 0 ? positiveGoalDirReplayAimer : negativeGoalDirReplayAimer;
            rig.Object.Children[0].Get<StateAnimator>()?.SetTrigger("Move");
            Cameras.SetCameraBehaviour(type, CameraBehaviour.REPLAY_FOLLOW_BALL, Scene.ballVisual, snapTo: true);
            return;
        }
        Vector3 place = rig.Object.Position;
        rig.Object.Position = place with { X = MathF.Abs(place.X) * side * end };
        rig.Object.LocalEulerDegrees = rig.StartingEuler * new Vector3(1, end, 1);
        if (follows)
            Cameras.SetCameraBehaviour(type, CameraBehaviour.REPLAY_FOLLOW_AND_ZOOM, Scene.ballVisual, snapTo: false);
        else
            AskForStillView(type);
    }

    public void ChooeseReplayCameraAngles() => ChooseCameraReplaysQev();

    public void ChooseCameraReplaysQev() =>
        Cameras.SwitchToCamera(Scene.globalRand.Next(0, 2) == 1 ? CameraTypes.REPLAY_FOLLOW_BALL : CameraTypes.Vorn_REPLAY_CAM);

    /// <summary>Chooses the two angles by how the goal came about.</summary>
    public void ChooeseReplayCameraAnglesQuon()
    {
        GoalBuildup buildup = Scene.match.GetGoalBuildupType(Scene.replayEndTime - BuildupSeconds, Scene.replayEndTime);
        if (buildup.buildupType == cMatch.eGoalBuildup.OPEN_PLAY)
        {
            RandomiseReplayCameraAngles();
            return;
        }
        replayPart1Camera = buildup.buildupType == cMatch.eGoalBuildup.PENALTY ? REPLAY_PENALTY_FAR_BEHIND
            : buildup.positiveY ? REPLAY_CORNER_FAR : REPLAY_CORNER_CLOSE;
        replayPart2Camera = REPLAY_ABOVE_GOAL;
    }

    public void RandomiseReplayCameraAngles()
    {
        do
            replayPart1Camera = AnyAngle();
        while (replayPart1Camera is REPLAY_BEHIND_GOAL or >= REPLAY_PENALTY_FAR_BEHIND);
        do
            replayPart2Camera = AnyAngle();
        while (replayPart2Camera == replayPart1Camera || replayPart2Camera is REPLAY_FOLLOW_BALL or >= REPLAY_PENALTY_FAR_BEHIND);
    }

    private static eReplayCameraID AnyAngle() => (eReplayCameraID)Scene.globalRand.Next(0, 12);

    /// <summary>A side of 1 stands at the goal's own end.</summary>
    private static (CameraTypes Type, bool Follows, int Side) AngleOf(eReplayCameraID angle) => angle switch
    {
        #pragma warning disable format // aligned by hand
        REPLAY_FOLLOW_BALL        => (CameraTypes.REPLAY_FOLLOW_BALL,        true,   0),
        REPLAY_CROWD              => (CameraTypes.REPLAY_CROWD,              true,   1),
        REPLAY_CROWD_BEHIND       => (CameraTypes.REPLAY_CROWD_BEHIND,       true,   1),
        REPLAY_BEHIND_GOAL        => (CameraTypes.REPLAY_BEHIND_GOAL,        true,   1),
        REPLAY_OPPOSITE_END       => (CameraTypes.REPLAY_OPPOSITE_END,       true,  -1),
        REPLAY_GOAL_LINE          => (CameraTypes.REPLAY_GOAL_LINE,          false,  1),
        REPLAY_FAR_WIDE           => (CameraTypes.REPLAY_FAR_WIDE,           true,  -1),
        REPLAY_PENALTY_FAR_BEHIND => (CameraTypes.REPLAY_PENALTY_FAR_CENTER, false, -1),
        REPLAY_CORNER_CLOSE       => (CameraTypes.REPLAY_CORNER_CLOSE,       true,   1),
        REPLAY_CORNER_FAR         => (CameraTypes.REPLAY_CORNER_FAR,         true,   1),
        _                         => (CameraTypes.REPLAY_ABOVE_GOAL,         false,  1),
        #pragma warning restore format
    };
}
