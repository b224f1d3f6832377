
namespace ME;

public class MatchInputGoalKick(float time, InputKickActions.PassSettings settings) : MatchInput(Type.GoalKick, time, null)
{
    public InputKickActions.PassSettings PassSettings = settings;
}
