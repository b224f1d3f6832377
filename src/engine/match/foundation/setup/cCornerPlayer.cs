namespace ME;

/// <summary>Where one team position stands: two places while the corner is set up, one once it is taken.</summary>
public class cCornerPlayer(int playerNum, List<cCornerPos> pos)
{
    public int playerNum = playerNum;
    public List<cCornerPos> pos = pos;
}
