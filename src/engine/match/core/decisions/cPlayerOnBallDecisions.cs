/*
 * Sets up the on-ball decisions, with results at indexes 0 to 14.
 */
namespace ME;

public class cPlayerOnBallDecisions() : cPlayerDecisions(eDecisionSet.ON_BALL, TOTAL_ON_BALL_DECISIONS);
