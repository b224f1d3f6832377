namespace Zavo;

public sealed class EndOfSeasonData
{
    public string? packAchieved;
    public List<PlayerPicks> PlayerPicks = [];

    public bool HasPlayerPicks() => true;

    public bool HasStartedPlayerPicks() => PlayerPicks.Any(static pick => pick.Picked);

    public bool HasPickedAllPlayers() => PlayerPicks.All(static pick => pick.Picked);

    public int NextPlayerPickIndex() => PlayerPicks.FindIndex(static pick => !pick.Picked);
}
