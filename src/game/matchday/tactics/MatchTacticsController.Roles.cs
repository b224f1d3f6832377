using static Zavo.TacticsConstants;
using PlayerRoles = ME.FormationData.PlayerRoles;

namespace Zavo;

// Captain, takers and the roles of the places. They are written into the user's saved tactics.
public sealed partial class MatchTacticsController
{
    /// <summary>Card ids. A match names none, for a substitution would take the armband off the saved captain for good.</summary>
    public readonly SortedDictionary<TacticsInstructionRole, int> RoleHolders = [];

    private static cTactics.Instructions Saved => ZavoController.Zavoaccount.Tactics.inst;

    public static List<PlayerRoles> GetPlayerRoles(int lineupIndex) =>
    [
        .. FormationData.AvailableRoles[
            FormationData.GetTacticalPosFromPosition(FormationData.GetFormation(Saved.formationid).positions[lineupIndex].pos)],
    ];

    public static List<PlayerRoles> GetUpdatedPlayerRoles(int lineupIndex) => GetPlayerRoles(lineupIndex);

    public static int GetPlayerRoleIndex(int lineupIndex) => Saved.playerRoles[lineupIndex];

    public static void SetPlayerRole(int lineupIndex, int roleIndex) => Saved.playerRoles[lineupIndex].ModifyValue(roleIndex);

    public static void SetPlayerInstructionID(TacticsInstructionRole role, int playerID) =>
        TacticsController.GetInstance().SetPlayerInstructionID(role, playerID);

    public static void SetPlayerInstructionIndex(TacticsInstructionRole role, int playerIx) =>
        TacticsController.GetInstance().SetPlayerInstructionIndex(role, (byte)playerIx);

    public List<TacticsInstructionRole> GetInstructionRoles(int playerID) =>
        [.. RoleHolders.Where(holder => holder.Value == playerID).Select(static holder => holder.Key)];

    /// <summary>Before two starters change places.</summary>
    public static void SwapInstructionRoleIndex(TacticsMatchPlayer player1, TacticsMatchPlayer player2)
    {
        if (player1.InstructionRoles.Count > 0 && player2.InstructionRoles.Count > 0)
            HandOverRoles(player1, player2);
    }

    /// <summary>After a substitute has taken a starter's place.</summary>
    public static void SwapInstructionRoles(TacticsMatchPlayer player1, TacticsMatchPlayer player2)
    {
        HandOverRoles(player1, player2);
        (player1.InstructionRoles, player2.InstructionRoles) = (player2.InstructionRoles, player1.InstructionRoles);
    }

    private static void HandOverRoles(TacticsMatchPlayer one, TacticsMatchPlayer other)
    {
        foreach (TacticsInstructionRole role in one.InstructionRoles.Concat(other.InstructionRoles))
        {
            TacticsMatchPlayer heir = one.InstructionRoles.Contains(role) ? other : one;
            SetPlayerInstructionID(role, heir.PlayerID);
            SetPlayerInstructionIndex(role, heir.LineupIndex);
        }
    }
}
