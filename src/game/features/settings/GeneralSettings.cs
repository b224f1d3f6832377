/*
 * Shows and changes the settings for sound, language and picture. ShowStates is the one place that
 * draws all the states from what is stored, and it runs after each change of translation and after
 * the music and effects switches. Shadows and images are left to SettingToggles, which stores the
 * value and redraws the row it is handed. Language and quality are not changed here: an event asks
 * for that.
 */
using static Zavo.GraphicsQualitySettings;

namespace Zavo;

/// <summary>Sound, language and picture. They stay on this machine.</summary>
public sealed class GeneralSettings() : TabbedModalPanel(
    new SettingsRow("music", "on"), new SettingsRow("sfx", "on"), new SettingsRow("language", "select"),
    new SettingsRow("graphics-quality", "qev-low", "zavo-medium-shortened", "qev-high"),
    new SettingsRow("settings-shadows", "on"), new SettingsRow("settings-web-pictures", "on"))
{
    /// <summary>
    /// Row uses these values as indexes, so they must follow the order of the rows in the
    /// constructor: GraphicsQuality is 3, the fourth row.
    /// </summary>
    private enum GeneralRows { Music, SFX, Language, GraphicsQuality, Shadows, Images }

    private const string Music = "Music", SFX = "SFX";

    private static GraphicsQualitySettings Quality => UIController.Instance.GraphicsQualitySettings;

    public override void UpdateTranslations()
    {
        base.UpdateTranslations();
        ShowStates();
    }

    protected override void InitButtonOnclicks()
    {
        Row(GeneralRows.Music).AddButtonListener(ToggleMusic);
        Row(GeneralRows.SFX).AddButtonListener(ToggleSFX);
        Row(GeneralRows.Language).AddButtonListener(OpenLanguageSelect);
        Row(GeneralRows.GraphicsQuality).AddMultipleButtonListeners(
            () => ChooseQuality(GraphicsQualitySetting.Low), () => ChooseQuality(GraphicsQualitySetting.Medium),
            () => ChooseQuality(GraphicsQualitySetting.High));
        Row(GeneralRows.Shadows).AddButtonListener(() => SettingToggles.ToggleShadows(Row(GeneralRows.Shadows)));
        Row(GeneralRows.Images).AddButtonListener(() => SettingToggles.ToggleImages(Row(GeneralRows.Images)));
    }

    private SettingsRow Row(GeneralRows row) => rows[(int)row];

    private void ShowStates()
    {
        // The fallback of 1 means that music counts as on until the user has switched it off.
        Row(GeneralRows.Music).ToggleOnOffButton(Settings.GetInt(Music, 1) == 1);
        // The stored number says what is switched off here.
        Row(GeneralRows.SFX).ToggleOnOffButton(Settings.GetInt(SFX) == 0);
        Row(GeneralRows.Shadows).ToggleOnOffButton(SettingToggles.AreShadowsOn);
        Row(GeneralRows.Images).ToggleOnOffButton(SettingToggles.AreImagesOn);
        Button[] qualities = Row(GeneralRows.GraphicsQuality).RowButtons;
        // A button's index is compared with the number of the quality, so the buttons must stand
        // in the order of GraphicsQualitySetting.
        for (int i = 0; i < qualities.Length; i++)
            qualities[i].IsChosen = i == (int)Quality.currentQuality;
    }

    private void ToggleMusic()
    {
        Settings.Set(Music, Settings.GetInt(Music, 1) == 1 ? 0 : 1);
        // The new value is stored first, so that it already holds when the music is loaded.
        AudioController.Instance.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
        ShowStates();
    }

    private void ToggleSFX()
    {
        // Reversed against music: 0 means on, so a press then writes 1 and silences the effects,
        // and the next one writes 0 again.
        Settings.Set(SFX, Settings.GetInt(SFX) == 0 ? 1 : 0);
        ShowStates();
    }

    private static void OpenLanguageSelect()
    {
        string language = Settings.GetText(Constants.PREF_LANG);
        // The list is keyed by country, not by language code. An unknown code gives 0, which
        // LanguageSelectModal takes for no choice when it is confirmed.
        int country = ZavoConstants.AvailableLangs.FirstOrDefault(entry => entry.KeyCode == language)?.CountryID ?? 0;
        ZavoController.Instance.Events.Emit(new FilterSelectModalOpts(UIConstants.Modal.LanguageSelect, country));
    }

    private void ChooseQuality(GraphicsQualitySetting quality)
    {
        // ShowStates goes along with the event as a callback, since the marked button can only
        // move once the quality has changed.
        if (quality == Quality.currentQuality)
            UIController.Instance.ShowToast(Translation.GetText("quality-already-set").Replace("{Quality}", Word(quality)));
        else
            ZavoController.Instance.Events.Emit(new ChangeGameQualityOpts(quality, ShowStates));
    }

    /// <summary>
    /// Low and Medium have their own words; anything else reads as high. The keys are those of the
    /// quality row's buttons.
    /// </summary>
    internal static string Word(GraphicsQualitySetting quality) => Translation.GetText(quality switch
    {
        GraphicsQualitySetting.Low => "qev-low",
        GraphicsQualitySetting.Medium => "zavo-medium-shortened",
        _ => "qev-high",
    });
}
