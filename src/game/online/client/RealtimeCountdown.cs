namespace Zavo;

/// <summary>Counts seconds of real time, also while the game stands, then does what it was given. One at a time.</summary>
public sealed class RealtimeCountdown : Component
{
    private float length;
    private Action? actionOnFinish;

    public static RealtimeCountdown? Instance { get => field.Exists() ? field : null; private set; }

    public static void StartRealtimeCountdown(float length, Action? onFinish)
    {
        if (Instance != null)
        {
            Debug.LogError("TIMER ALREADY ACTIVE");
            return;
        }
        Instance = Scenes.Persistent.Add(new SceneObject(nameof(RealtimeCountdown))).Add<RealtimeCountdown>();
        Instance.SetLength(length, onFinish);
    }

    /// <summary>A run that is under way goes on, so that both count.</summary>
    public void SetLength(float length, Action? onFinish)
    {
        (this.length, actionOnFinish) = (length, onFinish);
        StartRoutine(Count());
    }

    public void StopCountdown(bool performFinishAction)
    {
        Instance = null;
        if (performFinishAction)
            actionOnFinish?.Invoke();
        Object.Destroy();
    }

    private IEnumerable<Wait> Count()
    {
        do
            yield return Wait.RealSeconds(1);
        while (--length > 0);
        StopCountdown(performFinishAction: true);
    }
}
