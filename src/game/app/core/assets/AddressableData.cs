using static Zavo.AddressableData.AddressableSpriteType;

namespace Zavo;

/// <summary>
/// The names of everything that is drawn for the menus. A picture in a set is called "Set[picture12]"; the constants
/// end where the number begins.
/// </summary>
public sealed class AddressableData
{
    public enum AddressableSpriteType
    {
        Kit, Badge, Nameplate, CornerFlags, CosmeticBundles, PitchPatterns, DivisionPatterns, BronzePack, SilverPack, GoldPack,
        DiamondPack, Coins, Cash, LargePlayerCard, DraftPoints, StadiumIcon, TraningIcon, CoinsHQ, CashHQ, Emotes,
        ConnectionIcon, DrillChevron, BattlePasXP, ExchangeImage, Formation, DrillTypes, Packs, LargePlayerCardImage,
        SmallPlayerCardImage, StarterBundles, PlayerRatingIcon, Trophy, PlayerPackBackground, SpecialAbilities,
        SeasonPassBackgroud, None,
    }

    public const string AddressableKitKey = "KitCosmetics[kit";
    public const string AddressableBadgeKey = "BadgeCosmetics[badge";
    public const string AddressableNameplateKey = "NameplateCosmetics[nameplate";
    public const string AddressableCosmeticBundleKey = "BundleCosmetics[bundle";
    public const string AddressableCornerFlagKey = "CornerFlagCosmetics[flag";
    public const string AddressablePitchKey = "PitchCosmetics[pitch";
    public const string AddressableStarterBundleKey = "StarterBundles[bundle";
    public const string AddressableDivisionPatternKey = "DivisionIcons[DivIcon";
    public const string AddressableLargePLayerCardImageKey = "LargePlayerCardImages[CardImage";
    public const string AddressableSmallPLayerCardImageKey = "SmallPlayerCardImages[CardImage";
    public const string AddressablePackIconsKey = "CardPackIcons[Pack";
    public const string AddressableCoinsKey = "CoinsSpriteSheet[Credit";
    public const string AddressableCashKey = "CashSpriteSheet[Money";
    public const string AddressableDraftPoints = "DraftPoints[Vorn_Draft-Points-";
    public const string AddressableStadium = "Stadium[Stadium";
    public const string AddressableTraining = "IconSpriteSheet[trainingicon";
    public const string AddressableEmoteKey = "EmoteSpriteSheet[emotesprites_";
    public const string AddressablesConnectionIconKey = "Vorn_Connection_Icons[Vorn_Connection_Icons_";
    public const string AddressablesDrillChevron = "drillchevronspritesheet[chevron";
    public const string BattlePassXP = "BattlePassXP[xp";
    public const string ExchangeImageIcon = "Vorn_ExchangeIcons[Vorn_ExchangeIcons_";
    public const string FormationKey = "FormationSprites[Formation";
    public const string DrillType = "trainingdrillsspritesheet[trainingdrillsspritesheet_";
    public const string PlayerRatingHexagon = "PlayerRatingHexagon";
    public const string DivisionTrophy = "TrophyImages[Cab_Trophy";
    public const string SpecialAbilitiesKey = "SpecialAbilitiesIconsAtlas[Ability_";
    public const string SeasonPassBackground = "SeasonPassBackgrounds[Background_";
    public const string AddressableCashIcon = "IconSpriteSheet[cash";
    public const string PlayerPackBackgroundKey = "PlayerPackBackgrounds[";
    public const string AddressablesEntryKitTextures = "KitTextureCosmetics/kit";

    public const string PlayerCardLargeBase = "LargePlayerCardSpriteSheet[cardtype";
    public const string PlayerCardLargeSpecial1 = "VornSpecialCards1[cardtype";
    public const string PlayerCardLargeSpecial2 = "VornSpecialCards2[cardtype";
    public const string PlayerCardLargeSpecial3 = "VornSpecialCards3[cardtype";
    public const string PlayerCardLargeSpecial4 = "VornSpecialCards4[cardtype";
    public const string PlayerCardSmallBase = "SmallPlayerCardSpriteSheet[smallcardtype";
    public const string PlayerCardSmallSpecial1 = "smallVornSpecialCards1[smallcardtype";
    public const string PlayerCardSmallSpecial2 = "smallVornSpecialCards2[smallcardtype";
    public const string StaffCard = "SmallSpecialPlayerCardSpriteSheet[smallcardtype";

