namespace ME;

/// <summary>Who reaches a point first, and when.</summary>
public struct cClosestPlayer(cPlayer? player, float time)
{
    public cPlayer? player = player;
    public float time = time;
}
