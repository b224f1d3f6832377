/*
 * Drives a real match scene from a test by stepping GameLoop by hand with a fixed frame time. Load
 * registers the friendly, loads it and steps until the controller has done its first update;
 * Until, and through it Wait and Skip, steps on until a condition holds. Errors gathers what the
 * log reports at error level or above, and Dispose ends the subscription and resets the platform's
 * shared state.
 */
using ME;
using Platform;
using Zavo;

/// <summary>A friendly on the real scene, without a window, at a frame rate of the test's choice.</summary>
internal sealed class ShownMatch : IDisposable
{
    private const float LongestSeconds = 900;

    private float frameSeconds;

    public ShownMatch()
    {
        Showing.Open(new Nothing());
        Log.Written += Note;
    }

    public List<string> Errors { get; } = [];

    public SeController Scene => SeController.instance;

    public cMatch Match => Scene.match;

    /// <summary>Called after every frame of a loaded match.</summary>
    public Action? Watch { get; set; }

    /// <param name="prepare">Runs when the hub is ready and nothing of the scene has started.</param>
    public void Load(int seed, int framesASecond = 30, float minutes = 3, Action? prepare = null)
    {
        frameSeconds = 1f / framesASecond;
        Scenes.Register("Friendly", scene =>
        {
            MatchSceneBuilder.BuildFriendly(scene, seed, minutes);
            prepare?.Invoke();
        });
        Scenes.Load("Friendly");
        // At least one step runs, so a controller of an earlier Load, already past its first
        // update, can't end the loop at once.
        for (int frame = 0; frame == 0 || Scene is not { completedFirstUpdate: true }; frame++)
        {
            Assert.True(frame < 20_000 && Errors.Count == 0, $"the match does not load: {Errors.FirstOrDefault()}");
            GameLoop.Step(frameSeconds);
            Thread.Sleep(2);
        }
    }

    public void Wait(float seconds)
    {
        // Measured on Clock.RealTime and not on the match's time, so the wait also ends while the
        // match is paused.
        double end = Clock.RealTime + seconds;
        Until(() => Clock.RealTime >= end);
    }

    public void Until(Func<bool> hasCome)
    {
        // The condition is tested before the first step: if it holds already, no frame runs and
        // Watch isn't called.
        for (double end = Clock.RealTime + LongestSeconds; !hasCome();)
        {
            Assert.True(Clock.RealTime < end, $"the match stands in state {Match.engineStateVal}: {Errors.FirstOrDefault()}");
            GameLoop.Step(frameSeconds);
            Watch?.Invoke();
        }
    }

    /// <summary>Waits for the offer and presses the key.</summary>
    public void Skip(SeController.SkipReason what)
    {
        Until(() => Scene.currentSkip == what && Scene.skipButtonShown);
        Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)Key.Space));
        Input.Feed(new InputEvent(InputKind.KeyUp, Code: (int)Key.Space));
        Until(() => Scene.currentSkip != what);
    }

    public void Dispose()
    {
        Log.Written -= Note;
        GameLoop.Reset();
        Settings.Open(null);
        SynchronizationContext.SetSynchronizationContext(null);
    }

    private void Note(string text, string stackTrace, LogLevel level)
    {
        if (level >= LogLevel.Error)
            Errors.Add($"{text}\n{stackTrace}");
    }

    private sealed class Nothing : TestScene
    {
        public override void Build(Scene scene) { }
    }
}
