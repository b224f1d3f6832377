using static Zavo.ZavoController;

namespace Zavo;

/// <summary>Offers the spotlight's best player on the landing page, as long as he would make the team better.</summary>
public sealed partial class SpotlightLandingPromo : MenuPart
{
    private SpotlightPlayer? showcasePlayer;

    /// <summary>
    /// He takes the place of the first starter of his position, or counts as a twelfth. Reckoned as the rating that the team
    /// has now, or more would be promised than comes.
    /// </summary>
    public static int GetTeamRatingWithNewPlayer(IEnumerable<PlayerData> starters, PlayerData newcomer)
    {
        List<PlayerData> team = [.. starters];
        int place = team.FindIndex(player => player.Position == newcomer.Position);
        if (place >= 0)
            team.RemoveAt(place);
        team.Add(newcomer);
        return ClubHelpers.GetAverageRating(team);
    }

    protected override void OnCreated()
    {
        Hear<RefreshSpotlight>(RefreshSpotlightPromo);
        Hear<UpdateTranslations>(Translate);
        Hear<UpdateBadgeKit>(OnPageShown);
    }

    protected override void OnEnabled() => RefreshSpotlightPromo(null);

    private void RefreshSpotlightPromo(RefreshSpotlight? _)
    {
        PlayerData[] starters = [.. Zavoaccount.GetPlayerDataSortedFromLineuFromPitch()];
        SpotlightPlayer? offer =
            Zavoaccount.SpotlightPlayer.Find(static offer => !offer.Purchased && !Zavoaccount.HasPlayer(offer.PlayerID));
        // Beside an empty place he would seem to do what any man from the bench does.
        bool isComplete = starters.All(static player => player.Position != 0);
        int now = ClubHelpers.GetAverageRating(starters);
        int then = isComplete && offer?.PlayerData is { } player ? GetTeamRatingWithNewPlayer(starters, player) : now;
        Object.SetActive(then > now);
        if (then <= now)
            return;

        if (showcasePlayer?.PlayerID != offer!.PlayerID)
            ShowCard(offer.PlayerData!);
        showcasePlayer = offer;
        ShowRating(currentRating, now);
        ShowRating(newRating, then);
        UIController.Instance.PopulateEmblem(badgeImage, Zavoaccount.Club.BadgeID, ZavoConstants.CosmeticType.Badge);
        Translate(null);
    }

    private static void ShowRating(Image hexagon, int rating) =>
        (hexagon.Picture, ((Text)hexagon.Children[0]).Value) = (ClubHelpers.LoadRatingHexImage(rating), $"{rating}");

    private void ShowCard(PlayerData player)
    {
        RevealMovements.CardIn(playerContainer)?.Destroy();
        _ = AddressablesController.Instance.CreatePlayerCard(player, CardConstants.CardSize.Small, playerContainer);
    }

    /// <summary>The eleven may have changed meanwhile, and an offer that was of no use may now be.</summary>
    private void OnPageShown(UpdateBadgeKit _) => RefreshSpotlightPromo(null);

    private void Translate(UpdateTranslations? _)
    {
        if (showcasePlayer == null)
            return;

        signText.Value = Translation.GetText("qev-sign-player").Replace("{Name}", showcasePlayer.PlayerData!.GetSurname(false));
        purchasePlayerButton.ShowPriceOf(showcasePlayer);
    }

    private void Buy() => SpotlightScreen.PurchasePlayer(showcasePlayer!);
}
