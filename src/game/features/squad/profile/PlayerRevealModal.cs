/*
 * Fills the reveal page for one rewarded player and starts its animation. InitModal sets the
 * clues, the colours and the delayed collect button first, then waits for the card to be created,
 * and only then fires the event that plays a clip. The three sound methods at the end are steps of
 * those clips.
 */
using static Zavo.CardConstants;

namespace Zavo;

/// <summary>Uncovers one player whom the user just got: an elite one with a bang, any other piece by piece.</summary>
public sealed partial class PlayerRevealModal : BaseModalUI
{
    /// <summary>
    /// The layout names its clips with these and InitModal picks one by the same name, so both must
    /// use the same constants.
    /// </summary>
    private const string EliteClip = "PlayerExchangeEliteCard", OtherClip = "PlayerExchangeOtherRarity";
    private const float CollectAfterSeconds = 6;

    public override async void InitModal(BaseModalEvent opts)
    {
        var request = (RewardedPlayerModalEvent)opts;
        PlayerData player = Account.GetPlayerData(request.RewardInfo.RewardPlayerID)!;
        cardType = (PlayerCardType)player.CardType;
        CanClick = false;
        SetUpAnimation(new PlayerRevealRewardAnimation(Object));
        rays.Colour = PackWidgets.LightOf(cardType);
        CardData.SetFlag(player.CountryDataID, nationality);
        positionText.Value = Helpers.GetPlayerPosString((ME.Data.PlayerPosition)player.Position);
        ratingText.Value = $"{player.AdjustedRating}";
        UIController.Instance.LoadRatingHexagon(rating, cardType);
        circleOne.Edge = circleTwo.Edge = ZavoConstants.GetPlayerColour(player.CardType);
        // Started before the card is awaited, so the button is offered even when no card comes
        // back and the method returns early.
        Tween.Delay(this, CollectAfterSeconds, () => PackWidgets.Offer(collectButton));
        UIController.Instance.ChangeScreen(request.ScreenToReturnTo);

        if (await AddressablesController.Instance.CreatePlayerCard(player, CardSize.Large, cardHolder) is not PlayerCardFace card)
            return;
        // A shiny player who was there already stays for those matches too.
        if (Account.GetPlayer(player.PlayerID) is { } owned)
            card.Get<PlayerCardBase>()!.SetupShinyCardGamesNumber(cardType, owned.Duration);
        // Must be set before the clip starts, as the clip's flip step is what turns the card at
        // 3.2 s.
        card.FlipDegrees = 180;
        // Relies on the order of the enum: Purple itself still gets the other clip, and only
        // values above it the elite one.
        AnimationController.Instance.FireAnimationEvent(
            new PlayerRevealRewardEvent(cardType > PlayerCardType.Purple ? EliteClip : OtherClip, Get<ObjectClipPlayer>()!));
    }

    private static void PlayCardAssemble() => AudioController.Instance.PlaySFX(AudioController.SoundEffect.PACK_OPENING_WHOOSH);

    private static void PlayExplosionSound() => AudioController.Instance.PlaySFX(AudioController.SoundEffect.FIREWORKS);

    private static void PlayCardReveal() => AudioController.Instance.PlaySFX(AudioController.SoundEffect.PACK_RECEIEVE_CARD);
}
