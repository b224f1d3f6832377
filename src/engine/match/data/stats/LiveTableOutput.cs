/*
 * Plain record of one club's row in a live table, holding starting and current standings side by
 * side.
 */
namespace ME.Data;

public sealed class LiveTableOutput
{
    public short clubID;
    public int leagueID;
    public string? clubName;
    public int played;
    public int currentPosition;
    public int currentPoints;
    public int currentGoalDifference;
    public int startingPoints;
    public int StartPosition;
    public int StartingGD;
    public bool redraw;
}
