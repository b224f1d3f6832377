using static ME.PlayerType;

namespace ME;

public sealed class GoalCelebration_1() : GoalCelebrationBase(CelebrationDirection.Left, Scorer, Assister, Goalie)
{
    public override void BindPlayersToCamera()
    {
        Aim(0, lookAt: Goalie);
        Aim(1, lookAt: Scorer, follow: Scorer);
    }
}
