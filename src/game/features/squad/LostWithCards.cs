namespace Zavo;

/// <summary>What goes besides the cards themselves when they are given away, for the question before it.</summary>
internal static class LostWithCards
{
    private static ZavoAccount Account => ZavoController.Zavoaccount;

    /// <summary>Empty where nothing else is lost.</summary>
    public static string Describe(IReadOnlyCollection<Player> cards)
    {
        Player[] starters = [.. cards.Where(static card => Account.Tactics.lineUp.Contains(card.PlayerID))];
        Player[] trainees = [.. cards.Where(static card => Account.IsPlayerInTraining(card.PlayerID))];
        bool isOne = cards.Count == 1;
        return string.Join(' ', new[]
        {
            Name(isOne ? "release-from-line-up" : "give-away-line-up", starters),
            Name(isOne ? "release-from-training" : "give-away-training", trainees),
        }.Where(static sentence => sentence.Length > 0));
    }

    private static string Name(string key, Player[] cards) => cards.Length == 0
        ? ""
        : Translation.GetText(key).Replace(
            "{Names}", string.Join(", ", cards.Select(static card => card.PlayerData.GetSurname(true))));
}
