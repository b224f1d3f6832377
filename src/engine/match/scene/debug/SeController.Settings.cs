namespace ME;

/// <summary>The developers' panel of switches for the running match.</summary>
public partial class SeController
{
    private static readonly string[] foulChoices = ["Auto", "No Fouls", "Warning1", "Warning2", "Yellow", "Red"];

    // Only shown and edited.
    public bool debugSelectAction, debugReplayInput, debugBallControl, HomeCantShoot, AwayCantShoot;
    public bool debugNoBotTackle, debugNoBotSlide, debugNoSpaceballError, debugNoCornerError, debugNoShotError;
    public float debugReplayDelta;

    public bool debugForcePenalty, debugSpotSide, debugDribbleVelocity;
    public Widget? debugOptions;
    public bool debugOptionsVisible;

    private DebugRows? debugRows;

    public bool generatedSettings => debugRows is { generatedSettings: true };

    public void SettingsToggled()
    {
        debugOptionsVisible = !debugOptionsVisible;
        debugOptions ??= (Widget)Resources.Instantiate("DebugOptions", matchOverlayCanvas)!;
        debugOptions.SetParent(Pages.TakeDebugParent?.Invoke() ?? matchOverlayCanvas);
        debugOptions.SetActive(debugOptionsVisible);
        if (generatedSettings)
            return;
        debugRows = new DebugRows(debugOptions);
        UpdateRuntimeVars();
        if (showDebugMarkings)
            DrawGoalDebugPoints();
    }

    public void UpdateRuntimeVars() => debugRows?.Walk(DescribeSettings);

    private void DescribeSettings(DebugRows rows)
    {
        rows.EditableBool("Use aheadTime", ref debugUseAheadTime);
        rows.EditableBool("Test Rot", ref debugTestRotation);
        rows.EditableBool("Debug Action", ref debugSelectAction);
        rows.EditableSlider("GameSpeed", ref debugGameSpeed, 0, 4);
        rows.EditableSlider("ReplayTime", ref debugReplayDelta, 0, 300);
        rows.EditableBool("Replay", ref debugReplayMatch);
        rows.EditableBool("Pause", ref debugReplayPause);
        rows.EditableBool("Input", ref debugReplayInput);
        rows.EditableBool("Knobble Away", ref debugKnobbleBots);
        DescribeCamera(rows);
        DescribeSpots(rows);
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
        rows.EditableButton("Kick out of play", () => match.debugSpot = true);
        rows.EditableTitle("");
        rows.EditableTitle("Visuals + Camera");
        rows.EditableBool("Show Player Names", ref debugShowPlayerNames);
        rows.EditableButton("Hide Club Badges", static () => { });
        WatchTheMatch(rows);
    }

    private static void DescribeCamera(DebugRows rows)
    {
        SeController scene = instance;
        rows.EditableTitle("Camera Settings");
        rows.EditableSlider("Camera Smoothness", ref scene.cameraSmoothness, 0.1f, 2.5f);
        DescribeDebugCamera(rows);
    }

    /// <summary>The rows of the free camera, which both panels have.</summary>
    public static void DescribeDebugCamera(DebugRows rows)
    {
        if (MatchCameraController.instance is not { } cameras)
            return;
        cPlaces places = cSoccerEngine.instance!.places;
        rows.EditableSlider("Debug Cam X", ref cameras.debugCamPosition.vx, places.bottomCorner[0].vx, places.bottomCorner[1].vx);
        rows.EditableSlider("Debug Cam Y", ref cameras.debugCamPosition.vy, places.topCorner[0].vy, places.bottomCorner[0].vy);
        rows.EditableSlider("Debug Cam Rotation", ref cameras.debugCamRotation, -180, 180);
    }

    private void DescribeSpots(DebugRows rows)
    {
        rows.EditableTitle("Debug Spot Settings");
        rows.EditableBool("Spot Home", ref debugSpotHome);
        rows.EditableDropdown("Debug Spot P",
            ["Corners", "Free kicks", "Throw Ins", "Goal Kicks", "Give Away", "Keeper Kicks"], ref debugSpotType);
        rows.EditableBool("Speed Through", ref debugSpeedThrough);
        rows.EditableBool("Force Penalty", ref debugForcePenalty);
        rows.EditableBool("Spot Side", ref debugSpotSide);
        DescribeFouls(rows, debugForceFouls, ref debugForceInjuries);
        rows.EditableBool("Standstill", ref debugStandstill);
        rows.EditableBool("Deadball Speedup", ref debugDeadballSpeedup);
        rows.EditableBool("Ball Control", ref debugBallControl);
        rows.EditableBool("Home Miss Shots", ref HomeCantShoot);
        rows.EditableBool("Away Miss Shots", ref AwayCantShoot);
        rows.EditableBool("Dribble Velocity", ref debugDribbleVelocity);
        rows.EditableBool("Trigger Shootout", ref debugTriggerShootout);
    }

    public static void DescribeFouls(DebugRows rows, int[] fouls, ref int injuries)
    {
        rows.EditableDropdown("home fouls", foulChoices, ref fouls[0]);
        rows.EditableDropdown("away fouls", foulChoices, ref fouls[1]);
        rows.EditableDropdown("injuries", ["Auto", "None", "Lots"], ref injuries);
    }

    private void WatchTheMatch(DebugRows rows)
    {
        rows.WatchVar("");
        rows.WatchVar("");
        WatchStates(rows, match);
        rows.WatchVarMultiline("Player Actions : ", "");
    }

    public static void WatchStates(DebugRows rows, cMatch match)
    {
        rows.WatchVar("Engine States");
        rows.WatchVar("Prev : ", Name(match.prevEngineState));
        rows.WatchVar("Curr : ", Name(match.engineStateVal));
        rows.WatchVar("Next : ", Name(match.nextEngineStateVal));
        rows.WatchVar("");
        rows.WatchVar("Match Actions");
        rows.WatchVar("Prev : ", (int)match.prevAction);
        rows.WatchVar("Curr : ", (int)match.action);
        rows.WatchVar("");
        rows.WatchVarMultiline("Curr ESI : ", DebugRows.Tell(match.engineStateInfo));
        rows.WatchVar("");
        rows.WatchVarMultiline("Next ESI : ", DebugRows.Tell(match.nextEngineStateInfo));
        rows.WatchVar("");
        rows.WatchVarMultiline("Prev ESI : ", DebugRows.Tell(match.prevEngineStateInfo));

        static string Name(int state) => $"{engineStates.GetConstantName(state)}, {state}";
    }
}
