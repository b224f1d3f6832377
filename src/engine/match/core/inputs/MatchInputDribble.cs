namespace ME;

public class MatchInputDribble(float time, cPlayer player, v3d direction, v3d target, float power = 1f)
    : MatchInput(Type.Dribble, time, player)
{
    public v3d direction = direction, target = target;
    public float power = power;
    public bool SuperSprintApplied;
    public float SuperSprintValue;
}
