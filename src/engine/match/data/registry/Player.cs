/*
 * A footballer who joins his team's list on creation.
 */
namespace ME;

public sealed class Player : Person
{
    public Team Team;
    public int PlayerNum { get; set; }
    public bool PreferredFoot { get; set; }

    public Player(Team team, int playerNum, EntityId entityID) : base(entityID)
    {
        Team = team;
        // Must be set before registering, because the team files him under this number.
        PlayerNum = playerNum;
        team.RegisterPlayer(this);
    }

    public override int GetPlayerNum() => PlayerNum;
}
