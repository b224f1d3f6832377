namespace ME;

/// <summary>A pass to a team-mate.</summary>
public class cActionPass : cAction
{
    public cPlayer? receiver;
    public v3d passPos;
    public v3d curl = v3d.vNull;
    public cRange passType;
    public bool alongGround;
    public bool backpass;
    public bool freeKick;
    public bool canIntercept = true;
    public cPlayer.InterceptTarget? ballTarget;
    public bool fullDepth;
    public bool IsSetPiece;
    public bool LobPass;
    public bool Lofted;
    public bool AllowRandomness = true;
    public bool FlatKick;
    public float KickAngleOverride;
    public bool OverrideCurl;

    public cActionPass(cPlayer? receiver, v3d passPos, cRange passType, Foot foot, bool alongGround = true, bool backpass = false,
        bool freeKick = false) : base(Type.PASS)
    {
        this.receiver = receiver;
        this.passPos = passPos;
        this.passType = passType;
        this.foot = foot;
        this.alongGround = alongGround;
        this.backpass = backpass;
        this.freeKick = freeKick;
    }
}
