using static Zavo.CardConstants;

namespace Zavo;

/// <summary>The card of lists and grids.</summary>
public sealed class PlayerCardSmall(PlayerCardFace face) : PlayerCardBase(face, CardSize.Small)
{
    public override void InitPlayerCard(Player player)
    {
        InitPlayerCardData(player.PlayerData);
        SetAbilitiesIcons();
        ToggleFirstXIIndicator();
        SetupShinyCardGamesNumber(player.CardType, player.Duration);
    }

    public override void InitPlayerCard(PlayerData playerData)
    {
        InitPlayerCardData(playerData);
        ToggleFirstXIIndicator();
        var type = (PlayerCardType)playerData.CardType;
        SetupShinyCardGamesNumber(type, CardData.GetNumberOfGames(type));
    }

    public override void SetPlayerCardImage(PlayerCardType cardType)
    {
        UIController.Instance.LoadSmallPlayerCardBacking(face.Backing, cardType);
        LoadPlayerRatingImages();
        base.SetPlayerCardImage(cardType);
    }

    public void OverrideRatingsData(string val) => face.Rating.Value = val;
}
