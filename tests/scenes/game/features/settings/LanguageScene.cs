using Newtonsoft.Json;
using Platform;
using Zavo;

namespace Desktop;

/// <summary>Another language holds at once, in the settings and on the page below them.</summary>
public sealed class LanguageScene : ClubScene
{
    private string other = "";

    public LanguageScene()
    {
        Step("choose the other language", driver =>
        {
            other = Translation.GetSavedLanguage() == "de_DE" ? "en_EN" : "de_DE";
            Press(driver, "SettingsButton", "select", other, "ConfirmButton");
            ExpectOneLanguage(driver);
        });
        Step("look at the page below", driver =>
        {
            GoBack(driver);
            ExpectOneLanguage(driver);
        });
    }

    private void ExpectOneLanguage(Driver driver)
    {
        driver.Expect(Translation.GetSavedLanguage() == other, "the choice is kept");
        HashSet<string> stale = TextsOf(other == "de_DE" ? "en_EN" : "de_DE");
        stale.ExceptWith(TextsOf(other));
        string[] left = [.. InterfaceHost.Roots.SelectMany(Words).Where(stale.Contains)];
        driver.Expect(left.Length == 0, $"nothing is left of the old language, but there is {string.Join(", ", left)}");
    }

    private static HashSet<string> TextsOf(string language) => new(
        JsonConvert.DeserializeObject<Dictionary<string, string>>(
            Resources.Load<string>("Translation_File_" + language)!)!.Values,
        StringComparer.OrdinalIgnoreCase);

    private static IEnumerable<string> Words(Widget widget) =>
        !widget.ActiveSelf ? [] : widget is Text text ? [text.Plain] : widget.Children.OfType<Widget>().SelectMany(Words);
}
