namespace ME;

/// <summary>How a kick begins: after a control touch, after a turn, or as the ball comes.</summary>
internal struct KickSetup
{
    public cActionControl? control;
    public cFootTurnRes? turn;
    public v3d from;
    public float delay;

    public readonly Foot Foot => turn?.foot ?? Foot.RIGHT;

    public readonly cPlan Plan(subPlan intent)
    {
        var plan = new cPlan(intent);
        if (control != null)
            plan.actions.Add(control);
        if (turn?.turn is { time: >= 0.01f })
            plan.actions.Add(new cActionTurn(turn));
        return plan;
    }
}
