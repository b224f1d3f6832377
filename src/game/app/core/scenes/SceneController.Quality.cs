/*
 * Chooses the render preset from two values: the kind of scene, set by ChangeQuality, and the
 * user-wide mode, set by ChangeQualityMode. PresetFor joins the two, and CurrentPreset asks it
 * afresh at each read. Just ChangeQuality installs the result, so a change of mode has to be
 * followed by a forced call to it.
 */
namespace Zavo;

// How finely each kind of scene is drawn.
public sealed partial class SceneController
{
    public enum QualitySetting { MENU, MANAGER_SELECT, MANAGER_SCREEN, STADIUM_SCREEN, FACILITIES, MATCH, LOWEST }

    public enum QualityMode { LOW, MEDIUM, HIGH }

    private static readonly (Key Key, QualityMode Mode)[] developerKeys =
        [(Key.Digit1, QualityMode.LOW), (Key.Digit2, QualityMode.MEDIUM), (Key.Digit3, QualityMode.HIGH)];

    public static RenderPreset menuQuality { get; } = new(ShadowReach: 22, HasEffects: true);
    public static RenderPreset managerSelectQuality { get; } = new(ShadowReach: 22, HasEffects: true);
    public static RenderPreset facilitiesQuality { get; } = new(ShadowReach: 38, HasEffects: true);
    public static RenderPreset stadiumScreenQuality { get; } = new(ShadowReach: 38, HasEffects: true);
    public static RenderPreset matchQuality { get; } = new(ShadowReach: 22, HasEffects: true);
    public static RenderPreset screenShotQuality { get; } = new(ShadowReach: 38, HasEffects: true);
    public static RenderPreset lowestQuality { get; } = new(ShadowReach: 0, HasEffects: false);

    public QualitySetting currentQuality { get; private set; } = QualitySetting.MATCH;
    public QualityMode qualityMode { get; private set; } = QualityMode.MEDIUM;

    /// <summary>The start then leaves the choice alone.</summary>
    public bool forcedQuality { get; set; }

    public Vector2 ScreenReferenceResolution { get; } = new(1920, 1080);

    /// <summary>What the cameras of the open scene are drawn with.</summary>
    public RenderPreset CurrentPreset => PresetFor(qualityMode, currentQuality);

    /// <summary>It shows with the next <see cref="ChangeQuality"/>.</summary>
    public void ChangeQualityMode(QualityMode mode) => qualityMode = mode;

    /// <summary>
    /// An unforced call for the setting already held does nothing, even if the mode has changed
    /// since; force installs the preset again.
    /// </summary>
    public void ChangeQuality(QualitySetting setting, bool force)
    {
        if (setting == currentQuality && !force)
            return;
        currentQuality = setting;
        CurrentPreset.Install();
    }

    protected override void OnUpdate()
    {
        // Developers hold G and press 1, 2 or 3 for low, medium or high.
        if (!SettingsModal.IsDeveloper || !Input.IsHeld(Key.G))
            return;
        foreach ((Key key, QualityMode mode) in developerKeys)
        {
            if (!Input.WasPressed(key))
                continue;
            ChangeQualityMode(mode);
            // The kind of scene stays the same here, so without force the new mode wouldn't be
            // installed.
            ChangeQuality(currentQuality, force: true);
        }
    }

    /// <summary>
    /// The order of the arms decides: LOWEST wins even over HIGH, and LOW overrides the kind of
    /// scene. HIGH with MENU gives screenShotQuality, with a shadow reach of 38 in place of 22.
    /// Kinds count just in MEDIUM, where MENU and MANAGER_SCREEN have no arm of their own and end
    /// at menuQuality.
    /// </summary>
    public static RenderPreset PresetFor(QualityMode mode, QualitySetting setting) => (mode, setting) switch
    {
        (QualityMode.LOW, _) or (_, QualitySetting.LOWEST) => lowestQuality,
        (QualityMode.HIGH, _) => screenShotQuality,
        (_, QualitySetting.MANAGER_SELECT) => managerSelectQuality,
        (_, QualitySetting.STADIUM_SCREEN) => stadiumScreenQuality,
        (_, QualitySetting.FACILITIES) => facilitiesQuality,
        (_, QualitySetting.MATCH) => matchQuality,
        _ => menuQuality,
    };
}
