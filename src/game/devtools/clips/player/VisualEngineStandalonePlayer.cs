/*
 * Advances a clock of its own and steps a VisualEngineManager and the audio to that time on each
 * update. LoadClip reads a file through VEPlayerSerializer and has RecreateDataFromFile fill the
 * manager, which exists only from OnCreated on. Until a clip has been rebuilt once, OnUpdate does
 * nothing.
 */
namespace VisualEngine.StandalonePlayer;

/// <summary>Replays recorded clips by a clock of its own, without a match behind them.</summary>
public sealed partial class VisualEngineStandalonePlayer : Component
{
    private const float Unset = 100_000_000;

    private static VisualEngineStandalonePlayer? instance;

    public VisualEngineManager manager = null!;

    /// <summary>In the time of the match that was recorded.</summary>
    public float Time;
    public float StartTime = Unset, EndTime = -Unset;
    public bool Play, Loop;
    public float TimeScale = 1;
    public SceneObject? Ball;
    public required Material HomeKit, AwayKit, HomeKeeper, AwayKeeper;

    /// <summary>Names of clips to be played one after another.</summary>
    public string[] FilesToPlayThrough = [];
    public int currentIndex;

    private bool isInit;

    /// <summary>
    /// Searches the scene only when the remembered component no longer exists.
    /// </summary>
    public static VisualEngineStandalonePlayer? Instance =>
        instance.Exists() ? instance : instance = Scenes.FindFirst<VisualEngineStandalonePlayer>();

    public static bool IsPlaying => ME.VisualEngineStandalonePlayer.IsPlaying;

    /// <exception cref="ClipException">The clip before goes on.</exception>
    public void LoadClip(string fileName)
    {
        // Comes first because it may throw: Play and the figures are then still untouched.
        VEPlayerSerializer.LoadData(fileName);
        Play = true;
        RecreateDataFromFile();
    }

    public void PlayNextFile()
    {
        if (FilesToPlayThrough.Length == 0)
            return;
        // Moves on before loading, so a clip that fails is passed over at the next call. With
        // three files, index 2 is followed by 0.
        currentIndex = (currentIndex + 1) % FilesToPlayThrough.Length;
        LoadClip(FilesToPlayThrough[currentIndex]);
    }

    protected override void OnCreated()
    {
        MatchdayData.instance.GetSeControllerTimeHandler.Register(() => Time);
        manager = new VisualEngineManager();
        manager.AnimationPlayer.SetBallTransform(Ball);
    }

    protected override void OnUpdate()
    {
        if (VEPlayerSerializer.EventSampled == null || !isInit)
            return;
        if (Play)
        {
            Time += Clock.Delta * TimeScale;
            // In a span of 50 to 65, a time of 65.2 becomes 50 when looping and otherwise stays at
            // 65.
            if (Time > EndTime)
                Time = Loop ? StartTime : EndTime;
        }
        manager.UpdateStep(Time, Time, updateEvents: false);
        AudioManager.Instance?.UpdateStep(Time);
    }

    protected override void OnDestroyed()
    {
        if (instance == this)
            instance = null;
        manager.OnMatchCleanup();
    }
}
