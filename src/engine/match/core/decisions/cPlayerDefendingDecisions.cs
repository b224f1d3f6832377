/*
 * Sets up the defending decisions, with results at indexes 0 to 14.
 */
namespace ME;

public class cPlayerDefendingDecisions() : cPlayerDecisions(eDecisionSet.DEFENDING, TOTAL_DEFENSIVE_DECISIONS);
