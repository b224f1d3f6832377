/*
 * Says which enum a result's int type belongs to; cDecisionResult.Name switches on it.
 */
namespace ME;

public enum eDecisionSet { UNDEFINED = -1, ON_BALL, ATTACKING, DEFENDING }
