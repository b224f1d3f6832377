using static ME.engineStates;

namespace ME;

/// <summary>The director: knows what deserves a look in each moment, and cuts when the kind of picture changes.</summary>
public sealed partial class CoreMatchCameraBackend
{
    private const float HalfLength = PitchData.Dimensions.Pitch.HalfLength, HalfWidth = PitchData.Dimensions.Pitch.HalfWidth;
    private const float LookAheadSeconds = 0.5f;

    private static readonly Vector4 Centred = new(0.5f);

    public static Action<Vector3>? SetTransformHelperPosition;

    public readonly SceneObject? tvTarget, panoramicTarget, standTarget;
    public Vector4 currentViewportLimits;
    public Vector3 adjPosAhead, adjPos, adjPosVisual;
    public v3d ballPosFuture, ballToGoalPos;
    public bool isSpecialCameraCase, debugBallMover;

    private readonly SceneObject ballAhead, transformHelper, tvCamHelper;

    public CoreMatchCameraBackend(SceneObject parent)
    {
        SceneObject world = parent.Root;
        transformHelper = (SeController.instance?.Driver?.Object ?? world).AddChild(new SceneObject("TransformHelper"));
        tvCamHelper = world.AddChild(new SceneObject("TVCamHelper"));
        ballAhead = world.AddChild(new SceneObject("BallAhead").Hidden());
        tvTarget = parent.Find("TVCamera/DirectionTarget");
        panoramicTarget = parent.Find("PanoramicCamera/DirectionTarget");
        standTarget = parent.Find("StandCamera/DirectionTarget");
        positiveGoalDirReplayAimer = world.FindAnywhere("Goal2ReplayAim");
        negativeGoalDirReplayAimer = world.FindAnywhere("Goal1ReplayAim");

        SeController.OnStartSeController += UpdateCamera;
        SeController.OnUpdateSeController += UpdateCamera;
        SeController.OnStartReplay += ChooeseReplayCameraAngles;
        SeController.instance?.OnCleanup += Cleanup;
        SetTransformHelperPosition = setTransformHelperPosition;
        MatchCamera.OnMatchCameraUpdate = UpdateCamera;
        Instance = this;
    }

    public static CoreMatchCameraBackend? Instance { get; private set; }

    public SceneObject? LookTarget { get; private set; }

    /// <summary>The look target is a person who must be in view.</summary>
    public bool PriorityTarget { get; private set; }

    public SceneObject BallAhead => ballAhead;

    private static SeController Scene => SeController.instance;

    private static MatchCameraController Cameras => MatchCameraController.instance!;

    public void setTransformHelperPosition(Vector3 pos) => transformHelper.Position = pos;

    public Vector3 GetTransformHelperPosition() => transformHelper.Position;

    public void Cleanup()
    {
        SeController.OnUpdateSeController -= UpdateCamera;
        SeController.OnStartReplay -= ChooeseReplayCameraAngles;
    }

    public void UpdateCamera()
    {
        if (SeController.instance?.quon?.match is not { } match)
            return;
        try
        {
            OnUpdate();
            (isSpecialCameraCase, PriorityTarget, LookTarget) = (false, false, ballAhead);
            Vector3 ahead = adjPosAhead + ChooseLookTarget(match);
            ballAhead.Position = new Vector3(
                Math.Clamp(ahead.X, -HalfLength, HalfLength), ahead.Y, Math.Clamp(ahead.Z, -HalfWidth, HalfWidth));
            if (LookTarget == null || panoramicTarget == null)
                return;
            float x = LookTarget.Position.X, along = MathF.Pow(MathF.Min(MathF.Abs(x) / 47, 1), 1.2f);
            panoramicTarget.Position = panoramicTarget.Position with { X = 32 * MathF.CopySign(along, x) };
        }
        catch (Exception exception)
        {
            Guard.Report(this, exception);
        }
    }

    public void OnUpdate()
    {
        if (SeController.instance?.ballVisual is not { } ball)
            return;
        cMatch match = Scene.match;
        LookTarget ??= ballAhead;
        adjPos = SeController.pitchToScreen(Scene.ballPos, false);
        adjPosAhead = SeController.pitchToScreen(LookAhead(match), false);
        adjPosVisual = new Vector3(0, SeController.pitchToScreen(Scene.ballPos, true).Y / ball.LocalScale.Y, 0);
        adjPos.Y = MathF.Max(adjPos.Y, meConst.BALL_RADIUS);
        ReturnFromHalfTime(match);
        if (match.currentEvent != match.lastEvent)
            CutFor(match);
    }

