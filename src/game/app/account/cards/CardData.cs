/*
 * Answers what a card's type entails: its class, picture, colours, ability level, training slots
 * and games. Most answers come from the type's number or a fixed switch, so they depend on the
 * order of PlayerCardType; slots and stamina costs come from StaticData, which must be filled
 * first. GetPlayerCardSprite is the one that waits, as it loads a picture by the address that
 * GetPlayerCardEntryAddress yields. Most switches end in a fallback and do not throw for an
 * unexpected type.
 */
using static Zavo.CardConstants;

namespace Zavo;

/// <summary>What follows from a card's type.</summary>
public static class CardData
{
    /// <summary>
    /// Both ends count, 31 to 36, and None at 37 stays outside. The test relies on the shiny types
    /// standing together in the enum.
    /// </summary>
    public static bool IsShinyCard(PlayerCardType cardType) =>
        cardType is >= PlayerCardType.GreyShiny and <= PlayerCardType.Legend;

    public static bool IsCaptainCard(PlayerCardType cardType) => cardType == PlayerCardType.CaptainCard;

    /// <summary>
    /// Gold, 4, is not special, while CaptainCard, 5, is the first that is. Shiny cards lie above
    /// the boundary as well.
    /// </summary>
    public static bool IsSpecialCard(PlayerCardType cardType) => (int)cardType > SpecialCardBoundary;

    /// <summary>
    /// Yields only the start of an address: GetPlayerCardSprite adds the type's number and the
    /// closing bracket, so the sheet's address has to leave the bracket open.
    /// </summary>
    public static string GetPlayerCardEntryAddress(PlayerCardType cardType, CardSize size) =>
        size is CardSize.Large or CardSize.LargeWorldClass
            ? AddressableData.GetCorrectLargeCardSpiteSheet((int)cardType)
            : AddressableData.GetCorrectSmallCardSpiteSheet((int)cardType);

    /// <summary>Loads a card's backing into an image; a missing one leaves the image as it is.</summary>
    public static async Task<Picture?> GetPlayerCardSprite(PlayerCardType cardType, CardSize size, Image imageToChange)
    {
        // The image may be destroyed during the wait, which is why IsAlive is asked after loading
        // and not before.
        Picture? backing = await Resources.LoadAsync<Picture>($"{GetPlayerCardEntryAddress(cardType, size)}{(int)cardType}]");
        if (backing != null && imageToChange.IsAlive)
            imageToChange.Picture = backing;
        // The picture is returned even when the image is gone; null means that none was found.
        return backing;
    }

    public static void SetFlag(int countryID, Image flag)
    {
        // An unknown country leaves the flag as it was, so a reused image keeps the previous one.
        if (StaticData.Countries.TryGetValue(countryID, out CountryData? country))
            flag.Picture = CountryFlagImageController.GetFlagImage(country.CountryID);
    }

    /// <summary>
    /// Matches one exact position. AMC counts as midfield, while AML and AMR have a colour of their
    /// own; other values, combined positions included, get the last colour.
    /// </summary>
    public static Colour GetColorForRole(int position) => (PlayerPosition)position switch
    {
        PlayerPosition.GK => new Colour(1, 0, 1),
        PlayerPosition.DL or PlayerPosition.DC or PlayerPosition.DR
            or PlayerPosition.DML or PlayerPosition.DMC or PlayerPosition.DMR => new Colour(0.75f, 0.25f, 1),
        PlayerPosition.ML or PlayerPosition.MC or PlayerPosition.MR or PlayerPosition.AMC => new Colour(0.5f, 0.5f, 1),
        PlayerPosition.AML or PlayerPosition.AMR => new Colour(0.2f, 0.8f, 1),
        _ => new Colour(0, 1, 1),
    };

    /// <summary>
    /// The test comes first because GetColourByCardType would give other types the season pass
    /// colour. Here IronMen, for example, becomes silver.
    /// </summary>
    public static Colour GetColorForRating(PlayerCardType cardType) =>
        cardType is <= PlayerCardType.Gold or PlayerCardType.SeasonPass
            ? CardColours.GetColourByCardType(cardType)
            : CardColours.Silver;

