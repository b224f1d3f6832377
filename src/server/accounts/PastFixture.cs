namespace Server;

public sealed class PastFixture
{
    public string OpponentName { get; set; } = "";
    public MatchOutcome Result { get; set; }
    public int GoalsScored { get; set; }
    public int GoalsConceded { get; set; }
    public int Division { get; set; }
}
