namespace Zavo;

/// <summary>Puts the user's controls into a match scene, and answers what the engine asks about them.</summary>
public static class MatchControls
{
    private static SwipeKickInputController Swipes => SwipeKickInputController.Instance;

    /// <summary>After the hub is reset; the engine need not run yet.</summary>
    public static void Create(SceneObject root)
    {
        Resources.Register("Match/SwipeKick", PitchMarks.SwipeKick);
        Resources.Register("Match/QevLines", PitchMarks.Lines);
        Resources.Register("TargetMarker", PitchMarks.TargetMarker);
        Resources.Register("AnalogInputCanvas", AnalogInputCanvas.Make);
        Resources.Register("MatchTutorialContainer", MatchTutorial.MatchTutorialContainer.Make);
        foreach (string template in (string[])["Match/SwipeKick", "Match/QevLines", "TargetMarker"])
            Resources.Instantiate(template, root);
        // First on the match's canvas, and so below all that it shows later.
        SceneObject canvas = root.Find("OverlayCanvasMatch") ?? root;
        Resources.Instantiate("AnalogInputCanvas", canvas);
        if (MatchdayData.instance.isTutorialMatch)
            Resources.Instantiate("MatchTutorialContainer", canvas);
        AnswerTheEngine();
    }

    private static void AnswerTheEngine()
    {
        TackleInputStore.GetTacklingPlayerFromInput = static side =>
            side != cMatch.instance.managedTeam || cMatch.instance.UserTeam.isBot ? Swipes.TackleInputs[side].Tackler
            : AnalogInputButtonTackle.CanPlayerTackle() ? cPlayer.qevDefensive : null;
        TackleInputStore.GetSlideTacklingPlayerFromInput = AnalogInputButtonSlideTackle.GetSlideTacklingPlayer;
        cPlayer.IsUserHoldingKeeperCharge = static () => AnalogInputButtonKeeperCharge.IsHoldingKeeperCharge;
        cPlayer.OnUserSlideTackle = static () => AnalogInputButtonSlideTackle.HasPressedSlideTackle = false;
        cTeam.CanPerformSlideTackle = static () => AnalogInputButtonSlideTackle.HasPressedSlideTackle;
        MatchdayData hub = MatchdayData.instance;
        SetPieceTargetUI target = SetPieceTargetUI.Instance!;
        (hub.GetSetPieceInputTarget, hub.GetShotSetPieceInputTarget) =
            (target.GetRandomPointInTarget, target.GetRandomPointInTargetForShot);
        hub.HasGotSetPieceInputTarget = target.HasUsedCursor;
        hub.EnableGamepadSupport.Register(static isOn => AnalogInputController.Instance?.ToggleGamepadControls(isOn));
        PageSlots.Instance.LinkPlayerMarkers = PitchMarks.LinkPlayer;
        PageSlots.Instance.CanShowCircle = FocusArrowManager.CanShowCircle;
    }
}
