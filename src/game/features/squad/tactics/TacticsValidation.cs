using MatchType = Zavo.ZavoConstants.MatchType;

namespace Zavo;

/// <summary>Whether the line-up may play, and which slots are at fault. The names of the reasons are shown to the user.</summary>
public static class TacticsValidation
{
    public enum Validation { Valid, Invalid, InvalidDuplicatePlayer }

    public enum InvalidReason { EmptyLineup, Injured, Suspended }

    public enum InvalidTournamentReason { TournamentLeague, TournamentCountry, TournamentRating, TournamentChem }

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    private static int[] LineUp => Account.Tactics.lineUp;

    public static Validation TacticsAreValid() => MatchDayFlow.Type switch
    {
        MatchType.Division or MatchType.Offline => CheckDivisionRules(),
        MatchType.Tournament => CheckTournamentRules(),
        _ => Validation.Valid,
    };

    public static Validation CheckStandardRules()
    {
        List<Player> cards = Account.GetPlayers(LineUp);
        if (cards.DistinctBy(static card => card.PlayerDataID).Count() < cards.Count)
            return Validation.InvalidDuplicatePlayer;
        return GetEmptyLineupSlots().Count > 0 ? Validation.Invalid : Validation.Valid;
    }

    public static Validation CheckDivisionRules() => CheckStandardRules();

    public static Validation CheckTournamentRules() =>
        CheckStandardRules() == Validation.Valid && TournamentChemistryRequirementMet() ? Validation.Valid : Validation.Invalid;

    public static bool TournamentChemistryRequirementMet() => true;

    public static List<InvalidReason> GetInvalidStandardReasons() =>
        GetEmptyLineupSlots().Count > 0 ? [InvalidReason.EmptyLineup] : [];

    /// <summary>Also those whose card has left the club, which the tactics page shows as empty too.</summary>
    public static List<int> GetEmptyLineupSlots() =>
        [.. Enumerable.Range(0, cTactics.lineupLength).Where(static slot => !Account.HasPlayer(LineUp[slot]))];

    /// <summary>A reason without a rule of its own holds for the slots of the reason before it.</summary>
    public static List<InvalidLineupSlot> GetInvalidLineupSlots(List<InvalidReason> validations)
    {
        List<InvalidLineupSlot> invalid = [];
        foreach (InvalidReason reason in validations)
        {
            if (reason == InvalidReason.EmptyLineup && invalid.Count == 0)
                invalid = [.. GetEmptyLineupSlots().Select(static slot => new InvalidLineupSlot(slot, []))];
            invalid.ForEach(slot => slot.Reasons.Add(reason));
        }
        return invalid;
    }

    public static List<InvalidLineupSlot> GetInvalidDivisionTactics() => GetInvalidLineupSlots(GetInvalidStandardReasons());

    public static InvalidTournamentReasons GetInvalidTournamentTactics() =>
        new() { InvalidLineupSlots = GetInvalidDivisionTactics(), invalidations = GetInvalidTournamentReasons() };

    public static List<InvalidTournamentReason> GetInvalidTournamentReasons() => [];

    internal static string DescribeEmptySlots(int count) =>
        Translation.WithNumber(count == 1 ? "zavo-tactics-empty-slot" : "zavo-tactics-empty-slots", count);
}
