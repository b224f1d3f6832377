using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

/// <summary>Bends down to the ball in stride. The events themselves put the ball into the hand and take it out.</summary>
internal abstract class BallHandlingInterpreter(MiscFlag flag) : IActionInterpreter
{
    private const AnimationLibraryTag k_IdleTag = Tag.Idle;

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (BallPositionOf(newEvent) is not { } ball || plan.NodeOf(newEvent.Subject) is not { } node)
            return;
        var positions = new QueryPositionData(ball, Vector3.Zero, Vector3.Zero, Quaternion.Identity,
            1, node.GetRunPosition(newEvent.StartTime));
        var query = new Query(positions, default, k_IdleTag, QueryKickData.NoKick(Foot.Left));
        query.m_flagsToCheckFor.m_toCheckFor.Add(flag);
        if (QueryRunner.RunQuery(query, new QueryWeights(), false, -1).m_results is [var best, ..])
            plan.Play(newEvent, newEvent.Subject, best.m_metadata, newEvent.StartTime - best.m_metadata.InputContactTime);
    }

    /// <summary>None for an event of another kind.</summary>
    protected abstract Vector3? BallPositionOf(ActionEvent action);
}
