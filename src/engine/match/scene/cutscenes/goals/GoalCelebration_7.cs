using static ME.PlayerType;

namespace ME;

public sealed class GoalCelebration_7() : GoalCelebrationBase(CelebrationDirection.Right, Scorer, Assister)
{
    public override void BindPlayersToCamera()
    {
        Aim(0, lookAt: Scorer);
        Aim(1, lookAt: Scorer);
    }
}
