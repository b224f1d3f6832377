namespace ME;

/// <summary>A place at a corner kick; a positive x points from the goal line into the pitch.</summary>
public class cCornerPos(float x, float y, int rel, int plusYDir)
{
    public float x = x;
    public float y = y;

    /// <summary>A <see cref="cRelPos"/> value.</summary>
    public int rel = rel;

    /// <summary>A <see cref="cRelDir"/> value; -1 means away from the ball too.</summary>
    public int plusYDir = plusYDir;
}
