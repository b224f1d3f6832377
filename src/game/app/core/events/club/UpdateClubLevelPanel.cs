/*
 * Asks the club level panel to refresh; the level isn't included.
 */
namespace Zavo;

public sealed class UpdateClubLevelPanel : EventBase;
