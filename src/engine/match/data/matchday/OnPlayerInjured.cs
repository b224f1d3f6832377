/*
 * Its own class lets listeners follow injuries alone.
 */
namespace ME.MatchdayEvent;

public sealed class OnPlayerInjured(int playerID) : OnPlayerEvent(playerID);
