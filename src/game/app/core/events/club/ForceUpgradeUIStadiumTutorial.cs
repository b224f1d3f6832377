/*
 * Bare signal for the stadium tutorial's upgrade UI, carrying no details.
 */
namespace Zavo;

public sealed class ForceUpgradeUIStadiumTutorial : EventBase;