    /// <summary>Reads the tier out of a pack's id, however the id is built.</summary>
    public static PackType GetPackType(string packID)
    {
        string id = packID.ToLowerInvariant();
        // Must come before the plain metals, since an id such as division_silver contains both
        // words and would otherwise give Silver. A division id without bronze or silver counts as
        // gold.
        if (id.Contains("division"))
            return id.Contains("bronze") ? PackType.DivisionBronze : id.Contains("silver") ? PackType.DivisionSilver
                : PackType.DivisionGold;
        if (id.Contains("bronze"))
            return PackType.Bronze;
        if (id.Contains("silver"))
            return PackType.Silver;
        // An id with no known metal gives Diamond and not an error.
        return id.Contains("gold") ? PackType.Gold : PackType.Diamond;
    }

    /// <summary>
    /// Grey and green shiny cards rank one level above their basic colour, so GreyShiny has 1 where
    /// Silver has 0. Gold and the types not listed reach 3.
    /// </summary>
    public static int GetAbilityLevelForCardType(PlayerCardType cardType) => cardType switch
    {
        PlayerCardType.Silver => 0,
        PlayerCardType.Green or PlayerCardType.GreyShiny => 1,
        PlayerCardType.Blue or PlayerCardType.Purple or PlayerCardType.GreenShiny or PlayerCardType.BlueShiny => 2,
        _ => 3,
    };

    /// <summary>For how many games a new shiny card lasts.</summary>
    public static int GetNumberOfGames(PlayerCardType cardType) => cardType switch
    {
        PlayerCardType.GreyShiny => 3,
        PlayerCardType.GreenShiny => 6,
        PlayerCardType.BlueShiny => 10,
        PlayerCardType.PurpleShiny => 15,
        PlayerCardType.GoldShiny => 20,
        PlayerCardType.Legend => 40,
        _ => 0,
    };

    /// <summary>
    /// Adds 31, the number of GreyShiny: Purple, 3, becomes 34, PurpleShiny. Legend stays itself,
    /// and other types have no equivalent. In the exchange below, Gold first steps down to Purple
    /// and so yields PurpleShiny, while Silver yields None.
    /// </summary>
    public static PlayerCardType GetShinyCardEquivalntToType(PlayerCardType type) => type switch
    {
        >= PlayerCardType.Silver and <= PlayerCardType.Gold => type + (int)PlayerCardType.GreyShiny,
        PlayerCardType.Legend => PlayerCardType.Legend,
        _ => PlayerCardType.None,
    };

    /// <summary>An exchange yields the shiny card one colour below.</summary>
    public static PlayerCardType GetShinyCardEquivalntToTypeExchange(PlayerCardType type) =>
        type is >= PlayerCardType.Green and <= PlayerCardType.Gold ? GetShinyCardEquivalntToType(type - 1) : PlayerCardType.None;

    public static int GetTrainingSlots(PlayerCardType cardType)
    {
        // Asked before the table, so an entry there for a shiny type has no effect. Other types
        // get 2 when the table or their entry is missing.
        if (IsShinyCard(cardType))
            return 0;
        return StaticData.AbilitiesData.TrainingSlotsPerCardType?.GetValueOrDefault((int)cardType, 2) ?? 2;
    }

    public static int GetStaminaCostBasesOnPack(PackType packType) => packType switch
    {
        PackType.Gold => StaticData.GoldPackStaminaNeeded,
        PackType.Silver => StaticData.SilverPackStaminaNeeded,
        _ => StaticData.BronzePackStaminaNeeded,
    };

    /// <summary>
    /// Compares exactly, capitals included: "gold" would fall through to the bronze cost.
    /// </summary>
    public static int GetStaminaCostBasesOnPack(string tier) => tier switch
    {
        "Gold" => StaticData.GoldPackStaminaNeeded,
        "Silver" => StaticData.SilverPackStaminaNeeded,
        _ => StaticData.BronzePackStaminaNeeded,
    };

    /// <summary>
    /// The member's name becomes part of the key, as in qev-card-Gold, so renaming one in the enum
    /// also calls for a new translation key.
    /// </summary>
    public static string GetCardTypeTranslation(PlayerCardType cardType) => cardType switch
    {
        PlayerCardType.DailyLogin => "zavo-daily-login",
        PlayerCardType.SeasonPass => "zavo-season-pass",
        _ => $"qev-card-{cardType}",
    };
}
