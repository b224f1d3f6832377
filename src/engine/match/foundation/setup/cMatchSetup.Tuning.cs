/*
 * Supplies the shared base numbers behind plan weights, pressing, marking, tackling, team shape
 * and patience. The plan weights reach a decision through getters such as GetPASS_WEIGHTValue,
 * which multiply the value by the bot profile's factor before role and attributes are applied. The
 * fields are static, so a changed value counts for all matches. Pairs named MIN and MAX or LOW and
 * HIGH belong together and should be tuned together.
 */
namespace ME;

/// <summary>The numbers that shape every decision of players and teams.</summary>
public partial class cMatchSetup
{
    // Base weights of the plans of a player on the ball.
    public static readonly EditableFloat DRIBBLE_WEIGHT = new(3000);
    /// <summary>
    /// The largest base, five times dribbling's 3000. The role and attribute factors in
    /// ModDecisionWeights lie between 0.7 and 1.2, so they are small beside gaps as wide as this.
    /// </summary>
    public static readonly EditableFloat HOLD_WEIGHT = new(15000);
    public static readonly EditableFloat STANDOFF_WEIGHT = new(120);
    public static readonly EditableFloat PASS_WEIGHT = new(50);
    public static readonly EditableFloat BACKPASS_WEIGHT = new(100);
    public static readonly EditableFloat LONGBALL_WEIGHT = new(0.1f);
    public static readonly EditableFloat SPACEBALL_WEIGHT = new(2200);
    public static readonly EditableFloat THROUGH_BALL_WEIGHT = new(2200);
    public static readonly EditableFloat CROSS_WEIGHT = new(1000);
    public static readonly EditableFloat SHOOT_WEIGHT = new(2200);
    public static readonly EditableFloat CLEAR_WEIGHT = new(150);
    /// <summary>
    /// A base of 0 makes GetCLEAR_PANIC_WEIGHTValue return 0 for any finite bot factor, so the
    /// profile has no say in it while this stays 0.
    /// </summary>
    public static readonly EditableFloat CLEAR_PANIC_WEIGHT = new(0);
    /// <summary>
    /// With a base of 1, GetCATCH_WEIGHTValue returns the bot's factor unchanged. Punching has the
    /// same base, so the two start level unless the profile favours one.
    /// </summary>
    public static readonly EditableFloat CATCH_WEIGHT = new(1);
    public static readonly EditableFloat PUNCH_WEIGHT = new(1);
    public static readonly EditableFloat CLEAR_PANIC_CHANCE = new(0);

    // Dribbling: factors by intent, then the chain that wears a long dribble down.
    public static readonly EditableFloat DRIBBLE_BYLINE_WEIGHT = new(0.9f);
    /// <summary>
    /// A factor below 1 holds an intent back, one above 1 favours it and 1.0 leaves it alone: on
    /// the base of 3000, 0.5 comes to 1500 and 1.1 to 3300.
    /// </summary>
    public static readonly EditableFloat DRIBBLE_HOLD_WEIGHT = new(0.5f);
    public static readonly EditableFloat DRIBBLE_SLOW_WEIGHT = new(0.6f);
    public static readonly EditableFloat DRIBBLE_ADVANCE_WEIGHT = new(1.1f);
    public static readonly EditableFloat DRIBBLE_WIDE_WEIGHT = new(1.0f);
    public static readonly EditableFloat DRIBBLE_INSIDE_WEIGHT = new(1.0f);
    public static readonly EditableFloat DRIBBLE_CUT_INSIDE_WEIGHT = new(1.1f);
    public static readonly EditableFloat DRIBBLE_KNOCK_AND_RUN_WEIGHT = new(1.1f);
    public static readonly EditableFloat DRIBBLE_TAKE_ON_WEIGHT = new(1.0f);
    public static readonly EditableFloat DRIBBLE_AROUND_KEEPER_WEIGHT = new(1.0f);
    public static readonly EditableFloat DRIBBLE_CHAIN_RECOVER_TIME = new(10);
    public static readonly EditableFloat DRIBBLE_CHAIN_INCREASE_TIME = new(3);
    public static readonly EditableFloat DRIBBLE_CHAIN_IMPACT = new(0.85f);
    public static readonly EditableFloat DRIBBLE_THROUGH_ON_GOAL_MULTIPLIER = new(1.5f);

    // Passes into space and long kicks. Metres and degrees.
    public static readonly EditableFloat SPACE_BALL_TARGET_PLAYER_SPACE_RADIUS = new(5);
    public static readonly EditableFloat LONG_BALL_FLOOR_CHANCE_TO_CONTEST = new(1);
    public static readonly EditableFloat LONG_BALL_HEAD_CHANCE_TO_CONTEST = new(1);
    public static readonly EditableFloat SPACE_BALL_FLOOR_CHANCE_TO_CONTEST = new(1);
    public static readonly EditableFloat SPACE_BALL_HEAD_CHANCE_TO_CONTEST = new(0.5f);
    public static readonly EditableFloat KICK_OFFSET_DISTANCE = new(1);
    /// <summary>
    /// Degrees, as are the two angles below, while cKick.maxCurl and the angles in aiDefines are
    /// radians: 30 here would be about 0.52 there. Convert before mixing them.
    /// </summary>
    public static readonly EditableFloat KICK_OFFSET_ANGLE = new(30);
    public static readonly EditableFloat SHOOT_FIRST_TIME_FACING_ANGLE = new(90);
    public static readonly EditableFloat SHOOT_FIRST_TIME_MOVEMENT_ANGLE = new(50);

