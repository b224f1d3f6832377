using static Zavo.CardConstants;
using static Zavo.GraphicsQualitySettings;

namespace Zavo;

/// <summary>The large card from gold on. Where the machine allows it, its surface shines.</summary>
public sealed class PlayerCardWorldClass(PlayerCardFace face) : PlayerCardBase(face, CardSize.LargeWorldClass)
{
    public override void InitPlayerCard(Player player)
    {
        InitPlayerCard(player.PlayerData);
        SetAbilitiesIcons();
        ToggleFirstXIIndicator();
        SetupShinyCardGamesNumber(player.CardType, player.Duration);
    }

    public override void InitPlayerCard(PlayerData playerData)
    {
        InitPlayerCardData(playerData);
        CardAttributes.Show(face, PlayerID);
        var type = (PlayerCardType)playerData.CardType;
        SetupShinyCardGamesNumber(type, CardData.GetNumberOfGames(type));
    }

    public override void SetPlayerCardImage(PlayerCardType cardType)
    {
        ResetCardBacking();
        GraphicsQualitySetting quality = UIController.Instance.GraphicsQualitySettings.currentQuality;
        UIController.Instance.LoadPlayerCardBackingImage(face.Backing, cardType);
        LoadPlayerRatingImages();
        face.Shine.SetActive(!OverrideQuality && quality == GraphicsQualitySetting.High);
        base.SetPlayerCardImage(cardType);
    }

    public void ResetCardBacking() => face.OuterHexagon.Picture = face.Backing.Picture = null;

    protected override void OnCreated()
    {
        base.OnCreated();
        Hear<UpdateQualitySettings>(OnQualityChanged);
    }

    protected override void Translate(UpdateTranslations raised)
    {
        base.Translate(raised);
        CardAttributes.UpdateAttributeTranslations(face, PlayerID);
    }

    private void OnQualityChanged(UpdateQualitySettings _) => SetPlayerCardImage((PlayerCardType)cardType);
}
