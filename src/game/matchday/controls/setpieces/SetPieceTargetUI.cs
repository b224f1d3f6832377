/*
 * Runs the aiming circle through one restart. SetPlayerTakingSetPiece starts it: EnableUI finds
 * the goal, and Place sets position, mode, limits and radius. OnUpdate then widens the circle with
 * the held button's power, redraws it, steers the cameras and kicks for a user who has aimed but
 * run out of time. Once the match stops waiting for input, OnUpdate resets the state and switches
 * the object off. The GetRandomPoint methods turn the circle into a kick's destination.
 */
using static ME.engineStates;
using static ME.PitchData.Dimensions.Pitch;
using static Zavo.AnalogInputController;

namespace Zavo;

/// <summary>
/// The circle with which a restart is aimed, on the grass or in the goal's mouth. Its size is the kick's spread.
/// </summary>
public sealed partial class SetPieceTargetUI : Component
{
    public enum SetPieceUIMode { Pitch, Goal }

    public const float UIMoveMaxSpeed = 30, PowerRangeMultiplier = 2, TimeSinceFreezeToDiscount = 10;
    public const float PitchTargetMinRadius = 1, PitchTargetMaxRadius = 2, ShotTargetMinRadius = 0.1f, ShotTargetMaxRadius = 1;
    public const float PointsPerMeter_Pitch = 20, PointsPerMeter_Goal = 40, PitchWidth = 0.1f, PenWidth = 0.05f;
    private const float LastMoment = 0.1f, InsideLines = 1;

    /// <summary>A throw reaches further along the line than the picture, which so keeps both thrower and circle.</summary>
    private const float ShareOfThrow = 0.5f;

    public const Key FramingKey = Key.G;
    public const PadButton FramingButton = PadButton.FaceLeft;

    public required SceneObject pitchVisual, goalVisual;
    public required PlateModel Halo;
    public required LineModel CircleDisplay;

    private cPlayer? lastPlayerUsed;
    /// <summary>
    /// The first is set by Place from the taker's attributes, the second by OnUpdate from the
    /// button's power. Radius is their sum, so 1.5 and 0.8 give 2.3.
    /// </summary>
    private float targetAreaRadus = 1, powerRadiusAddition, TimeSetFrozen = -1;
    private bool Frozen, MovedCursor, init;

    public static SetPieceTargetUI? Instance { get; private set; }

    public bool inUse { get; private set; }

    public SetPieceUIMode UIMode { get; private set; }

    public float Radius => targetAreaRadus + powerRadiusAddition;

    private static SeController Scene => SeController.instance;

    private static cMatch Match => cMatch.instance;

    /// <summary>
    /// Frozen itself stays set, but stops counting after 10 on the scene's clock: a freeze at 100
    /// holds until 110.
    /// </summary>
    private bool IsFrozen => Frozen && Scene.time - TimeSetFrozen < TimeSinceFreezeToDiscount;

    /// <summary>The taker is about to start without the user, who has aimed but not kicked.</summary>
    private bool IsTimeUp => MovedCursor && !IsFrozen
        && Match.FindStateInHistory(Scene.time + LastMoment)?.nextEngineStateInfo?.GetBool("fixedRollback") != true
        && !AnalogInputController.Instance!.Actions.IsRestartGiven;

    /// <summary>
    /// Gives nothing without a camera controller and leaves out rigs that are null or lack the
    /// component, so callers can loop without checks.
    /// </summary>
    private static IEnumerable<VornCameraController2> PlayCameras => MatchCameraController.instance is not { } all ? []
        : ((MatchCamera?[])[all.Vorn_CAM, all.Vorn_CAM_TV, all.Vorn_CAM_LOW, all.Vorn_CAM_SIDELINE])
            .Select(static rig => rig?.Get<VornCameraController2>()).OfType<VornCameraController2>();

    public void SetPlayerTakingSetPiece(cPlayer player)
    {
        // A repeated call during the same restart must not put the circle back to its starting
        // place.
        if (inUse)
            return;
        EnableUI(player);
        Object.SetActive(true);
    }