    private const int SeasonPassCard = (int)CardConstants.PlayerCardType.SeasonPass;
    private const int CaptainCard = (int)CardConstants.PlayerCardType.CaptainCard;
    private const int StaffCardType = 999;

    /// <summary>What is drawn for the menus, and what for a match.</summary>
    public static readonly IReadOnlyList<string> AddressbaleLabelKeys = ["Core", "Match"];

    public static string GetKeyByType(AddressableSpriteType spriteType) => spriteType switch
    {
        AddressableSpriteType.Kit => AddressableKitKey,
        AddressableSpriteType.Badge => AddressableBadgeKey,
        Nameplate => AddressableNameplateKey,
        CornerFlags => AddressableCornerFlagKey,
        PitchPatterns => AddressablePitchKey,
        CosmeticBundles => AddressableCosmeticBundleKey,
        DivisionPatterns => AddressableDivisionPatternKey,
        Coins or CoinsHQ => AddressableCoinsKey,
        Cash or CashHQ => AddressableCashKey,
        DraftPoints => AddressableDraftPoints,
        StadiumIcon => AddressableStadium,
        TraningIcon => AddressableTraining,
        Emotes => AddressableEmoteKey,
        ConnectionIcon => AddressablesConnectionIconKey,
        DrillChevron => AddressablesDrillChevron,
        BattlePasXP => BattlePassXP,
        ExchangeImage => ExchangeImageIcon,
        Formation => FormationKey,
        DrillTypes => DrillType,
        Packs => AddressablePackIconsKey,
        LargePlayerCardImage => AddressableLargePLayerCardImageKey,
        SmallPlayerCardImage => AddressableSmallPLayerCardImageKey,
        StarterBundles => AddressableStarterBundleKey,
        PlayerRatingIcon => PlayerRatingHexagon,
        Trophy => DivisionTrophy,
        SpecialAbilities => SpecialAbilitiesKey,
        SeasonPassBackgroud => SeasonPassBackground,
        _ => "",
    };

    /// <summary>With -1 for something that is not one of a set.</summary>
    public static string GetAddressableKey(AddressableSpriteType spriteType, int id) =>
        id == -1 ? GetKeyByType(spriteType) : $"{GetKeyByType(spriteType)}{id}]";

    public static string GetAddressableKey(ZavoConstants.CosmeticType cosmeticType, int id) =>
        GetAddressableKey(GetSpriteTypeFromCosmetic(cosmeticType), id);

    public static AddressableSpriteType GetSpriteTypeFromCosmetic(ZavoConstants.CosmeticType cosmeticType) => cosmeticType switch
    {
        ZavoConstants.CosmeticType.Kit => AddressableSpriteType.Kit,
        ZavoConstants.CosmeticType.Nameplate => Nameplate,
        ZavoConstants.CosmeticType.Stadium_CornerFlag => CornerFlags,
        ZavoConstants.CosmeticType.Stadium_PitchStyle => PitchPatterns,
        _ => AddressableSpriteType.Badge,
    };

    public static string GetCorrectLargeCardSpiteSheet(int id) => id switch
    {
        >= 0 and <= 6 => PlayerCardLargeBase,
        >= 7 and <= 12 => PlayerCardLargeSpecial1,
        >= 13 and <= 18 => PlayerCardLargeSpecial2,
        >= 19 and <= 24 => PlayerCardLargeSpecial3,
        >= 25 and <= 29 or StaffCardType => PlayerCardLargeSpecial4,
        _ => "",
    };

    public static string GetCorrectSmallCardSpiteSheet(int id) => id switch
    {
        >= 0 and <= 6 => PlayerCardSmallBase,
        >= 7 and <= 18 => PlayerCardSmallSpecial1,
        >= 19 and <= 29 => PlayerCardSmallSpecial2,
        StaffCardType => StaffCard,
        _ => "",
    };

    /// <summary>The season pass's cards have the captain's frame.</summary>
    public static string GetAddressableLargeCardSprite(int cardType) =>
        GetCorrectLargeCardSpiteSheet(cardType == SeasonPassCard ? CaptainCard : cardType);
}
