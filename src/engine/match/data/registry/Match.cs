namespace ME;

/// <summary>What the rest of the system sees of a simulated match.</summary>
public sealed class Match
{
    /// <summary>The time the engine is working at; relative time queries start from it.</summary>
    public static float SimTime;

    /// <summary>Rises with every rollback.</summary>
    [NotCarried] public static ulong TimelineID;

    public Dictionary<TeamID, Team> Teams { get; set; } = [];
    public Referee Referee { get; set; } = null!;
    public List<Linesman> Linesmen { get; set; } = [];
    public Physio Physio { get; set; } = null!;
    public Medic Medic { get; set; } = null!;
    public Ball Ball { get; set; } = null!;

    public void RegisterBall(Ball ball) => Ball = ball;

    public void RegisterTeam(Team team) => Teams.Add(team.HomeAway, team);

    public void RegisterReferee(Referee referee)
    {
        Referee = referee;
        referee.match = this;
    }

    public void RegisterLinesman(Linesman linesman)
    {
        Linesmen.Add(linesman);
        linesman.match = this;
    }

    public void RegisterPhysio(Physio physio)
    {
        Physio = physio;
        physio.match = this;
    }

    public void RegisterMedic(Medic medic)
    {
        Medic = medic;
        medic.match = this;
    }

    public void Cleanup()
    {
        Teams = null!;
        Referee = null!;
        Linesmen = null!;
        Physio = null!;
        Ball = null!;
    }
}