    // Pressing the player on the ball: metres and shares of top speed. The first four hold while no tackle is asked for.
    public static readonly EditableFloat Qev_PRESSURE_PLAYER_DISTANCE = new(4);
    public static readonly EditableFloat Qev_PRESSURE_PLAYER_CLOSE_DISTANCE = new(2.5f);
    public static readonly EditableFloat Qev_PRESSURE_PLAYER_CLOSE_START = new(7);
    public static readonly EditableFloat Qev_PRESSURE_PLAYER_ESTIMATED_SPEED = new(0.45f);
    /// <summary>
    /// This and the next three are the counterparts of the Qev_ values, for when a tackle is asked
    /// for. The distances shrink from 4, 2.5 and 7 metres to 2, 1 and 5, while the speed share
    /// rises from 0.45 to 0.85.
    /// </summary>
    public static readonly EditableFloat PRESSURE_PLAYER_DISTANCE = new(2);
    public static readonly EditableFloat PRESSURE_PLAYER_CLOSE_DISTANCE = new(1);
    public static readonly EditableFloat PRESSURE_PLAYER_CLOSE_START = new(5);
    public static readonly EditableFloat PRESSURE_PLAYER_ESTIMATED_SPEED = new(0.85f);
    public static readonly EditableFloat PRESSURE_PLAYER_THREAT_DOUBLE_UP = new(0.99f);
    /// <summary>
    /// The minimum stays below the maximum at both ends: 0.35 to 0.45 at the low end, 0.8 to 1.0 at
    /// the high one. For a top speed of 8 metres a second that is 2.8 to 3.6 and 6.4 to 8.
    /// </summary>
    public static readonly EditableFloat PRESSURE_PLAYER_MIN_SPEED_LOW = new(0.35f);
    public static readonly EditableFloat PRESSURE_PLAYER_MIN_SPEED_HIGH = new(0.8f);
    public static readonly EditableFloat PRESSURE_PLAYER_MAX_SPEED_LOW = new(0.45f);
    public static readonly EditableFloat PRESSURE_PLAYER_MAX_SPEED_HIGH = new(1.0f);
    public static readonly EditableFloat PRESSURE_PLAYER_SMOOTHNESS_MARKING_THREAT = new(0.19f);
    public static readonly EditableFloat PRESSURE_PLAYER_SMOOTHNESS_PERSONAL_THREAT = new(0.2f);
    public static readonly EditableFloat PRESSURE_PLAYER_FINAL_THIRD_MULTIPLIER = new(1.3f);

    // Goal-side marking.
    public static readonly EditableFloat MARKING_LOOSE_DISTANCE = new(4);
    /// <summary>
    /// Has to stay below the 4 metres of MARKING_LOOSE_DISTANCE, or tight marking would stand no
    /// closer than loose marking.
    /// </summary>
    public static readonly EditableFloat MARKING_TIGHT_DISTANCE = new(2.5f);
    public static readonly EditableFloat MARKING_LOOSE_SMOOTHNESS_MIN = new(0.1f);
    public static readonly EditableFloat MARKING_LOOSE_SMOOTHNESS_MAX = new(0.5f);
    /// <summary>
    /// A single value where loose marking has a range, and above that range's top of 0.5.
    /// </summary>
    public static readonly EditableFloat MARKING_TIGHT_SMOOTHNESS = new(0.9f);

    // Tackles and interceptions.
    public static readonly EditableFloat TACKLING_DRIBBLER_SKILL_WEIGHT = new(1);
    public static readonly EditableFloat TACKLING_DRIBBLER_SKILL_SKEW = new(1);
    /// <summary>
    /// Counts 1.2 against the dribbler's 1, so at equal skill the tackler's side weighs more.
    /// </summary>
    public static readonly EditableFloat TACKLING_TACKLER_SKILL_WEIGHT = new(1.2f);
    public static readonly EditableFloat TACKLING_TACKLER_WINNER_PREFERENCE = new(1);
    public static readonly EditableFloat TACKLING_SUCCESS_AVERAGE = new(0.75f);
    public static readonly EditableFloat TACKLING_DRIBBLER_WINNER_PREFERENCE = new(1.2f);
    /// <summary>
    /// The chances, 0.5 to 1, go with the ratings 0.1 to 0.7 below. Those ratings are fractions,
    /// not on the 50 to 85 scale of lowerRatingLimit and upperRatingLimit.
    /// </summary>
    public static readonly EditableFloat AREA_INTERCEPT_MIN_CHANCE = new(0.5f);
    public static readonly EditableFloat AREA_INTERCEPT_MAX_CHANCE = new(1);
    public static readonly EditableFloat AREA_INTERCEPT_LOW_RATING = new(0.1f);
    public static readonly EditableFloat AREA_INTERCEPT_HIGH_RATING = new(0.7f);

