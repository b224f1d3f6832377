namespace Zavo;

/// <summary>The search through the squad was given up.</summary>
public sealed class OnSquadPageCardReset(List<Player> players) : EventBase
{
    public readonly List<Player> Players = players;
}
