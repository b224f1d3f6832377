/*
 * Marks a player to be set up after a dead ball, recording no values beyond the base's.
 */
namespace ME;

public sealed class SetupPostDeadballSetpieceMEEvent : MEEvent
{
    public SetupPostDeadballSetpieceMEEvent(float startTime, Player toSetup)
        : base(startTime, MEEventType.SetupSetPiece, toSetup, null) =>
        Record();

    public SetupPostDeadballSetpieceMEEvent(ParsedMatchEventData data) : base(data) { }
}
