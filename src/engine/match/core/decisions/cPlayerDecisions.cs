/*
 * Keeps a fixed array of results for one decision set, where a result's index equals its type, and
 * picks the best-scoring one. A result that is considered, completed or rejected reports the
 * change through its parent to CountStateChange, which keeps the two totals in step. Only
 * COMPLETED results compete in the two pickers. Reset has to run before the object serves a new
 * situation, or old states, scores and totals carry over.
 */
namespace ME;

/// <summary>All decisions open to a player in one situation, one result for each kind.</summary>
public class cPlayerDecisions
{
    public const float DEFAULT_TIME = -1f;
    public const int TOTAL_ON_BALL_DECISIONS = 15;
    public const int TOTAL_ATTACKING_DECISIONS = 10;
    public const int TOTAL_DEFENSIVE_DECISIONS = 15;

    public readonly eDecisionSet decisionSet;
    [NotCarried] public readonly cDecisionResult[] results;
    public int bestDecisionIndex = cDecisionConstants.CONST_UNKNOWN_DECISION_INDEX;
    public bool decisionMade;
    public float decisionTime = DEFAULT_TIME;
    public int totalConsideredResults;
    public int totalCompletedResults;

    protected cPlayerDecisions(eDecisionSet set, int total)
    {
        decisionSet = set;
        results = new cDecisionResult[total];
        for (int type = 0; type < total; type++)
            results[type] = new cDecisionResult { decisionSet = set, type = type, parent = this };
    }

    public void Reset()
    {
        decisionMade = false;
        bestDecisionIndex = cDecisionConstants.CONST_UNKNOWN_DECISION_INDEX;
        totalConsideredResults = 0;
        totalCompletedResults = 0;
        decisionTime = DEFAULT_TIME;
        // A result's own Reset writes IGNORED straight to its state without telling the parent,
        // which is why the totals are zeroed by hand above.
        foreach (cDecisionResult result in results)
            result.Reset();
    }

    /// <summary>
    /// Starts from -1, so a completed score of 0 can win here, unlike in GetHighestScoringResult.
    /// The comparison is strict, so on a tie the lower index stays. With no winner, the type of
    /// EMPTY_RESULT comes back.
    /// </summary>
    public int GetHighestScoringDecision()
    {
        cDecisionResult best = cDecisionConstants.EMPTY_RESULT;
        float bestScore = -1f;
        foreach (cDecisionResult result in results)
        {
            if (result.state != eDecisionState.COMPLETED || result.scoreData.score <= bestScore)
                continue;
            bestScore = result.scoreData.score;
            best = result;
        }
        return best.type;
    }

    /// <summary>The best completed result with a positive score. Noise draws from the match's generator, once for each.</summary>
    public cDecisionResult GetHighestScoringResult(float skillNoise = 0f)
    {
        cDecisionResult best = cDecisionConstants.EMPTY_RESULT;
        float bestScore = -1f;
        foreach (cDecisionResult result in results)
        {
            if (result.state != eDecisionState.COMPLETED || result.scoreData.score <= 0f)
                continue;
            float score = result.scoreData.score;
            // Noise is drawn after the filter, so the number of draws depends on how many results
            // qualify; with zero noise the generator is left untouched.
            if (skillNoise != 0f)
                score += DeterministicRandoms.Match.Float() * skillNoise;
            if (score <= bestScore)
                continue;
            bestScore = score;
            best = result;
        }
        return best;
    }

    /// <summary>
    /// Going from CONSIDERED to COMPLETED takes 1 from the considered total and adds 1 to the
    /// completed one; repeating a state changes neither. The totals therefore count present states,
    /// not past visits.
    /// </summary>
    internal void CountStateChange(eDecisionState from, eDecisionState to)
    {
        totalConsideredResults += Counts(to, eDecisionState.CONSIDERED) - Counts(from, eDecisionState.CONSIDERED);
        totalCompletedResults += Counts(to, eDecisionState.COMPLETED) - Counts(from, eDecisionState.COMPLETED);
    }

    private static int Counts(eDecisionState state, eDecisionState counted) => state == counted ? 1 : 0;
}
