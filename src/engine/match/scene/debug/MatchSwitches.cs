namespace ME;

/// <summary>The rows of the match scene's panel of switches.</summary>
internal sealed class MatchSwitches(SeController scene)
{
    public void Describe(DebugRows rows)
    {
        rows.EditableBool("Use aheadTime", ref scene.debugUseAheadTime);
        rows.EditableBool("Test Rot", ref scene.debugTestRotation);
        rows.EditableBool("Debug Action", ref scene.debugSelectAction);
        rows.EditableSlider("GameSpeed", ref scene.debugGameSpeed, 0, 4);
        rows.EditableSlider("ReplayTime", ref scene.debugReplayDelta, 0, 300);
        rows.EditableBool("Replay", ref scene.debugReplayMatch);
        rows.EditableBool("Pause", ref scene.debugReplayPause);
        rows.EditableBool("Input", ref scene.debugReplayInput);
        rows.EditableBool("Knobble Away", ref scene.debugKnobbleBots);
        rows.EditableTitle("Camera Settings");
        rows.EditableSlider("Camera Smoothness", ref scene.cameraSmoothness, 0.1f, 2.5f);
        rows.FreeCamera();
        DescribeSpots(rows);
        DescribeErrors(rows);
        rows.EditableButton("Kick out of play", () => scene.match.debugSpot = true);
        rows.EditableTitle("");
        rows.EditableTitle("Visuals + Camera");
        rows.EditableBool("Show Player Names", ref scene.debugShowPlayerNames);
        rows.EditableButton("Hide Club Badges", static () => { });
        rows.WatchVar("");
        rows.WatchVar("");
        rows.StatesOf(scene.match);
        rows.WatchVarMultiline("Player Actions : ", "");
    }

    private void DescribeSpots(DebugRows rows)
    {
        rows.EditableTitle("Debug Spot Settings");
        rows.EditableBool("Spot Home", ref scene.debugSpotHome);
        rows.EditableDropdown("Debug Spot P", MatchRows.SpotChoices, ref scene.debugSpotType);
        rows.EditableBool("Speed Through", ref scene.debugSpeedThrough);
        rows.EditableBool("Force Penalty", ref scene.debugForcePenalty);
        rows.EditableBool("Spot Side", ref scene.debugSpotSide);
        rows.Fouls(scene.debugForceFouls, ref scene.debugForceInjuries);
        rows.EditableBool("Standstill", ref scene.debugStandstill);
        rows.EditableBool("Deadball Speedup", ref scene.debugDeadballSpeedup);
        rows.EditableBool("Ball Control", ref scene.debugBallControl);
        rows.EditableBool("Home Miss Shots", ref scene.HomeCantShoot);
        rows.EditableBool("Away Miss Shots", ref scene.AwayCantShoot);
        rows.EditableBool("Dribble Velocity", ref scene.debugDribbleVelocity);
        rows.EditableBool("Trigger Shootout", ref scene.debugTriggerShootout);
    }

    private void DescribeErrors(DebugRows rows)
    {
        rows.EditableTitle("Debug Settings");
        rows.EditableBool("No Offsides", ref scene.debugNoOffsides);
        rows.EditableBool("No Away Tackle", ref scene.debugNoBotTackle);
        rows.EditableBool("No Away Slide", ref scene.debugNoBotSlide);
        rows.EditableBool("No Away Pass", ref scene.debugNoBotPass);
        rows.EditableBool("No Pass Error", ref scene.debugNoPassError);
        rows.EditableBool("No Spaceball Error", ref scene.debugNoSpaceballError);
        rows.EditableBool("No Cross Error", ref scene.debugNoCrossError);
        rows.EditableBool("No Longball Error", ref scene.debugNoLongballError);
        rows.EditableBool("No Corner Error", ref scene.debugNoCornerError);
        rows.EditableBool("No Shot Error", ref scene.debugNoShotError);
        rows.EditableBool("No Shot Curl", ref scene.debugNoShotCurl);
    }
}
