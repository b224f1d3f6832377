namespace ME;

/// <summary>Penalties and free kicks get views of their own.</summary>
public sealed partial class VornCameraController2
{
    private const float SecondsBackToPlay = 1;

    public bool OverrideCameraMode;
    public eMode CurrentCameraMode = eMode.GeneralPlay, nextCameraMode = eMode.GeneralPlay;
    public Action? OnCameraModeSwitch;
    public int PenaltyCameraIndex;

    /// <summary>It stands behind whoever takes a penalty or a free kick at goal, until somebody else has the ball.</summary>
    public bool IsBehindKicker => CurrentCameraMode == eMode.Penalty || CurrentCameraMode == eMode.FreeKickShot
        && (IsFreeKickOnItsWay || Match?.IsInSetPieceInputState() == true);

    /// <summary>With what comes of a shot, so that no cut hides the save.</summary>
    private static bool IsFreeKickOnItsWay => Match?.currentState is { } state && (state.IsTakenRestart
        || state is { prevEngineState: engineStates.FREE_KICK_PREPARE, prevAction: not 0 }
            and not { engineStateVal: engineStates.PLAYER_IN_CONTROL });

    private float cameraSwitchDelay;
    private eMode freeKickOverride;

    public void ChangeCameraMode(eMode newMode, float switchDelay)
    {
        (cameraSwitchDelay, nextCameraMode) = (switchDelay, newMode);
        Log.Info($"Switch Camera mode {newMode} {CurrentCameraMode} {nextCameraMode}");
        OnCameraModeSwitch?.Invoke();
    }

    public void SwitchFreeKickMode()
    {
        if (nextCameraMode is eMode.FreeKick or eMode.FreeKickShot)
            freeKickOverride = nextCameraMode == eMode.FreeKick ? eMode.FreeKickShot : eMode.FreeKick;
        Log.Info($"Switch Camera mode free kick override {freeKickOverride} {CurrentCameraMode} {nextCameraMode}");
    }

    private void UpdateCameraMode()
    {
        if (Match is not { } match || OverrideCameraMode)
            return;
        eMode wanted = ModeFor(match.engineStateVal);
        if (wanted != nextCameraMode && wanted != eMode.None)
        {
            ChangeCameraMode(wanted, wanted == eMode.GeneralPlay ? SecondsBackToPlay : 0);
            if (wanted == eMode.GeneralPlay)
                freeKickOverride = eMode.None;
        }

        if (cameraSwitchDelay <= 0 && CurrentCameraMode == nextCameraMode)
            return;
        cameraSwitchDelay -= Clock.Delta;
        if (cameraSwitchDelay > 0)
            return;
        CurrentCameraMode = nextCameraMode;
        Log.Info($"Switch camera mode, swapped camera mode to {CurrentCameraMode}");
        if (CurrentCameraMode == eMode.Penalty && SeController.instance.GetCurrentPlayerOnBall(false) is { } taker)
            PenaltyCameraIndex = taker.team.goalDirection > 0 ? 1 : 0;
    }

    private void ChangeModeAtOnce()
    {
        UpdateCameraMode();
        cameraSwitchDelay = 0;
        UpdateCameraMode();
    }

    private eMode ModeFor(int state) => state switch
    {
        engineStates.PENALTY_PREPARE => SeController.instance.IsWipeAwaited ? eMode.None : eMode.Penalty,
        engineStates.FREE_KICK_PREPARE when freeKickOverride != eMode.None => freeKickOverride,
        engineStates.FREE_KICK_PREPARE when ShouldUseFreeKickShot() => eMode.FreeKickShot,
        engineStates.FREE_KICK_PREPARE => UseFreeKickSettings ? eMode.FreeKick : eMode.None,
        _ => eMode.GeneralPlay,
    };
}
