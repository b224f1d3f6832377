namespace Zavo;

// Where pictures come from, and the names that they would have as files.
public sealed partial class ImageController
{
    private const string PlayerPath = "/images/player/";

    /// <summary>The settings with the two hosts; without them only whole addresses work.</summary>
    private const string PlayerHost = "playerImageHost", LogoHost = "logoImageHost";

    public static string PlayerImageUrl => Settings.GetText(PlayerHost) + PlayerPath;
    public static string ClubImageUrl => Settings.GetText(LogoHost) + "/images/logos/clubs/";
    public static string LeagueImageUrl => Settings.GetText(LogoHost) + "/images/logos/leagues/";
    public static string CupImageUrl => Settings.GetText(LogoHost) + "/images/logos/cups/";

    public static string GetImageDirectory() => Application.DataFolder + "/Vexlane/Images/ZavoImages/";

    public static string GetImageFilePath(ImageType type, string address, int id) =>
        $"{GetImageDirectory()}{id}{(address.Contains("/licensed/") ? "-licensed" : "")}.png";

    public static string GetCachedImage(string address, ImageType type, int id) =>
        GetImageFilePath(ImageType.Player, address, address.EndsWith(".png", StringComparison.Ordinal) && id >= 0 ? id : -1);
}
