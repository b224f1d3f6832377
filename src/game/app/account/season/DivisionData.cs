namespace Zavo;

public sealed class DivisionData
{
    public int Highest, Current;
}
