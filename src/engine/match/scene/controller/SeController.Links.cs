using ME.MatchdayEvent;

namespace ME;

/// <summary>The small links to the pages around the picture.</summary>
public partial class SeController
{
    public void ShowScoreboardUI(bool show) => Hub.ShowScoreboard.Execute(show);

    public void ShowCameraOptionsUI(bool show) => Hub.ShowCameraOptions.Execute(show);

    public void ShowMatchOverShield(bool show) => Hub.ShowMatchOverShield.Execute(show);

    public void ShowMatchUIPostCutscenes()
    {
        ShowScoreboardUI(true);
        ShowCameraOptionsUI(true);
    }

    public void ShowScoreboardMapUI(bool show) => Pages.ShowMinimap?.Invoke(show);

    // No page shows these.
    public void ShowMatchPlayerCard(bool show) { }
    public void ShowStadiumStand(bool show) { }
    public void BackButton() { }
    public void CreateMatchEventUI(TeamID team, int playerIx, int state, int goalType) { }

    public void SetMatchControlsVisible(bool visible)
    {
        matchControlsShown = visible;
        Hub.events.Emit(new MatchControlsVisible(visible));
    }

    public void ToggleSound()
    {
        if (matchAudio == null)
            return;
        matchAudio.soundEnabled = !matchAudio.soundEnabled;
        if (matchAudio.soundEnabled)
        {
            matchAudio.SoundUnPause();
        }
        else
        {
            matchAudio.SoundPause();
            VisualEngine.AudioManager.Instance?.Silence();
        }
        Hub.events.Emit(new ToggleSound(matchAudio.soundEnabled, soundOnIcon, soundOffIcon));
    }

    public void SetUpSideBar()
    {
        topPanel?.Find("Debug")?.SetActive(false);
        topPanel?.Find("Debug2")?.SetActive(false);
        topPanel?.Find<Text>("MatchControls/Tactics/Text")?.Value = Hub.GetTranslation.Execute("tactics").ToUpperInvariant();
        matchCanvas?.Find<Text>("MatchOverlay/ReplayOverlay/ReplayLabel/Text")?.Value = Hub.GetTranslation.Execute("replay");
    }

    public void UpdateCameraZoom()
    {
        const float tolerance = 0.3f;
        float wider = (float)InterfaceHost.Width / InterfaceHost.Height - 16f / 9;
        if (wider > tolerance)
            narrowScreen = false;
        if (wider < -tolerance)
            Scenes.FindAll<VornCameraController2>().ForEach(static camera => camera.AdjustCameraZoomForTablet());
    }

    public bool ShouldControlsBeHidden() =>
        time < 3 || matchFullTimeOutroStarted || InFastMode || IsSceneOrReplayOn || inEditMode;

    /// <summary>
    /// What can't be seen takes no tap, nor what hangs directly below the controller, unless it is the overview.
    /// </summary>
    public bool IsUIColliderValid(SceneObject hit)
    {
        SceneObject top = Object;
        while (top.Parent?.Parent != null)
            top = top.Parent;
        for (SceneObject at = hit; Object.LocalScale.X != 0 && at.IsActive; at = at.Parent)
        {
            if (at.Parent == top && at != Hub.GetOverviewParentHandler.Execute() || at is Widget { Opacity: 0 })
                return false;
            if (at.Parent == null)
                return true;
        }
        return false;
    }

    /// <summary>The mouse counts as the first finger.</summary>
    public bool ScreenTouched() => Input.WasPressed(0);
}
