namespace ME;

/// <summary>Dribbles past a defender who closes in.</summary>
public class cActionStandoff() : cAction(Type.STANDOFF)
{
    public v3d pos;
    public float time;
    public bool standoff;
    public cPlayer? blocker;
}
