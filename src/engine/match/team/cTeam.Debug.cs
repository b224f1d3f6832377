namespace ME;

/// <summary>Aids for developers. No match calls them.</summary>
public partial class cTeam
{
    private readonly int[] debugLineup = [.. Enumerable.Range(0, 15), 16, 15, 17];

    /// <summary>Asks for a change that nobody thought of.</summary>
    public void debugSetTactics()
    {
        int off = rand.Int(10) + 2, on = rand.Int(7) + 11;
        (debugLineup[off], debugLineup[on]) = (debugLineup[on], debugLineup[off]);
        match.setTeamTactics(new cTactics(0f, inst, [.. debugLineup], false), homeAway);
    }

    internal void ShowForcedRun(cSpaceballConfig.ForceOutcome forced, v3d from)
    {
        if (match.EnableDebugVisuals && forced.Targets.Count > 0)
            SwipeKickAreaController.Instance?.AddPlayer(from.ToScreen(), forced.Targets[^1].ToScreen());
    }

    internal void ShowForcedTarget(v3d target)
    {
        if (match.EnableDebugVisuals)
            SwipeKickAreaController.Instance?.AddTargetOption(target.ToScreen());
    }

    /// <summary>Across the pitch for as long as the state lasts: the old lines, the ball, the target and the new line.</summary>
    private void ShowBackline(float previousBack, float previousFront, float ball, float target)
    {
        ReadOnlySpan<(float Depth, Colour Colour)> lines =
        [
            (previousBack, new Colour(1, 0, 0)), (previousFront, new Colour(0, 0, 1)), (ball, Colour.White),
            (target, new Colour(1, 1, 0)), (formationReport.formationEdges.backline, new Colour(0, 1, 0)),
        ];
        foreach ((float depth, Colour colour) in lines)
        {
            float x = (depth - HalfLength) * goalDirection;
            v3d left = new(x, -HalfWidth, 0), right = new(x, HalfWidth, 0);
            Debug.DrawLine(left.ToScreen(true), right.ToScreen(true), colour, StateLength);
        }
    }
}
