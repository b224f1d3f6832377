namespace ME;

/// <summary>The developers' panel of switches for the running match.</summary>
public partial class SeController
{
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

    public void UpdateRuntimeVars() => debugRows?.Walk(new MatchSwitches(this).Describe);
}
