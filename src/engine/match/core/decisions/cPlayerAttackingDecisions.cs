/*
 * Sets up the attacking decisions, with results at indexes 0 to 9.
 */
namespace ME;

public class cPlayerAttackingDecisions() : cPlayerDecisions(eDecisionSet.ATTACKING, TOTAL_ATTACKING_DECISIONS);
