/*
 * Builds a scenario from timelines in which each action has a fixed length and the ball can follow
 * a player for a while. The players are handled in two passes: the first adds them with their
 * runs, the second makes their actions, so that a throw-in can aim at a player who is listed after
 * the thrower. m_PlayerEntityIds is read with the same index as m_PlayerTimelines, which ties an
 * id to its timeline.
 */
namespace VisualEngine.DebugMiniScenarioEditor;

/// <summary>A scenario with throw-ins, and with stretches in which the ball runs before a player.</summary>
public sealed class MiniScenarioEditorController : ScenarioController
{
    /// <summary>
    /// The actions give only a start, so this sets their end: a shot at 2 ends at 2.5.
    /// </summary>
    private const float ActionSeconds = 0.5f;

    public BallTimeline m_BallTimeline = new();
    public BallFollowPlayerSegment[] m_FollowPlayerSegments = [];
    public List<PlayerTimeline> m_PlayerTimelines = [];

    /// <summary>Whose place in the list of timelines the throw-ins aim at.</summary>
    public int m_TargetPlayerId;

    public enum PlayerActionType { Shot = 0, Receive = 1, Throwin = 2 }

    protected override SceneObject? BallObject => m_BallTimeline.BallObject;

    protected override void GenerateBallTimeline()
    {
        foreach (EntityMovementSection section in m_BallTimeline.Movements)
            AddFlight(section.Time, section.Position, section.Velocity, section.Acceleration);
    }

    protected override void GeneratePlayerTimelines()
    {
        foreach (PlayerTimeline timeline in m_PlayerTimelines)
        {
            SceneObject player = timeline.PlayerDescription.PlayerTransform;
            if (AddPlayer(player) is not { } node)
                continue;
            // The sections hold no rotation, so a single turn at time 0 gives the player the
            // facing that his object has in the scene. The angle is in radians: 0 along +Z and
            // half of pi along +X.
            AddTurn(node.EntityID, 0, MathF.Atan2(player.Forward.X, player.Forward.Z));
            foreach (EntityMovementSection section in timeline.Movements)
                AddRun(node.EntityID, section.Time, section.Position, section.Velocity, section.Acceleration);
            StopAtEnd(node);
        }
        // Runs only after all timelines have been through AddPlayer, because a throw-in reads its
        // target's id from m_PlayerEntityIds.
        foreach ((int i, PlayerTimeline timeline) in m_PlayerTimelines.Index())
        {
            // A player marked with m_InvalidId gets no actions, but he keeps his place in the
            // list, so the indexes of the others still fit.
            if (!m_PlayerEntityIds[i].Equals(m_InvalidId))
                GeneratePlayerActions(timeline.Actions, timeline.PlayerDescription, m_PlayerEntityIds[i]);
        }
    }

    protected override void GenerateBallFollowPlayerSegments()
    {
        foreach (BallFollowPlayerSegment segment in m_FollowPlayerSegments)
        {
            // A segment whose index lies outside the list, or whose player has no node, is passed
            // over without a message. The range is checked first, because the lookup by index
            // would throw.
            if (segment.PlayerId >= 0 && segment.PlayerId < m_PlayerEntityIds.Count
                && m_AnimationPlayerNodes.TryGetValue(m_PlayerEntityIds[segment.PlayerId], out AnimationPlayerNode? node))
            {
                m_VisualEngineManager.GetBallTimeline().ContactBallPathTimeline.AddFollowPlayerBallPath(segment.StartTime,
                    segment.EndTime, node, new Vector3(0, 0.07f, 0.4f), 0.01f, simulateFootKick: false, 1, 1);
            }
        }
    }

    /// <summary>
    /// Unlike in MatchMiniScenarioEditorController, the last action counts too, and the order of
    /// the list does not affect how long an action lasts.
    /// </summary>
    private void GeneratePlayerActions(List<PlayerAction> actions, PlayerDescription player, EntityId id)
    {
        foreach ((float time, PlayerActionType type) in actions)
        {
            float end = time + ActionSeconds;
            switch (type)
            {
                case PlayerActionType.Shot:
                    Add(MakeShot(time, end, player, id));
                    break;
                case PlayerActionType.Receive:
                    Add(MakeReceive(time, end, player, id));
                    break;
                // A throw-in whose target index lies outside the list fails this test and falls to
                // the default case, where it is logged and no event is added.
                case PlayerActionType.Throwin when m_TargetPlayerId >= 0 && m_TargetPlayerId < m_PlayerTimelines.Count:
                    PlayerDescription target = m_PlayerTimelines[m_TargetPlayerId].PlayerDescription;
                    ActionEventBall ball = MakeBall(time, end, isMoving: true);
                    // Aims at the place where the target's object stands while the scenario is
                    // being built, not at where his run will have taken him by the time of the
                    // throw.
                    Add(new ThrowinActionEvent(time, MakeSubject(player, id), ball, target.PlayerTransform.Position)
                    {
                        PassTarget = MakeSubject(target, m_PlayerEntityIds[m_TargetPlayerId]),
                    });
                    break;
                default:
                    Debug.LogErrorFormat("Missing implementation to generate player actions for type {0}", type);
                    break;
            }
        }
    }

    /// <summary>
    /// Has no rotation; the facing comes from the player's own object.
    /// </summary>
    public record struct EntityMovementSection(Vector3 Position, float Time, Vector3 Velocity, Vector3 Acceleration);

    public record struct PlayerAction(float Time, PlayerActionType Type);

    /// <summary>The player by his place in the list of timelines.</summary>
    public record struct BallFollowPlayerSegment(int PlayerId, float StartTime, float EndTime);

    public sealed class BallTimeline
    {
        public SceneObject? BallObject;
        public List<EntityMovementSection> Movements = [];
    }

    public sealed class PlayerTimeline
    {
        public PlayerDescription PlayerDescription;
        public List<EntityMovementSection> Movements = [];
        public List<PlayerAction> Actions = [];
    }
}
