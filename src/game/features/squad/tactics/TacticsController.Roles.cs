using static Zavo.TacticsConstants;
using static Zavo.TacticsConstants.TacticsInstructionRole;

namespace Zavo;

// Captain and takers. Each role is stored twice: the pages go by the card's id, the match by its slot.
public sealed partial class TacticsController
{
    /// <summary>Who has every role in new tactics; also the answer for what is no role.</summary>
    private const byte UsualSlot = 7;

    private static readonly TacticsInstructionRole[] roles = [CAPTAIN, PEN_TAKER, FK_LEFT, FK_RIGHT, CORNER_LEFT, CORNER_RIGHT];

    public Dictionary<TacticsInstructionRole, int> roleIDs { get; } = [];

    public void SetupInstructionRoles()
    {
        foreach (TacticsInstructionRole role in roles)
            roleIDs[role] = GetPlayerInstructionID(role);
    }

    public void AssignInstructionRole(TacticsInstructionRole role, int lineupIndex)
    {
        SetPlayerInstructionID(role, Current.lineUp[lineupIndex]);
        SetPlayerInstructionIndex(role, (byte)lineupIndex);
    }

    public int GetPlayerInstructionID(TacticsInstructionRole role) => roles.Contains(role) ? IDOf(role) : UsualSlot;

    public void SetPlayerInstructionID(TacticsInstructionRole role, int playerID)
    {
        if (roles.Contains(role))
            roleIDs[role] = IDOf(role) = playerID;
    }

    public byte GetPlayerInstructionIndex(TacticsInstructionRole role) => roles.Contains(role) ? SlotOf(role).value : UsualSlot;

    public void SetPlayerInstructionIndex(TacticsInstructionRole role, byte index)
    {
        if (roles.Contains(role))
            SlotOf(role).ModifyValue(index);
    }

    /// <summary>Each takes over the other's roles. An empty slot takes none: they wait for whoever fills it.</summary>
    public void SwapPlayerInstRoles(int playerID1, int playerID2, int index1, int index2)
    {
        if (playerID1 == EmptySlot || playerID2 == EmptySlot)
            return;
        foreach (TacticsInstructionRole role in roles.Where(role => IDOf(role) == playerID1 || IDOf(role) == playerID2))
        {
            (int heir, int slot) = IDOf(role) == playerID1 ? (playerID2, index2) : (playerID1, index1);
            SetPlayerInstructionID(role, heir);
            SetPlayerInstructionIndex(role, (byte)slot);
        }
    }

    /// <summary>Each takes his roles along to his new slot.</summary>
    public void SwapInstrRoleIndexs(int playerID1, int playerID2, int index1, int index2)
    {
        foreach (TacticsInstructionRole role in roles.Where(role => IDOf(role) == playerID1 || IDOf(role) == playerID2))
            SetPlayerInstructionIndex(role, (byte)(IDOf(role) == playerID1 ? index1 : index2));
    }

    /// <summary>A role whose holder has left the pitch goes to the one who stands in his place.</summary>
    internal void BringRolesInStep()
    {
        foreach (TacticsInstructionRole role in roles)
        {
            int slot = IDOf(role) == EmptySlot ? -1 : Array.IndexOf(Current.lineUp, IDOf(role), 0, OnThePitch);
            if (slot < 0)
                slot = SlotOf(role) < OnThePitch ? SlotOf(role) : UsualSlot;
            if (Current.lineUp[slot] != EmptySlot)
                AssignInstructionRole(role, slot);
        }
    }

    private static ref int IDOf(TacticsInstructionRole role)
    {
        cTactics.Instructions inst = Current.inst;
        switch (role)
        {
            case CAPTAIN: return ref inst.captainid;
            case PEN_TAKER: return ref inst.penaltytakerid;
            case FK_LEFT: return ref inst.deadballtakerleftid;
            case FK_RIGHT: return ref inst.deadballtakerrightid;
            case CORNER_LEFT: return ref inst.cornertakerleftid;
            default: return ref inst.cornertakerrightid;
        }
    }

    private static ref cTactics.TacticsOption SlotOf(TacticsInstructionRole role)
    {
        cTactics.Instructions inst = Current.inst;
        switch (role)
        {
            case CAPTAIN: return ref inst.captain;
            case PEN_TAKER: return ref inst.penaltytaker;
            case FK_LEFT: return ref inst.deadballtakerleft;
            case FK_RIGHT: return ref inst.deadballtakerright;
            case CORNER_LEFT: return ref inst.cornertakerleft;
            default: return ref inst.cornertakerright;
        }
    }
}
