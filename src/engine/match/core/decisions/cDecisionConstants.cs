namespace ME;

public static class cDecisionConstants
{
    /// <summary>The answer of a set in which nothing is worth doing.</summary>
    public static readonly cDecisionResult EMPTY_RESULT = new();

    public const int CONST_UNKNOWN_DECISION_INDEX = -1;
    public const float FORWARD_RUNS_MINIMUM_ENERGY = 0.6f;

    /// <summary>Highest scores of the decisions off the ball.</summary>
    public const float SCORE_MAX_FORMATION_RUN = 0f;
    public const float SCORE_MAX_ATT_PEEL_AWAY = 90f;
    public const float SCORE_MAX_ATT_BETWEEN_LINES = 90f;
    public const float SCORE_MAX_ATT_SHOW_FOR_PASS = 50f;
    public const float SCORE_MAX_ATT_LOOK_FOR_SPACE = 50f;
    public const float SCORE_MAX_ATT_SUPPORT_PLAYER = 50f;
    public const float SCORE_MAX_ATT_MIDFIELD_RUN = 50f;
    public const float SCORE_MAX_ATT_INTO_BOX = 70f;
    public const float SCORE_MAX_RECEIVE_PASS = 100f;
}
