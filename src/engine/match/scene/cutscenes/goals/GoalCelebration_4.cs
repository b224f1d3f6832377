using static ME.PlayerType;

namespace ME;

public sealed class GoalCelebration_4() : GoalCelebrationBase(CelebrationDirection.Left, Scorer, Assister)
{
    public override void BindPlayersToCamera()
    {
        Aim(0, lookAt: Scorer);
        Aim(1, follow: Scorer);
    }
}
