namespace Zavo;

/// <summary>The next match: both clubs with rating and form, and how the season in the division stands.</summary>
public sealed class NextFixturePanel : Card
{
    private readonly Text division, gamesLeft, versus, missing;
    private readonly Widget fixture;
    private readonly Side own, opponent;
    private (NextOpponentData Opponent, ServerCallBase Call)? question;

    public NextFixturePanel(Action viewOpponent)
    {
        Name = "MatchProgress";
        Padding = (32, 24);
        AddChild(new Column
        {
            Name = "Container", Grow = 1,
            Content =
            [
                new Column
                {
                    Name = "DivisionInfo", Grow = 1, Gap = 12,
                    Content =
                    [
                        new Row
                        {
                            Name = "Heading", ContentAnchor = Anchor.MiddleLeft,
                            Content =
                            [
                                DivisionButton(out division),
                                new Spacer(),
                                new Text("", Look.Small with { Size = 24 }) { Name = "GamesLeft" }.As(out gamesLeft),
                            ],
                        },
                        new Row
                        {
                            Name = "NextFixture", Grow = 1,
                            Content =
                            [
                                new Side("Team1") { Grow = 1 }.As(out own),
                                new Text("", Look.Section with { Size = 34, Colour = Look.Quiet })
                                {
                                    Name = "Versus", Anchor = Anchor.Centre,
                                }.As(out versus),
                                new Side("Team2", viewOpponent) { Grow = 1 }.As(out opponent),
                            ],
                        }.As(out fixture),
                        new Text("", Look.Body with { Colour = Look.Quiet })
                        {
                            Name = "Missing", Align = 0.5f, Grow = 1, MaxLines = 2,
                        }
                            .As(out missing).Hidden(),
                        DivProgressLandingScreen.Create(),
                    ],
                },
            ],
        });
    }

    public void Show(ZavoAccount account)
    {
        division.Value = Say("landing-division", account.DivisionNumberNormalised);
        gamesLeft.Value = Say("landing-games-left", account.Division.GetGamesRemaining());
        versus.Value = Translation.GetText("versus");
        fixture.SetActive(account.nextOpponent != null);
        missing.SetActive(account.nextOpponent == null);
        missing.Value = Translation.GetText("landing-no-opponent");

        own.Show(ClubNames.Shown(account.Club), account.Club.BadgeID,
            ClubHelpers.GetAverageRating(account.GetPlayerDataSortedFromLineuFromPitch()), account.Division.MatchHistory);
        if (account.nextOpponent is not { } next)
            return;
        List<PlayerData> known = [.. next.playerIDs.Select(account.GetPlayerData).OfType<PlayerData>()];
        bool areKnown = known.Count == next.playerIDs.Count;
        PlayerData[] eleven = areKnown ? [.. AutoPick.PickBotEleven(next, known).OfType<PlayerData>()] : [];
        // His come with the newest first.
        opponent.Show(next.name ?? "", next.badge, ClubHelpers.GetAverageRating(eleven),
            [.. Enumerable.Reverse(next.lastFixtures)]);
        bool isAsked = question is { Call.Running.IsCompleted: false } last && last.Opponent == next;
        if (areKnown || isAsked || !ZavoController.Instance.InternetHandler.pingSentResult)
            return;
        var call = new GetSpecificPlayerData([.. next.playerIDs], _ =>
        {
            if (IsAlive)
                Show(account);
        });
        question = (next, call);
        ZavoController.Instance.ServerCallController.RequestServerCall(call);
    }

    /// <summary>As high as any control, and the heading stays as low as its words.</summary>
    private static Button DivisionButton(out Text division) =>
        new(kind: ButtonKind.Quiet, clicked: static () => ZavoController.Instance.Events.Emit(new LeaguePyramidModalOpts()))
        {
            Name = "DivisionButton", Padding = (16, 0), Margin = (-16, -18),
            Content =
            [
                new Row
                {
                    Gap = 8, ContentAnchor = Anchor.MiddleLeft,
                    Content =
                    [
                        new Text("", Look.BodyStrong with { Colour = Look.Quiet }) { Name = "Division" }.As(out division),
                        new Icon(Icons.Right, Look.Quiet) { Width = 24, Height = 24 },
                    ],
                },
            ],
        };

    private static string Say(string key, int number) => Translation.GetText(key).Replace("{Number}", $"{number}");

    private sealed class Side : Column
    {
        private const int MatchesInSeason = 10;

        private readonly Image badge;
        private readonly Text name, rating;
        private readonly ResultStrip form;

        public Side(string objectName, Action? view = null)
        {
            Name = objectName;
            (Gap, Gather) = (4, 0.5f);
            ContentAnchor = Anchor.TopCentre;
            AddChild(new Image { WaitsForPicture = true, Name = "Badge", Width = 98, Height = 108 }.As(out badge));
            AddChild(new Text("", Look.Section with { Size = 34, Weight = FontWeight.Bold })
            {
                Name = "Name", Align = 0.5f, Margin = (0, 8, 0, 0), MinHeight = 42,
            }
                .As(out name));
            AddChild(new Text("", Look.Small with { Size = 24 }) { Name = "Rating", MinHeight = 30 }.As(out rating));
            AddChild(new ResultStrip(places: MatchesInSeason) { Name = "Form", Margin = (0, 8, 0, 0) }.As(out form));
            if (view == null)
                return;
            AddChild(new Button(icon: Icons.Search, kind: ButtonKind.Quiet, clicked: view)
            {
                Name = "ViewOpponent", IgnoresLayout = true, Anchor = Anchor.TopRight,
            }.Square());
        }

        public void Show(string club, int badgeID, int teamRating, List<ZavoConstants.MatchResult> results)
        {
            name.Value = club;
            rating.Value = teamRating > 0 ? Say("landing-rating", teamRating) : "";
            form.SetClubsForm(results);
            UIController.Instance.PopulateEmblem(badge, badgeID, ZavoConstants.CosmeticType.Badge);
        }
    }
}
