/*
 * Gives the state of a result; Reset restores IGNORED, and only COMPLETED results can be picked as
 * best.
 */
namespace ME;

public enum eDecisionState { IGNORED, CONSIDERED, COMPLETED, REJECTED }
