namespace Zavo;

/// <summary>Photos and logos that lie elsewhere: fetched when first shown, and kept while the game runs.</summary>
public sealed partial class ImageController : Component
{
    public static ImageController Instance { get; private set; } = null!;

    public void ZavoLoadPlayerImage(string address, int playerID, Image image, Action? onImageLoaded = null) => throw new NotImplementedException();

    public void ZavoLoadPlayerActionImage(string address, int playerID, Image image, Action? onImageLoaded = null) => throw new NotImplementedException();

    public void ZavoLoadClubImage(string address, int clubID, Image image) => throw new NotImplementedException();

    public void ZavoLoadLeagueImage(string address, int leagueID, Image image) => throw new NotImplementedException();

    public void LoadImage(string address, Image image, ImageType type, int id = -1) => throw new NotImplementedException();

    public void DrawPackContentImage(PackContents content, Image image) => throw new NotImplementedException();

    public void ClearCachedImages() => throw new NotImplementedException();

    public void LoadDefaultImage(ImageType type, Image image, bool isAction = false) => throw new NotImplementedException();
}
