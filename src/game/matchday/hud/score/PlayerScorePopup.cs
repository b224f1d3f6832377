namespace Zavo;

/// <summary>The scorer's card, with how many he has scored.</summary>
public sealed class PlayerScorePopup : HudComponent
{
    private const int UnknownBanner = 10;

    /// <summary>At the left end it lies over the goal, where one still watches the ball in the net.</summary>
    private const float NetSeconds = 1.2f;

    private readonly Text goalInfo = new("", Look.SmallStrong) { Name = "GoalInfo", Align = 0.5f, MaxLines = 2 };
    private readonly Text clubName = new("", Look.SmallStrong) { Name = "PlayerName", Align = 0.5f, Margin = (12, 0) };
    private readonly Image nameplateImage = new()
    {
        Name = "Nameplate", Height = 52, KeepsAspect = false, WaitsForPicture = true
    };
    private PlayerCardSmall playerCard = null!;
    private PlayerData? playerScoredData;
    private string? scoreTeamName = "default";
    private int teamBannerID = 1;

    public int playerNumber { get; private set; } = -1;

    public TeamID scorerTeam { get; private set; }

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    public Widget Build()
    {
        var card = (Widget)PlayerCardFace.Create(CardConstants.CardSize.Small).Named("SmallPlayerCard").Hidden();
        (card.Anchor, playerCard) = (Anchor.TopCentre, card.Get<PlayerCardSmall>()!);
        (nameplateImage.Corner, clubName.Outline) = (8, Look.Veil);
        nameplateImage.AddChild(clubName);
        return this.On(new Card
        {
            Anchor = Anchor.TopLeft, Margin = (32, 88, 0, 0), Width = 300, Gap = 16, Padding = 16, IgnoresPointer = true,
            Fill = MatchOverlayLayout.Glass, Floats = false, Content = [card, nameplateImage, goalInfo],
        });
    }

    public void Show(TeamID scorerTeamId, int scorerId)
    {
        (scorerTeam, playerNumber) = (scorerTeamId, scorerId);
        bool isSide = scorerTeam is TeamID.HOME or TeamID.AWAY;
        MatchdayTeam? team = isSide ? Hub.GetTeamByID((int)scorerTeam) : null;
        (scoreTeamName, teamBannerID) = team == null ? ("error", UnknownBanner) : (team.Name, team.bannerID);
        playerScoredData = team?.players.Find(player => player.Number == scorerId) is { } man
            ? MatchCards.RecordOf(man.PlayerID)
            : null;
        ShowSideText(isSide ? cMatch.instance.matchStats.teams[scorerTeam] : null);
        ShowCard();
        ((Widget)Object).Arrive(NetSeconds);
        // Without his card it would say less than the caption does.
        Object.SetActive(playerScoredData != null);
    }

    public void Hide() => Object.SetActive(false);

    public void OverridePlayerRating(string val) => playerCard.OverrideRatingsData(val);

    private void ShowSideText(cTeamStats? stats)
    {
        clubName.Value = scoreTeamName ?? "DEFAULT TEAM";
        if (scoreTeamName == null)
            return;
        // A friendly between made-up clubs is played without the menus' pictures.
        if (playerScoredData != null)
            UIController.Instance.PopulateNameplate(nameplateImage, teamBannerID);
        if (SeController.instance.IsOwnGoalShown)
        {
            goalInfo.Value = Translation.GetText("highlight-owngoal");
            return;
        }
        int goals = Math.Max(1, stats?.scorerInfo.ElementAtOrDefault(playerNumber)?.Count ?? 0);
        goalInfo.Value = playerScoredData != null && Account.GetPlayer(playerScoredData.PlayerID) is { } owned
            && (int)scorerTeam == Hub.GetUserTeamID()
            ? Writing.Fill(Translation.WithNumber("goals-scored-match-text", goals + owned.GoalsScored), "Club", scoreTeamName)
            : Translation.WithNumber("zavo-goals-this-match", goals);
    }

    private void ShowCard()
    {
        playerCard.Object.SetActive(playerScoredData != null);
        if (playerScoredData == null)
            return;
        playerCard.InitPlayerCard(playerScoredData);
        playerCard.ShowEmptyAbilities(false);
        OverridePlayerRating($"{playerScoredData.AdjustedRating}");
        PlayerPortrait.Load(playerScoredData, ((PlayerCardFace)playerCard.Object).Portrait, kit: MatchCards.KitOf(scorerTeam));
    }
}
