/*
 * Lays out the card for the day's other matches and hands its parts to the controller through
 * PageSlots. Fill adds the titles, a column that starts empty and the heading of the table, then
 * registers the header, the column and tableEntry as the maker of rows. Without live scores the
 * header and the table heading are hidden, while the column is still added and registered.
 */
namespace Zavo;

/// <summary>The day's other matches and the head of their table. The controller writes the rows.</summary>
public sealed class LatestScoresParent : Component
{
    private static readonly TextStyle heading = Look.Small with { Capitals = true };

    public readonly Column scoresPanel = new() { Name = "AllGames", Gap = 8 };

    public static LatestScoresParent? Instance => Scenes.FindFirst<LatestScoresParent>();

    /// <summary>
    /// It is handed over as a method, so that each call gives a new row. Both names have width 0
    /// and the same Grow, so long names do not push the score out of the middle.
    /// </summary>
    public static Widget tableEntry() => new Row
    {
        Gap = 16, Height = 48, ContentAnchor = Anchor.MiddleLeft,
        Content =
        [
            new Text { Name = "HomeName", Grow = 1, Width = 0, Align = 1 },
            Badge("HomeImage"),
            new Row { Name = "Score", Gap = 8, Content = [Figure("HomeScore"), Figure("AwayScore")] },
            Badge("AwayImage"),
            new Text { Name = "AwayName", Grow = 1, Width = 0 },
        ],
    };

    public void Fill(Widget card)
    {
        bool isLive = MatchdayConstants.LIVE_SCORES_ENABLED;
        card.AddChild(new Text(Translation.GetText("live-games"), Look.Section) { Name = "LatestScoresTitle" });
        PageSlots.Instance.AllGamesHeader =
            card.AddChild(new Text(Translation.GetText("live-scores"), Look.Small) { Name = "AllGamesHeader" }.Hidden(!isLive));
        card.AddChild(scoresPanel);
        card.AddChild(new Row
        {
            Name = "LeagueTableHeader",
            Content =
            [
                new Text(Translation.GetText("team"), heading) { Name = "ClubName", Grow = 1 },
                Heading("games-played", "p"), Heading("goal-difference", "gd"), Heading("points", "pts"),
            ],
        }.Hidden(!isLive));
        (PageSlots.Instance.LiveScoresPanel, PageSlots.Instance.MakeLiveScoreRow) = (scoresPanel, tableEntry);
        // Instance can find this component only once it is in a scene, and it gets there with the
        // card.
        card.Add(this);
    }

    private static Widget Badge(string name) =>
        new() { Name = name, Width = 40, Height = 40, Content = [new Image { Name = "Image", WaitsForPicture = true }] };

    private static Text Figure(string name) =>
        new("", Look.Section with { Figures = true }) { Name = name, Width = 40, Align = 0.5f };

    private static Text Heading(string name, string key) =>
        new(Translation.GetText(key), heading) { Name = name, Width = 88, Align = 1 };
}
