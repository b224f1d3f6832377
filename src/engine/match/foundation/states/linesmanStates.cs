namespace ME;

public static class linesmanStates
{
    public const int NONE = 0;
    public const int OFFSIDE = 1;
    public const int THROW_IN = 2;
}
