namespace ME.Data;

public sealed class cInjInfo(float time, int injLen, int injType)
{
    public float time = time;
    public int injLen = injLen;
    public int injType = injType;
}
