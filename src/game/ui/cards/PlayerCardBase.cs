using static Zavo.CardConstants;

namespace Zavo;

/// <summary>One footballer as a card. The kinds of card differ in what their faces show and how they are backed.</summary>
public abstract class PlayerCardBase : MenuPart
{
    protected const int NoPosition = -1;

    private bool disableActionImage;
    private Func<string> namePlaceholder = static () => "";
    private int defaultRating;
    private (string, string) shirt;

    protected PlayerCardBase(PlayerCardFace face, CardSize cardSize) => (this.face, this.cardSize) = (face, cardSize);

    protected PlayerCardFace face { get; }
    public CardSize cardSize { get; }
    public int PlayerID { get; private set; } = -1;
    public int cardType { get; private set; }

    /// <summary>Flags of the shown record.</summary>
    public int positionID { get; protected set; } = NoPosition;

    /// <summary>Shows words in place of a player.</summary>
    public bool isBlankCard { get; private set; }

    /// <summary>Keeps to plain pictures even where the machine could do more.</summary>
    public bool OverrideQuality { get; set; }

    /// <summary>Told the name of the card's template when the card is gone.</summary>
    public event Action<string>? Destroyed;

    public abstract void InitPlayerCard(Player player);

    public abstract void InitPlayerCard(PlayerData playerData);

    public void PlayAnimation(string animationClip) => Get<ObjectClipPlayer>()?.Play(animationClip);

    public virtual void SetPlayerCardImage(PlayerCardType cardType)
    {
        face.IsPrecious = cardType >= PlayerCardType.Gold;
        face.Backing.SetActive(true);
    }

    public void InitBlankCard() => ShowPlaceholder("zavo-empty");

    public void InitRandomPlayerCard() => ShowPlaceholder("zavo-random-player");

    /// <summary>Also after the language has changed.</summary>
    public void ShowInPlaceOfName(Func<string> words)
    {
        namePlaceholder = words;
        face.PlayerName.Value = words();
    }

    public void InitDraftPlayerCard(int rating) => UpdateRating(rating);

    public void DisableCardFeatures()
    {
        DisableTrainingObject();
        face.RatingGroup.SetActive(false);
        DisableXIIcon();
        face.PositionLabel.SetActive(false);
        face.Flag.SetActive(false);
        face.PositionLabel.Value = face.Rating.Value = " - ";
        positionID = NoPosition;
    }

    public void SetPlayerImage(int playerID, PlayerCardType cardType, CardSize size)
    {
        if (!StaticData.PlayerDataDict.TryGetValue(playerID, out PlayerData? data))
            return;
        shirt = PlayerPortrait.OwnShirt;
        bool isPortrait = cardType < PlayerCardType.Gold || disableActionImage
            || size is CardSize.Small or CardSize.SmallTactics or CardSize.MatchTactics;
        PlayerPortrait.Load(data, face.Portrait, isAction: !isPortrait);
    }

    public void DisableActionImage() => disableActionImage = true;

    /// <summary>-1 shows that the rating isn't known.</summary>
    public void UpdateRating(int newRating) => face.Rating.Value = newRating == -1 ? "?" : $"{newRating}";

    public void SetUpgradedRating(int ratingAmountIncreased)
    {
        face.Rating.Colour = Look.Good;
        UpdateRating(Account.Players[PlayerID].PlayerData.AdjustedRating + ratingAmountIncreased);
        PlayStatUpgradeSFX();
    }

    public async void LoadPlayerRatingImages()
    {
        Picture? hexagon = await AddressablesController.Instance.LoadSprite(AddressableData.PlayerRatingHexagon);
        if (IsAlive)
            face.OuterHexagon.Picture = face.InnerHexagon.Picture = hexagon;
    }

    public void SetAbilitiesIcons()
    {
        if (Account.Players.TryGetValue(PlayerID, out Player? card))
            LoadAbilitiesUI(card.GetActiveAbilitiesList(), CardData.GetTrainingSlots(card.CardType));
        else
            Debug.LogError("Player not found.");
    }

    /// <summary>Shows only what comes with the footballer, not what the user trained.</summary>
    public void HideAccountTrainingContent(PlayerData playerData) => LoadAbilitiesUI(
        playerData.GetPermanentAbilities(), CardData.GetTrainingSlots((PlayerCardType)playerData.CardType));

    public void LoadAbilitiesUI(List<TrainedAbility> abilitiesToDisplay, int availableSlots)
    {
        for (int i = 0; i < face.Abilities.Children.Count; i++)
        {
            (SceneObject filled, SceneObject empty) = (face.Abilities.Children[i], face.EmptyAbilities.Children[i]);
            if (i < abilitiesToDisplay.Count)
            {
                ShowAbility(abilitiesToDisplay[i], filled, empty);
                continue;
            }
            filled.SetActive(false);
            empty.SetActive(i < availableSlots);
            if (i < availableSlots)
                empty.Find<Text>("Duration")!.Value = Translation.GetText("qev-ability-slot").Replace("{Number}", $"{i + 1}");
        }
    }

