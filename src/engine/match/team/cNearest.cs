namespace ME;

/// <summary>A player and his distance; some searches give it squared.</summary>
public class cNearest(cPlayer? player, float dist)
{
    public cPlayer? player = player;
    public float dist = dist;
}
