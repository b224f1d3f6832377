/*
 * Lists the states of the bonus bucket that fills with overflow XP.
 */
namespace Zavo;

public enum BucketOverflowState { NotPremium, PremiumNot50, PremiumProgressing, ReadyToClaim }
