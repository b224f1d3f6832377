using System.Numerics;
using Content;
using ME;
using Platform;
using VisualEngine;

namespace Desktop;

/// <summary>
/// Looks at each ball that goes into a goal: whether it flew through the keeper's figure, and whether he went for it. It is no
/// excuse that he touched it by the rules.
/// </summary>
internal sealed class KeeperWatch(MovementTable table, int seed)
{
    private const float GoalLine = 45, FlightSeconds = 1;

    /// <summary>Between the ball and his skin. Less looks like a touch.</summary>
    private const float Clear = 0.12f;

    /// <summary>Whom the ball passes so near must be seen to try.</summary>
    private const float Near = 2;

    private readonly VisualEngineManager visuals = VisualEngineManager.instance!;
    private readonly Dictionary<AnimationPlayerNode, List<(float Time, float Gap, Bone Nearest)>> flights = [];
    private Vector3 ballBefore;

    public void Watch(float time, bool follows)
    {
        Vector3 ball = visuals.GetBallTimeline().GetPosition(time);
        cMatch match = SeController.instance.match;
        bool isGoal = follows && MathF.Abs(ball.X) >= GoalLine && MathF.Abs(ballBefore.X) < GoalLine
            && engineStates.GOAL is var goal && (match.engineStateVal == goal || match.nextEngineStateVal == goal);
        foreach (AnimationPlayerNode node in visuals.m_AnimationPlayerNodeRepository.GetNodes().Values)
        {
            if (!node.KeepsGoal || !node.PlayerTransform.IsActive)
                continue;
            if (!flights.TryGetValue(node, out var flight))
                flights[node] = flight = [];
            flight.RemoveAll(seen => !follows || seen.Time < time - FlightSeconds);
            Skeleton skeleton = node.PlayableGraphController.LegacyAnimatorController;
            (Bone nearest, float depth) = ClipFaults.DeepestHit(skeleton.Pose,
                skeleton.Object.ToLocal(follows ? ballBefore : ball), skeleton.Object.ToLocal(ball), node.PlayerHeightScale);
            flight.Add((time, -depth, nearest));
            if (isGoal && node.PlayerTransform.Position.X * ball.X > 0)
                Judge(node, flight.MinBy(seen => seen.Gap), time);
        }
        ballBefore = ball;
    }

    private void Judge(AnimationPlayerNode node, (float Time, float Gap, Bone Nearest) passing, float time)
    {
        bool isTrying = node.PlayableGraphController.LocomotionWeight < 0.5f;
        if (passing.Gap < Clear || passing.Gap < Near && !isTrying)
            table.Beaten.Add(MathF.Max(Near - passing.Gap, 0), new Sighting(seed, time, isTrying ? "trying" : "standing",
                $"ball {passing.Gap:0.00} m from {passing.Nearest}", node.EntityID.GetIDVal()));
    }
}
