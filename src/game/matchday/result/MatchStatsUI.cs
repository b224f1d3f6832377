namespace Zavo;

/// <summary>The figures and the scorers of the finished match.</summary>
public sealed class MatchStatsUI : Component
{
    private readonly MatchStatsDisplay Posession = new() { Name = "Posession", IsPercentage = true };
    private readonly MatchStatsDisplay Corners = new() { Name = "Corners" }, Shots = new() { Name = "Shots" };
    private readonly MatchStatsDisplay ShotsOnTarget = new() { Name = "ShotsOnTarget" };
    private readonly MatchScorersStatsDisplay scorers = new() { Name = "Scorers" };
    private readonly Button ContinueButton = new Button(Translation.GetText("zavo-continue"), ButtonKind.Main)
    {
        Name = "ContinueButton", MinWidth = 360, IsFirstFocus = true, Anchor = Anchor.Centre,
    }.Hidden();

    public Widget Panel => (Widget)Object;

    public Widget Build() => this.On(new Column
    {
        Name = "MatchStatsScreen", Width = 1040, Gap = 32,
        Content =
        [
            new Card { Gap = 16, Padding = 32, Content = [scorers, Posession, Shots, ShotsOnTarget, Corners] },
            new Widget { Height = Look.ControlHeight, Content = [ContinueButton] },
        ],
    });

    /// <summary>The figures that the overview of a pause has shown, or the match would have two numbers of shots.</summary>
    public void DrawStats()
    {
        if (Scenes.FindFirst<MatchdayUIController_StatBarPossession>()?.bar.Values is not var (home, away))
            return;
        float total = MathF.Max(home + away, 1);
        Posession.PopulateUI(Translation.GetText("possession"), home / total * 100, away / total * 100);
        Copy(Corners, "corners", Scenes.FindFirst<MatchdayUIController_StatBarCorners>()!.cornersBar);
        MatchdayUIController_StatBarShots shots = Scenes.FindFirst<MatchdayUIController_StatBarShots>()!;
        Copy(Shots, "shots", shots.TotalBar);
        Copy(ShotsOnTarget, "shots-on-target", shots.OnTargetBar);
        scorers.PopulateData();

        static void Copy(MatchStatsDisplay to, string key, MatchdayStatsBar seen) =>
            to.PopulateUI(Translation.GetText(key), seen.Values.Home, seen.Values.Away);
    }

    public void SetupContinueButton(Action onContinue)
    {
        ContinueButton.Clicked = onContinue;
        ContinueButton.SetActive(true);
        InterfaceHost.Settle();
    }

    public void FadeOutMatchStats()
    {
        Panel.Opacity = 0;
        Panel.SetActive(false);
        ContinueButton.SetActive(false);
    }
}
