using static Zavo.CardConstants;

namespace Zavo;

/// <summary>The large card of the ordinary types, with six attributes and what an upgrade added to them.</summary>
public sealed class PlayerCardLarge(PlayerCardFace face) : PlayerCardBase(face, CardSize.Large)
{
    private readonly int[] atributesBeforeLevelUp = new int[CardAttributes.Count];
    private bool gotLevelUpAttributes;

    public override void InitPlayerCard(Player player)
    {
        InitPlayerCard(player.PlayerData);
        SetAbilitiesIcons();
        ToggleFirstXIIndicator();
    }

    public override void InitPlayerCard(PlayerData playerData)
    {
        InitPlayerCardData(playerData);
        gotLevelUpAttributes = false;
        InitPlayerAttributes();
    }

    public override void SetPlayerCardImage(PlayerCardType cardType)
    {
        UIController.Instance.LoadPlayerCardBackingImage(face.Backing, cardType);
        LoadPlayerRatingImages();
        base.SetPlayerCardImage(cardType);
    }

    /// <summary>Called again after an upgrade, it shows what each attribute has gained.</summary>
    public void InitPlayerAttributes()
    {
        int[] values = CardAttributes.Show(face, PlayerID);
        for (int i = 0; i < values.Length; i++)
        {
            if (gotLevelUpAttributes)
                face.Attributes[i].Gained.Value = $"+ {values[i] - atributesBeforeLevelUp[i]}";
            else
                atributesBeforeLevelUp[i] = values[i];
        }
        gotLevelUpAttributes = true;
    }

    public void ToggleAttributesObject(bool enabled) => face.ToggleAttributes(enabled);

    public void ChangeCardLayering(int layerValue) => face.Order = layerValue;

    protected override void Translate(UpdateTranslations raised)
    {
        base.Translate(raised);
        CardAttributes.UpdateAttributeTranslations(face, PlayerID);
    }
}
