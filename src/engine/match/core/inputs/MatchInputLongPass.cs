namespace ME;

public class MatchInputLongPass(float time, cPlayer player, v3d target, v3d curl, float power = 1f)
    : MatchInput(Type.Long_Ball, time, player)
{
    public v3d target = target, curl = curl;
    public float power = power;
}
