/*
 * Gives a cDecisionLine the direction of its comparison with the axis value.
 */
namespace ME;

public enum cDecisionOperator { GREATER_THAN, LESS_THAN }
