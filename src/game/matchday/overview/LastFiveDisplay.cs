/*
 * Compares the recent form of both clubs, with a strip of results for each and a bar whose Grow is
 * the points won. Build lays out the widgets. OnStart then takes the results from the account,
 * hides the display if either list is empty, and fills strips and bars through Show.
 */
using MatchResult = Zavo.ZavoConstants.MatchResult;

namespace Zavo;

/// <summary>How both clubs came into the match: their last results, and a bar for the points won in them.</summary>
public sealed class LastFiveDisplay : HudComponent
{
    private const int ResultsShown = 5, WinPoints = 3;

    private readonly ResultStrip homeForm = new() { Grow = 1 }, awayForm = new() { Grow = 1, Gather = 1 };
    private readonly Panel homeBar = Bar("StatBarHome"), awayBar = Bar("StatBarAway");

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    public Widget Build() => this.On(new Column
    {
        Name = "LastFive", Gap = 8,
        Content =
        [
            new Row
            {
                ContentAnchor = Anchor.MiddleAcross,
                Content = [homeForm, new Text(Translation.GetText("Squad-Form"), Look.Small), awayForm],
            },
            new Row { Height = 10, Gap = 10, ContentAnchor = Anchor.LeftEdge, Content = [homeBar, awayBar] },
        ],
    });

    /// <summary>Only of the account's next opponent the last results are known.</summary>
    protected override void OnStart()
    {
        bool isHome = Hub.isHomeTeam;
        string? opponent = isHome ? Fixture.awayTeam.Name : Fixture.homeTeam.Name;
        List<MatchResult> own = [], others = [];
        // The account's next opponent must be the club in this fixture, or the results would stand
        // under the wrong name. If not, both lists stay empty and the display is hidden.
        if (Hub.userUID != "" && Account.nextOpponent is { } next && next.name == opponent)
            (own, others) = ([.. Account.LastFixtures.Select(static fixture => fixture.Result)], next.lastFixtures);
        Object.SetActive(own.Count > 0 && others.Count > 0);
        (homeBar.Fill, awayBar.Fill) = (HomeShirt, AwayShirt);
        (homeBar.Grow, awayBar.Grow) = (Show(homeForm, isHome ? own : others), Show(awayForm, isHome ? others : own));
    }

    private static float Show(ResultStrip form, List<MatchResult> newestFirst)
    {
        // Cut before it is turned round, as the other order would keep the oldest five. Win, draw,
        // loss, win, win, newest first, is shown from the oldest on and gives 10 points.
        List<MatchResult> shown = [.. newestFirst.Take(ResultsShown).Reverse()];
        form.SetClubsForm(shown);
        int points = shown.Sum(static result => result switch { MatchResult.Win => WinPoints, MatchResult.Draw => 1, _ => 0 });
        // A bar without any points is still there.
        return MathF.Max(points, 0.2f);
    }

    private static Panel Bar(string name) => new() { Name = name, Corner = 5, Edge = Look.Ink.WithAlpha(0.3f) };
}
