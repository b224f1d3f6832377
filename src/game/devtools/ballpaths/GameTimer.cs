namespace VisualEngine;

/// <summary>The test scene's own time. It goes with its scene, or the whole game would run at its speed.</summary>
public sealed class GameTimer : Component
{
    public float GameTime, TimeScale = 1;
    public bool play = true;

    private static GameTimer? instance;

    public static GameTimer? Instance => instance.Exists() ? instance : instance = Scenes.FindFirst<GameTimer>();

    public bool HasMatchStarted() => GameTime >= 0;

    public float GetGameTime() => GameTime;

    protected override void OnCreated() => instance ??= this;

    protected override void OnUpdate()
    {
        Clock.Scale = TimeScale;
        if (play)
            GameTime += Clock.Delta;
    }

    protected override void OnDestroyed()
    {
        Clock.Scale = 1;
        if (instance == this)
            instance = null;
    }
}
