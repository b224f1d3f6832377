namespace Zavo;

/// <summary>The very first cards of a club, the best first.</summary>
public sealed class FirstTimePackOpening : EventBase
{
    public List<Player> Players { get; set; }
    public Player? BestPlayer { get; set; }

    public FirstTimePackOpening(List<Player> players)
    {
        Players = [.. players.OrderByDescending(static player => player.PlayerData.AdjustedRating)];
        BestPlayer = Players.FirstOrDefault();
    }
}
