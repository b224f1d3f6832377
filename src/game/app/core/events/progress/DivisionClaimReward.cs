/*
 * Signals the claim of a division reward without saying which.
 */
namespace Zavo;

public sealed class DivisionClaimReward : EventBase;
