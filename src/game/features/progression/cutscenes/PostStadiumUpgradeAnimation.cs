/*
 * Tells listeners that the stadium upgrade scene has ended; StadiumUpgradeAnimation emits it.
 */
namespace Zavo;

public sealed class PostStadiumUpgradeAnimation : EventBase;
