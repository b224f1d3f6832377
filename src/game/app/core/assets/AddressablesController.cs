namespace Zavo;

/// <summary>The one way to pictures, cards and materials by their names; what is missing gets a default picture.</summary>
public sealed partial class AddressablesController : Component
{
    public static AddressablesController Instance { get; private set; } = null!;

    public AddressableTypeHolder<SceneObject> TemplateHandles { get; } = new();
    public AddressableTypeHolder<Picture> SpriteHandles { get; } = new();
    public AddressableTypeHolder<Picture> TextureHandles { get; } = new();
    public AddressableTypeHolder<Material> MaterialHandles { get; } = new();

    public Task<Picture?> LoadSprite(string key) => throw new NotImplementedException();

    public Task<Picture?> GetAddressableSprite(AddressableData.AddressableSpriteType spriteType, int id) => throw new NotImplementedException();

    public Task LoadAddressableByType(AddressableData.AddressableSpriteType spriteType, int id, Image image) => throw new NotImplementedException();

    public Task LoadAddressableByType(ZavoConstants.CosmeticType cosmeticType, int id, Image image) => throw new NotImplementedException();

    public Task GetPackTypeSprite(CardConstants.PackType packType, Image image) => throw new NotImplementedException();

    public Task GetPlayerPackBackground(Image image, CardConstants.PackType packType, int id) => throw new NotImplementedException();

    public Task<Picture?> GetUsersSavedBadgeAsTexture(int badgeID) => throw new NotImplementedException();

    public void LoadStadiumImage(Image image, int itemID) => throw new NotImplementedException();

    public void LoadFormationImage(Image image, int itemID) => throw new NotImplementedException();

    public Picture? GetDefaultSprite(AddressableData.AddressableSpriteType spriteType) => throw new NotImplementedException();

    public Picture? GetDefaultCosmeticSprite(ZavoConstants.CosmeticType cosmeticType) => throw new NotImplementedException();

    public Task<Material?> GetMaterial(string key) => throw new NotImplementedException();

    public Task<Material?> GetPlayerCardMaterial(CardConstants.PlayerCardType cardType) => throw new NotImplementedException();

    public Task<Material?> GetPlayerRatingHexMaterial(CardConstants.PlayerCardType cardType) => throw new NotImplementedException();

    public Task<Picture?> LoadKitTexture(int kitID) => throw new NotImplementedException();

    public Task<Picture?> LoadRefereeKitTexture(int number) => throw new NotImplementedException();

    public void LoadAnimationTemplate(string key, SceneObject parent, Action<AnimationBase> animationDelegate) => throw new NotImplementedException();

    public static void ReleaseLoadedObject(SceneObject obj) => obj.Destroy();
}
