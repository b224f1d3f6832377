namespace ME;

/// <summary>The engine's configuration: one for each match, but the tuning values are shared by all.</summary>
public partial class cMatchSetup
{
    public const int NUM_STARTING_PLAYERS = 11;
    public const int NUM_SUB_PLAYERS = 5;
    public const int NUM_SUBS_PERMITTED = 3;

    public const float CONST_TIMING_KO = 1;
    public const float CONST_TIMING_HT = 2;
    public const float CONST_TIMING_FT = 3;
    public const float CONST_TIMING_ETKO = 4;
    public const float CONST_TIMING_ETHT = 5;
    public const float CONST_TIMING_ETFT = 6;

    public const float HEADER_HEIGHT = 2.5f;
    public const float MIN_FRESHNESS = 0.82f;
    public const float MAX_FRESHNESS = 0.85f;

    /// <summary>Seconds.</summary>
    public const float FRESHNESS_UPDATE_TICK = 60;

    public const float KICK_ERROR_RADIUS_MIN = 0.1f;
    public const float KICK_ERROR_RADIUS_MAX = 3.0f;
    public const float KICK_ERROR_RADIUS_RANGE = 2.9f;
    public const float SHOT_AIM_LENGTH_RANDOMNESS = 5.0f;

    /// <summary>Ratings outside these limits weigh as much as the limits.</summary>
    public const float lowerRatingLimit = 50;
    public const float upperRatingLimit = 85;

    /// <summary>Replaced once by the engine, when the host has told the length of the match.</summary>
    public cPeriods periods = new(3, 2);
    public readonly cDimensions dimensions = new();
    public readonly cKick kick = new();
    public readonly cTimings timings = new();
    public readonly List<cCorner> corners = AttackingCorners();

    /// <summary>By slot, then as in <see cref="cCornerPlayer.pos"/>.</summary>
    public readonly List<List<cCornerPos>> cornerDefencePos = DefendingCorners();

    /// <summary>Seconds of the line-up and of the toss.</summary>
    public static class StateDurations
    {
        public const float FIRST_STATE = 3.5f;
        public const float KICK_OFF_DECISION = 3.0f;
    }
}
