/*
 * Pairs a player number with a team; equality is by reference.
 */
namespace ME;

public class cPlayerID(int playerNum, TeamID team)
{
    public readonly int playerNum = playerNum;
    public readonly TeamID team = team;
}
