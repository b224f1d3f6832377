
namespace ME;

public class MatchInputPenaltyKick(float time, SwipeKickShoot.ShotData shotData) : MatchInput(Type.Penalty, time, null)
{
    public SwipeKickShoot.ShotData shotData = shotData;
}
