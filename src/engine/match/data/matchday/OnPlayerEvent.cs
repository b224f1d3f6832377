/*
 * Base for events about one player, identified by playerID.
 */
namespace ME.MatchdayEvent;

public class OnPlayerEvent(int playerID) : MatchdayEventBase
{
    public int playerID { get; } = playerID;
}
