/*
 * Walks through the listed pages and, for each of them, through the available languages and the
 * wanted sizes, saving one picture per combination. Create only makes the runner; a caller then
 * starts one of the two Initiate methods, which run Capture as a routine over many frames. Capture
 * passes the current page and language to CaptureScreenshot through two fields, and these become
 * part of the file's path.
 */
using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>Pictures each main page in each language, in the sizes that shops ask for or in that of this window.</summary>
public sealed class ScreenshotScreens : Component
{
    public const string Resource = "ScreenshotController";

    private const string Folder = "Screenshots/";
    private const float PageSeconds = 2, LanguageSeconds = 3;

    private static readonly (int Width, int Height)[] resolutions =
        [(2796, 1290), (2778, 1284), (2208, 1242), (1920, 1080), (2732, 2048)];

    private static readonly Screen[] screensToScreenshot =
    [
        Screen.Landing, Screen.Tactics, Screen.PlayerExchangeOptions, Screen.Pack, Screen.Coins, Screen.Cash, Screen.Spotlight,
        Screen.Facilities, Screen.ShopHome,
    ];

    private Screen captureScreen;
    private string translationKey = "";

    public static SceneObject Create()
    {
        var runner = new SceneObject(Resource);
        runner.Add<ScreenshotScreens>();
        return runner;
    }

    public void InitiateAllScreenshots() => StartRoutine(ScreenshotAllScreens());

    public void InitiateAllScreenshotsCurrentRes() => StartRoutine(ScreenshotAllScreensCurrentResolution());

    public IEnumerable<Wait> ScreenshotAllScreens() => Capture(resolutions);

    public IEnumerable<Wait> ScreenshotAllScreensCurrentResolution()
    {
        foreach (Wait wait in Capture([(InterfaceHost.Width, InterfaceHost.Height)]))
            yield return wait;
        // The runner serves for one such run; ScreenshotAllScreens leaves it in the scene.
        Object.Destroy();
    }

    /// <summary>The open pages take it up at once.</summary>
    public static string SetTranslationForScreenshots(string translationLanguage)
    {
        // The load takes no language, so the choice is stored before it; the event comes after it,
        // so that listeners find the new texts.
        Settings.Set(Constants.PREF_LANG, translationLanguage);
        ZavoController.Zavoaccount.userLanguage = translationLanguage;
        Translation.LoadTranslationFromFile();
        ZavoController.Instance.Events.Emit(new UpdateTranslations());
        return translationLanguage;
    }

    public void CaptureScreenshot(int width, int height) =>
        ScreenPicture.Save(width, height, $"{Folder}{translationKey}/{width}x{height}/{captureScreen}.png");

    /// <summary>
    /// With two languages each page takes 2 + 2 × 3 = 8 seconds and a frame per picture, so the
    /// nine pages take over 72 seconds.
    /// </summary>
    private IEnumerable<Wait> Capture((int Width, int Height)[] sizes)
    {
        foreach (Screen screen in screensToScreenshot)
        {
            UIController.Instance.ChangeScreen(screen);
            yield return Wait.Seconds(PageSeconds);
            captureScreen = screen;
            foreach (TranslationObject language in ZavoConstants.AvailableLangs)
            {
                // Sets the language for the whole game, so the last one in the list stays chosen
                // after the run.
                translationKey = SetTranslationForScreenshots(language.KeyCode);
                // Countdowns take it up with their next second.
                yield return Wait.Seconds(LanguageSeconds);
                foreach ((int width, int height) in sizes)
                {
                    CaptureScreenshot(width, height);
                    yield return Wait.NextFrame;
                }
            }
        }
    }
}
