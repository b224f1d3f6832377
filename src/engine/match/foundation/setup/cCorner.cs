namespace ME;

public class cCorner(int takerL, int takerR, List<cCornerPlayer> players)
{
    public int takerL = takerL;
    public int takerR = takerR;

    /// <summary>Team positions 2 to 11 in order.</summary>
    public List<cCornerPlayer> players = players;
}
