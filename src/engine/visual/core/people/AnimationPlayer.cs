using ME;

namespace VisualEngine;

/// <summary>Puts everybody and the ball where they are at a time.</summary>
public sealed class AnimationPlayer(AnimationPlayerNodeRepository<EntityId> nodeRepository, BallTimeline ballTimeline)
    : IAnimationPlayer
{
    private readonly PoseGraph m_CombinedPlayableGraph = new("AnimationPlayer - CombinedPlayableGraph");
    private readonly ElbowRoom elbowRoom = new();
    private SceneObject? m_BallTransform;
    private int m_NextAnimationGroupID;

    public Vector3 m_BallPosition { get; private set; }

    public void SetTime(float time, float latestStateGenerationTime)
    {
        foreach (KeyValuePair<EntityId, AnimationPlayerNode> entry in nodeRepository.GetNodes())
            entry.Value.SetTime(time);
        elbowRoom.Make(nodeRepository.GetNodes().Values, m_BallPosition, time);
        if (m_CombinedPlayableGraph.IsValid)
            m_CombinedPlayableGraph.Evaluate();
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

    /// <summary>The object stays on the ground, for what is drawn below the ball; its first child flies and spins.</summary>
    private void PlaceBall(SceneObject onGround, float time)
    {
        m_BallPosition = ballTimeline.GetPosition(time, considerBlending: true, considerHolding: true, skipOverrides: false);
        onGround.Position = m_BallPosition with { Y = 0 };
        SceneObject ball = onGround.Children[0];
        ball.LocalPosition = new Vector3(0, MathF.Max(m_BallPosition.Y, MatchConst.k_BallRadius), 0);
        ball.Rotation = ballTimeline.GetRotation(time);
    }
}
