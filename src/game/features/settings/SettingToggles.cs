namespace Zavo;

/// <summary>
/// Switches that a row of a page can be bound to. The row's child "Button" takes colour and word of the new state.
/// </summary>
public static class SettingToggles
{
    public const string Shadows = "ShadowsEnabled";
    public const int On = 1;

    private const string Music = "Music", Effects = "SFX", Images = "IMAGES";

    private static readonly Colour onColour = Colour.Hex("#009D05"), offColour = Colour.Hex("#8B0000");

    public static bool AreShadowsOn => Settings.GetInt(Shadows, On) == On;

    public static bool AreImagesOn => Settings.GetInt(Images) == 0;

    public static void ToggleMusic(SceneObject row)
    {
        bool isOn = Settings.GetInt(Music) != On;
        Settings.Set(Music, isOn ? On : 0);
        Show(row, isOn, "off");
        AudioController.Instance.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
    }

    /// <summary>Here 1 means off.</summary>
    public static void ToggleSFX(SceneObject row) => ToggleReversed(row, Effects, "off");

    /// <summary>Without pictures from the web the game saves data.</summary>
    public static void ToggleImages(SceneObject row) => ToggleReversed(row, Images, "data-saving");

    /// <summary>The next match is drawn so.</summary>
    public static void ToggleShadows(SceneObject row)
    {
        bool isOn = !AreShadowsOn;
        Settings.Set(Shadows, isOn ? On : 0);
        Show(row, isOn, "off");
    }

    private static void ToggleReversed(SceneObject row, string setting, string offKey)
    {
        bool isOn = Settings.GetInt(setting) == 1;
        Settings.Set(setting, isOn ? 0 : 1);
        Show(row, isOn, offKey);
    }

    private static void Show(SceneObject row, bool isOn, string offKey)
    {
        if (row is SettingsRow own)
        {
            own.ToggleOnOffButton(isOn);
            return;
        }
        row.Find<Text>("Button/Text")!.Value = Translation.GetText(isOn ? "on" : offKey);
        row.Find<Image>("Button")!.Colour = isOn ? onColour : offColour;
    }
}
