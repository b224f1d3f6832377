namespace ME;

/// <summary>A ball played into space.</summary>
public class cActionSpaceball() : cAction(Type.SPACE_BALL)
{
    public v3d passPos;
    public float errorRadius;
    public v3d curl;
    public float angle = MathF.PI / 6;
    public float distLimit = 1000;
    public TeamID pruneUp = TeamID.UNDEFINED;
    public cRange speedRange = new(22, 30);
    public bool alongGround;
    public bool lofted;
    public bool customInput;
    public v3d playerKickPos = v3d.vNull;
    public cPlayer? receiver;
    public bool forceTurnover;
    public bool isSetPiece;
    public bool canIntercept = true;
    public bool ThrottleSpaceball;
    public bool WhippedCross;

    public cActionSpaceball(v3d passPos, v3d playerKickPos, float errorRadius) : this()
    {
        this.passPos = passPos;
        this.playerKickPos = playerKickPos;
        this.errorRadius = errorRadius;
    }

    public override void startAction(cPlayer player, float interval) => player.lineUpForKick(playerKickPos, interval);
}
