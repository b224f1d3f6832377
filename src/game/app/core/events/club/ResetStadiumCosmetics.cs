/*
 * Asks for the stadium cosmetics to be reset, naming none.
 */
namespace Zavo;

public sealed class ResetStadiumCosmetics : EventBase;
