namespace Zavo;

/// <summary>One special ability on a card.</summary>
public sealed class TrainedAbility
{
    public int AbilityID;

    /// <summary>Games left; -1 for good.</summary>
    public int Duration;

    public int MaxDuration;

    /// <summary>Comes with the footballer rather than from training.</summary>
    public bool PreloadedAbility;
}
