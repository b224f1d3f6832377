namespace ME;

/// Turns seconds of a short match into minutes of a full one.
public static class cTimescale
{
    public const float MATCH_BASE_DURATION = 90f;

    /// Minutes that a match lasts here. The loader sets it to the length of the match.
    public static float MATCH_DURATION = 5f;

    public static float MATCH_TIME_SCALE => MATCH_DURATION / MATCH_BASE_DURATION;
    public static float TIMER_SCALE => 1f / MATCH_TIME_SCALE;
}
