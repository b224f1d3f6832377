
namespace ME;

public class MatchInputPass : MatchInput
{
    public v3d target, curl;
    /// <summary>Number of the receiver, -1 for a pass into space.</summary>
    public int playerNum = -1;
    public float power = 1f;
    public bool alongGround, lofted, forceTurnover, CanIntercept = true;
    public bool FlatKick, OverrideCurl, whippedCross;
    public float KickAngleOverride;

    public MatchInputPass(float time, cPlayer player, InputKickActions.PassSettings settings, int playerNum)
        : base(Type.Pass, time, player)
    {
        this.playerNum = playerNum;
        target = settings.target;
        curl = settings.curl;
        power = settings.power;
        alongGround = settings.alongGround;
        lofted = settings.lofted;
        forceTurnover = settings.forceTurnover;
        CanIntercept = settings.canIntercept;
    }
}
