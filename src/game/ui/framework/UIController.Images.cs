using static Zavo.AddressableData;

namespace Zavo;

/// <summary>Fills images with what is drawn for a number. Calls return at once; the picture comes when it is ready.</summary>
public sealed partial class UIController
{
    public void PopulateKit(Image kitLayer, int kitID) => Load(kitLayer, ZavoConstants.CosmeticType.Kit, kitID);

    public void PopulateEmblem(Image badgeLayer, int badgeID, ZavoConstants.CosmeticType badgeType) =>
        Load(badgeLayer, badgeType, badgeID);

    public void PopulateNameplate(Image nameplateLayer, int nameplateID) =>
        Load(nameplateLayer, ZavoConstants.CosmeticType.Nameplate, nameplateID);

    public void LoadCornerFlag(Image image, int itemID) => Load(image, ZavoConstants.CosmeticType.Stadium_CornerFlag, itemID);

    public void LoadPitchPatterns(Image image, int itemID) => Load(image, ZavoConstants.CosmeticType.Stadium_PitchStyle, itemID);

    public async void LoadExchangeTypeImage(Image image, int itemID)
    {
        await AddressablesController.Instance.LoadAddressableByType(AddressableSpriteType.ExchangeImage, itemID, image);
        if (image.IsAlive)
            image.SetActive(true);
    }

    public void LoadPlayerCardBackingImage(Image image, CardConstants.PlayerCardType playerCardType) =>
        Load(image, AddressableSpriteType.LargePlayerCardImage, (int)playerCardType);

    public void LoadSmallPlayerCardBacking(Image image, CardConstants.PlayerCardType playerCardType) =>
        Load(image, AddressableSpriteType.SmallPlayerCardImage, (int)playerCardType);

    public async void LoadRatingHexagon(Image image, CardConstants.PlayerCardType cardType)
    {
        Material? hexagon = await AddressablesController.Instance.GetPlayerRatingHexMaterial(cardType);
        if (image.IsAlive)
            image.Picture = hexagon?.Pictures["_BaseMap"];
    }

    public void LoadDivisionCrest(Image image, int itemID) => Load(image, AddressableSpriteType.DivisionPatterns, itemID);

    public void LoadDivisionCrestSprite(Image image, int itemID) => LoadDivisionCrest(image, itemID);

    public void LoadEmoteSprite(Image spriteLayer, int spriteID) => Load(spriteLayer, AddressableSpriteType.Emotes, spriteID);

    public void LoadTrophyImage(Image image, int itemID) => Load(image, AddressableSpriteType.Trophy, itemID);

    /// <summary>A key that names no pack leaves the image as it is.</summary>
    public void LoadPackImage(string? packID, Image imageToChange)
    {
        if (PackNumber(packID) is { } number)
            Load(imageToChange, AddressableSpriteType.Packs, (int)number);
    }

    public void LoadPackSprite(CardConstants.PackType packType, Image spriteToChange) =>
        _ = AddressablesController.Instance.GetPackTypeSprite(packType, spriteToChange);

    public static CardConstants.PackType? PackNumber(string? packID)
    {
        if (packID == null)
            return CardConstants.PackType.DivisionGold;
        bool isDivision = Names("division");
        if (Names("bronze"))
            return isDivision ? CardConstants.PackType.DivisionBronze : CardConstants.PackType.Bronze;
        if (Names("silver"))
            return isDivision ? CardConstants.PackType.DivisionSilver : CardConstants.PackType.Silver;
        if (Names("gold"))
            return isDivision ? CardConstants.PackType.DivisionGold : CardConstants.PackType.Gold;
        return !isDivision && Names("diamond") ? CardConstants.PackType.Diamond : null;

        bool Names(string word) => packID.Contains(word, StringComparison.OrdinalIgnoreCase);
    }

    private static void Load(Image image, AddressableSpriteType kind, int id) =>
        _ = AddressablesController.Instance.LoadAddressableByType(kind, id, image);

    private static void Load(Image image, ZavoConstants.CosmeticType kind, int id) =>
        _ = AddressablesController.Instance.LoadAddressableByType(kind, id, image);
}
