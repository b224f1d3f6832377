namespace ME.Data;

public sealed class SubOffInfo
{
    public int plyoff;
}