    public void EnableUI(cPlayer? player)
    {
        if ((lastPlayerUsed = player) == null)
            return;
        Init();
        goalPosition = player!.GetOppositionGoalPos().ToScreen();
        (targetAreaRadus, powerRadiusAddition, inUse) = (1, 0, true);
        // Needs goalPosition from above, since several starting places are reckoned from it.
        Place(player);
    }

    public bool HasUsedCursor() => MovedCursor;

    /// <summary>Whoever aims must see where.</summary>
    internal bool LiesUnder(Camera camera, Widget element) =>
        inUse && MovedCursor && MatchMinimap.LiesOver(camera, element, Object.Position);

    /// <summary>Nobody means to kick out of play, also where the circle reaches over a line.</summary>
    public v3d GetRandomPointInTarget()
    {
        Vector2 spread = InUnitDisc() * Radius;
        const float Length = HalfLength - InsideLines, Width = HalfWidth - InsideLines;
        // The centre can lie on the line itself, so the sum is clamped: HalfLength plus a spread
        // of 1.5 ends at HalfLength - 1.
        return new v3d(new Vector3(Math.Clamp(Object.Position.X + spread.X, -Length, Length), 0,
            Math.Clamp(Object.Position.Z + spread.Y, -Width, Width)));
    }

    public v3d GetRandomPointInTargetForShot()
    {
        Vector2 spread = InUnitDisc() * Radius;
        Vector3 point = Object.Position + new Vector3(0, spread.Y, spread.X);
        // The spread lies in the plane of the goal, so X stays. Only the ground limits it: a
        // centre 0.3 high with a spread of -0.5 gives 0, while a point over the bar or beyond a
        // post is kept.
        return new v3d(point with { Y = MathF.Max(point.Y, 0) });
    }

    public void UpdateVisual(bool careAboutFrozen = true)
    {
        // OnUpdate goes on changing the radius during a freeze; just the picture stands still.
        if (careAboutFrozen && IsFrozen)
            return;
        goalVisual.SetActive(UIMode == SetPieceUIMode.Goal);
        pitchVisual.SetActive(UIMode == SetPieceUIMode.Pitch);
        UpdateCircleSize(Object.Position, Radius);
        Halo.Size = new Vector2(2 * Radius);
        // Until it is moved it is only an offer: the kick then goes by the stick and the hold.
        CircleDisplay.StartColour = CircleDisplay.EndColour = MovedCursor ? Look.Accent : Colour.White.WithAlpha(0.7f);
    }

