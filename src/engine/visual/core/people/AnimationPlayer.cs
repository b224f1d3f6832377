using ME;

namespace VisualEngine;

/// <summary>Puts everybody and the ball where they are at a time.</summary>
public sealed class AnimationPlayer(AnimationPlayerNodeRepository<EntityId> nodeRepository, BallTimeline ballTimeline)
    : IAnimationPlayer
{
    private const float FarthestShot = 34, InHisArms = 1.3f, GoalLine = 45.2f, LongestFrame = 0.1f;

    /// <summary>No opponent takes one from there.</summary>
    private const float NearestRestart = 10;

    private readonly PoseGraph m_CombinedPlayableGraph = new("AnimationPlayer - CombinedPlayableGraph");
    private readonly ElbowRoom elbowRoom = new(new BallRoom(ballTimeline));
    private SceneObject? m_BallTransform;
    private bool ballRests;
    private float shownTime;
    private int m_NextAnimationGroupID;

    public Vector3 m_BallPosition { get; private set; }

    public void SetTime(float time, float latestStateGenerationTime)
    {
        foreach (KeyValuePair<EntityId, AnimationPlayerNode> entry in nodeRepository.GetNodes())
        {
            if (entry.Value.KeepsGoal)
                AwaitShot(entry.Value, MathF.Abs(time - shownTime));
            entry.Value.SetTime(time);
        }
        bool isNextPicture = time > shownTime && time < shownTime + LongestFrame;
        shownTime = time;
        elbowRoom.Make(nodeRepository.GetNodes().Values, time);
        if (m_CombinedPlayableGraph.IsValid)
            m_CombinedPlayableGraph.Evaluate();
        if (isNextPicture)
            elbowRoom.GiveWay();
        // After the pose: a ball in the hand would otherwise trail it by a frame.
        if (m_BallTransform.Exists())
            PlaceBall(m_BallTransform, time);
    }

    public AnimationPlayerNode CreateNode(SceneObject transform, Skeleton animator, string name) =>
        new(transform, animator, name, m_CombinedPlayableGraph);

    public void AddNode(EntityId id, AnimationPlayerNode node)
    {
        node.EntityID = id;
        nodeRepository.AddNode(id, node);
    }

    public AnimationPlayerNode? GetNode(EntityId id) => nodeRepository.GetPlayerAnimationNode(id);

    public void RemoveNode(EntityId id) => nodeRepository.RemoveNode(id);

    public void SetBallTransform(SceneObject? ballTransform) => m_BallTransform = ballTransform;

    public int GetNextAnimationGroupID() => m_NextAnimationGroupID++;

    /// <summary>Not with the ball in his arms, nor when it lies in the net, nor while it waits to be kicked by him.</summary>
    private void AwaitShot(AnimationPlayerNode keeper, float passed)
    {
        float metres = Vector3.Distance(keeper.PlayerTransform.Position, m_BallPosition);
        bool isInPlay = MathF.Abs(m_BallPosition.X) < GoalLine && metres > (ballRests ? NearestRestart : InHisArms);
        float wanted = isInPlay ? Math.Clamp((FarthestShot - metres) / 6, 0, 1) : 0;
        float now = keeper.PlayableGraphController.Readiness;
        float most = passed > 0.3f ? 1 : passed * 2.5f;
        keeper.PlayableGraphController.Readiness = now + Math.Clamp(wanted - now, -most, most);
    }

    /// <summary>The object stays on the ground, for what is drawn below the ball; its first child flies and spins.</summary>
    private void PlaceBall(SceneObject onGround, float time)
    {
        Vector3 place = ballTimeline.GetPosition(time, considerBlending: true, considerHolding: true, skipOverrides: false);
        (ballRests, m_BallPosition) = (Vector3.DistanceSquared(place, m_BallPosition) < 1e-6f, place);
        onGround.Position = m_BallPosition with { Y = 0 };
        SceneObject ball = onGround.Children[0];
        ball.LocalPosition = new Vector3(0, MathF.Max(m_BallPosition.Y, MatchConst.k_BallRadius), 0);
        ball.Rotation = ballTimeline.GetRotation(time);
    }
}
