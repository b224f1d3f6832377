/*
 * Holds one promotion's images, link, limits and texts, and settles each text when it is read. A
 * text that was given wins; failing that, the key is translated, and with neither the result is
 * empty.
 */
namespace Zavo;

/// <summary>A promotion of another game. Each of its texts is given as it is, or by a key.</summary>
public sealed class PromoAdvert
{
    private const string GameNameKey = "#GameName#";
    private const short NoLimit = -1;

    private string titleText = "", bodyText = "", disclaimerText = "";

    public short PromoId { get; set; }
    public string GameName { get; set; } = "";
    public string TitleTextId { get; set; } = "";
    public string BodyTextId { get; set; } = "";
    public string DisclaimerTextId { get; set; } = "";
    public string LogoImage { get; set; } = "";
    public string BackgroundImage { get; set; } = "";
    public string StoreButtonImage { get; set; } = "";
    public string LinkURL { get; set; } = "";
    public short UsageWeight { get; set; }
    public short Limit { get; set; }

    public string TitleText { get => ReadOrName(titleText, TitleTextId); set => Keep(ref titleText, value); }
    public string BodyText { get => ReadOrName(bodyText, BodyTextId); set => Keep(ref bodyText, value); }
    public string DisclaimerText { get => Read(disclaimerText, DisclaimerTextId); set => Keep(ref disclaimerText, value); }

    public bool IsDoNotShowAgainButtonValid() => Limit == NoLimit;

    /// <summary>
    /// A Limit of 3 enables the button from the fourth view. With NoLimit, -1, any count from 0
    /// upwards passes.
    /// </summary>
    public bool IsDoNotShowAgainButtonEnabled(int numberOfViews) => Limit < numberOfViews;

    /// <summary>
    /// Titles and bodies may use the marker key to show the game's name untranslated; the
    /// disclaimer skips this step.
    /// </summary>
    private string ReadOrName(string text, string key) => text == "" && key == GameNameKey ? GameName : Read(text, key);

    private static string Read(string text, string key) => text != "" || key == "" ? text : Translation.GetText(key);

    /// <summary>
    /// Null or empty leaves the earlier text standing, so a setter can replace a text but not clear
    /// it.
    /// </summary>
    private static void Keep(ref string text, string? value) => text = string.IsNullOrEmpty(value) ? text : value;
}
