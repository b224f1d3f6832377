using static ME.PlayerType;

namespace ME;

public sealed class GoalCelebration_8() : GoalCelebrationBase(CelebrationDirection.Left, Scorer, Assister)
{
    public override void BindPlayersToCamera() => Aim(0, lookAt: Scorer);
}
