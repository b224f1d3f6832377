namespace ME;

/// <summary>Physical and timing constants that the whole engine shares. Metres, seconds and radians.</summary>
public static class meConst
{
    public const float CONTROL_MIN_FOOT = 0.396f;
    public const float CONTROL_MIN_KNEE = 0.429f;
    public const float CONTROL_MIN_CHEST = 0.462f;
    public const float CONTROL_MIN_HEAD = 0.495f;
    public const float MAX_HEIGHT_FOOT = 0.4f;
    public const float MAX_HEIGHT_KNEE = 0.9f;
    public const float MAX_HEIGHT_CHEST = 1.6f;

    public const float INTERCEPT_REACH = 0.8f;
    public const float INTERCEPT_SPEED_MOD = 0.9f;
    public const float INTERCEPT_ACCEL_MOD = 0.6f;

    public const float BALL_GRAVITY = 9.81f;
    public const float BALL_FRICTION = 0.2f;
    public const float BALL_AIR_FRICTION = 0.1f;
    public const float BALL_MASS = 0.4f;
    public const float BALL_DIAMETER = 0.22f;
    public const float BALL_RADIUS = 0.11f;
    public const float GOAL_POST_DIAMETER = 0.0965f;
    public const float GOAL_POST_RADIUS = 0.04825f;

    public const float DEG_TO_RAD = 0.017453292f;

    public const float SIDE_WALL_X = 3.7f;
    public const float SIDE_WALL_Y = 3.7f;
    public const float SIDE_WALL_LARGE_Y = 8.3f;
    public const float STADIUM_X = 23.7f;
    public const float STADIUM_Y = 23.7f;
    public const float STADIUM_LARGE_Y = 28.3f;

    public const int gFixedSeed = 512;
    public static readonly bool DEBUG_USE_FIXED_SEED;
    public static readonly bool DEBUG_PRINT;
    public static readonly bool DEBUG_USE_DEFAULT_PLAYER_ATTRS;
    public static readonly bool DEBUG_USE_DEFAULT_INSTRUCTIONS;
    public static readonly bool DEBUG_DONT_SKEW_ATTRS;
    public static readonly bool DEBUG_FORCE_GOALDIRECTION;
    public static readonly bool DEBUG_TEST_CHARGE;
    public static readonly bool IGNORE_FRIENDLY_FILTERS;
    public static readonly bool DEBUG_TEST_RUN;

    public const float gTimeStep = 0.033333335f;
    public const float gTimeStepMedium = 0.033333335f;
    public const float gTimeStepLarge = 0.033333335f;
    public const float gTimeStepLong = 0.033333335f;
    public const float gTimeStepHuge = 0.033333335f;
    public const float gBackTime = 30;
    public const float DRIBBLE_STATE_SCALE = 0.66f;

    public const float PLAYER_NECK_AND_HEAD_SIZE = 0.28f;
    public const float HEADER_JUMP_DISTANCE = 0.4f;
    public const int HEADER_JUMP_LIST_LAST_INDEX = 21;
    public static readonly float[] JUMP_HEIGHT_LIST =
    [
        0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0,
        0.04f, 0.11f, 0.178f, 0.258f, 0.308f, 0.34f, 0.362f, 0.377f, 0.388f, 0.396f, 0.4f,
    ];
    public const float STANDING_HEIGHT_MIN = 1.6f;
    public const float MAX_PLAYER_HEIGHT = 2.0f;

    public const float RULE_PITCH_MOD_X = 10;
    public const float RULE_PITCH_MOD_Y = 8;
    public const float FACE_BALL_THRESHOLD = 5;
    public const float FACE_BALL_THRESHOLD_SQRD = 25;

    public const int KEY_postsL = 0;
    public const int KEY_postsR = 1;
    public const int KEY_postsNear = 0;
    public const int KEY_postsFar = 1;
    public const int KEY_postsBar = 2;
    public const int KEY_postsNearCorner = 3;
    public const int KEY_postsFarCorner = 4;
    public const int KEY_bLow = 0;
    public const int KEY_bHigh = 1;
    public const int KEY_bGoal = 2;
    public const string KEY_home = "home";
    public const string KEY_away = "away";

    /// <summary>Half the width of the arc in which a player can kick: 150 degrees.</summary>
    public static readonly float[] KickArc = [2.6179938f, 2.6179938f];

    public static class Tactics
    {
        /// <summary>Why a change of tactics was asked for.</summary>
        public enum eRequestType { None, Injury, SendingOff, HalfTime, ExtraTime, ExtraHalfTime, Server }
    }

    /// <summary>0 for the foot, 1 the knee, 2 the chest, 3 the head.</summary>
    public static int GetControlHeight(float height)
    {
        if (height < MAX_HEIGHT_FOOT)
            return 0;
        if (height < MAX_HEIGHT_KNEE)
            return 1;
        return height < MAX_HEIGHT_CHEST ? 2 : 3;
    }

    public static float GetControlTime(float height) => GetControlTime(GetControlHeight(height));

    public static float GetControlTime(int heightClass) => heightClass switch
    {
        1 => CONTROL_MIN_KNEE,
        2 => CONTROL_MIN_CHEST,
        3 => CONTROL_MIN_HEAD,
        _ => CONTROL_MIN_FOOT,
    };
}
