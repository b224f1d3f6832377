namespace ME;

public class GoalBuildup
{
    public cMatch.eGoalBuildup buildupType;
    /// <summary>The corner was taken from the side with y above 0.</summary>
    public bool positiveY;
}
