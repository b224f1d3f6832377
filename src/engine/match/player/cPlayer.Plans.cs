namespace ME;

public partial class cPlayer
{
    /// <summary>Starts the step that the match stands at.</summary>
    public void runPlan(cPlan plan, float interval) => plan.actions[match.planIndex].startAction(this, interval);

    public void endPlan()
    {
        match.planPrev = match.plan;
        match.plan = null;
    }
}
