namespace Zavo;

/// <summary>The terms and the privacy policy: on the maker's site where one is set, else as the game's own text.</summary>
internal static class LegalPage
{
    private const string WebSiteSetting = "webSite";

    public static void OpenTerms() => Open("/terms/", "terms-of-use", "terms-of-use-text");

    public static void OpenPrivacy(string path) => Open(path, "privacy-policy", "privacy-policy-text");

    private static void Open(string path, string titleKey, string textKey)
    {
        if (WebPage.Open(Settings.GetText(WebSiteSetting) + path))
            return;
        Dialog page = null!;
        page = new Dialog(Translation.GetText(titleKey), width: 1120)
        {
            Name = "LegalPage",
            Body = [new Text(Translation.GetText(textKey), Look.Body with { Colour = Look.Quiet }) { MaxLines = 18 }],
            Buttons =
                [new Button(Translation.GetText("close"), ButtonKind.Main, clicked: () => page.Close()) { Name = "ClosePage" }],
        };
        UIController.Instance.OverlayCanvas.AddChild(page);
    }
}
