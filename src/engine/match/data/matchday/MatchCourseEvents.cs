/*
 * Defines messages for the course of a match, from set-up through pause and resume to the result.
 * Those without a body say it all by their type; the others carry values that are set at
 * construction and have no setter. Nothing here sends them or enforces an order.
 */
namespace ME.MatchdayEvent;

public sealed class MatchdayDataInvalid(string errorMessage) : MatchdayEventBase
{
    public string errorMessage { get; } = errorMessage;
}

public sealed class MatchFailed(string reason) : MatchdayEventBase
{
    public string reason { get; } = reason;
}

public sealed class InstantMatchInitialised : MatchdayEventBase;
public sealed class PrematchAnimationStart : MatchdayEventBase;
public sealed class PrematchAnimationEnd : MatchdayEventBase;
public sealed class MatchStarted : MatchdayEventBase;

/// <summary>
/// Left unsealed because MatchPostResume derives from it. A test with "is MatchPrePause" therefore
/// matches both.
/// </summary>
public class MatchPrePause(bool highlightModeNone) : MatchdayEventBase
{
    public bool highlightModeNone { get; } = highlightModeNone;
}

public sealed class MatchPauseReadyEvent : MatchdayEventBase;

/// <summary>
/// The two flags are independent here, so the sender has to keep them consistent.
/// </summary>
public sealed class MatchPause(bool matchPausing, bool matchPaused) : MatchdayEventBase
{
    public bool matchPausing { get; } = matchPausing;
    public bool matchPaused { get; } = matchPaused;
}

public sealed class OnServerPauseDone : MatchdayEventBase;
public sealed class MatchResume : MatchdayEventBase;
/// <summary>
/// Passes its flag to the base and declares no property of its own.
/// </summary>
public sealed class MatchPostResume(bool highlightModeNone) : MatchPrePause(highlightModeNone);
public sealed class MatchStartOutro : MatchdayEventBase;

public sealed class SetAndShowMatchOver(float delay, bool hasShootout, cMatchStats matchStats, MatchdayFixture fixture)
    : MatchdayEventBase
{
    public float delay { get; } = delay;
    public bool hasShootout { get; } = hasShootout;
    public cMatchStats matchStats { get; } = matchStats;
    public MatchdayFixture fixture { get; } = fixture;
}

public sealed class MatchCompleted(MatchdayFixture matchdayFixture, cMatchStats matchStats) : MatchdayEventBase
{
    public MatchdayFixture matchdayFixture { get; } = matchdayFixture;
    public cMatchStats matchStats { get; } = matchStats;
}

public sealed class TutorialMatchCompleted : MatchdayEventBase;
