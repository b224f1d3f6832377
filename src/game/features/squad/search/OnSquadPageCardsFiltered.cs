namespace Zavo;

/// <summary>A search through the squad found these cards.</summary>
public sealed class OnSquadPageCardsFiltered(List<Player> searchedPlayers) : EventBase
{
    public readonly List<Player> SearchedPlayers = searchedPlayers;
}
