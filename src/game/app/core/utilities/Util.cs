namespace Zavo;

public static class Util
{
    public static string NumberFormatter(float number) => number.ToString("n0");

    public static void ForceGarbageCollection() => throw new NotImplementedException();
}
