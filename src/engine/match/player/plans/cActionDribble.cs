namespace ME;

/// <summary>A touch forward on the run.</summary>
public class cActionDribble(v3d direction) : cAction(Type.DRIBBLE)
{
    public v3d direction = direction;
    public bool standoff;
    public cPlayer.eDribbleIntent intent;
    public float distance = 1;
}
