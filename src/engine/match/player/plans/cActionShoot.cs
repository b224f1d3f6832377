namespace ME;

/// <summary>A shot at goal.</summary>
public class cActionShoot(v3d playerKickPos) : cAction(Type.SHOOT)
{
    public int goalDirection;
    public bool forceMiss;
    public cSoccerEngine.specialShotTypes specialType = cSoccerEngine.specialShotTypes.OPEN_PLAY;
    public List<int> ignorePlayers = [];
    public bool shootout;
    public v3d playerKickPos = playerKickPos;
    public bool HasInput;
    public v3d Target = v3d.vNull;
    public v3d Curl = v3d.vNull;
    public bool Lofted;
    public bool AlongGround;
    /// <summary>Below 0: no speed given.</summary>
    public float Speed = -1;
    public bool IsSetPiece;
    public bool IsFromAbility;
    public bool HasTargetOverride;
    public v3d TargetOverride;

    public cActionShoot() : this(v3d.vNull) { }

    public override void startAction(cPlayer player, float interval) => player.lineUpForKick(playerKickPos, interval);
}
