namespace Zavo;

/// <summary>How much of a side's play lay in each third, from the one it attacks to its own.</summary>
public sealed class ThirdsDisplay : Row
{
    private const float LongestBar = 420;

    private readonly (Text Total, Panel Bar)[] thirds;

    public ThirdsDisplay()
    {
        (Gap, Padding) = (0, (0, 48));
        thirds = [Third("stats-attacking-third"), Third("stats-middle-third"), Third("stats-own-third")];
    }

    public void SetPossessionThirdData(TeamID team)
    {
        float[] shares = MatchEventManager.Instance.GetPossessionData(team);
        if (team != TeamID.HOME)
            Array.Reverse(shares);
        SetActive(true);
        SetBarColours(team);
        foreach (((Text total, Panel bar), float share) in thirds.Zip(shares))
        {
            total.Value = Writing.Percent(share);
            bar.Height = 8 + LongestBar * share / 100;
        }
    }

    public void SetBarColours(TeamID team)
    {
        foreach ((_, Panel bar) in thirds)
        {
            bar.Name = team == TeamID.HOME ? "StatBarHome" : "StatBarAway";
            bar.Fill = StatsPostMatchDataStore.ColourOf(team);
        }
    }

    public void HideThirdsData() => SetActive(false);

    private (Text, Panel) Third(string key)
    {
        var total = new Text("", Look.Title with { Figures = true }) { Align = 0.5f };
        var bar = new Panel { Anchor = Anchor.Centre, Width = 152, Corner = Look.SmallCorner, Edge = Look.Ink.WithAlpha(0.5f) };
        AddChild(new Column
        {
            Width = 300, Gap = Look.Step, Gather = 1,
            Content = [total, bar, new Text(Translation.GetText(key), Look.SmallStrong) { Align = 0.5f }],
        });
        return (total, bar);
    }
}
