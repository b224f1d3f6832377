namespace ME.Data;

public sealed class cSubStats(float time, int playerOn, int playerOff)
{
    public float time = time;
    public int playerOn = playerOn;
    public int playerOff = playerOff;
}
