/*
 * Turns a kind and a number into a resource key, loads the asset and, for images, puts it on
 * screen. Requests go through one AddressableTypeHolder per kind of asset, which shares a running
 * or finished load between callers. Sprites are looked up before they are loaded and mostly fall
 * back to a default picture, while textures and materials are handed on as they come, null
 * included. Loading takes time, so the methods that fill an image look again after the wait
 * whether it is still alive. The first component created becomes Instance, through which other
 * code gets here.
 */
using static Zavo.AddressableData;

namespace Zavo;

/// <summary>The one way to pictures, cards and materials by their names; what is missing gets a default picture.</summary>
public sealed partial class AddressablesController : Component
{
    private static readonly string[] refereeKits = ["green", "yellow", "cyan", "pink"];

    public static AddressablesController Instance { get; internal set; } = null!;

    /// <summary>
    /// Templates bring their own loader, CardTemplate.Find; the other holders use
    /// Resources.LoadAsync.
    /// </summary>
    public AddressableTypeHolder<CardTemplate> TemplateHandles { get; } = new(CardTemplate.Find);
    public AddressableTypeHolder<Picture> SpriteHandles { get; } = new();
    public AddressableTypeHolder<Picture> TextureHandles { get; } = new();
    public AddressableTypeHolder<Material> MaterialHandles { get; } = new();

    /// <summary>
    /// A second copy destroys its own object and leaves Instance pointing to the first, whose
    /// holders keep what they have loaded.
    /// </summary>
    protected override void OnCreated()
    {
        if (Instance.Exists())
            Object.Destroy();
        else
            Instance = this;
    }

    /// <summary>
    /// An unknown key is logged and gives null without reaching the holder, so no load or count is
    /// kept for it. A load that ends with null is dropped by OperationHandleCheck, and the next
    /// call tries again.
    /// </summary>
    public async Task<Picture?> LoadSprite(string key)
    {
        if (Resources.Has(key))
            return (await SpriteHandles.OperationHandleCheck(key)).Result;
        Debug.LogError("Addressable Key Not Found: " + key);
        return null;
    }

    /// <summary>
    /// The await binds before the ??, so the default stands in for a null picture, not for a null
    /// task.
    /// </summary>
    public async Task<Picture?> GetAddressableSprite(AddressableSpriteType spriteType, int id) =>
        await LoadSprite(GetAddressableKey(spriteType, id)) ?? GetDefaultSprite(spriteType);

    public async Task LoadAddressableByType(AddressableSpriteType spriteType, int id, Image? image)
    {
        if (!image.Exists())
            return;
        Picture? picture = await GetAddressableSprite(spriteType, id);
        // The image may have been destroyed during the wait; the picture is then dropped.
        if (image.IsAlive)
            image.Picture = picture;
    }

    /// <summary>With a spinner in its place meanwhile.</summary>
    public async Task LoadAddressableByType(ZavoConstants.CosmeticType cosmeticType, int id, Image? image)
    {
        if (!image.Exists())
            return;
        // Read before the spinner takes the image's place, so that the look from before can be
        // restored afterwards.
        float alpha = image.Colour.A;
        Task<Picture?> loading = LoadSprite(GetAddressableKey(cosmeticType, id));
        await ResourceController.ShowSpinnerDuringSpriteLoad(loading, image);
        if (!image.IsAlive)
            return;
        // An image that was wholly transparent becomes opaque, else the new picture would stay
        // unseen; an alpha of 0.5 remains 0.5.
        image.Colour = image.Colour.WithAlpha(alpha == 0 ? 1 : alpha);
        // Result would block the caller if the load were still running, so this relies on the
        // spinner call ending no earlier than the load.
        image.Picture = loading.Result ?? GetDefaultCosmeticSprite(cosmeticType);
    }

    public Task GetPackTypeSprite(CardConstants.PackType packType, Image image) =>
        LoadAddressableByType(AddressableSpriteType.Packs, (int)packType, image);

    public async Task GetPlayerPackBackground(Image image, CardConstants.PackType packType, int id)
    {
        Picture? background = await LoadSprite($"{PlayerPackBackgroundKey}{packType}{id}]");
        if (image.IsAlive)
            image.Picture = background;
    }

