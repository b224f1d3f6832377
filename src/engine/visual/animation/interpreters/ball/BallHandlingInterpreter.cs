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
        if (InterpretFromBallData(ball, node.GetRunPosition(newEvent.StartTime)) is { } clip)
            plan.Play(newEvent, newEvent.Subject, clip, newEvent.StartTime - clip.InputContactTime);
    }

    private AnimationMetaData? InterpretFromBallData(Vector3 ball, Vector3 playerPosition)
    {
        var positions =
            new QueryPositionData(ball, Vector3.Zero, Vector3.Zero, Quaternion.Identity, 1, playerPosition);
        var query = new Query(positions, default, k_IdleTag, QueryKickData.NoKick(Foot.Left));
        query.m_flagsToCheckFor.m_toCheckFor.Add(flag);
        return QueryRunner.RunQuery(query, new QueryWeights(), false, -1).m_results is [var best, ..] ? best.m_metadata : null;
    }

    /// <summary>None for an event of another kind.</summary>
    protected abstract Vector3? BallPositionOf(ActionEvent action);
}
