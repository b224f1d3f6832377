namespace ME;

/// <summary>What a corner position is measured from.</summary>
public class cRelPos
{
    public const int centreSpot = 0;
    public const int penaltySpot = 1;

    /// <summary>The post nearer the ball.</summary>
    public const int frontPost = 2;
    public const int backPost = 3;
}
