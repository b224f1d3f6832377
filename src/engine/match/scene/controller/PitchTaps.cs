namespace ME;

/// <summary>A tap that meets no button: beside the match controls it pauses or goes on, and otherwise it skips.</summary>
internal sealed class PitchTaps(SeController scene)
{
    public void Read()
    {
        if (scene.skipButtonShown && !scene.matchPaused && (Input.WasPressed(Key.Space) || Input.WasPressed(PadButton.FaceDown)))
            scene.SkipButtonPressed();
        if (!scene.ScreenTouched())
            return;
        List<Widget> hits = InterfaceHost.WidgetsAt(InterfaceHost.ToCanvas(Input.PointerPosition));
        if (scene.matchControlsShown)
        {
            if (!hits.Exists(scene.IsUIColliderValid))
                PauseOrGoOn();
            return;
        }
        if (CanSkip && (hits.Count == 0 || scene.currentSkip == SeController.SkipReason.PREMATCH_LINEUP))
            scene.SkipButtonPressed();
    }

    private bool CanSkip => scene.skipButtonShown && scene.completedFirstUpdate && !SeController.InFastMode
        && !(scene.tacticsOpen || scene.inEditMode || scene.matchFullTimeOutroStarted);

    private void PauseOrGoOn()
    {
        scene.SetControlsVisible?.Invoke(false);
        if (scene.matchPaused)
        {
            if (MatchdayData.instance.CanUnpauseOverview.Execute())
                scene.UnPauseGame();
        }
        else if (!SeController.InQuickMatch && !scene.debugNoTapPause)
            scene.StartRoutine(scene.PauseGame());
    }
}
