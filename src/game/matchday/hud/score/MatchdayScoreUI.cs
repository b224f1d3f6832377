namespace Zavo;

/// <summary>The score with the clubs' full names, for a layout that has the room. It may do without names and colours.</summary>
public sealed class MatchdayScoreUI : HudComponent
{
    private int lastHomeScore, lastAwayScore;

    public required Text HomeScore { get; init; }
    public required Text AwayScore { get; init; }
    public Text? HomeAbvrText { get; init; }
    public Text? AwayAbrvText { get; init; }
    public Image? HomeColour { get; init; }
    public Image? AwayColour { get; init; }

    public void InitListener()
    {
        Hear<MatchdayScoreEvent>(Count);
        PopulateVisuals();
    }

    public void PopulateVisuals()
    {
        HomeAbvrText?.Value = Fixture.homeTeam.Name!;
        AwayAbrvText?.Value = Fixture.awayTeam.Name!;
        HomeColour?.Colour = HomeShirt;
        AwayColour?.Colour = AwayShirt;
    }

    public void RefreshScoreUI() => (HomeScore.Value, AwayScore.Value) = ($"{lastHomeScore}", $"{lastAwayScore}");

    private void Count(MatchdayScoreEvent goal)
    {
        (goal.WasHome ? ref lastHomeScore : ref lastAwayScore)++;
        RefreshScoreUI();
    }
}
