/*
 * Shows the club's totals, form, highest division, stadium and top scorer in a column of boxes.
 * The constructor writes what it can read from the account at once and leaves the form, crest,
 * division and scorer empty. The owner must then call SetClubStatsValues, which fills them; the
 * scorer's card is awaited and comes after the texts beside it. Titled is also used by the club
 * editor, so a change to it shows there too.
 */
namespace Zavo;

/// <summary>What the club has achieved so far, and who scored for it.</summary>
internal sealed class ClubHistory : Column
{
    /// <summary>
    /// An upper limit: with three fixtures played, Take gives three and the strip gets no more.
    /// </summary>
    private const int FormPlaces = 5;

    private readonly ResultStrip form;
    private readonly Image crest;
    private readonly Text highestDivision, topScorerGoals, topScorerLabel;
    private readonly Widget topScorer, cardContainer;

    /// <summary>
    /// The totals are read once, as plain numbers. Later changes to the account do not reach the
    /// upper two boxes of an existing ClubHistory.
    /// </summary>
    public ClubHistory()
    {
        var history = new DivisionStats(Account.DivisionHistory);
        (Name, Grow) = ("Record", 1);
        Content =
        [
            Box(Titled("zavo-overall-record", SetClubRecordValues(Account.Club))),
            Box(Figures(
                (history.GetUserNumberOfTitles(), "zavo-titles"), (history.GetNumberOfPromotions(), "zavo-promotions"),
                (history.GetNumberOfRelegations(), "zavo-relegations"))),
            new Row
            {
                Grow = 1,
                Content =
                [
                    Box(
                        Titled("zavo-highest-division", new Row
                        {
                            ContentAnchor = Anchor.MiddleLeft,
                            Content =
                            [
                                new Image { Name = "Crest", WaitsForPicture = true, Width = 96, Height = 96 }.As(out crest),
                                new Text("", Look.Figure) { Name = "Division" }.As(out highestDivision),
                            ],
                        }),
                        Titled("Squad-Form", new ResultStrip { Name = "MatchPanel", ShowsUnplayed = true }.As(out form)),
                        Titled(
                            "zavo-stadium-name",
                            new Text(Account.Stadium.Name) { Name = "StadiumName" })).As(out Card standing),
                    Box(Titled("zavo-top-goal-scorer", new Row
                    {
                        ContentAnchor = Anchor.MiddleLeft,
                        Content =
                        [
                            new Widget
                            {
                                // Starts empty and is handed to CreatePlayerCard as the container
                                // for the card.
                                Name = "CardContainer", Width = 216, Height = 304, IgnoresPointer = true,
                            }.As(out cardContainer),
                            new Column
                            {
                                Gap = 0,
                                Content =
                                [
                                    new Text("", Look.Figure) { Name = "Goals" }.As(out topScorerGoals),
                                    new Text("", Look.Small with { Size = 24 }).As(out topScorerLabel),
                                ],
                            },
                        ],
                    })).Named("TopScorer").As(out topScorer),
                ],
            },
        ];
        // Box takes no Grow, so it is set here, when the card has been given out by the tree.
        standing.Grow = 1;
    }

    /// <summary>
    /// Looked up at each use, so that a replaced account is seen by the next call.
    /// </summary>
    private static ZavoAccount Account => ZavoController.Zavoaccount;

    public void SetClubStatsValues()
    {
        // Take must come before Reverse: of the entries 1 2 3 4 5 6 the first five are kept and
        // shown as 5 4 3 2 1. The other way round, entry 1 would be lost instead of entry 6.
        form.SetClubsForm([.. Account.LastFixtures.Take(FormPlaces).Reverse().Select(static fixture => fixture.Result)]);
        // The present division counts too, even if the history gives a lower one. IDs rise with
        // the level while the shown number counts down to 1 at the top: with ten divisions, a
        // highest ID of 7 loads crest 8 and shows 3, and an ID of 9 shows 1.
        int highest = Math.Max(new DivisionStats(Account.DivisionHistory).GetUserHighestDivision(), Account.Division.DivisionID);
        UIController.Instance.LoadDivisionCrest(crest, highest + 1);
        highestDivision.Value = $"{ZavoMetaData.MetaData.DivisionData.Divisions.Count - highest}";
        // A club without goals does not ask for a scorer; the null hides the box.
        DisplayTopGoalScorer(Account.Club.TotalGoals > 0 ? Account.GetTopScorer() : null);
    }

    private async void DisplayTopGoalScorer(Player? player)
    {
        // The pattern fails for null as well as for a player without goals, and the code after the
        // return relies on this when it uses player as not null.
        topScorer.SetActive(player is { GoalsScored: > 0 });
        if (!topScorer.ActiveSelf)
            return;
        topScorerGoals.Value = Helpers.FormatNumberString(player!.GoalsScored);
        topScorerLabel.Value = Translation.WithNumber("zavo-goals-scored", player.GoalsScored);
        // The caller does not wait for this. Goals and label are already written, so they can be
        // read while the card is being made.
        SceneObject? card = await AddressablesController.Instance.CreatePlayerCard(
            player.PlayerData, CardConstants.CardSize.Small, cardContainer);
        // No card may come back; the texts then stand alone.
        card?.Get<PlayerCardBase>()!.DisableTrainingObject();
    }

    private static Grid SetClubRecordValues(Club club) => Figures(
        (club.TotalWins, "club-won"), (club.TotalDraws, "club-drawn"), (club.TotalLosses, "club-lost"),
        (club.TotalGoals, "zavo-goals-scored"));

    private static Card Box(params Widget[] lines) => new()
    {
        Fill = Look.Hollow.WithAlpha(0.5f), Floats = false, Gap = Look.Gap, Content = lines,
    };

    /// <summary>
    /// Takes a translation key, not finished text, and sets the translation in quiet type above the
    /// content.
    /// </summary>
    internal static Column Titled(string key, Widget content) => new()
    {
        Gap = 8,
        Content = [new Text(Translation.GetText(key), Look.SmallStrong with { Colour = Look.Quiet }), content],
    };

    /// <summary>
    /// Four columns whatever the count: the four results fill a row, while the three of titles,
    /// promotions and relegations leave the last place free and keep the same columns.
    /// </summary>
    private static Grid Figures(params (int Value, string Key)[] figures) => new()
    {
        Columns = 4,
        Content = [.. figures.Select(static figure => new Figure(figure.Value, Translation.GetText(figure.Key)))],
    };
}
