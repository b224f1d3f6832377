
namespace ME;

public class MatchInputShoot(float time, cPlayer player, SwipeKickShoot.ShotData shotData)
    : MatchInput(Type.Shoot, time, player)
{
    public SwipeKickShoot.ShotData ShotData = shotData;
}
