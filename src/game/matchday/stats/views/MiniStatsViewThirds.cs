namespace Zavo;

/// <summary>Both sides' shares of the ball in up to three thirds of a small pitch.</summary>
public sealed class MiniStatsViewThirds : Grid
{
    private readonly Text[] thirds = [Third(), Third(), Third()];

    public MiniStatsViewThirds()
    {
        (Columns, Gap, Anchor, Margin) = (3, Look.Step, Anchor.MiddleAcross, Look.Step);
        foreach (Text third in thirds)
            AddChild(new Panel(Look.Hollow) { Corner = Look.SmallCorner, Padding = Look.Step, Content = [third] });
        HideThirds();
    }

    public void ShowThirds() => SetActive(true);

    public void HideThirds() => SetActive(false);

    public void ShowThirdData(string home, string middle, string away)
    {
        ShowThirds();
        foreach ((Text third, string text) in thirds.Zip([home, middle, away]))
            (third.Value, ((Widget)third.Parent!).Opacity) = (text, text == "" ? 0 : 1);
    }

    private static Text Third() => new("", Look.SmallStrong) { Align = 0.5f };
}
