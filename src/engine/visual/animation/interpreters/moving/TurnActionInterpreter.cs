/*
 * Handles two kinds of event for a subject that has a figure. A turn takes the clip that the turn
 * store holds for its angle, mirrored to suit the way his run bends. A positioning of the ball
 * runs a weighted query on the ball's and the player's motion before and after the touch, and
 * plays the result. Other events are ignored.
 */
using ME;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

/// <summary>
/// Steps for a turn by an angle, and a touch that puts the ball right. A plain turn is left to the running cycles.
/// </summary>
internal sealed class TurnActionInterpreter : IActionInterpreter
{
    private const string PreferredTouch = "DribbleRunFwd_Quick";

    /// <summary>
    /// Height and the direction in which the ball leaves count far more than the rest, so a touch
    /// is judged mainly by where it sends the ball.
    /// </summary>
    private static readonly QueryWeights s_TurnWeights = new(
        inputBallDirection: 1, inputBallSpeed: 1, outputBallDirection: 5, outputBallSpeed: 1,
        heightDifference: 7, playerVelocity: 1);

    private readonly QueryResultStore store = new();

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (plan.NodeOf(newEvent.Subject) is not { } node)
            return;
        if (newEvent is TurnByAngleActionEvent turn)
            Turn(turn, plan, node);
        else if (newEvent.EventType == ActionEventType.PositionBall)
            plan.Play(newEvent, newEvent.Subject, ChooseTouch(newEvent, plan.BallTimeline, node), newEvent.StartTime);
    }

    private static void Turn(TurnByAngleActionEvent turn, VisualEnginePlan plan, AnimationPlayerNode node)
    {
        // No store, or no clip for this angle, leaves the turn to the run.
        if (TurnAnimationStore.Instance?.GetAnimationForTurn(turn.angle, -1).m_metadata is not { Clip: { } clip } record)
            return;
        float time = turn.StartTime;
        Vector3 here = node.GetRunPosition(time);
        // Heading over the clip's length less heading over the second before. Two headings can
        // differ by more than half a turn, as 170 and -170 degrees do, so the difference is
        // brought into range before its sign chooses the mirroring.
        float radians = RotationHelpers.GetRotationBetween(here, node.GetRunPosition(time + clip.Length))
            - RotationHelpers.GetRotationBetween(node.GetRunPosition(time - 1), here);
        RotationHelpers.Clamp180Rad(ref radians);
        plan.Play(turn, turn.Subject, record, time, mirror: radians > 0);
    }

    private AnimationMetaData ChooseTouch(ActionEvent action, BallTimeline ball, AnimationPlayerNode node)
    {
        // The inverse of the figure's scale, handed to the query: a figure scaled to 1.25 gives
        // 0.8.
        float time = action.StartTime, scale = 1 / node.PlayerTransform.LocalScale.X;
        var positions = new QueryPositionData(ball.GetPosition(time, considerHolding: false), ball.GetVelocity(time, true),
            node.GetRunVelocity(time), node.GetRotation(time), scale, node.GetRunPosition(time));
        // The leaving velocity is read at least 0.1 seconds on, since an event without duration
        // would otherwise give the arriving velocity again.
        var leaving = new QueryOutputVelocity(ball.GetVelocity(time + MathF.Max(action.Duration, 0.1f), true), scale);
        var query = new Query(positions, leaving, Tag.Dribble, QueryKickData.NoKick(Foot.Right));
        // With the next action at 12.5 and this one at 10, the query gets 2.5 seconds; a next
        // start of -1 or less means that none is known, and time is then no limit.
        float secondsLeft = action.NextActionStart > -1 ? action.NextActionStart - time : 9999;
        List<QueryPotentialResult> results = QueryRunner.RunQuery(query, s_TurnWeights, true, secondsLeft, store).m_results;
        // The preferred touch wins wherever it stands in the results, then the first result, and
        // with none at all the empty record.
        return (results.Find(static result => result.m_metadata.Clip!.Name == PreferredTouch)
            ?? results.FirstOrDefault())?.m_metadata ?? default;
    }
}
