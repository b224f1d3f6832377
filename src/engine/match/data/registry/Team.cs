/*
 * One side of a match, with its players by number.
 */
namespace ME;

public sealed class Team
{
    public Match Match { get; }
    public TeamID HomeAway { get; set; }
    public Dictionary<int, Player> Players { get; set; } = [];

    public Team(Match match, TeamID teamID)
    {
        Match = match;
        // Set before registering, because the match uses it as the key; a second team on the same
        // side throws.
        HomeAway = teamID;
        match.RegisterTeam(this);
    }

    public void RegisterPlayer(Player player)
    {
        // Throws if the number is already taken.
        Players.Add(player.PlayerNum, player);
        player.match = Match;
    }
}
