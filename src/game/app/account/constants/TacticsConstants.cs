namespace Zavo;

public static class TacticsConstants
{
    public const int EmptySlot = -1, OnThePitch = 11;

    public enum TacticsCardView { Info, Roles, Consumables }

    public enum TacticsUsage { LINEUP, SUB, SQUAD, ROLES }

    public enum TacticsInstructionRole { NONE, CAPTAIN, PEN_TAKER, FK_LEFT, FK_RIGHT, CORNER_LEFT, CORNER_RIGHT }

    public enum TacticSwapType { Lineup, LineupSub, SubLineup, LineupSquad, SquadLineup, SubSquad, SquadSub, Sub, Squad }
}
