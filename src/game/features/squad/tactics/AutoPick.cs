using static Zavo.TacticsConstants;
using static Zavo.TacticsConstants.TacticsInstructionRole;

namespace Zavo;

/// <summary>Fills a line-up with the best who fit. Of two equal cards, the one that came to the club first is taken.</summary>
public static partial class AutoPick
{
    private const int Keeper = (int)PlayerPosition.GK;
    private const int EnoughKeepers = 2;

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    private static int[] LineUp => Account.Tactics.lineUp;

    /// <summary>The bench asks for nothing.</summary>
    public static int[] GetPositionsRequired(FormationHelper formation)
    {
        // Slots past the formation's keep 0, which Plays can't match, so an exact search finds
        // nobody for the bench.
        int[] required = new int[cTactics.lineupLength];
        formation.formationPositions.CopyTo(required, 0);
        required[0] = Keeper;
        return required;
    }

    public static void AutoPickTeam()
    {
        FillLineUp();
        Announce();
    }

    public static void AutoPickTeamFirstTimeUser()
    {
        FillLineUp();
        // Must precede Announce, which raises the event and sends the save.
        MoveAttackerToFinalSubPosition();
        Announce();
    }

    public static void PickBestPlayerInstructions()
    {
        GiveToBest(static skills => skills.Leadership, CAPTAIN);
        GiveToBest(static skills => skills.Penalties, PEN_TAKER);
        GiveToBest(static skills => skills.Freekicks, FK_LEFT, FK_RIGHT);
        GiveToBest(static skills => skills.Corners, CORNER_LEFT, CORNER_RIGHT);
    }

    public static void PickBestCaptainRole()
    {
        if (Account.GetTacticsPlayersOnPitch().Count == 0)
        {
            UIController.Instance.ShowToast(Translation.GetText("zavo-no-players-lineup"));
            return;
        }
        GiveToBest(static skills => skills.Leadership, CAPTAIN);
        ZavoController.Instance.Events.Emit(new TacticsChange(isPlayerSwap: false));
    }

    /// <summary>The first empty slot, or -1.</summary>
    public static int GetAllEmptyPositionsIndex() => Array.IndexOf(LineUp, EmptySlot);

    public static void MoveAttackerToFinalSubPosition()
    {
        // With forwards A in slot 12 and B in slot 14 of 18, A goes to 17; then B takes 17 and A
        // lands in 14. The last forward found ends up in the final slot.
        for (int slot = OnThePitch; slot < LineUp.Length; slot++)
        {
            if (Account.GetPlayerData(LineUp[slot]) is { } record && FormationData.FallbackForward.Any(record.Plays))
                SwapPlayers(LineUp.Length - 1, slot);
        }
    }

    /// <summary>
    /// Writes to the live line-up and raises no event; that is left to the caller.
    /// </summary>
    public static void SwapPlayers(int indexToSwapWith, int indexToSwap) =>
        (LineUp[indexToSwapWith], LineUp[indexToSwap]) = (LineUp[indexToSwap], LineUp[indexToSwapWith]);

    /// <summary>
    /// Positions are bits, and one in common is enough: 4 against 6 is true, 4 against 3 is false,
    /// and 0 matches nobody.
    /// </summary>
    internal static bool Plays(this PlayerData record, int positions) => (record.Position & positions) != 0;

    private static void FillLineUp()
    {
        int[] required = GetPositionsRequired(FormationHelperFactory.GetFormationHelper(Account.Tactics.inst.formationid));
        Array.Fill(LineUp, EmptySlot);
        List<Player> candidates = [.. Account.Players.Values.OrderByDescending(RatingOf)];
        for (int slot = OnThePitch - 1; slot >= 0; slot--)
            FillWithSpecialist(slot, required[slot], candidates);
        for (int slot = 0; slot < required.Length; slot++)
        {
            if (LineUp[slot] == EmptySlot)
                FillWithStandIn(slot, FallbacksFor(slot, required), candidates);
        }
        FillWithAnybody();
    }

