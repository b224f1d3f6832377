using static ME.PlayerType;

namespace ME;

public sealed class GoalCelebration_2() : GoalCelebrationBase(CelebrationDirection.Left, Scorer, Assister)
{
    public override void BindPlayersToCamera()
    {
        Aim(0, lookAt: Scorer, follow: Scorer);
        Aim(1, lookAt: Scorer, follow: Scorer);
    }
}
