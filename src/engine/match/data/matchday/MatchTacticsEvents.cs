/*
 * Events for the tactics screen and the changes made there: opening and closing it, confirming,
 * cancelling or resetting, and reporting what is pending, valid or implemented. Each is a plain
 * message that MatchdayEventManager delivers by exact class. None of them checks or applies
 * anything, so the work lies with the listeners.
 */
namespace ME.MatchdayEvent;

public sealed class TacticsAllowed(bool tacticsAllowed) : MatchdayEventBase
{
    public bool tacticsAllowed { get; } = tacticsAllowed;
}

/// <summary>
/// The button is typed as object, so the event depends on no UI class and a listener must cast it.
/// </summary>
public sealed class TacticsButtonClick(object button, bool tacticsChangeForced) : MatchdayEventBase
{
    public object button { get; } = button;
    public bool tacticsChangeForced { get; } = tacticsChangeForced;
}

/// <summary>
/// The array is passed by reference, not copied, so later changes to its elements are visible
/// through the event.
/// </summary>
public sealed class TacticsInitialise(cTactics matchTactics, cPlayerStats[] playerStats) : MatchdayEventBase
{
    public cTactics matchTactics { get; } = matchTactics;
    public cPlayerStats[] playerStats { get; } = playerStats;
}

public sealed class TacticsOpen : MatchdayEventBase;

/// <summary>
/// The three flags are independent; the constructor accepts every combination.
/// </summary>
public sealed class TacticsClose(bool halfTimeTacticsShown, bool extraTimeTacticsShown, bool extraHalfTimeTacticsShown)
    : MatchdayEventBase
{
    public bool halfTimeTacticsShown { get; } = halfTimeTacticsShown;
    public bool extraTimeTacticsShown { get; } = extraTimeTacticsShown;
    public bool extraHalfTimeTacticsShown { get; } = extraHalfTimeTacticsShown;
}

/// <summary>
/// Pending tactics and substitutions are flagged separately for each side, so one event describes
/// both teams.
/// </summary>
public sealed class TacticsPending(
    bool homeTacticsPending, bool awayTacticsPending, bool homeTacticsSubs, bool awayTacticsSubs) : MatchdayEventBase
{
    public bool homeTacticsPending { get; } = homeTacticsPending;
    public bool awayTacticsPending { get; } = awayTacticsPending;
    public bool homeTacticsSubs { get; } = homeTacticsSubs;
    public bool awayTacticsSubs { get; } = awayTacticsSubs;
}

public sealed class TacticsImplemented : MatchdayEventBase;

public sealed class TacticsResult(bool isValid, string message) : MatchdayEventBase
{
    public bool isValid { get; } = isValid;
    public string message { get; } = message;
}

public sealed class TacticsChangeCount(int changeCount) : MatchdayEventBase
{
    public int changeCount { get; } = changeCount;
}

public sealed class OnConfirmTactics(cTactics tactics) : MatchdayEventBase
{
    public cTactics tactics { get; } = tactics;
}

public sealed class OnTacticsCancel(bool forceCancel) : MatchdayEventBase
{
    public bool forceCancel { get; } = forceCancel;
}

public sealed class OnTacticsReset : MatchdayEventBase;

public sealed class ShowSubIcon(bool showHomeIcon, bool showAwayIcon) : MatchdayEventBase
{
    public bool showHomeIcon { get; } = showHomeIcon;
    public bool showAwayIcon { get; } = showAwayIcon;
}
