using static Zavo.TacticsConstants;
using static Zavo.TacticsConstants.TacticsUsage;

namespace Zavo;

/// <summary>
/// The user's changes to his line-up during a match: pending until he confirms them, and three substitutions at most.
/// </summary>
public sealed partial class MatchTacticsController
{
    private const int MostSubs = 3, LongestBench = 8;

    private static MatchTacticsController? Instance;

    /// <summary>Card ids: who is about to go off, who may still come on, who has gone off.</summary>
    public readonly List<int> pendingSubs = [], subPlayers = [], subbedOff = [];
    public readonly List<TacticsMatchPlayer> TacticsPlayers = [];
    public int subsUsed, pendingSubCount;

    public int SubsRemaining => MostSubs - subsUsed - pendingSubCount;

    private static MatchdayTactics User => MatchdayData.instance.GetUserTactics();

    public static MatchTacticsController GetInstance() => Instance ??= new MatchTacticsController();

    public static TacticSwapType GetSwapType(TacticsUsage player1Area, TacticsUsage player2Area) =>
        (player1Area, player2Area) switch
        {
            (LINEUP, SUB) => TacticSwapType.LineupSub,
            (SUB, LINEUP) => TacticSwapType.SubLineup,
            (SUB, SUB) => TacticSwapType.Sub,
            (SQUAD, LINEUP) => TacticSwapType.SquadLineup,
            (LINEUP, SQUAD) => TacticSwapType.LineupSquad,
            (SQUAD, SUB) => TacticSwapType.SquadSub,
            (SUB, SQUAD) => TacticSwapType.SubSquad,
            _ => TacticSwapType.Lineup,
        };

    public void InitMatchTactics(cTactics gameTactics, cTactics matchTactics, cPlayerStats[] playerStats)
    {
        (User.MatchTactics, User.MatchPlayerStats) = (matchTactics, playerStats);
        User.MatchPlayerIdTactics = CopyOf(gameTactics);
        User.ModifiedMatchPlayerIdTactics = new cTactics(true) { lineUp = [.. gameTactics.lineUp] };
        matchTactics.inst.copy(gameTactics.inst);
        User.ModifiedMatchTactics = CopyOf(matchTactics);
        subPlayers.Clear();
        subPlayers.AddRange(gameTactics.lineUp.Skip(OnThePitch).Take(LongestBench));
        ResetSubValues();
        subbedOff.Clear();
        TacticsPlayers.Clear();
    }

    public bool SubsLeft() => SubsRemaining > 0;

    public void ResetSubValues()
    {
        (subsUsed, pendingSubCount) = (0, 0);
        pendingSubs.Clear();
    }

    /// <param name="player1">The card that was dragged.</param>
    public bool SwapPlayer(TacticsMatchPlayer player1, TacticsMatchPlayer player2)
    {
        TacticSwapType type = GetSwapType(player1.TacticsArea, player2.TacticsArea);
        bool isAllowed = type switch
        {
            TacticSwapType.Lineup or TacticSwapType.Sub => true,
            TacticSwapType.LineupSub => BookSubstitution(off: player1.PlayerID, on: player2.PlayerID),
            TacticSwapType.SubLineup => BookSubstitution(off: player2.PlayerID, on: player1.PlayerID),
            _ => false,
        };
        if (!isAllowed)
        {
            TacticsMatchScreen.Say(Translation.GetText("swaperr-used-subs"));
            return false;
        }
        if (type == TacticSwapType.Lineup)
            SwapInstructionRoleIndex(player1, player2);

        int[] slots = User.ModifiedMatchTactics.lineUp, ids = User.ModifiedMatchPlayerIdTactics.lineUp;
        for (int i = 0; i < slots.Length; i++)
            slots[i] = slots[i] == player1.LineupIndex ? player2.LineupIndex
                : slots[i] == player2.LineupIndex ? player1.LineupIndex : slots[i];
        (ids[player1.LineupIndex], ids[player2.LineupIndex]) = (player2.PlayerID, player1.PlayerID);
        (player1.LineupIndex, player2.LineupIndex) = (player2.LineupIndex, player1.LineupIndex);
        if (type is TacticSwapType.LineupSub or TacticSwapType.SubLineup)
            SwapInstructionRoles(player1, player2);
        SwapTacticsArea(player1, player2);
        player1.UpdatePlayer();
        player2.UpdatePlayer();
        return true;
    }

    /// <summary>The same men, each in the place that suits him best; but who was sent off can't be moved.</summary>
    public static void ChangeFormation(int from, int to)
    {
        int[] slots = User.ModifiedMatchTactics.lineUp, ids = User.ModifiedMatchPlayerIdTactics.lineUp, before = [.. ids];
        if (User.sentOffCache.Count > 0 || ids.Take(OnThePitch).Distinct().Count() < OnThePitch)
            return;
        Places.ChangeFormation(ids, from, to);
        for (int i = 0; i < slots.Length; i++)
        {
            if (slots[i] >= 0 && slots[i] < OnThePitch)
                slots[i] = Array.IndexOf(ids, before[slots[i]]);
        }
    }

    public static void SwapTacticsArea(TacticsMatchPlayer player1, TacticsMatchPlayer player2) =>
        (player1.TacticsArea, player2.TacticsArea) = (player2.TacticsArea, player1.TacticsArea);

    public void ConfirmedTactics()
    {
        subsUsed += pendingSubs.Count;
        subbedOff.AddRange(pendingSubs);
        foreach (int id in pendingSubs)
            CardOf(id)?.SubbedOff = true;
        DropPending();
        int[] ids = User.MatchPlayerIdTactics.lineUp = [.. User.ModifiedMatchPlayerIdTactics.lineUp];
        subPlayers.RemoveAll(ids.Take(OnThePitch).Contains);
        SetTacticsAreas();
    }

    public void CancelTactics()
    {
        User.ModifiedMatchTactics = CopyOf(User.MatchTactics);
        User.ModifiedMatchPlayerIdTactics.lineUp = [.. User.MatchPlayerIdTactics.lineUp];
        DropPending();
    }

    public void SetTacticsAreas() =>
        TacticsPlayers.ForEach(static card => card.TacticsArea = card.LineupIndex < OnThePitch ? LINEUP : SUB);

    public void SetPlayerYellowCards(int playerID)
    {
        CardOf(playerID)?.YellowCardCount += 1;
        User.RecordYellowCard(playerID);
    }

    public void SetPlayerToSentOff(int playerID)
    {
        User.RecordSendingOff(playerID);
        CardOf(playerID)?.SentOff = true;
    }

    internal static cTactics CopyOf(cTactics tactics)
    {
        var copy = new cTactics(true) { lineUp = [.. tactics.lineUp] };
        copy.inst.copy(tactics.inst);
        return copy;
    }

    private TacticsMatchPlayer? CardOf(int playerID) => TacticsPlayers.Find(card => card.PlayerID == playerID);

    private bool BookSubstitution(int off, int on)
    {
        int returns = pendingSubs.IndexOf(on);
        if (returns >= 0 && subPlayers.Contains(off))
        {
            pendingSubs.RemoveAt(returns);
            pendingSubCount--;
        }
        else if (returns >= 0)
            pendingSubs[returns] = off;
        else if (!subPlayers.Contains(off) || !subPlayers.Contains(on))
        {
            if (!SubsLeft())
                return false;
            pendingSubs.Add(off);
            pendingSubCount++;
        }
        return true;
    }

    private void DropPending()
    {
        pendingSubs.Clear();
        (pendingSubCount, User.TacticsPending) = (0, false);
    }
}
