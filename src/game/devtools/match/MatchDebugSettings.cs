/*
 * A panel of debug switches that is described anew each frame. The first SettingsToggled makes the
 * panel from its template and a DebugRows over it; from then on UpdateRuntimeVars walks Describe,
 * which hands each row its field by reference, so the row can both show and change it. Rows at the
 * end only report the state of the match. Other code reaches the values through Instance.
 */
using System.Globalization;

namespace Zavo;

/// <summary>
/// A panel of switches in the manner of the scene controller's, with copies of their own: only the free camera and the kick out
/// of play reach the match.
/// </summary>
public sealed class MatchDebugSettings : Component
{
    public const bool markingDefault = true, pressureDefault = true;
    public const int testCorners = 0, testFreeKick = 1, testThrowIns = 2, testGoalKicks = 3, giveAway = 4, keeperKicks = 5;

    private static MatchDebugSettings? instance;

    public bool debugUseAheadTime = true, debugTestRotation = true, debugSelectAction = true, debugReplayMatch;
    public bool debugReplayPause = true, debugReplayInput, debugKnobbleBots, debugSpotHome, debugSpeedThrough, debugMulti;
    public bool debugForcePenalty, debugSpotSide, debugMarkingEnabled = markingDefault, debugStandstill;
    public bool debugDeadballSpeedup = true, debugBallControl, debugDribbleVelocity, debugTriggerShootout, debugNoOffsides;
    public bool debugNoBotTackle, debugNoBotSlide, debugNoBotPass, debugNoPassError, debugNoSpaceballError, debugNoCrossError;
    public bool debugNoLongballError, debugNoCornerError, debugNoShotError, debugNoShotCurl, debugShowPlayerNames = true;
    public bool debugFormationsFromOppositionPositions = true, debugPressurePOBEnabled = pressureDefault;
    public float debugGameSpeed = 1, debugReplayDelta, cameraSmoothness = 0.6f, debugAutoShadowPOBDist = 3, debugTimeScale = 1;
    public int debugSpotType = 2, debugForceInjuries;
    /// <summary>
    /// Handed to the rows as an array, so its entries change in place without a reference to the
    /// field.
    /// </summary>
    public int[] debugForceFouls = new int[2];
    /// <summary>
    /// This and the two toggles below are set again by each walk of Describe, and are null until
    /// the panel has first been opened.
    /// </summary>
    public Slider? debugReplayTimeSlider;
    public Toggle? debugReplayToggle, debugInputToggle;

    public bool debugOptionsVisible, showDebugMarkings;
    public Widget? debugOptions, matchOverlayCanvas;

    /// <summary>
    /// Null until the first opening, and until then the walk in each update does nothing.
    /// </summary>
    private DebugRows? rows;

    /// <summary>
    /// Reading this can change the scene: where no living instance is found, it adds an object to
    /// the active scene. The new one starts from the field defaults, so switches set on an earlier
    /// one are not carried over.
    /// </summary>
    public static MatchDebugSettings Instance => instance.Exists()
        ? instance
        : instance = Scenes.Active!.Add(new SceneObject("Debug Controls Parent")).Add<MatchDebugSettings>();

    public bool UseNewF2B => debugFormationsFromOppositionPositions;

    public int[] DebugForceFouls => debugForceFouls;

    public int DebugForceInjuries => debugForceInjuries;

    /// <summary>
    /// Asked of the controller each time, so the rows follow a change of match. It needs a
    /// controller to be there.
    /// </summary>
    private static cMatch Match => SeController.instance.match;

    /// <summary>
    /// Each press flips the panel. Finding the canvas, making the panel and making the rows happen
    /// once and are kept for later presses.
    /// </summary>
    public void SettingsToggled()
    {
        matchOverlayCanvas ??= Scenes.Find("OverlayCanvasMatch") as Widget;
        debugOptions ??= (Widget)Resources.Instantiate("DebugOptions", matchOverlayCanvas)!;
        debugOptionsVisible = !debugOptionsVisible;
        debugOptions.SetActive(debugOptionsVisible);
        // Off the desktop the parent is chosen again at each press, also when hiding.
        // TakeDebugParent gives its place once per request, so a later press moves the panel back
        // to the overlay canvas.
        if (!MatchdayData.instance.IsDesktopHandler.Execute())
            debugOptions.SetParent(PageSlots.Instance.TakeDebugParent?.Invoke() ?? matchOverlayCanvas);
        // What follows belongs to the first opening only.
        if (rows != null)
            return;
        // The rows must exist before the update below, which skips its work while they are null.
        rows = new DebugRows(debugOptions);
        UpdateRuntimeVars();
        if (showDebugMarkings)
            SeController.instance.DrawGoalDebugPoints();
    }

    public void UpdateRuntimeVars() => rows?.Walk(Describe);

    protected override void OnUpdate() => UpdateRuntimeVars();

