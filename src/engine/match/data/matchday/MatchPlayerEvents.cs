/*
 * Events about single players: cards, sendings-off and injuries share the base that holds
 * playerID, while goals have their own pair of classes.
 */
namespace ME.MatchdayEvent;

/// <summary>
/// Listeners added for this class don't receive its subclasses, because MatchdayEventManager looks
/// up the exact runtime type.
/// </summary>
public class OnPlayerEvent(int playerID) : MatchdayEventBase
{
    public int playerID { get; } = playerID;
}

public sealed class OnPlayerYellowCard(int playerID) : OnPlayerEvent(playerID);
public sealed class OnPlayerSentOff(int playerID) : OnPlayerEvent(playerID);
public sealed class OnPlayerInjured(int playerID) : OnPlayerEvent(playerID);

public sealed class PlayerScoredEvent(TeamID teamScored, int playerID, int playerNumber) : MatchdayEventBase
{
    public int playerID = playerID;
    public TeamID teamScored = teamScored;
    public int playerNumber = playerNumber;
}

public sealed class EndPlayerScoredEvent : MatchdayEventBase;
