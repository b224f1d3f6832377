/*
 * Checks how a player's decisions are ranked and how a chosen one is held for a time. Results sit
 * in a list indexed by the decision's number, pass from considered to completed, and may be
 * rejected afterwards. A lock then keeps a decision from its start for its duration, and lookups
 * by time return the lock in force or null.
 */
namespace Engine.Tests.Persons;

public class DecisionTests
{
    [Fact]
    public void The_best_completed_decision_wins()
    {
        var set = new cPlayerOnBallDecisions();
        // With nothing completed the shared empty result comes back, so callers need no null
        // check.
        Assert.Same(cDecisionConstants.EMPTY_RESULT, set.GetHighestScoringResult());
        foreach ((eOnBallDecisions type, float score) in new[]
        {
            (eOnBallDecisions.CROSS, 20f), (eOnBallDecisions.SHOOT, 30f), (eOnBallDecisions.TACKLE, 90f)
        })
        {
            set.results[(int)type].scoreData.score = score;
            set.results[(int)type].SetAsConsidered();
            set.results[(int)type].SetAsCompleted();
        }
        // The tackle has the best score, but a rejection takes it out even after completion, so
        // the shot with 30 beats the cross with 20.
        set.results[(int)eOnBallDecisions.TACKLE].Reject("Nobody near");
        Assert.Equal("Shoot", set.GetHighestScoringResult().Name);
        // Completing a decision takes it off the considered count, and rejecting it takes it off
        // the completed one, which leaves 2 of 3.
        Assert.Equal((0, 2), (set.totalConsideredResults, set.totalCompletedResults));
    }

    [Fact]
    public void A_lock_holds_its_decision_and_keeps_others_out()
    {
        var locks = new cPlayerDecisionPersistentData();
        cDecisionResult run = new cPlayerAttackingDecisions().results[(int)eAttackingDecisions.RUN_INTO_BOX];
        run.duration = 3f;
        locks.AddLock(10f, run);
        // The first lock runs from 10 to 13, so one starting at 12 is refused.
        locks.AddLock(12f, new cDecisionResult());
        Assert.Single(locks.decisionLocks);
        Assert.Same(run.positionData, locks.GetDecisionAtTime(12.9f)!.Positions);
        // The end of a lock is exclusive: 12.9 is held and 13 is free.
        Assert.Null(locks.GetDecisionAtTime(13f));
        // An attacking run stays locked about two seconds longer than the decision itself.
        Assert.True(locks.IsAttackingRunLocked(14.9f));
        Assert.False(locks.IsAttackingRunLocked(15.1f));
        locks.ChopEndLocks(10f);
        Assert.Empty(locks.decisionLocks);
    }

    [Fact]
    public void Both_ways_to_search_the_locks_find_the_same()
    {
        var locks = new cPlayerDecisionPersistentData();
        // The locks cover 1 to 3, the single moment 4, 5 to 6 and 6 to 6.5, so they include gaps,
        // a lock without length and two that touch.
        foreach (var (start, duration) in new[] { (1f, 2f), (4f, 0f), (5f, 1f), (6f, 0.5f) })
            locks.AddLock(start, new cDecisionResult { duration = duration });
        Assert.Equal(4, locks.decisionLocks.Count);
        // Steps of 0.25 are exact in a float, so the loop hits 4 and 6 precisely.
        for (float time = 0; time < 8; time += 0.25f)
            Assert.Same(locks.GetDecisionAtTimeOld(time), locks.GetDecisionAtTime(time));
        Assert.Equal(4f, locks.GetDecisionAtTime(4f)!.StartTime);
        Assert.Null(locks.GetDecisionAtTime(4.25f));
    }
}
