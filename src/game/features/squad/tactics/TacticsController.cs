using static Zavo.TacticsConstants;

namespace Zavo;

/// <summary>
/// The one editor of the user's tactics outside a match. It works in the account's own record, and keeps a copy of what was
/// saved last only to tell whether a save is due.
/// </summary>
public sealed partial class TacticsController
{
    /// <summary>Several changes in a row are sent as one.</summary>
    private const float SecondsBeforeSaving = 0.8f;

    /// <summary>The server was sent something else since the copy was made, so equal tactics prove nothing.</summary>
    private bool isCopyOutdated;

    public static TacticsController? Instance { get; internal set; }

    public cTactics TacticsObject { get; private set; } = new(cleanCopy: true);

    public cTactics TempTactics { get; } = new(cleanCopy: true);

    private static cTactics Current => ZavoController.Zavoaccount.Tactics;

    public static TacticsController GetInstance() => Instance ??= new TacticsController();

    public static int SwitchPosXFormationData(int column) => column is >= 0 and <= 6 ? column - 3 : 0;

    public void InitTactics()
    {
        TacticsObject = Current;
        SetupInstructionRoles();
    }

    public void MakeTempTactics()
    {
        if (Current.lineUp.Length > TempTactics.lineUp.Length)
            Current.lineUp = Current.lineUp[..TempTactics.lineUp.Length];
        Current.lineUp.CopyTo(TempTactics.lineUp, 0);
        TempTactics.inst.copy(Current.inst);
    }

    /// <summary>The server has confirmed the tactics as they are.</summary>
    public void SaveTactics()
    {
        TacticsObject = Current;
        MakeTempTactics();
        isCopyOutdated = false;
    }

    public bool TacticsChanged() =>
        isCopyOutdated || !TempTactics.inst.equal(Current.inst) || !TempTactics.lineUp.SequenceEqual(Current.lineUp);

    public byte GetFormationID() => Current.inst.formationid;

    public void SetFormationID(int id) => Current.inst.formationid = (byte)id;

    public List<FormationData.PlayerRoles> GetPlayerRoles(int lineupIndex)
    {
        int[] cell = FormationData.zavo_formations[GetFormationID()][lineupIndex].pos;
        return [.. FormationData.AvailableRoles[FormationData.GetTacticalPosFromPosition(cell)]];
    }

    public List<FormationData.PlayerRoles> GetUpdatedPlayerRoles(int lineupIndex) => GetPlayerRoles(lineupIndex);

    public int GetPlayerRoleIndex(int lineupIndex) => Current.inst.playerRoles[lineupIndex];

    public void SetPlayerRole(int lineupIndex, int roleIndex) => Current.inst.playerRoles[lineupIndex].ModifyValue(roleIndex);

    public float GetTotalTeamCohesion() =>
        MathF.Round(Current.inst.ChemistryScores.Sum(static score => (float)(score * 10)) / OnThePitch);

    public TacticSwapType GetSwapType(TacticsUsage area1, TacticsUsage area2) => (area1, area2) switch
    {
        (TacticsUsage.LINEUP, TacticsUsage.SUB) => TacticSwapType.LineupSub,
        (TacticsUsage.SUB, TacticsUsage.LINEUP) => TacticSwapType.SubLineup,
        (TacticsUsage.SUB, TacticsUsage.SUB) => TacticSwapType.Sub,
        _ => TacticSwapType.Lineup,
    };

    /// <summary>Whether the two may swap is the cards' affair.</summary>
    public void SwapPlayer(TacticsPlayer card1, TacticsPlayer card2)
    {
        TacticSwapType type = GetSwapType(card1.TacticsArea, card2.TacticsArea);
        (int index1, int index2) = (card2.LineupIndex, card1.LineupIndex);
        AddPlayerToLineup(card1.PlayerID, index1);
        AddPlayerToLineup(card2.PlayerID, index2);
        card1.SetLineupIndex(index1);
        card2.SetLineupIndex(index2);
        if (type is TacticSwapType.LineupSub or TacticSwapType.SubLineup)
        {
            SwapPlayerInstRoles(card1.PlayerID, card2.PlayerID, index1, index2);
            SwapTacticsArea(card1, card2);
        }
        else if (type == TacticSwapType.Lineup)
        {
            SwapInstrRoleIndexs(card1.PlayerID, card2.PlayerID, index1, index2);
        }
        ZavoController.Instance.Events.Emit(new TacticLineupChanged());
    }

    public void SwapTacticsArea(TacticsPlayer card1, TacticsPlayer card2) =>
        (card1.TacticsArea, card2.TacticsArea) = (card2.TacticsArea, card1.TacticsArea);

    public void AddPlayerToLineup(int playerID, int lineupIndex) => Current.lineUp[lineupIndex] = playerID;

    /// <summary>For a card that leaves the club.</summary>
    public void RemovePlayerFromTactics(Player card)
    {
        int slot = Array.IndexOf(Current.lineUp, card.PlayerID);
        if (slot < 0)
            return;
        AddPlayerToLineup(EmptySlot, slot);
        if (Current.inst.captainid == card.PlayerID)
            AutoPick.PickBestCaptainRole();
        UIController.Instance.ReloadScreen(UIController.CurrentScreen);
        Send(new SaveUserProfile());
    }

    /// <summary>After a change by hand, which would be lost if the game ended before the next match.</summary>
    internal void KeepChange()
    {
        BringRolesInStep();
        Tween.Delay(ZavoController.Instance, SecondsBeforeSaving, SendChange, purpose: nameof(KeepChange));
    }

    /// <summary>For a save whose answer nobody waits for.</summary>
    internal void Send(SaveUserProfile save)
    {
        isCopyOutdated = true;
        ZavoController.Instance.ServerCallController.RequestServerCall(save);
    }

    private void SendChange()
    {
        if (TacticsChanged())
            Send(new SaveUserProfile { showLoadingSpinner = false });
    }
}
