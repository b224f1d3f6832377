namespace Zavo;

/// <summary>Something that happens when the shown time passes its start, and again in each replay.</summary>
public abstract class SpecialEffectEvent
{
    public float StartTime;
    public required cPlayer Player;

    /// <summary>With the player, the time and whether this is a replay.</summary>
    public Action<cPlayer, float, bool>? StartEventDelegate { get; private set; }

    public int TimesFired;

    public void SetInitialisationDelegate(Action<cPlayer, float, bool> action) => StartEventDelegate = action;

    public bool IsReplay() => TimesFired > 0;

    public void IncrementTimesFired() => TimesFired++;

    internal void Fire(float time)
    {
        StartEventDelegate?.Invoke(Player, time, IsReplay());
        IncrementTimesFired();
    }
}
