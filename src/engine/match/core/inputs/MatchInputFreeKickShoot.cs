
namespace ME;

public class MatchInputFreeKickShoot(float time, SwipeKickShoot.ShotData shotData) : MatchInput(Type.FreeKick, time, null)
{
    public SwipeKickShoot.ShotData ShotData = shotData;
}
