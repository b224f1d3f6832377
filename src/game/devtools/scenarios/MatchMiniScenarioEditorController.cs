/*
 * Turns timelines of a ball and of players into flights, runs, turns and action events, through
 * the methods of ScenarioController. Each player is added first, since his node's id is needed for
 * everything after; then come his turns and runs, the stop at their end, and his actions.
 */
namespace VisualEngine.DebugMiniScenarioEditor;

/// <summary>A scenario in which each run has its own facing, and each action lasts until the next one.</summary>
public sealed class MatchMiniScenarioEditorController : ScenarioController
{
    public BallTimeline m_BallTimeline = new();
    public List<PlayerTimeline> m_PlayerTimelines = [];

    /// <summary>
    /// The numbers differ from those in MiniScenarioEditorController, where 1 is Receive, so a bare
    /// number cannot be carried from one to the other.
    /// </summary>
    public enum PlayerActionType { Shot = 0, Dribble = 1, Receive = 2 }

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
            // A player who gets no node is left out altogether, with his runs and his actions.
            if (AddPlayer(timeline.PlayerDescription.PlayerTransform) is not { } node)
                continue;
            foreach (EntityMovementSection section in timeline.Movements)
            {
                AddTurn(node.EntityID, section.Time, section.Rotation);
                AddRun(node.EntityID, section.Time, section.Position, section.Velocity, section.Acceleration);
            }
            StopAtEnd(node);
            GeneratePlayerActions(timeline.Actions, timeline.PlayerDescription, node.EntityID);
        }
    }

    /// <summary>The last action only marks the end of the one before.</summary>
    private void GeneratePlayerActions(List<PlayerAction> actions, PlayerDescription player, EntityId id)
    {
        // A Shot at 1, a Receive at 3 and a Dribble at 4 give a shot from 1 to 3 and a receive
        // from 3 to 4. A list with fewer than two actions gives no event.
        for (int i = 0; i + 1 < actions.Count; i++)
        {
            (float time, float end) = (actions[i].Time, actions[i + 1].Time);
            switch (actions[i].Type)
            {
                case PlayerActionType.Shot:
                    Add(MakeShot(time, end, player, id));
                    break;
                case PlayerActionType.Dribble:
                    // The dribble's end reaches the event only through its ball, which is made as
                    // not moving.
                    Add(new DribbleActionEvent(time, MakeSubject(player, id), MakeBall(time, end, isMoving: false)));
                    break;
                case PlayerActionType.Receive:
                    Add(MakeReceive(time, end, player, id));
                    break;
                default:
                    Debug.LogErrorFormat("Missing implementation to generate player actions for type {0}", actions[i].Type);
                    break;
            }
        }
    }

    /// <param name="Rotation">Radians.</param>
    public record struct EntityMovementSection(
        Vector3 Position, float Time, float Rotation, Vector3 Velocity, Vector3 Acceleration);

    /// <summary>
    /// The list has to be in order of time, because the next entry's Time serves as the end of this
    /// one.
    /// </summary>
    public record struct PlayerAction(float Time, PlayerActionType Type);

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