    // Spread of plan scores by rating.
    public static readonly EditableFloat PLAN_SCORE_FUZZ_LOW_RATED_MIN = new(150);
    /// <summary>
    /// Low-rated players get the wider spread, 150 to 600 against 50 to 300 for high-rated ones, so
    /// their choices stray further from the best score.
    /// </summary>
    public static readonly EditableFloat PLAN_SCORE_FUZZ_LOW_RATED_MAX = new(600);
    public static readonly EditableFloat PLAN_SCORE_FUZZ_HIGH_RATED_MIN = new(50);
    public static readonly EditableFloat PLAN_SCORE_FUZZ_HIGH_RATED_MAX = new(300);
    public static readonly EditableFloat PLAN_DECISION_LOW_RATED_FUZZ = new(0.15f);
    /// <summary>
    /// At 0 this fuzz vanishes for the high-rated, while the low-rated have 0.15.
    /// </summary>
    public static readonly EditableFloat PLAN_DECISION_HIGH_RATED_FUZZ = new(0);
    public static readonly EditableFloat CONFIG_MAX_TURN_SPEED = new(3);
    public static readonly EditableFloat FREE_BALL_CONTEST_DISTANCE = new(4);

    // Freshness, shape and energy of a side.
    public static readonly EditableFloat WORK_DONE_STRENGTH = new(1.3f);
    public static readonly EditableFloat STRUCTURE_MIN_DISTANCE = new(4);
    public static readonly EditableFloat STRUCTURE_MAX_DISTANCE = new(15);
    public static readonly EditableFloat STRUCTURE_PATIENCE_IMPACT_MIN = new(0);
    public static readonly EditableFloat STRUCTURE_PATIENCE_IMPACT_MAX = new(0.14f);
    public static readonly EditableFloat STRUCTURE_COUNTER_ATTACK = new(0.3f);
    /// <summary>
    /// The range up to TEAM_ENERGY_MAX is 0.55 wide, so the largest patience impact below, 0.08, is
    /// about a seventh of it.
    /// </summary>
    public static readonly EditableFloat TEAM_ENERGY_MIN = new(0.2f);
    public static readonly EditableFloat TEAM_ENERGY_MAX = new(0.75f);
    public static readonly EditableFloat TEAM_ENERGY_PATIENCE_IMPACT_MIN = new(0.02f);
    public static readonly EditableFloat TEAM_ENERGY_PATIENCE_IMPACT_MAX = new(0.08f);

    // Patience of a side: metres, changes, minutes.
    public static readonly EditableFloat PATIENCE_PASS_DISTANCE = new(20);
    public static readonly EditableFloat PATIENCE_PASS_DECREASE_THRESHOLD = new(-5);
    public static readonly EditableFloat PATIENCE_PASS_INCREASE_MAX = new(0.3f);
    /// <summary>
    /// The minus sign is part of the value, as in the threshold above and in
    /// PATIENCE_LOSING_MENTALITY: code that also subtracted it would turn the loss into a gain. The
    /// limits are uneven, with a loss of up to 1 against a gain of at most 0.3.
    /// </summary>
    public static readonly EditableFloat PATIENCE_PASS_DECREASE_MAX = new(-1);
    public static readonly EditableFloat PATIENCE_PASS_IMPACT = new(0.08f);
    public static readonly EditableFloat PATIENCE_SHOOT_IMPACT = new(0.5f);
    public static readonly EditableFloat PATIENCE_LONG_BALL_IMPACT = new(0.1f);
    public static readonly EditableFloat PATIENCE_SPACE_BALL_IMPACT = new(0.1f);
    public static readonly EditableFloat PATIENCE_BASE_TIME = new(6);
    public static readonly EditableFloat PATIENCE_WINNING_MENTALITY = new(3);
    public static readonly EditableFloat PATIENCE_LOSING_MENTALITY = new(-1.5f);
    /// <summary>
    /// Minutes, while cPeriods keeps its ends in seconds, so 2 here equals 120 there.
    /// </summary>
    public static readonly EditableFloat PATIENCE_RECHARGE_MINUTES = new(2);

    // Shots and attributes.
    public static readonly EditableFloat SHOOT_ACCURACY_WEIGHT = new(10);
    public static readonly EditableFloat SHOOT_SKILL_SCALE = new(1.4f);
    public static readonly EditableFloat PLAYER_ATTRIBUTE_SKEW = new(1.3f);
    /// <summary>
    /// Plain floats from here on: these four are read directly, without .value, and can't be
    /// reassigned once the class is initialised.
    /// </summary>
    public static readonly float ENERGY_DRIBBLE_THRESHOLD = 0.8f;
    public static readonly float ENERGY_DRIBBLE_IMPACT = 0.5f;
    public static readonly float ENERGY_OFF_BALL_RUN_THRESHOLD = 0.4f;
    public static readonly float ENERGY_TOP_SPEED_IMPACT = 0.8f;
}