    /// <summary>With its scene gone, no static may keep the backend.</summary>
    internal void Release()
    {
        Cleanup();
        SeController.OnStartSeController -= UpdateCamera;
        if (Instance == this)
            (Instance, SetTransformHelperPosition, MatchCamera.OnMatchCameraUpdate) = (null, null, null);
    }

    private v3d LookAhead(cMatch match)
    {
        ballPosFuture = match.ball.getPositionAbs(Scene.time + LookAheadSeconds);
        int state = match.engineStateVal;
        if (state is FREE_KICK or FREE_KICK_PREPARE or CORNER or CORNER_PREPARE && match.teams.ContainsKey(match.teamVal))
        {
            v3d way = Scene.quon!.places.goal[match.teams[match.teamVal].otherTeam.dirIndex] - ballPosFuture;
            return ballToGoalPos = ballPosFuture + v3d.normalize(way) * MathF.Min(0.5f * way.length(), 10);
        }
        if (state != PENALTY_PREPARE && !IsRestart(state) && !IsRestart(match.nextEngineStateVal))
            return ballPosFuture;
        ESI? info = match.engineStateInfo.ContainsKey("pPos") ? match.engineStateInfo : match.nextEngineStateInfo;
        if (info?.ContainsKey("pPos") == true && info.GetVec("pPos").vx != v3d.NULL)
            ballPosFuture = info.GetVec("pPos");
        return ballPosFuture;
    }

    private static bool IsRestart(int state) =>
        state is OUT_OF_PLAY or THROW_IN_PREPARE or GOAL_KICK_PREPARE or KICKOFF_RETURN or SHOOTOUT_BALL_RETURN;

    /// <summary>Answers how far the ball-ahead marker is moved for it.</summary>
    private Vector3 ChooseLookTarget(cMatch match)
    {
        switch (match.engineStateVal, match.nextEngineStateVal)
        {
            case (GOAL, _):
                if (match.engineStateInfo.Get<cPlayerID[]>("players") is [{ } scorer, ..])
                    (LookTarget, currentViewportLimits, PriorityTarget) = (FigureOf(match, scorer), Centred, true);
                break;
            case (KICK_OFF or KICK_OFF_PREPARE or KICK_OFF_DECISION, _):
                transformHelper.Position = Vector3.Zero;
                (LookTarget, currentViewportLimits) = (transformHelper, new Vector4(0.5f, 0.5f, 0.4f, 0.4f));
                break;
            case (_, SHOOTOUT_CELEBRATE):
                (LookTarget, currentViewportLimits, PriorityTarget) = (ShootoutFigure(match), Centred, true);
                break;
            case (THROW_IN, _) or (_, THROW_IN):
                currentViewportLimits = Centred;
                return new Vector3(0, 0, 5);
            case var _ when match.physio.physioState != 0:
                LookTarget = FigureOf(match.physio);
                break;
            case ( >= YELLOW_CARD and <= SECOND_YELLOW_CARD and not TACKLE, _):
                (LookTarget, PriorityTarget) = (FigureOf(match.referee), true);
                break;
            case (SUB_START, _):
                v3d entrance = Scene.quon!.places.subEntrance[0];
                tvCamHelper.Position = 0.8f * new Vector3(entrance.vx, -entrance.vz, -entrance.vy);
                (LookTarget, PriorityTarget) = (tvCamHelper, true);
                break;
        }
        return Vector3.Zero;
    }

    /// <summary>The half-time scene ends on the panoramic camera, and nobody could play a half from there.</summary>
    private static void ReturnFromHalfTime(cMatch match)
    {
        bool isLeftOn = Scene.currentCameraMode == CameraMode.Vorn && Cameras.currentCam is { } shown
            && shown == Cameras.PANORAMIC_CAM;
        if (!isLeftOn || !match.IsKickOff())
            return;
        Cameras.SwitchToCamera(Cameras.GetCameraSelectedType());
        VornCameraController2.SnapAllCamerasToFieldCenter();
    }

    internal static SceneObject? ShootoutFigure(cMatch match) => FigureOf(ShootoutHero(match));

    internal static SceneObject? PatientFigure(cMatch? match) => FigureOf(match?.physio.Patient);

    private static cPlayer? ShootoutHero(cMatch match)
    {
        ESI? info = match.nextEngineStateInfo?.ContainsKey("winners") == true ? match.nextEngineStateInfo : match.engineStateInfo;
        return match.FindInSquad((TeamID)info.GetInt("winners"), info.GetInt("celebrator"));
    }

    private static SceneObject? FigureOf(cMatch match, cPlayerID id) => FigureOf(match.FindInSquad(id.team, id.playerNum));

    private static SceneObject? FigureOf(cPerson? person) =>
        person == null ? null : Scene.PlayerObjectBridge.GetPlayerObjectFromID?.Invoke(person.m_Pointer);
}