    public void SetAbilityIcon(int abilityID, Image image) => _ = AddressablesController.Instance.LoadAddressableByType(
        AddressableData.AddressableSpriteType.SpecialAbilities, abilityID, image);

    public void ShowEmptyAbilities(bool show) => face.EmptyAbilities.SetActive(show);

    public void DisableTrainingObject()
    {
        face.Abilities.SetActive(false);
        face.EmptyAbilities.SetActive(false);
    }

    public void ToggleFirstXIIndicator() =>
        face.FirstXI.SetActive(Account.Tactics.lineUp.Take(TacticsConstants.OnThePitch).Contains(PlayerID));

    public void DisableXIIcon() => face.FirstXI.SetActive(false);

    /// <summary>A shiny card tells how many games it has left.</summary>
    public void SetupShinyCardGamesNumber(PlayerCardType cardType, int duration)
    {
        bool isShiny = CardData.IsShinyCard(cardType);
        face.ShinyGames.SetActive(isShiny);
        face.ShinyTotal.Value = isShiny ? $"{duration}" : "";
    }

    public void DisableShinyCounter() => face.ShinyGames.SetActive(false);

    public void ToggleImage(bool enabled) => face.Portrait.SetActive(enabled);

    public void ToggleRating(bool enabled) => face.RatingGroup.SetActive(enabled);

    public void ToggleName(bool enabled) => face.PlayerName.SetActive(enabled);

    public void ToggleFlag(bool enabled) => face.Flag.SetActive(enabled);

    public void TogglePosition(bool enabled) => face.PositionLabel.SetActive(enabled);

    public void OverrideOnclick(Action newListener) => face.Clicked = newListener;

    public void DisableButtonComponent() => face.Interactable = false;

    public void EnableButtonComponent() => face.Interactable = true;

    /// <summary>1 lifts the card above what else is there.</summary>
    public void OverrideCanvasSorting(int val) => face.Order = val == 1 ? val : null;

    public void PlayStatUpgradeSFX() => AudioController.Instance?.PlaySFX(AudioController.SoundEffect.PLAYER_UPGRADE_STAT);

    public void PlayCardFlipSFX() => AudioController.Instance?.PlaySFX(AudioController.SoundEffect.PLAYER_CARD_FLIP);

    public void PlayUpgradeReadySFX() =>
        AudioController.Instance?.PlaySFX(AudioController.SoundEffect.PLAYER_CARD_UPGRADE_READY);

    /// <summary>What all kinds show of a record.</summary>
    protected void InitPlayerCardData(PlayerData data)
    {
        var type = (PlayerCardType)data.CardType;
        (PlayerID, cardType, positionID, isBlankCard) = (data.PlayerID, data.CardType, data.Position, false);
        face.PositionLabel.Value = PositionLabel(data.Position);
        face.PlayerName.Value = data.ShortName;
        SetPlayerImage(PlayerID, type, cardSize);
        CardData.SetFlag(data.CountryDataID, face.Flag);
        SetPlayerCardImage(type);
        defaultRating = data.AdjustedRating;
        UpdateRating(defaultRating);
        LoadAbilitiesUI(data.GetPermanentAbilities(), CardData.GetTrainingSlots(type));
    }

    protected override void OnCreated() => Hear<UpdateTranslations>(Translate);

    /// <summary>A card that stays on its page follows the club into its new kit.</summary>
    protected override void OnEnabled()
    {
        if (!isBlankCard && PlayerID != -1 && shirt != PlayerPortrait.OwnShirt)
            SetPlayerImage(PlayerID, (PlayerCardType)cardType, cardSize);
    }

    protected override void OnDestroyed() => Destroyed?.Invoke($"{cardSize}PlayerCard");

    protected virtual void Translate(UpdateTranslations _)
    {
        if (isBlankCard)
            face.PlayerName.Value = namePlaceholder();
        else if (positionID != NoPosition)
            face.PositionLabel.Value = PositionLabel(positionID);
    }

    private static string PositionLabel(int position) => Helpers.GetPlayerPosString((ME.Data.PlayerPosition)position);

    private void ShowPlaceholder(string nameKey)
    {
        DisableCardFeatures();
        isBlankCard = true;
        ShowInPlaceOfName(() => Translation.GetText(nameKey));
    }

    private void ShowAbility(TrainedAbility ability, SceneObject filled, SceneObject empty)
    {
        empty.SetActive(false);
        filled.SetActive(true);
        SetAbilityIcon(ability.AbilityID, (Image)filled);
        Text games = filled.Find<Text>("Duration")!;
        games.SetActive(!ability.PreloadedAbility);
        games.Value = $"{ability.Duration}";
    }
}
