namespace ME;

/// <summary>A receiver and the point where he takes the ball.</summary>
public class cPlayerPos(cPlayer player, v3d pos)
{
    public cPlayer player = player;
    public v3d pos = pos;
}
