using System.Text.RegularExpressions;
using Newtonsoft.Json;
using Platform;
using Server;
using Zavo;
using Screen = Zavo.UIConstants.Screen;

namespace Desktop;

/// <summary>Another language holds at once: in the settings, on the page below them, and on all that was seen before.</summary>
public sealed class LanguageScene : ClubScene
{
    private const int ShortestTelling = 2;

    private static readonly Screen[] pages =
    [
        Screen.Tactics, Screen.Facilities, Screen.PlayerExchangeOptions, Screen.ShopHome, Screen.Pack, Screen.Spotlight,
        Screen.ClubItems, Screen.Cash, Screen.Coins, Screen.ClubUpgrade,
    ];

    private string other = "";

    public LanguageScene()
    {
        Step("see every page", static driver =>
        {
            // With a card of his own in the showcase.
            ComeBack(driver, static account => GiveCards(account, CardType.Gold, 1));
            foreach (Screen page in pages)
                Visit(driver, page);
            Visit(driver, Screen.Landing);
        });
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
        Step("see every page again", driver =>
        {
            foreach (Screen page in pages)
            {
                Visit(driver, page);
                ExpectOneLanguage(driver);
            }
        });
    }

    private static void Visit(Driver driver, Screen page)
    {
        UIController.Instance.ChangeScreen(page);
        driver.Wait(1);
        TutorialController.Instance!.EndTutorial();
        driver.Wait(1);
    }

    private void ExpectOneLanguage(Driver driver)
    {
        driver.Expect(Translation.GetSavedLanguage() == other, "the choice is kept");
        Regex[] stale = TextsOf(other == "de_DE" ? "en_EN" : "de_DE"), fresh = TextsOf(other);
        string[] left =
        [
            .. InterfaceHost.Roots.SelectMany(Words).Distinct()
                .Where(words => stale.Any(text => text.IsMatch(words)) && !fresh.Any(text => text.IsMatch(words))),
        ];
        driver.Expect(
            left.Length == 0,
            $"nothing is left of the old language on {UIController.CurrentScreen}, but there is {string.Join(", ", left)}");
    }

    /// <summary>Whatever number or name stands in the place that a text leaves for it.</summary>
    private static Regex[] TextsOf(string language) =>
    [
        .. JsonConvert.DeserializeObject<Dictionary<string, string>>(
                Resources.Load<string>("Translation_File_" + language)!)!.Values
            .Where(static text => Regex.Replace(text, "{.*?}", "").Length >= ShortestTelling)
            .Select(static text => new Regex(
                $"^{Regex.Replace(Regex.Escape(text), @"\\{.*?}", ".*")}$",
                RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)),
    ];

    private static IEnumerable<string> Words(Widget widget) =>
        !widget.ActiveSelf ? [] : widget is Text text ? [text.Plain] : widget.Children.OfType<Widget>().SelectMany(Words);
}
