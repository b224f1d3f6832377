/*
 * Names the scorer and team in public fields, which Describe therefore prints.
 */
namespace ME.MatchdayEvent;

public sealed class PlayerScoredEvent(TeamID teamScored, int playerID, int playerNumber) : MatchdayEventBase
{
    public int playerID = playerID;
    public TeamID teamScored = teamScored;
    public int playerNumber = playerNumber;
}