    /// <summary>
    /// Nobody can await this. The image is switched on only after its picture is set, so it doesn't
    /// appear with an old or empty one.
    /// </summary>
    public async void LoadStadiumImage(Image image, int itemID)
    {
        await LoadAddressableByType(AddressableSpriteType.StadiumIcon, itemID, image);
        if (image.IsAlive)
            image.SetActive(true);
    }

    public async void LoadFormationImage(Image image, int itemID)
    {
        await LoadAddressableByType(AddressableSpriteType.Formation, itemID, image);
        if (image.IsAlive)
            image.SetActive(true);
    }

    /// <summary>What shows stays; whoever asks next has it made anew.</summary>
    public void ClearCache()
    {
        // Only the loads are forgotten, not the counts. That does no harm to a later request,
        // which finds no load and starts its count at 1 again.
        SpriteHandles.AsyncOperationHandlesDict.Clear();
        TextureHandles.AsyncOperationHandlesDict.Clear();
        MaterialHandles.AsyncOperationHandlesDict.Clear();
    }

    public static Picture? GetDefaultSprite(AddressableSpriteType spriteType) => Resources.Load<Picture>("default" + spriteType);

    public static Picture? GetDefaultCosmeticSprite(ZavoConstants.CosmeticType cosmeticType) =>
        Resources.Load<Picture>("default" + cosmeticType);

    /// <summary>
    /// No lookup and no default here: callers must expect null when the load gives nothing.
    /// </summary>
    public async Task<Material?> GetMaterial(string key) => (await MaterialHandles.OperationHandleCheck(key)).Result;

    public Task<Material?> GetPlayerCardMaterial(CardConstants.PlayerCardType cardType) =>
        GetMaterial($"PlayerCardMaterials/Card_{cardType}.mat");

    /// <summary>
    /// Several card types can share one material, as the key holds the colour and not the type:
    /// CaptainCard leads to Card_Rating_Red.mat.
    /// </summary>
    public Task<Material?> GetPlayerRatingHexMaterial(CardConstants.PlayerCardType cardType) =>
        GetMaterial($"PlayerCardMaterials/Card_Rating_{RatingColourOf(cardType)}.mat");

    public Task<Picture?> LoadKitTexture(int kitID) => LoadTexture($"{AddressablesEntryKitTextures}{kitID}_Diffuse.png");

    /// <summary>Four colours in turn; any other number gives the black one.</summary>
    public Task<Picture?> LoadRefereeKitTexture(int number) =>
        LoadTexture($"RefereeKits/kit_ref_{refereeKits.ElementAtOrDefault(number) ?? "black"}_Diffuse.png");

    /// <summary>One colour for all, whatever the kit is called.</summary>
    public Task<Picture?> LoadRefereeKitTexture(string _) => LoadTexture("KitTextureCosmetics/kitReferee_Diffuse.png");

    /// <summary>
    /// Despite the name this goes through SpriteHandles, and so has the default badge to fall back
    /// on, which LoadTexture lacks.
    /// </summary>
    public Task<Picture?> GetUsersSavedBadgeAsTexture(int badgeID) =>
        GetAddressableSprite(AddressableSpriteType.Badge, badgeID);

    public static void ReleaseLoadedObject(SceneObject made) => made.Destroy();

    public void LoadAnimationTemplate(string key, SceneObject parent, Action<AnimationBase> animationDelegate) =>
        ResourceController.LoadAnimationTemplate(key, parent, animationDelegate);

    private async Task<Picture?> LoadTexture(string key) => (await TextureHandles.OperationHandleCheck(key)).Result;

    /// <summary>
    /// A card type without a line of its own gets Orange, so a new type works at once but needs an
    /// entry here for another colour.
    /// </summary>
    public static CardConstants.PlayerRatingHexColour RatingColourOf(CardConstants.PlayerCardType cardType) => cardType switch
    {
        CardConstants.PlayerCardType.Silver => CardConstants.PlayerRatingHexColour.LightBlue,
        CardConstants.PlayerCardType.Green => CardConstants.PlayerRatingHexColour.Green,
        CardConstants.PlayerCardType.Blue or CardConstants.PlayerCardType.LaunchEventCard =>
            CardConstants.PlayerRatingHexColour.Blue,
        CardConstants.PlayerCardType.Purple => CardConstants.PlayerRatingHexColour.Purple,
        CardConstants.PlayerCardType.CaptainCard => CardConstants.PlayerRatingHexColour.Red,
        _ => CardConstants.PlayerRatingHexColour.Orange,
    };
}
