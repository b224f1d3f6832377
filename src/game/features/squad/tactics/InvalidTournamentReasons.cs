/*
 * Carries tournament reasons and invalid slots together, both lists empty at first.
 */
namespace Zavo;

public sealed class InvalidTournamentReasons
{
    public List<TacticsValidation.InvalidTournamentReason> invalidations = [];
    public List<InvalidLineupSlot> InvalidLineupSlots = [];
}
