using static Zavo.GraphicsQualitySettings.GraphicsQualitySetting;

namespace Zavo;

/// <summary>How much the picture may cost: chosen from the machine at the first start, by the user afterwards.</summary>
public sealed class GraphicsQualitySettings : Component
{
    public enum GraphicsQualitySetting { Low, Medium, High, Mobile, None }

    private const string QualitySettingKey = "GraphicsSetting";
    private const string OfferedSetting = "GraphicsSettingOffered";
    private const float refreshTime = 45;
    private const int SecondNoticeMilliseconds = 500;

    /// <summary>Words in the name of the graphics processor; the first that fits decides.</summary>
    private static readonly (string[] Names, GraphicsQualitySetting Setting)[] processors =
    [
        (["A14", "A15", "A16", "Snapdragon 8", "Adreno 640"], High),
        (["Adreno 650", "Adreno 660", "Mali-G78", "Mali-G710", "Dimensity 9000"], High),
        (["A12", "A13", "Snapdragon 7"], Medium),
        (["Adreno 619", "Adreno 620", "Adreno 642L", "Mali-G57", "Dimensity 8000"], Medium),
        (["Snapdragon 6", "Snapdragon 4", "Adreno 610", "Adreno 612", "Adreno 615", "Mali-G52", "Dimensity 700"], Low),
    ];

    private int frameCounter;
    private float timeCounter;

    public GraphicsQualitySetting currentQuality { get; private set; } = None;

    public float lastAverageFramerate { get; private set; }

    /// <summary>Set by the program whose frames follow the clock; those of a test say nothing about the machine.</summary>
    public static bool IsFramerateWatched { get; set; }

    /// <summary>
    /// Another quality may be offered when the frames come slower or faster. Who was asked once is left in peace.
    /// </summary>
    public static bool showOptionAgain => !Settings.Has(OfferedSetting);

    /// <summary>The last choice of the user, or else what fits the machine.</summary>
    public static GraphicsQualitySetting Stored =>
        (GraphicsQualitySetting)Settings.GetInt(QualitySettingKey, (int)None) is var stored and not None
            ? stored
            : ChooseFor(Machine.Current);

    protected override void OnCreated() => SwitchQualitySetting(Stored);

    protected override void OnUpdate()
    {
        if (IsFramerateWatched)
            WatchFramerate(Clock.RealDelta);
    }

    public static void NoteThatUserWasAsked() => Settings.Set(OfferedSetting, 1);

    public async void SwitchQualitySetting(GraphicsQualitySetting setting)
    {
        currentQuality = setting;
        Settings.Set(QualitySettingKey, (int)setting);
        if (SceneController.Instance.Exists())
            SceneController.Instance.ChangeQualityMode(ModeOf(setting));
        ZavoController.Instance.Events.Emit(new UpdateQualitySettings(setting));
        // Whoever was made during the switch hears of it too.
        await Task.Delay(SecondNoticeMilliseconds);
        ZavoController.Instance.Events.Emit(new UpdateQualitySettings(setting));
    }

    public static SceneController.QualityMode ModeOf(GraphicsQualitySetting setting) => setting switch
    {
        Low => SceneController.QualityMode.LOW,
        Medium => SceneController.QualityMode.MEDIUM,
        _ => SceneController.QualityMode.HIGH,
    };

    /// <summary>Of a match, whose scene stands without the menus.</summary>
    public static int GetFramerateTarget() => Stored == High ? 60 : 30;

    public static bool IsSetToLowQuality() => Stored == Low;

    public GraphicsQualitySetting GetCurrentSettings() => currentQuality;

    public static GraphicsQualitySetting SetQualityBasedOnFramerate(float framesPerSecond) => framesPerSecond switch
    {
        < 30 => Low,
        < 45 => Medium,
        _ => High,
    };

    public static GraphicsQualitySetting ChooseFor(Machine machine)
    {
        foreach ((string[] names, GraphicsQualitySetting setting) in processors)
        {
            if (names.Any(name => machine.GraphicsName.Contains(name, StringComparison.Ordinal)))
                return setting;
        }
        if (machine.MemoryMegabytes < 4000 || machine.GraphicsMegabytes < 1000 || machine.Processors < 3)
            return Low;
        return machine.GraphicsMegabytes >= 2000 && machine.MemoryMegabytes >= 6000 ? High : Medium;
    }

    private void WatchFramerate(float frameSeconds)
    {
        // Behind another window, and while nothing moves, the game draws seldom on purpose.
        if (!Application.HasFocus || !Application.DrawsSteadily)
            return;
        if (timeCounter < refreshTime)
        {
            frameCounter++;
            timeCounter += frameSeconds;
            return;
        }
        lastAverageFramerate = frameCounter / timeCounter;
        (frameCounter, timeCounter) = (0, 0);
        GraphicsQualitySetting fitting = SetQualityBasedOnFramerate(lastAverageFramerate);
        bool isIdle = ZavoController.Instance is { IsRestingAtHome: true, IsOnboarding: false };
        if (fitting != currentQuality && showOptionAgain && isIdle)
            ZavoController.Instance.Events.Emit(new ChangeGameQualityOpts(fitting, null));
    }
}
