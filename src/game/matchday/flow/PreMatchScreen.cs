namespace Zavo;

/// <summary>Both clubs face to face while the match is being prepared.</summary>
public sealed class PreMatchScreen : BaseScreenUI
{
    /// <summary>To see who is coming.</summary>
    private const float SecondsWithOpponent = 3;

    private readonly Side own, opponent;
    private readonly Text ground;
    private readonly Widget versus;
    private TeamData? opponentTeam;

    private PreMatchScreen(out Widget page) => page = new Widget
    {
        Content =
        [
            new Column
            {
                Name = "Content", Padding = (Look.PageMargin, Zavo.TopBar.Height), Gap = 72, Gather = 0.5f,
                ContentAnchor = Anchor.TopCentre,
                Content =
                [
                    new Row
                    {
                        Name = "Fixture", Anchor = Anchor.TopEdge, ContentAnchor = Anchor.MiddleAcross,
                        Content =
                        [
                            new Side { Name = "Own", Grow = 1 }.As(out own),
                            new Text("V", Look.BigNumber with { Colour = Look.Quiet })
                            {
                                Name = "Versus", Width = 160, Align = 0.5f
                            }.As(out versus),
                            new Side { Name = "Opponent", Grow = 1 }.As(out opponent),
                        ],
                    },
                    new Row
                    {
                        Name = "Waiting", Gap = 20, ContentAnchor = Anchor.MiddleLeft,
                        Content =
                        [
                            new Spinner(36),
                            new Text("", Look.Body with { Colour = Look.Quiet }) { Name = "Ground" }.As(out ground)
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create()
    {
        var screen = new PreMatchScreen(out Widget page) { ScreenID = UIConstants.Screen.PreMatch, HasTooltip = false };
        page.Add(screen);
        return page;
    }

    /// <summary>Each match day has a bus of its own.</summary>
    public void WaitForOpponent()
    {
        MatchdayData.Instance.events.AddListener<OpponentFoundEvent>(OnOpponentFound);
        opponentTeam = null;
        ShowFixture();
    }

    /// <summary>Also after a dialog has hidden the page; the opponent may have come meanwhile.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        ShowFixture();
    }

    private void OnOpponentFound(OpponentFoundEvent found)
    {
        opponentTeam = found.OpponentTeamData;
        if (Object.IsActive)
            ShowFixture();
    }

    private void ShowFixture()
    {
        StopAllRoutines();
        ZavoAccount account = ZavoController.Zavoaccount;
        own.Show(ClubNames.Shown(account.Club), account.Club.BadgeID,
            ClubHelpers.GetAverageRating(account.GetPlayerDataSortedFromLineuFromPitch()));
        ground.Value = Translation.GetText("match-searching");
        opponent.SetActive(opponentTeam != null);
        versus.SetActive(opponentTeam != null);
        if (opponentTeam is not { } team)
            return;
        opponent.Show(team.Name ?? "", team.Badge?.ID ?? 0,
            ClubHelpers.GetAverageRating([.. team.PlayerData!.OfType<PlayerData>().Take(11)]));
        string stadium = OfflineMatchLoader.instance.fixInfo.Data.stadium;
        ground.Value = stadium == ""
            ? Translation.GetText("match-kick-off")
            : Translation.GetText("match-kick-off-at").Replace("{Ground}", stadium);
        StartRoutine(BeginMatch());
    }

    private static IEnumerable<Wait> BeginMatch()
    {
        yield return Wait.RealSeconds(SecondsWithOpponent);
        if (UIController.CurrentScreen == UIConstants.Screen.PreMatch)
            OfflineMatchLoader.instance.LoadMatchScene();
    }

    private sealed class Side : Column
    {
        private readonly Image badge;
        private readonly Text name, rating;

        public Side()
        {
            (Gap, ContentAnchor) = (12, Anchor.TopCentre);
            AddChild(new Image { Name = "Badge", WaitsForPicture = true, Width = 260, Height = 288 }.As(out badge));
            AddChild(new Text("", Look.Title) { Name = "Name", Align = 0.5f, Anchor = Anchor.TopEdge, Margin = (0, 16, 0, 0) }
                .As(out name));
            AddChild(new Text("", Look.Body with { Colour = Look.Quiet }) { Name = "Rating" }.As(out rating));
        }

        public void Show(string club, int badgeID, int teamRating)
        {
            name.Value = club;
            rating.Value = Translation.GetText("landing-rating").Replace("{Number}", $"{teamRating}");
            UIController.Instance.PopulateEmblem(badge, badgeID, ZavoConstants.CosmeticType.Badge);
        }
    }
}
