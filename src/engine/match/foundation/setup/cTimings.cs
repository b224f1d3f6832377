namespace ME;

/// <summary>Waits before restarts, as a base and a spread in tenths of a second, and stoppages in seconds.</summary>
public class cTimings
{
    public float[] goalKickReturn = [7, 5];
    public float[] cornerReturn = [3, 0];
    public float[] throwInReturn = [3, 5];
    public float replayMaxTime = 6;
    public float subStoppageTime = 40;
    public float goalStoppageTime = 30;
    public float redCardStoppageTime = 30;
}
