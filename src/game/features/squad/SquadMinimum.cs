namespace Zavo;

/// <summary>What must stay in the club, by the server's rule: shiny cards don't count, for they run out.</summary>
public static class SquadMinimum
{
    public enum Lack { Nothing, Players, Keeper }

    public static Lack Without(IReadOnlyCollection<int> leaving)
    {
        Player[] staying =
            [.. ZavoController.Zavoaccount.Players.Values.Where(
                card => !CardData.IsShinyCard(card.CardType) && !leaving.Contains(card.PlayerID))];
        return staying.Length < ZavoConstants.MinRequiredPlayersInSquad ? Lack.Players
            : Array.Exists(staying, static card => card.PlayerData.PlayerIsGoalKeeper()) ? Lack.Nothing
            : Lack.Keeper;
    }
}
