namespace ME;

/// <summary>A request to throw the generated play away from a time on.</summary>
public class MatchRollback(float time, MatchRollback.Reason reason, TeamID teamPerforming)
{
    public enum Reason { UNDEFINED, INPUT, PREVENT_TACKLE, DRIBBLE_INPUT, SET_PIECE_INPUT, TACKLE, FIFTYFIFTY }

    public float time = time;
    public bool rolledBack;
    public TeamID teamPerforming = teamPerforming;
    public Reason reason = reason;

    public void SetRolledBack() => rolledBack = true;
}
