namespace ME;

/// <summary>The foot and the turn chosen for a kick.</summary>
public class cFootTurnRes
{
    public Foot foot;
    public cTurnRes? turn;
    public v3d offsetFromBall;
    public v3d playerPos;
    public v3d receiverPos;
    public cPlayer? receiver;
    public float interceptTime = 0.1f;
}
