/*
 * Chooses what a player without the ball does next, and answers which actions his side's
 * restrictions rule out. SelectOffBallDecision has the score routines fill the slots of
 * playerDecisions, takes the best after noise, and records its type, time and lock. The lock is
 * read again by SelectAttackingPlan, which then scores nothing but the formation run. Most
 * routines rely on playerDecisions having been set before they are called.
 */
using static ME.FormationData;

namespace ME;

/// <summary>What a player does while somebody else has the ball.</summary>
public partial class cPlayer
{
    /// <summary>
    /// Points to one of the decision sets below, not to a copy, so writing through it changes that
    /// set.
    /// </summary>
    public cPlayerDecisions? playerDecisions;
    public cPlayerOnBallDecisions onBallPlayerDecisions = new();
    public cPlayerAttackingDecisions attackingPlayerDecisions = new();
    public cPlayerDefendingDecisions defendingPlayerDecisions = new();
    public cPlayerDecisionPersistentData decisionPersistentData = new();
    public bool makeNewDecision = true;
    public eDecisionSet prevDecisionSet = eDecisionSet.UNDEFINED;
    [NotCarried] public cDecisionResult? bestDecisionResult;
    /// <summary>The result that the score routine now running fills.</summary>
    [NotCarried] public cDecisionResult? currentDecisionResult;

    /// <summary>Scores what he could do, takes the best with some noise, and locks it for its duration.</summary>
    public void SelectOffBallDecision(float interval)
    {
        if (isPOB())
            return;
        bool attacking = team.IsAttacking();
        // Only an empty reference is filled. A set that is already chosen stays, even if the side
        // has since won or lost the ball.
        playerDecisions ??= attacking ? attackingPlayerDecisions : defendingPlayerDecisions;
        if (attacking)
            SelectAttackingPlan(interval);
        else
            GetFollowFormationScore(false);

        // The noise shrinks with concentration: 0.8 gives 50 - 40 = 10, and 1 gives none.
        cDecisionResult pick = playerDecisions.GetHighestScoringResult(50 - 50 * attributes.concentration.value);
        bestDecisionResult = pick;
        // This relies on the order of the enum: every attacking type after FOLLOW_FORMATION counts
        // as a run.
        if (playerDecisions.decisionSet == eDecisionSet.ATTACKING && pick.type > (int)eAttackingDecisions.FOLLOW_FORMATION)
            currentFormationData.formationAction = formationActions.MAKE_RUN;
        playerDecisions.bestDecisionIndex = pick.type;
        playerDecisions.decisionTime = match.time;
        playerDecisions.decisionMade = true;
        decisionPersistentData.AddLock(match.time, pick);
        makeNewDecision = false;
    }

    /// <summary>All routines share the match's generator, so their order is part of the decision.</summary>
    public void SelectAttackingPlan(float interval)
    {
        // Scored before the exit below, so there is a candidate even when no run may be
        // considered.
        GetFollowFormationScore(true);
        // The lock is tested at the moment the decision is for, not at the present match time.
        if (match.engineStateVal != engineStates.PLAYER_IN_CONTROL
            || decisionPersistentData.IsAttackingRunLocked(match.time + interval))
            return;
        GetPeelAwayScore(interval);
        GetBetweenLinesScore(interval);
        GetShowForPassScore(interval);
        GetLookForSpaceScore(interval);
        GetSupportScore(interval);
        GetOverlappingRunScore(interval);
        GetMidfieldRunScore(interval);
        GetRunIntoBoxScore(interval);
        GetReceiveBallScore();
    }

    public void SelectDefendingPlan(float interval) => GetFollowFormationScore(false);

    public void GetFollowFormationScore(bool attacking)
    {
        // The index comes from the attacking enum but is used for the defending set too, so the
        // formation slot must have the same place in both.
        cDecisionResult result = playerDecisions!.results[(int)eAttackingDecisions.FOLLOW_FORMATION];
        currentDecisionResult = result;
        result.SetAsConsidered();
        result.scoreData.score = cDecisionConstants.SCORE_MAX_FORMATION_RUN;
        // Between 2 and 3, so that players who decide together do not all decide again together.
        // The draw is made on every call.
        result.duration = 2 + soccerEngine.rand.Float();
        result.cooldown = 0;
        result.decisionData = null;
        result.SetAsCompleted();
    }

    public bool CurrentlyIsTacticalPos(FormationData.TacticalPos position) => currentTacticalPos == position;

    /// <summary>
    /// An empty list gives false; a null one throws.
    /// </summary>
    public bool CurrentlyIsOneOfTheseTacticalPos(TacticalPos[] positions) => Array.IndexOf(positions, currentTacticalPos) >= 0;

    public bool IsUnableToPerformAction(eDecisionSet decisionSet, int decisionType) =>
        decisionSet == eDecisionSet.ON_BALL && IsUnableToPerformOnBallAction((eOnBallDecisions)decisionType);

    private bool IsUnableToPerformOnBallAction(eOnBallDecisions decision)
    {
        // Tested first, so that when both restrictions hold a standoff is still allowed; the
        // attacking one alone permits only the forward dribble.
        if (team.PlayersCanOnlyDribble)
            return decision is not (eOnBallDecisions.DRIBBLE_FORWARDS or eOnBallDecisions.STANDOFF);
        return team.ForcePlayerToAttack && decision != eOnBallDecisions.DRIBBLE_FORWARDS;
    }

    /// <summary>A decision is saved only with the state in which it was made.</summary>
    private cPlayerDecisions? DecisionsOfThisState()
    {
        // The times are compared exactly: a decision made at any other moment yields null.
        if (playerDecisions == null || playerDecisions.decisionTime != match.time)
            return null;
        // An index of -1 means that nothing has been picked yet; the best is then looked up now,
        // provided that some result was completed.
        if (playerDecisions.bestDecisionIndex == -1 && playerDecisions.totalCompletedResults > 0)
            playerDecisions.bestDecisionIndex = playerDecisions.GetHighestScoringDecision();
        return playerDecisions;
    }
}
