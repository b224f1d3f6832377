using VisualEngine;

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

    public Widget Build()
    {
        var panel = new Column
        {
            Name = "MatchStatsScreen", Width = 1040, Gap = 32,
            Content =
            [
                new Card { Gap = 16, Padding = 32, Content = [scorers, Posession, Shots, ShotsOnTarget, Corners] },
                new Widget { Height = Look.ControlHeight, Content = [ContinueButton] },
            ],
        };
        panel.Add(this);
        return panel;
    }

    public void DrawStats()
    {
        if (VisualEngineManager.instance?.m_VEStatsManager is not { } stats)
            return;
        float[] shares = stats.GetStats(VEStatType.Posession)!, corners = stats.GetStats(VEStatType.Corners)!;
        float[] shots = stats.GetStats(VEStatType.Shots)!;
        Posession.PopulateUI(Translation.GetText("possession"), shares[0] * 100, shares[1] * 100);
        Corners.PopulateUI(Translation.GetText("corners"), corners[0], corners[1]);
        Shots.PopulateUI(Translation.GetText("shots"), shots[0], shots[1]);
        ShotsOnTarget.PopulateUI(Translation.GetText("shots-on-target"), shots[2], shots[3]);
        scorers.PopulateData();
    }

    public void SetupContinueButton(Action onContinue)
    {
        ContinueButton.Clicked = onContinue;
        ContinueButton.SetActive(true);
    }

    public void FadeOutMatchStats()
    {
        Panel.Opacity = 0;
        Panel.SetActive(false);
        ContinueButton.SetActive(false);
    }
}
