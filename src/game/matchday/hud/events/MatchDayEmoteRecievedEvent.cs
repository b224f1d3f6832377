/*
 * Carries the number and team of an emote that came in.
 */
namespace Zavo;

public sealed class MatchDayEmoteRecievedEvent(int emoteID, TeamID teamID) : MatchdayUIEventBase
{
    public readonly int EmoteID = emoteID;
    public readonly TeamID TeamID = teamID;
}
