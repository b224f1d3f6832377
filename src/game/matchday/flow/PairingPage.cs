namespace Zavo;

/// <summary>Both clubs face to face on the floodlit ground, while the match is being prepared and while it loads.</summary>
internal sealed class PairingPage : Widget
{
    private const float BadgeWidth = 260;

    private readonly Widget clubs, searching, loading;
    private readonly ClubPlate own;
    private readonly TeamAverageRatingUI ownRating = new() { Name = "AvgTeamRating" },
        opponentRating = new() { Name = "AvgTeamRating" };
    private readonly Image crest;
    private readonly Text division, gameCounter, versus;

    /// <param name="foot">What stands below the clubs.</param>
    public PairingPage(Widget foot)
    {
        Content =
        [
            new MatchBackdrop(),
            new Column
            {
                Name = "Container", Gap = 56, Gather = 0.5f, ContentAnchor = Anchor.TopCentre,
                Content =
                [
                    new Column
                    {
                        Name = "matchdetails", Gap = 4, ContentAnchor = Anchor.TopCentre,
                        Content =
                        [
                            new Row
                            {
                                Name = "Division", Gap = 16, ContentAnchor = Anchor.MiddleLeft,
                                Content =
                                [
                                    crest = new Image { Name = "Badge", Width = 72, Height = 80, WaitsForPicture = true },
                                    division = new Text("", Look.Title) { Name = "teamname" },
                                ],
                            },
                            new Widget
                            {
                                Name = "Turn",
                                Content =
                                [
                                    gameCounter = new Text("", Look.Body with { Colour = Look.Quiet }) { Name = "GameCounter" },
                                ],
                            },
                        ],
                    },
                    clubs = new Row
                    {
                        Name = "TeamContainer", ContentAnchor = Anchor.TopLeft,
                        Content =
                        [
                            own = new ClubPlate(BadgeWidth) { Name = "Team1" },
                            new Widget
                            {
                                Name = "VS", Width = 240, Height = 300,
                                Content =
                                [
                                    versus = new Text("", Look.PageTitle with { Colour = Look.Quiet })
                                    {
                                        Name = "teamname", Align = 0.5f,
                                    },
                                ],
                            },
                            Opponent = new ClubPlate(BadgeWidth) { Name = "Team2" },
                            searching = new Column
                            {
                                Name = "Team2Searching", Width = 520, Height = 300, Gather = 0.5f,
                                ContentAnchor = Anchor.TopCentre,
                                Content =
                                [
                                    new Spinner(96),
                                    loading = new Text(Translation.GetText("zavo-loading"), Look.Section with { Capitals = true })
                                    {
                                        Name = "teamname",
                                    },
                                ],
                            },
                        ],
                    },
                    foot,
                ],
            },
        ];
        own.AddChild(ownRating);
        Opponent.AddChild(opponentRating);
    }

    public ClubPlate Opponent { get; }

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    /// <summary>For two made-up clubs, which have no plates. All else stays in its place.</summary>
    public void ShowNames(string? home, string? away)
    {
        crest.SetActive(false);
        gameCounter.SetActive(false);
        clubs.Opacity = 0;
        division.Value = $"{home}  –  {away}";
    }

    /// <summary>A friendly counts in no division.</summary>
    public void ShowStanding(bool isFriendly)
    {
        crest.SetActive(!isFriendly);
        gameCounter.SetActive(!isFriendly);
        division.Value = isFriendly
            ? Translation.GetText("zavo-friendly")
            : Translation.WithNumber("zavo-division", Account.DivisionNumberNormalised);
        UsersDivision standing = Account.Division;
        UIController.Instance.LoadDivisionCrest(crest, standing.DivisionID + 1);
        gameCounter.Value = Translation.GetText("zavo-games-remaining")
            .Replace("{Number}", $"{standing.GetGamesRemaining()}/{standing.overallDivGames}");
    }

    public void ShowOwnClub()
    {
        clubs.Opacity = 1;
        // The page may be older than the language.
        versus.Value = Translation.GetText("versus");
        own.ShowOwnClub();
        ownRating.InitPanel(ClubHelpers.GetAverageRating(Account.GetPlayerDataSortedFromLineuFromPitch()));
    }

    /// <param name="team">Null while it is being looked for.</param>
    /// <param name="isSearchTold">The page says elsewhere how the search stands.</param>
    public void ShowOpponent(TeamData? team, bool isSearchTold = false)
    {
        loading.SetActive(!isSearchTold);
        Opponent.SetActive(team != null);
        searching.SetActive(team == null);
        if (team == null)
            return;
        Opponent.Show(team);
        opponentRating.InitPanel(Helpers.GetNonUserTeamRating(team));
    }
}
