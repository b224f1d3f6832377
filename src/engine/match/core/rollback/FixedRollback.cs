namespace ME;

/// <summary>The moment to which the input for one kind of restart rolls back.</summary>
public class FixedRollback(FixedRollbackType type, float time)
{
    public const float DEFAULT_MAX_INPUT_TIME = 10f;

    public FixedRollbackType rollbackType = type;
    public float rollbackTime = time;
    public float maxInputTime = time + DEFAULT_MAX_INPUT_TIME;
    public bool hasInputToRollbackTo;
    public MatchRollback? myRollback;

    public void UpdateTimeForFixedRollback(float time) => rollbackTime = maxInputTime = time;
    public void SetMaxInputTime(float time) => maxInputTime = time;
}
