namespace Zavo;

/// <summary>
/// Photos and logos that data packs name: fetched when they are first shown, and kept while the game runs. Until then, and
/// when there are none, a plain picture stands in.
/// </summary>
public sealed partial class ImageController : DontDestroySingleton<ImageController>
{
    private const string SavingSetting = "IMAGES";

    private static readonly string[] endings = [".png", ".jpg", ".jpeg"];

    private readonly Dictionary<ImageType, Dictionary<string, Cache>> caches = [];

    /// <summary>Fetches a picture, or nothing. Tests put their own in its place.</summary>
    public Func<Uri, Task<Picture?>> Download { get; set; } = RemotePicture.Download;

    public void ZavoLoadPlayerImage(string address, int playerID, Image image, Action? onImageLoaded = null) =>
        _ = Show(address, image, ImageType.Player, playerID, onImageLoaded);

    public void ZavoLoadPlayerActionImage(string address, int playerID, Image image, Action? onImageLoaded = null) =>
        _ = Show(address, image, ImageType.Player, playerID, onImageLoaded);

    public void ZavoLoadClubImage(string address, int clubID, Image image) => _ = Show(address, image, ImageType.Club, clubID);

    public void ZavoLoadLeagueImage(string address, int leagueID, Image image) =>
        _ = Show(address, image, ImageType.League, leagueID);

    /// <summary>For pictures of no family, among them those of the game itself by their names.</summary>
    public void LoadImage(string address, Image image, ImageType type, int id = -1)
    {
        if (type != ImageType.Generic)
            throw new ArgumentException("Can only use this function for ImageType.Generic");
        _ = Show(address, image, type, id);
    }

    /// <summary>What one line of a pack's contents looks like.</summary>
    public void DrawPackContentImage(PackContents content, Image image)
    {
        AddressablesController assets = AddressablesController.Instance;
        switch ((ZavoConstants.RewardsItemIDsServer)content.itemID)
        {
            case ZavoConstants.RewardsItemIDsServer.FreeCurrency:
                _ = assets.LoadAddressableByType(AddressableData.AddressableSpriteType.Cash, 1, image);
                break;
            case ZavoConstants.RewardsItemIDsServer.PremiumCurrency:
                _ = assets.LoadAddressableByType(AddressableData.AddressableSpriteType.Coins, 1, image);
                break;
            case ZavoConstants.RewardsItemIDsServer.SelectedPlayer:
                bool isKnown = StaticData.PlayerDataDict.TryGetValue(content.PlayerID, out PlayerData? player);
                image.SetActive(isKnown);
                if (isKnown)
                    UIController.Instance.LoadSmallPlayerCardBacking(image, (CardConstants.PlayerCardType)player!.CardType);
                break;
            case ZavoConstants.RewardsItemIDsServer.Cosmetic:
                _ = assets.LoadAddressableByType((ZavoConstants.CosmeticType)content.CosmeticType, content.CosmeticID, image);
                break;
            case ZavoConstants.RewardsItemIDsServer.ClubValue:
                _ = assets.LoadAddressableByType(AddressableData.AddressableSpriteType.DraftPoints, 2, image);
                break;
        }
    }

    /// <summary>Of players and clubs; logos of leagues and cups stay.</summary>
    public void ClearCachedImages()
    {
        caches.Remove(ImageType.Player);
        caches.Remove(ImageType.Club);
    }

    /// <summary>A picture of no family keeps what it shows.</summary>
    public static void LoadDefaultImage(ImageType type, Image image, bool isAction = false)
    {
        if (type != ImageType.Generic)
        {
            image.Picture = Resources.Load<Picture>(
                type != ImageType.Player ? "noimagefoundclub" : isAction ? "starplayersilhouette" : "blankplayer");
        }
        image.SetActive(true);
    }

    private async Task Show(string? address, Image image, ImageType type, int id, Action? loaded = null)
    {
        bool isAction = address?.Contains("action") ?? false;
        bool isOwn = !string.IsNullOrEmpty(address) && Resources.Has(address);
        if (string.IsNullOrEmpty(address) || type == ImageType.Player && id == -1
            || !isOwn && Settings.GetInt(SavingSetting) == 1)
        {
            LoadDefaultImage(type, image, isAction);
            return;
        }
        // The address of all clubs together names none of them, and its stand-in is black.
        if (type == ImageType.Club)
            image.Colour = address == ClubImageUrl && id != -1 ? Colour.Black : Colour.White;
        Picture? picture = isOwn ? Resources.Load<Picture>(address) : GetImageCache(type)?.GetValueOrDefault(address)?.sprite;
        if (picture == null)
        {
            // Whatever was shown before is somebody else.
            image.Picture = null;
            picture = await Fetch(address, type);
        }
        if (!image.IsAlive)
            return;
        if (picture == null)
        {
            LoadDefaultImage(type, image, isAction);
            return;
        }
        image.Picture = picture;
        image.SetActive(true);
        loaded?.Invoke();
    }

    private async Task<Picture?> Fetch(string address, ImageType type)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out Uri? uri)
            || !endings.Any(ending => address.EndsWith(ending, StringComparison.Ordinal)))
            return null;
        Picture? fetched = await Download(uri);
        if (fetched == null || GetImageCache(type) is not { } cache)
            return fetched;
        if (!cache.ContainsKey(address))
            Cache.AddImageToCache(address, DateTime.Now, fetched, cache);
        return cache[address].sprite;
    }

    /// <summary>The cups of one country and of many share theirs; a picture of no family is fetched each time.</summary>
    private Dictionary<string, Cache>? GetImageCache(ImageType type)
    {
        if (type == ImageType.Generic)
            return null;
        type = type == ImageType.ContiComp ? ImageType.Cup : type;
        if (!caches.TryGetValue(type, out Dictionary<string, Cache>? cache))
            caches[type] = cache = [];
        return cache;
    }
}
