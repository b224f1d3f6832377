namespace ME.Data;

public sealed class PlayerOffInfo
{
    public int plyoff;
    public int time;
}
