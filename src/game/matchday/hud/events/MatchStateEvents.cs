/*
 * Defines the messages of the match's interface as sealed classes over one base, so that receivers
 * can tell them apart by type. Those with data copy their constructor arguments into readonly
 * fields, which one receiver can't reassign before the next one reads them. No value is checked on
 * the way in.
 */
namespace Zavo;

/// <summary>What the match's interface tells itself, on the hub's bus for pages.</summary>
public abstract class MatchdayUIEventBase : MatchdayEventBase;

/// <summary>
/// Carries nothing, so a receiver has to fetch the data itself.
/// </summary>
public sealed class MatchdayGotUIDataEvent : MatchdayUIEventBase;

public sealed class MatchdayScoreEvent(bool wasHome, int playerScored, float time) : MatchdayUIEventBase
{
    public readonly bool WasHome = wasHome;
    public readonly int PlayerScored = playerScored;
    public readonly float Time = time;
}

/// <summary>
/// The three flags are independent here; whoever raises the event must keep them consistent.
/// </summary>
public sealed class MatchdayShotEvent(bool wasHome, int playerShooting, float time, bool onTarget, bool blocked, bool leadsToGoal)
    : MatchdayUIEventBase
{
    public readonly bool WasHome = wasHome;
    public readonly int PlayerShooting = playerShooting;
    public readonly float Time = time;
    public readonly bool OnTarget = onTarget;
    public readonly bool Blocked = blocked;
    public readonly bool LeadsToGoal = leadsToGoal;
}

/// <summary>
/// Has the same three values as MatchdayScoreEvent, so only the type tells a corner from a goal.
/// </summary>
public sealed class MatchdayCornerEvent(bool wasHome, int playerScored, float time) : MatchdayUIEventBase
{
    public readonly bool WasHome = wasHome;
    public readonly int PlayerScored = playerScored;
    public readonly float Time = time;
}

/// <summary>
/// Names the side by TeamID, where the events about shots, corners and cards use a bool for home.
/// </summary>
public sealed class MatchdayPossessionEvent(float stateLength, TeamID teamInPos, int playerOnBall) : MatchdayUIEventBase
{
    public readonly float StateLength = stateLength;
    public readonly TeamID TeamInPos = teamInPos;
    public readonly int PlayerOnBall = playerOnBall;
}

/// <summary>
/// One type serves for all cards; RedCard sets the red ones apart.
/// </summary>
public sealed class MatchdayCardEvent(bool wasHome, int playerGettingCard, float time, bool redCard) : MatchdayUIEventBase
{
    public readonly bool WasHome = wasHome;
    public readonly int PlayerGettingCard = playerGettingCard;
    public readonly float Time = time;
    public readonly bool RedCard = redCard;
}

public sealed class MatchdaySubEvent : MatchdayUIEventBase;

public sealed class MatchDayReconnectScoreSyncEvent(int homeScore, int awayScore) : MatchdayUIEventBase
{
    public readonly int HomeScore = homeScore;
    public readonly int AwayScore = awayScore;
}

/// <summary>
/// The picture may be null, so receivers need to check it before drawing.
/// </summary>
public sealed class MatchDayEmoteSendEvent(Picture? selectedSprite, int emoteID) : MatchdayUIEventBase
{
    public readonly Picture? SelectedSprite = selectedSprite;
    public readonly int EmoteID = emoteID;
}

public sealed class MatchDayEmoteRecievedEvent(int emoteID, TeamID teamID) : MatchdayUIEventBase
{
    public readonly int EmoteID = emoteID;
    public readonly TeamID TeamID = teamID;
}
