namespace Zavo;

public sealed class PackOpeningEvent(List<Player> newPlayerIDs, Player bestPlayer, string packType) : EventBase
{
    /// <summary>The pack's kind: the second word of its name.</summary>
    public readonly string packType = KindOf(packType);

    public List<Player> NewPlayerIDs { get; set; } = newPlayerIDs;
    public Player BestPlayer { get; set; } = bestPlayer;

    /// <summary>A name of one word is its own kind.</summary>
    internal static string KindOf(string packName) => packName.Split(' ') is [_, var kind, ..] ? kind : packName;
}
