namespace ME;

/// <summary>Short names for the indexes of vectors, goal frames and sides.</summary>
public static class KEY
{
    public const int vx = 0;
    public const int vy = 1;
    public const int vz = 2;
    public const int postsL = 0;
    public const int postsR = 1;
    public const int postsNear = 0;
    public const int postsFar = 1;
    public const int postsBar = 2;
    public const int postsNearCorner = 3;
    public const int postsFarCorner = 4;
    /// <summary>A goal line.</summary>
    public const int bLow = 0;
    /// <summary>A touchline.</summary>
    public const int bHigh = 1;
    public const int bGoal = 2;
    public const TeamID home = TeamID.HOME;
    public const TeamID away = TeamID.AWAY;

    public static readonly TeamID[] teams = [home, away];
}
