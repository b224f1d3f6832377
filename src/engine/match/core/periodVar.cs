namespace ME;

/// <summary>Columns of a row of the period table.</summary>
public static class periodVar
{
    public const int CLOCK_START = 0, CLOCK_END = 1, SIM_START = 2, SIM_END = 3, END_MARK = 4;
}
