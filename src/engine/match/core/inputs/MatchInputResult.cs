namespace ME;

/// <summary>What an input turns into for the engine.</summary>
public class MatchInputResult
{
    public bool InputHappening;
    public cPlan? Plan;
    public cAction? Action;
    public int PlanIndex = -1;
    public bool ShowBallTrail;
}
