/*
 * Counts a tactics pause down from 30 and then resumes the match. StartTimerCountdown puts the
 * component on an object of its own, OnCreated starts the routine, and the routine destroys that
 * object when done. ExitedEarly destroys it sooner.
 */
using ME.MatchdayEvent;

namespace Zavo;

/// <summary>Ends a pause for tactics after half a minute.</summary>
public sealed class OfflineMatchTacticsTimer : Component
{
    private static OfflineMatchTacticsTimer? instance;

    public float timer { get; private set; } = 30;

    public static void StartTimerCountdown()
    {
        // A second call during a countdown leaves the running one as it is.
        if (!instance.Exists())
            instance = Scenes.Active!.Add(new SceneObject(nameof(OfflineMatchTacticsTimer))).Add<OfflineMatchTacticsTimer>();
    }

    public static void ExitedEarly() => instance?.Object.Destroy();

    protected override void OnCreated() => StartRoutine(CountDown());

    /// <summary>
    /// Clears the reference only if it still points here, so a newer timer is not forgotten.
    /// </summary>
    protected override void OnDestroyed() => instance = instance == this ? null : instance;

    /// <summary>In real seconds: the game's own stand still in the pause.</summary>
    private IEnumerable<Wait> CountDown()
    {
        yield return Wait.RealSeconds(1);
        // Shows 29 down to 1. With the wait before the loop that makes 30 waits of one second.
        while (--timer > 0)
        {
            OverviewParent.Instance?.ShowPauseTimer((int)MathF.Round(timer));
            yield return Wait.RealSeconds(1);
        }
        MatchdayData.instance.events.Emit(new OnServerPauseDone());
        MatchMinimap.instance?.SetPlayerUIVisible(true);
        TabSystem.TabSystems.GetValueOrDefault(TabSystem_Overview.ID)?.MyButtons
            .GetValueOrDefault(Translation.GetText("overview"))?.OnTabOpen?.Invoke();
        SeController.instance.UnPauseGame();
        SeController.instance.EndCutsceneCheck();
        OverviewParent.Instance?.HidePauseTimer();
        Object.Destroy();
    }
}
