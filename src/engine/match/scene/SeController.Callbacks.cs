namespace ME;

public partial class SeController
{
    /// <summary>Registers a new person with the scene.</summary>
    public void AddPersonToDictionary(cPerson person) => throw new NotImplementedException();

    public void OnStateShownToUser(cState state) => throw new NotImplementedException();

    /// <summary>Called once for every state that live time has reached.</summary>
    public void liveUpdate(cState state) => throw new NotImplementedException();

    public void AssignPlayerVisuals(cPlayer player) => throw new NotImplementedException();

    public void AssignPlayerVisuals(cMatch match) => throw new NotImplementedException();

    public void ChangeEnds() => swappedEnds = !swappedEnds;

    public float EndReplay() => throw new NotImplementedException();

    public void ShowTransition(Action? done, float delay) => done?.Invoke();
    public void ShowStadiumStand(bool show) => StadiumStandShown?.Invoke(show);
    public void ShowScoreboardMapUI(bool show) => ScoreboardMapShown?.Invoke(show);
    public void ShowScoreboardUI(bool show) => ScoreboardShown?.Invoke(show);
    public void ShowCameraOptionsUI(bool show) => CameraOptionsShown?.Invoke(show);
    public void ShowMatchUIPostCutscenes() => MatchUIShownPostCutscenes?.Invoke();
    public bool ShouldHideSkipButton(SkipReason reason) => SkipButtonHidden?.Invoke(reason) ?? false;

    /// <summary>What the scene does when the engine asks for it; a match without a scene leaves them empty.</summary>
    public Action<bool>? StadiumStandShown, ScoreboardMapShown, ScoreboardShown, CameraOptionsShown;
    public Action? MatchUIShownPostCutscenes;
    public Func<SkipReason, bool>? SkipButtonHidden;
}
