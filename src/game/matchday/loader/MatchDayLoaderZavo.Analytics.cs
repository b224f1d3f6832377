using System.Globalization;
using MatchResult = Zavo.ZavoConstants.MatchResult;

namespace Zavo;

public partial class MatchDayLoaderZavo
{
    private int numberOfAbilities;
    private string abilityNamesUsed = "";

    private IEnumerable<PlayerData> Opponents => oppTeamData?.PlayerData?.OfType<PlayerData>() ?? [];

    private int RatingDifference =>
        Account.GetTacticsLineup().Sum(RatingOf) - Opponents.Sum(static record => record.AdjustedRating);

    private static int RatingOf(Player card) => card.PlayerData.AdjustedRating;

    private static bool IsShiny(Player card) => CardData.IsShinyCard(card.CardType);

    private static bool HasAbility(Player card) => card.GetActiveAbilitiesList().Count > 0;

    protected virtual void LogMatchStart()
    {
        List<Player> lineUp = Account.GetTacticsLineup();
        numberOfAbilities = lineUp.Count(HasAbility);
        abilityNamesUsed = string.Concat(
            from card in lineUp
            from ability in card.GetActiveAbilitiesIDs()
            select $" {card.CardType}:{ZavoConstants.AbilityInfoLists.GetValueOrDefault(ability)?.NonTranslatedTitle}");
        AnalyticsEventLogger.LogEvent(
            MatchDayFlow.Type == ZavoConstants.MatchType.Friendly ? "clanMatchstart" : "matchStart",
            [
                ("ratingDifference", $"{Math.Abs(RatingDifference)}"),
                ("shiniesAvailable", $"{Account.Players.Values.Count(IsShiny)}"),
                ("abilitiesAvailable", $"{Account.Players.Values.Count(HasAbility)}"),
                ("shiniesUsed", $"{lineUp.Count(IsShiny)}"),
                ("abilitiesUsed", $"{numberOfAbilities}"),
                ("divisionPoints", $"{Account.Division.TotalPoints}"),
            ]);
    }

    private void LogMatchEnd(int scored, int conceded)
    {
        MatchResult result = scored > conceded ? MatchResult.Win : scored < conceded ? MatchResult.Lose : MatchResult.Draw;
        AnalyticsEventLogger.LogEvent($"match{result}", "ratingDifference", RatingDifference, false);

        List<Player> lineUp = Account.GetTacticsLineup();
        List<int> owned = [.. Account.Players.Values.Select(RatingOf).DefaultIfEmpty()];
        bool isFriendly = PostMatch.PostMatchData!.matchType == ZavoConstants.MatchType.Friendly;
        List<(string, object)> figures =
        [
            ("ratingDifference", RatingDifference.ToString(CultureInfo.InvariantCulture)),
            ("scoreLine", $"{scored}:{conceded}"),
            ("ratingDistribution", $"{owned.Min()}-{owned.Max()}"),
            ("shiniesUsed", $"{lineUp.Count(IsShiny)}"),
            ("abilitiesUsed", $"{numberOfAbilities}"),
            ("clubLevel", $"{Account.ClubLevel}"),
            ("averageRating", $"{(lineUp.Count == 0 ? 0 : lineUp.Sum(RatingOf) / lineUp.Count)}"),
            ("shiniesList",
                string.Concat(lineUp.Where(IsShiny).Select(static card => $" {card.CardType}:{card.PlayerData.ShortName}"))),
            ("abilitiesList", abilityNamesUsed),
            ("matchNumber", $"{Account.Club.GetNumberOfMatchesPlayed()}"),
        ];
        if (isFriendly)
            figures.Add(("WinLoss", $"{result}"));
        figures.Add(("botMatch", isFriendly ? "false" : "true"));
        AnalyticsEventLogger.LogEvent(isFriendly ? "clanMatchComplete" : "matchComplete", figures);
    }
}
