/*
 * Its own class lets listeners follow yellow cards alone.
 */
namespace ME.MatchdayEvent;

public sealed class OnPlayerYellowCard(int playerID) : OnPlayerEvent(playerID);
