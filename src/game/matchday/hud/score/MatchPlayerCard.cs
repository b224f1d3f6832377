namespace Zavo;

/// <summary>Names the player of one side whom the play is about, on a plate at the edge.</summary>
public sealed class MatchPlayerCard : HudComponent
{
    private const float Wide = 340, High = 52, DarkWordsFrom = 0.85f;
    private const int LastPlainCard = (int)CardConstants.PlayerCardType.Purple;

    private static readonly Vector2 place = new(202, 128);

    private readonly Text RatingText = new("", Look.SmallStrong with { Figures = true }) { Name = "Rating", Align = 0.5f };
    private readonly Text NameText = new("", Look.SmallStrong) { Name = "PlayerName", Margin = (High + 12, 0) };
    private readonly Image PlayerImage = new() { Name = "PlayerImage", WaitsForPicture = true };
    private readonly Panel KitColourBar = new() { Name = "KitColourBar", Corner = 0 };
    private readonly Image CardType = new() { Name = "Cardtype", Width = High, KeepsAspect = false };
    private readonly Widget PlayerImageContainer = new() { Name = "ImageContainer", Width = High };
    private int LastTargetPlayer = -1;

    public TeamID CurrentTeam { get; private set; }
    public bool IsPlayerTeam { get; private set; }
    public int TargetPlayer { get; private set; }

    private static cMatch Match => cMatch.instance;

    private static TeamID UsersSide => SeController.instance.GetUserHomeAway();

    public Widget Build()
    {
        PlayerImageContainer.AddChild(PlayerImage);
        CardType.AddChild(new Panel(Look.GroundTop.WithAlpha(0.55f)) { Corner = 0 });
        CardType.AddChild(RatingText);
        return this.On(new Panel(Colour.Clear)
        {
            Width = Wide, Height = High, Pivot = new Vector2(0.5f), Corner = Look.SmallCorner,
            Clips = true, IgnoresPointer = true,
            Content = [KitColourBar.Hidden(), PlayerImageContainer.Hidden(), NameText.Hidden(), CardType.Hidden()],
        });
    }

    public void SetPLayerTeam(bool isPlayerTeam) =>
        (IsPlayerTeam, CurrentTeam) =
            (isPlayerTeam, isPlayerTeam ? UsersSide : cSoccerEngine.otherTeam(UsersSide));

    public void Show(bool show)
    {
        Object.SetActive(show);
        foreach (SceneObject child in Object.Children)
            child.SetActive(show && LastTargetPlayer >= 0);
    }

    public void SetupPlayerCard()
    {
        cTeam team = Match.teams[CurrentTeam];
        ME.Data.PlayerData man = team.playerCache[TargetPlayer].playerSetup;
        (NameText.Value, RatingText.Value) = (man.shortName, $"{man.rating}");
        if (MatchCards.RecordOf(man.id) is { } record)
            ShowRecord(record);
        Colour shirt = MatchdayHelpers.HexToColour(Hub.GetTeamByID((int)CurrentTeam).kit.HomeColour1);
        KitColourBar.Fill = shirt.WithAlpha(0.94f);
        NameText.Colour = shirt.Luma() >= DarkWordsFrom ? Colour.Black : Colour.White;
        NameText.Outline = Look.EdgeOf(NameText.Colour);

        bool isLeft = MatchDayUIScoreBoard.IsOnTheLeft(CurrentTeam);
        var card = (Widget)Object;
        (card.Anchor, card.Offset) = isLeft ? (Anchor.TopLeft, place) : (Anchor.TopRight, place with { X = -place.X });
        (PlayerImageContainer.Anchor, CardType.Anchor) =
            isLeft ? (Anchor.LeftEdge, Anchor.RightEdge) : (Anchor.RightEdge, Anchor.LeftEdge);
    }

    protected override void OnUpdate()
    {
        if (SeController.instance is not { completedFirstUpdate: true } || Match.currentState == null)
            return;
        if (SwipeKickInputController.Instance.FocusArrowManager is not { } arrows)
            return;
        // He wears the arrow too: one man of each side is marked.
        TargetPlayer = (CurrentTeam == Match.managedTeam ? arrows.PlayerTeam : arrows.OtherTeam).TargetPlayer;
        if (TargetPlayer == LastTargetPlayer || !IsOnPitch(CurrentTeam, TargetPlayer))
            return;
        LastTargetPlayer = TargetPlayer;
        SetupPlayerCard();
        Show(NameText.ActiveSelf || !SeController.instance.ShouldControlsBeHidden() && !PageSlots.Instance.HidePlayerCards);
    }

    private static bool IsOnPitch(TeamID side, int number) =>
        side is TeamID.HOME or TeamID.AWAY && Match.teams[side].players.ContainsKey(number);

    private void ShowRecord(PlayerData record)
    {
        NameText.Value = record.ShortName;
        // The opponents may have the same man, without the user's boosts.
        Player? owned = IsPlayerTeam ? ZavoController.Zavoaccount.GetPlayer(record.PlayerID) : null;
        RatingText.Value = $"{owned?.GetAdjustedRatingWithTraining() ?? record.AdjustedRating}";
        PlayerPortrait.Load(record, PlayerImage, record.CardType > LastPlainCard, MatchCards.KitOf(CurrentTeam));
        UIController.Instance.LoadPlayerCardBackingImage(CardType, (CardConstants.PlayerCardType)record.CardType);
    }
}