    /// <summary>
    /// Rows go by their number in the walk, so each walk should make the same calls in the same
    /// order. A row that is left out on some frames would shift those after it; give it an empty
    /// text instead, as Watch does.
    /// </summary>
    private void Describe(DebugRows rows)
    {
        rows.EditableBool("Use aheadTime", ref debugUseAheadTime);
        rows.EditableBool("Test Rot", ref debugTestRotation);
        rows.EditableBool("Debug Action", ref debugSelectAction);
        // Goes through Instance where the other rows use this object, so it edits the shared
        // instance even if this component is not that one.
        rows.EditableSlider("GameSpeed", ref Instance.debugGameSpeed, 0, 4);
        debugReplayTimeSlider = rows.EditableSlider("ReplayTime", ref debugReplayDelta, 0, 300);
        debugReplayToggle = rows.EditableBool("Replay", ref debugReplayMatch);
        rows.EditableBool("Pause", ref debugReplayPause);
        debugInputToggle = rows.EditableBool("Input", ref debugReplayInput);
        rows.EditableBool("Knobble Away", ref debugKnobbleBots);
        rows.EditableTitle("Camera Settings");
        rows.EditableSlider("Camera Smoothness", ref cameraSmoothness, 0.1f, 2.5f);
        rows.FreeCamera();
        DescribeSpots(rows);
        DescribeErrors(rows);
        // The match is looked up at the press, not when the row is described.
        rows.EditableButton("Kick out of play", static () => Match.debugSpot = true);
        rows.EditableTitle("");
        rows.EditableTitle("Visuals + Camera");
        rows.EditableBool("Show Player Names", ref debugShowPlayerNames);
        rows.EditableButton("Hide Club Badges", static () => { });
        Watch(rows, Match);
    }

    /// <summary>
    /// A part of the same walk as Describe, split off for length: its place among the calls there
    /// decides where its rows stand.
    /// </summary>
    private void DescribeSpots(DebugRows rows)
    {
        rows.EditableTitle("Debug Spot Settings");
        rows.EditableBool("Spot Home", ref debugSpotHome);
        rows.EditableDropdown("Debug Spot P", MatchRows.SpotChoices, ref debugSpotType);
        rows.EditableBool("Speed Through", ref debugSpeedThrough);
        rows.EditableBool("Debug Multi", ref debugMulti);
        rows.EditableBool("Force Penalty", ref debugForcePenalty);
        rows.EditableBool("Spot Side", ref debugSpotSide);
        rows.Fouls(debugForceFouls, ref debugForceInjuries);
        rows.EditableBool("Standstill", ref debugStandstill);
        rows.EditableBool("Deadball Speedup", ref debugDeadballSpeedup);
        rows.EditableBool("Ball Control", ref debugBallControl);
        rows.EditableBool("Dribble Velocity", ref debugDribbleVelocity);
        rows.EditableBool("Trigger Shootout", ref debugTriggerShootout);
    }

    private void DescribeErrors(DebugRows rows)
    {
        rows.EditableTitle("Debug Settings");
        rows.EditableBool("No Offsides", ref debugNoOffsides);
        rows.EditableBool("No Away Tackle", ref debugNoBotTackle);
        rows.EditableBool("No Away Slide", ref debugNoBotSlide);
        rows.EditableBool("No Away Pass", ref debugNoBotPass);
        rows.EditableBool("No Pass Error", ref debugNoPassError);
        rows.EditableBool("No Spaceball Error", ref debugNoSpaceballError);
        rows.EditableBool("No Cross Error", ref debugNoCrossError);
        rows.EditableBool("No Longball Error", ref debugNoLongballError);
        rows.EditableBool("No Corner Error", ref debugNoCornerError);
        rows.EditableBool("No Shot Error", ref debugNoShotError);
        rows.EditableBool("No Shot Curl", ref debugNoShotCurl);
    }

    /// <summary>
    /// These rows are text only and write nothing back. They are built in each walk, so they follow
    /// the match frame by frame.
    /// </summary>
    private static void Watch(DebugRows rows, cMatch match)
    {
        rows.WatchVar("Prev : ", $"{match.prevPlayerOnBall}, {match.prevTeamInPlay}");
        rows.WatchVar("Curr : ", $"{match.playerOnBall}, {match.teamVal}");
        // The row keeps its number while it has nothing to say.
        bool hasNext = match.nextTeamInPlay != TeamID.UNDEFINED;
        rows.WatchVar("Next : ", hasNext ? $"{match.nextPlayerOnBall}, {match.nextTeamInPlay}" : "");
        rows.WatchVar("");
        rows.WatchVar("");
        rows.StatesOf(match);
        // The match must have a current state by now, since TellActions reads its teams without a
        // check.
        rows.WatchVarMultiline("Player Actions : ", TellActions(match.currentState!));
    }

    /// <summary>
    /// One line for each player with actions, home side first, telling only the first action: a
    /// start of 1.5 and an end of 2.25 read "start: 1.50 - end: 2.25". It relies on hasActions
    /// meaning that the list has at least one entry, or the index would throw.
    /// </summary>
    private static string TellActions(cState state) => string.Concat(
        from side in (TeamID[])[TeamID.HOME, TeamID.AWAY]
        from player in state.teams[side].players
        where player.playerActions is { hasActions: true }
        let first = player.playerActions!.actions![0]
        select string.Create(CultureInfo.InvariantCulture,
            $"[{player.playerNum}]  => {first.actionType} - start: {first.actionStart:F2} - end: {first.actionEnd:F2}\n"));
}
