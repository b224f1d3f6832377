namespace ME;

/// <summary>A lofted ball towards a point.</summary>
public class cActionLongball(v3d passPos, float errorRadius) : cAction(Type.LONG_BALL)
{
    public v3d passPos = passPos;
    public cPlayer? receiver;
    public float errorRadius = errorRadius;
    public v3d curl;
    public float angle = MathF.PI / 6;
    public float distLimit = 1000;
    public TeamID pruneUp = TeamID.UNDEFINED;
    public cRange speedRange = new(15, 22);
    public float crossWeight;
    public v3d playerKickPos = v3d.vNull;
    public bool clearance;
    public bool IsSetPiece;

    public override void startAction(cPlayer player, float interval) => player.lineUpForKick(playerKickPos, interval);
}
