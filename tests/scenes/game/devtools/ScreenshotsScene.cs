/*
 * Puts its own function in place of the picture device, presses the screenshot button in the
 * developers' settings and counts the files asked for until the run is over. The device, the
 * clock's speed and the language are put back afterwards, as the run changes them for the whole
 * game.
 */
using Platform;
using Zavo;

namespace Desktop;

/// <summary>One button pictures the main pages in every language. Those in English are written beside the club's files.</summary>
public sealed class ScreenshotsScene : ClubScene
{
    private const int Pages = 9;

    public ScreenshotsScene() => Step("picture every page", static driver =>
    {
        Action<int, int, string>? save = ScreenPicture.Device;
        string language = Settings.GetText(Constants.PREF_LANG);
        HashSet<string> taken = [];
        ScreenPicture.Device = (width, height, file) =>
        {
            // A set counts a file name once, so a repeated picture can't hide a missing one.
            taken.Add(file);
            // Without a device from before, save is null and nothing is written, but the names are
            // still counted.
            if (file.Contains("en_EN"))
                save?.Invoke(width, height, Path.Combine(Folder, file));
        };
        Press(driver, "SettingsButton", "Dev");
        var row = (SettingsRow)driver.Find("DevSettings").Find("ScrollView/OptionsPanel")!
            .Children[(int)DevSettings.DevRows.ScreenshotForCurrentResolution];
        driver.Press(row.RowButtons[0]);
        // Each language takes three seconds of the game's time.
        Clock.Scale = 8;
        // The run is over when its object has left the scene.
        WaitFor(driver, static () => Scenes.FindFirst<ScreenshotScreens>() == null, seconds: 200);
        (Clock.Scale, ScreenPicture.Device) = (1, save);
        ScreenshotScreens.SetTranslationForScreenshots(language);
        // With 2 languages, 9 × 2 = 18 names are expected. A new page means raising Pages.
        driver.Expect(taken.Count == Pages * ZavoConstants.AvailableLangs.Count, "each page has its picture in each language");
        if (save != null)
            Console.WriteLine($"The pictures are in {Folder}.");
    });

    protected override bool HasDeveloper => true;
}