    private static void FillWithSpecialist(int slot, int position, List<Player> candidates)
    {
        while (candidates.Find(card => card.PlayerData.Plays(position)) is { } best)
        {
            candidates.Remove(best);
            // A card whose other version is already picked doesn't take this slot. If it is rated
            // higher, say 84 against 80, it replaces the twin where he stands, and the search for
            // this slot goes on. Each round removes a card, so the loop ends.
            if (PickedVersionOf(best) is not { } twin)
            {
                LineUp[slot] = best.PlayerID;
                return;
            }
            if (RatingOf(best) > RatingOf(twin))
                LineUp[Array.IndexOf(LineUp, twin.PlayerID)] = best.PlayerID;
        }
    }

    private static void FillWithStandIn(int slot, int[] positions, List<Player> candidates)
    {
        // Positions are tried in their order, so a weaker man from the first goes before a
        // stronger one from the second. If the list runs out, the slot stays empty for
        // FillWithAnybody.
        while (positions.Select(FirstWhoPlays).FirstOrDefault(static card => card != null) is { } best)
        {
            candidates.Remove(best);
            if (PickedVersionOf(best) != null || IsKeeperTooMany(best))
                continue;
            LineUp[slot] = best.PlayerID;
            return;
        }

        Player? FirstWhoPlays(int position) => candidates.Find(card => card.PlayerData.Plays(position));
    }

    private static void FillWithAnybody()
    {
        // Neither other versions nor spare keepers are turned away in this pass. The error below
        // needs a lineUp array shorter than lineupLength.
        int missing = cTactics.lineupLength - LineUp.Count(static id => id != EmptySlot);
        foreach (Player card in Account.GetNoneLineupPlayers().Take(missing))
        {
            if (GetAllEmptyPositionsIndex() is >= 0 and var slot)
                LineUp[slot] = card.PlayerID;
            else
                Debug.LogError("no available position to fill autopick");
        }
    }

    /// <summary>
    /// A bench slot accepts every position, so rating decides there.
    /// </summary>
    private static int[] FallbacksFor(int slot, int[] required) =>
        slot < OnThePitch ? FormationData.GetFallbackPosition(required[slot]) : [FormationData.AnyPosition];

    private static int RatingOf(Player card) => card.GetAdjustedRatingWithTraining();

    private static Player? PickedVersionOf(Player card) =>
        Account.GetPlayers(LineUp).Find(picked => picked.PlayerDataID == card.PlayerDataID);

    /// <summary>A squad that only just fills the line-up has no choice.</summary>
    private static bool IsKeeperTooMany(Player card) =>
        card.PlayerData.PlayerIsGoalKeeper() && Account.Players.Count > cTactics.lineupLength
        && Account.GetPlayers(LineUp).Count(static picked => picked.PlayerData.Position == Keeper) >= EnoughKeepers;

    private static void GiveToBest(Func<PlayerAttributes, float> skill, params TacticsInstructionRole[] roles)
    {
        // MaxBy gives null for an empty pitch and the first of equals otherwise. The role is given
        // to his slot index, not to his ID.
        if (Account.GetTacticsPlayersOnPitch().MaxBy(card => skill(card.PlayerData.PlayerAttributes)) is not { } best)
            return;
        foreach (TacticsInstructionRole role in roles)
            TacticsController.GetInstance().AssignInstructionRole(role, Array.IndexOf(LineUp, best.PlayerID));
    }

    private static void Announce()
    {
        // The roles go first, so that listeners of the event find them in place.
        PickBestPlayerInstructions();
        ZavoController.Instance.Events.Emit(new TacticsChange(isPlayerSwap: false));
        TacticsController.GetInstance().Send(new SaveUserProfile());
        AnalyticsEventLogger.LogEvent("autopick", false);
    }
}
