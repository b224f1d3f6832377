namespace ME;

public class cStoppage(float t, float len)
{
    public readonly float t = t;
    public readonly float len = len;
}
