namespace ME;

public class GoalBuildup
{
    public cMatch.eGoalBuildup buildupType;
    /// The corner was taken from the side with y above 0.
    public bool positiveY;
}
