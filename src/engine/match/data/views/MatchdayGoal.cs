namespace ME.Data;

public sealed class MatchdayGoal
{
    public int playerid;
    public int time;
    public int type;
}
