using static ME.PlayerType;

namespace ME;

public sealed class GoalCelebration_10() : GoalCelebrationBase(CelebrationDirection.Right, Scorer)
{
    public override void BindPlayersToCamera() => Aim(0, lookAt: Scorer);
}
