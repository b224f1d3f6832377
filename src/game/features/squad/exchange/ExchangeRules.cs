using static Zavo.CardConstants;

namespace Zavo;

/// <summary>Which cards may be handed in, and what a challenge makes of them. The server checks it all again.</summary>
public static class ExchangeRules
{
    /// <summary>One line of what a challenge asks for.</summary>
    public readonly record struct Criterion(string Name, string Words, bool IsMet);

    /// <summary>Cards that stay in the club whatever is exchanged: a full line-up.</summary>
    public const int SmallestSquad = ZavoConstants.MinRequiredPlayersInSquad;

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    public static long CostOf(PlayerCardType reward) => (long)ZavoConstants.ExchangeCosts[(int)reward - 1];

    public static int AverageRating(List<Player> cards) =>
        cards.Count == 0
            ? 0
            : Math.Clamp((int)MathF.Round((float)cards.Sum(static card => card.PlayerData.AdjustedRating) / cards.Count), 0, 100);

    /// <summary>One card more lenient than <see cref="ValidateExchange"/>: the card that comes back is counted.</summary>
    public static bool LeavesRoomToChoose(PlayerExchangeRequirementsInfo exchange) =>
        Account.GetNumberOfPlayersEligibleForExchange() - exchange.NumberOfPlayersRequired + 1 >= SmallestSquad;

    public static bool VerifyUserCanUpcycle(PlayerExchangeRequirementsInfo exchange) =>
        LeavesRoomToChoose(exchange)
        && (exchange.IsChallenge || Account.GetCardTypeCount(exchange.requiredPlayerCard) >= ExchangeCardsRequiredAmount);

    /// <summary>The weakest cards of a type, whoever of them plays, but never the club's last keeper.</summary>
    public static List<Player> PickWeakest(PlayerCardType type)
    {
        int keepers = Account.Players.Values.Count(static card => IsKeeper(card) && !CardData.IsShinyCard(card.CardType));
        List<Player> picked = [];
        foreach (Player card in Account.Players.Values.OrderBy(static card => card.PlayerData.AdjustedRating))
        {
            if (card.CardType == type && (!IsKeeper(card) || --keepers >= 1))
                picked.Add(card);
        }

        return [.. picked.Take(ExchangeCardsRequiredAmount)];
    }

    /// <summary>Why these cards can't be handed in, in words for the user.</summary>
    public static string? FindObstacle(PlayerExchangeRequirementsInfo exchange, List<Player> cards)
    {
        if (!ValidateExchange(exchange))
            return Translation.GetText("zavo-player-exchange-squad-size");
        if (!CriteriaHasBeenMet(exchange, cards))
            return Translation.WithNumber("zavo-squad-building-selection-minimum", exchange.NumberOfPlayersRequired);

        int[] leaving = [.. cards.Select(static card => card.PlayerID)];
        return SquadMinimum.Without(leaving) == SquadMinimum.Lack.Keeper
            ? Translation.GetText("zavo-player-exchange-gk-count")
            : null;
    }

    /// <summary>One card may count for several of them.</summary>
    public static IEnumerable<Criterion> Criteria(PlayerExchangeRequirementsInfo exchange, List<Player> cards)
    {
        if (exchange.MinRating > 0)
            yield return new Criterion(
                "RatingCriteria0",
                Writing.InCapitals(Translation.WithNumber("zavo-minimum-average-rating", exchange.MinRating)),
                AverageRating(cards) >= exchange.MinRating);

        foreach ((int i, (int country, int count)) in (exchange.Nationality ?? []).Index())
            yield return new Criterion(
                $"NationalityCriteria{i}",
                Translation.WithNumber("zavo-nationality-criteria", count)
                    .Replace("{Nationality}", StaticData.GetNationality(country)),
                cards.Count(card => card.PlayerData.CountryDataID == country) >= count);

        foreach ((int i, (int position, int count)) in (exchange.Position ?? []).Index())
        {
            int group = ME.FormationData.FormationPositionList.Find(mask => (mask & position) != 0);
            yield return new Criterion(
                $"PositionCriteria{i}",
                Translation.WithNumber("zavo-position-criteria", count)
                    .Replace("{Position}", Helpers.GetPlayerPosString((PlayerPosition)position)),
                cards.Count(card => (card.PlayerData.Position & group) != 0) >= count);
        }
    }

    /// <summary>Whether enough players stay.</summary>
    public static bool ValidateExchange(PlayerExchangeRequirementsInfo exchange) =>
        Account.GetNumberOfPlayersEligibleForExchange() - exchange.NumberOfPlayersRequired >= SmallestSquad;

    /// <summary>Despite its name, only that no place is empty.</summary>
    internal static bool CriteriaHasBeenMet(PlayerExchangeRequirementsInfo exchange, List<Player> cards) =>
        cards.Count >= exchange.NumberOfPlayersRequired;

    private static bool IsKeeper(Player card) => card.PlayerData.PlayerIsGoalKeeper();
}
