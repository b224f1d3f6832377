using static ME.PlayerType;

namespace ME;

public sealed class GoalCelebration_3() : GoalCelebrationBase(CelebrationDirection.Left, Scorer, Assister, PlayerType.Random)
{
    public override void BindPlayersToCamera() => Aim(0, lookAt: Scorer);
}