    public void UpdateCircleSize(Vector3 point, float radius)
    {
        bool isInGoal = UIMode == SetPieceUIMode.Goal;
        // The count follows the radius, not the circumference: 1.5 on the pitch gives 30 points,
        // 0.5 in the goal gives 20. At 0 the loop does not run, so nothing is divided by it.
        int count = (int)MathF.Round((isInGoal ? PointsPerMeter_Goal : PointsPerMeter_Pitch) * radius);
        CircleDisplay.Points.Clear();
        for (int i = 0; i < count; i++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.Tau * i / count);
            CircleDisplay.Points.Add(point + radius * (isInGoal ? new Vector3(0, cos, sin) : new Vector3(cos, 0, sin)));
        }
    }

    protected override void OnCreated()
    {
        Instance = this;
        Object.SetActive(false);
    }

    protected override void OnUpdate()
    {
        if (!inUse || Scene?.quon == null)
            return;
        // Pass on the pitch and Shoot in the goal: a power of 0.5 adds 1 to the radius.
        powerRadiusAddition = PowerRangeMultiplier
            * Button(UIMode == SetPieceUIMode.Goal ? OffensiveButtonType.Shoot : OffensiveButtonType.Pass)
                .GetPowerForExternalUse();
        // Asked again at each update until the user moves the circle or a kick freezes it.
        if (!MovedCursor && !IsFrozen && Match.engineStateVal == PENALTY_PREPARE)
            Object.Position = UnaimedPenalty();
        UpdateVisual();
        // A circle 12 along the line from the thrower gives the cameras 6. Null, at other restarts
        // or before the circle is moved, takes the offset away.
        Follow(MovedCursor && Match.engineStateVal == THROW_IN_PREPARE
            ? (Object.Position.X - startPosition.X) * ShareOfThrow
            : null);
        if (Input.WasPressed(FramingKey) || Input.WasPressed(FramingButton))
        {
            foreach (VornCameraController2 camera in PlayCameras)
                camera.SwitchFreeKickMode();
        }
        if (Match.IsInSetPieceInputState())
        {
            // The kick is given for the user shortly before the state changes: the history is
            // asked 0.1 ahead, and a missing state counts as time up too.
            if (IsTimeUp)
                Button(UIMode == SetPieceUIMode.Goal ? OffensiveButtonType.Shoot : OffensiveButtonType.Pass).ActNow();
            return;
        }
        (Frozen, inUse, MovedCursor, targetAreaRadus, powerRadiusAddition) = (false, false, false, 1, 0);
        UpdateVisual(careAboutFrozen: false);
        Object.SetActive(false);
    }

    protected override void OnDisabled()
    {
        Frozen = false;
        Follow(null);
    }

    protected override void OnDestroyed()
    {
        // If another instance has registered since, its entry must stay.
        if (Instance == this)
            Instance = null;
    }

    private static void Follow(float? metres)
    {
        foreach (VornCameraController2 camera in PlayCameras)
            camera.TowardsAim = metres;
    }

    private static AnalogInputButton Button(OffensiveButtonType type) =>
        AnalogInputController.Instance!.GetOffensiveButtonFromType(type);

    private static Vector2 InUnitDisc()
    {
        (float sin, float cos) = MathF.SinCos(Chance.Range(0, MathF.Tau));
        // The root spreads the points evenly over the area. Without it half of them would fall
        // within half the radius, which is only a quarter of the disc.
        return new Vector2(cos, sin) * MathF.Sqrt(Chance.Range(0f, 1f));
    }

    private void Init()
    {
        // A second pass would subscribe the handlers twice. It waits for the first restart because
        // the input controller has to exist by then.
        if (init)
            return;
        init = true;
        Button(OffensiveButtonType.Pass).OnInput += SetFrozen;
        Button(OffensiveButtonType.Shoot).OnInput += SetFrozen;
        foreach (VornCameraController2 camera in PlayCameras)
            camera.OnCameraModeSwitch += OnCameraModeChange;
    }

    /// <summary>A kick-off has no circle, and must not hold that of the next restart.</summary>
    private void SetFrozen()
    {
        // Each further input during the restart starts the ten anew.
        if (inUse && Match.IsInSetPieceInputState())
            (Frozen, TimeSetFrozen) = (true, Scene.time);
    }

    /// <summary>Only a free kick has two framings; at any other restart the camera must not undo the user's aim.</summary>
    private void OnCameraModeChange()
    {
        if (inUse && !IsFrozen && Match.engineStateVal == FREE_KICK_PREPARE)
            Place(lastPlayerUsed!);
    }

    private void Place(cPlayer taker)
    {
        // Must come first, as it chooses the UIMode on which the radius below depends.
        SetInitialPosition(taker);
        float freeKicks = taker.attributes.freekicks.value;
        (float Skill, float Furthest, float Nearest)? limits = Match.engineStateVal switch
        {
            KEEPER_KICK_PREPARE or GOAL_KICK_PREPARE => (2 * freeKicks, 50, 10),
            THROW_IN_PREPARE => (2 * freeKicks, 20, 1),
            CORNER_PREPARE => (taker.attributes.corners.value, 50, 3),
            PENALTY_PREPARE => (taker.attributes.penalties.value, 30, 0),
            FREE_KICK_PREPARE => (freeKicks, 50, 5),
            _ => null,
        };
        // Furthest is measured from the starting place, nearest from the kicker. The doubled
        // attribute can pass 1, so 0.7 becomes 1.4 and is clamped to 1. Other states keep the
        // earlier limits and radius.
        if (limits is var (skill, furthest, nearest))
        {
            (MaxDistanceOfTarget, MinDistanceOfTarget, skill) = (furthest, nearest, Math.Clamp(skill, 0, 1));
            targetAreaRadus = UIMode == SetPieceUIMode.Goal
                ? float.Lerp(ShotTargetMinRadius, ShotTargetMaxRadius, skill)
                : float.Lerp(PitchTargetMinRadius, PitchTargetMaxRadius, skill);
        }
        UpdateVisual(careAboutFrozen: false);
    }
}
