namespace ME;

public class cLinesmanState
{
    public int linesmanState;
}
