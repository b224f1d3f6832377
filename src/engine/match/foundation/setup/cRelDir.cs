namespace ME;

/// <summary>Which way a positive y of a corner position points.</summary>
public class cRelDir
{
    public const int towardRight = 0;
    public const int awayFromBall = 1;
    public const int towardLeft = 2;
    public const int towardBall = 3;
}
