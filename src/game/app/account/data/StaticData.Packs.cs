namespace Zavo;

public static partial class StaticData
{
    public static CosmeticKitData? GetCosmeticKitDataByID(int id) =>
        MetaDataCosmeticKitData.FirstOrDefault(kit => kit.imageReference == id);

    public static PackData? GetPackDataByTypeAndID(string type, string tier, string id)
    {
        List<PackData>? packs = type switch
        {
            "Tutorial" => MetaDataPackData?.TutorialPacks,
            "Bronze" => MetaDataPackData?.BronzePacks,
            "Silver" => MetaDataPackData?.SilverPacks,
            "Gold" => MetaDataPackData?.GoldPacks,
            "Diamond" => MetaDataPackData?.DiamondPacks,
            "Seasonal" => MetaDataPackData?.SeasonalPacks,
            "Custom" => MetaDataPackData?.CustomPacks,
            _ => null,
        };
        return packs?.FirstOrDefault(pack => pack.SK == $"Pack#{tier}#{id}");
    }

    /// <summary>From a whole key such as "Gold#SeasonPass#3".</summary>
    public static PackData? GetPackDataFromFullPackID(string packID) =>
        ConvertPackIDToStringArray(packID) is [var type, var tier, var id, ..] ? GetPackDataByTypeAndID(type, tier, id) : null;

    public static string[] ConvertPackIDToStringArray(string packID) => packID.Split('#');

    /// <summary>The kinds of card that a pack can hold, in the order in which its list names them.</summary>
    public static List<int> GetCardTypesInPack(PackContents contents) =>
        [.. contents.packData.SelectMany(static card => card.Keys).Distinct()];

    /// <summary>Per cent to get at least one card of a type. Nothing is promised fully, so 99 is the most.</summary>
    public static OrderedDictionary<int, float> GetCardPercentages(PackContents contents)
    {
        var missing = new OrderedDictionary<int, float>();
        foreach ((int cardType, float chance) in contents.packData.SelectMany(static card => card))
            missing[cardType] = missing.GetValueOrDefault(cardType, 1) * (1 - chance);
        var percentages = new OrderedDictionary<int, float>();
        foreach ((int cardType, float chanceOfNone) in missing)
            percentages[cardType] = Math.Min((1 - chanceOfNone) * 100, 99);
        return percentages;
    }

    /// <summary>The chance that a card is of a type or better, up to gold.</summary>
    public static float AddPercentageChancesTogether(int currentEntryKey, IReadOnlyDictionary<int, float> chances) =>
        chances.Where(chance => chance.Key >= currentEntryKey && chance.Key <= (int)CardConstants.PlayerCardType.Gold)
            .Sum(static chance => chance.Value);

    /// <summary>Packs hold only cards so far.</summary>
    public static Dictionary<ZavoConstants.PackItemsClient, int> GetNonCardPackContent(string type,
        string tier, string id, string packType) => [];

    /// <summary>Card type to the number of cards that a pack at the season's end holds.</summary>
    public static OrderedDictionary<int, int> GetEndOfSeasonPacksMeta(int packIndex) =>
        SumByCardType(
            EndOfSeasonPacksMeta![packIndex].PackContent.Select(static content => (content.CardType, content.AmountOfCardType)));

    /// <summary>Card type to the number of players whom the user may pick at the season's end.</summary>
    public static OrderedDictionary<int, int> GetEndOfSeasonPlayerPicks(int packIndex) =>
        SumByCardType(
            EndOfSeasonPacksMeta![packIndex].playerPicks.Select(static picks => (picks.CardType, picks.AmountofPlayerPicks)));

    private static OrderedDictionary<int, int> SumByCardType(IEnumerable<(int CardType, int Amount)> entries)
    {
        var sums = new OrderedDictionary<int, int>();
        foreach ((int cardType, int amount) in entries)
            sums[cardType] = sums.GetValueOrDefault(cardType) + amount;
        return sums;
    }
}
