namespace ME;

/// <summary>Who fetches a dead ball and how long it takes him.</summary>
public class cDeadballPlayerNum(int playerNum, float time, int state)
{
    public int playerNum = playerNum;
    public float time = time;
    public int state = state;
}
