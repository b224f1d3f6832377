/*
 * Tells two views apart; General, being 0, is the default.
 */
namespace Zavo;

public enum ChallengeViewMode { General, Challenge }
