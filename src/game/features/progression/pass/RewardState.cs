/*
 * Lists the states of a season pass reward; the page leads keys to Available ones.
 */
namespace Zavo;

public enum RewardState { Locked, Available, Claimed }
