/*
 * Gathers the tuning numbers of swipes so that drawing and input use the same ones. The start
 * radius, for instance, sizes the drawn zone and also decides whether a press counts as on the
 * player.
 */
namespace ME;

/// <summary>Metres, seconds and degrees; screen units where it says so.</summary>
public static class SwipeKickConstants
{
    public const float SWIPE_AREA_MIN_CAMERA_DELTA = 10;
    public const float SWIPE_AREA_RATING_MIN = 58, SWIPE_AREA_RATING_MAX = 95;
    public const float SWIPE_AREA_ANGLE_MIN = 90, SWIPE_AREA_ANGLE_MAX = 160;
    /// <summary>
    /// The half must follow the whole: 145 / 2 = 72.5.
    /// </summary>
    public const float SWIPE_AREA_ANGLE = 145, SWIPE_AREA_ANGLE_HALF = 72.5f;
    public const float SWIPE_AREA_START_RADIUS = 3.5f, SWIPE_AREA_LINE_WIDTH = 0.1f;
    public const float SWIPE_PLAYER_IGNORE_DISTANCE = 5, SWIPE_PLAYER_INDICATOR_DISTANCE = 25;
    public const float SWIPE_PASS_ALWAYS_IN_AIR_DISTANCE = 40, SWIPE_PASS_BYLINE_TRIM = 20, SWIPE_PASS_TOUCHLINE_TRIM = 15;
    public const float SWIPE_MAX_DRIBBLE_RADIUS = 80;
    public const float DRIBBLE_GOAL_LINE_X = 5, DRIBBLE_GOAL_LINE_Y = 11;
    /// <summary>
    /// The maximum has the smaller time because a quicker swipe is stronger; SpeedOfSwipe relies on
    /// this reversed order.
    /// </summary>
    public const float SWIPE_TIME_POWER_MAX = 0.25f, SWIPE_TIME_POWER_MIN = 1.1f;
    public const float SWIPE_DISTANCE_POWER_MIN = 5, SWIPE_DISTANCE_POWER_MAX = 40;
    public const float SWIPE_MINIMUM_POWER_SCALE = 0.3f, SWIPE_POWER_RANGE = 0.7f;
    public const float SWIPE_CURVATURE_SCALE = 20, MIN_INPUT_INTERACTION_DELAY = 0.3f;

    /// <summary>Screen units.</summary>
    public const float SWIPE_PLAYER_MIN_TAP_DISTANCE = 5;

    public static class SwipeArea
    {
        public const float EXCLUSION = 2.5f, LENGTH_FAR = 80;
        public const float EXCLUSION_THROW_IN = 2.5f, LENGTH_FAR_THROW_IN = 15, LENGTH_FAR_KICK_OFF = 25;
    }
}
