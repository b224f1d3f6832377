namespace ME;

/// <summary>Turns seconds of a short match into minutes of a full one.</summary>
public static class cTimescale
{
    public const float MATCH_BASE_DURATION = 90f;

    /// <summary>Minutes that a match lasts here. The loader sets it to the length of the match.</summary>
    public static float MATCH_DURATION = 5f;

    public static float MATCH_TIME_SCALE => MATCH_DURATION / MATCH_BASE_DURATION;
    public static float TIMER_SCALE => 1f / MATCH_TIME_SCALE;
}
