/*
 * Its own class lets listeners follow sendings-off alone.
 */
namespace ME.MatchdayEvent;

public sealed class OnPlayerSentOff(int playerID) : OnPlayerEvent(playerID);
