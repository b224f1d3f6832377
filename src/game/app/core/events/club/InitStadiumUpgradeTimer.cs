/*
 * Asks for the stadium upgrade timer's start, without giving a duration.
 */
namespace Zavo;

public sealed class InitStadiumUpgradeTimer : EventBase;
