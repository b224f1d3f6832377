/*
 * Draws the queued debug lines in each update and, when asked, the ball's contact timeline around
 * the present match time. It also keeps a colour and a draw flag for each registered entity, with
 * indexMap leading from the entity to its flag.
 */
using ME;

namespace VisualEngine;

/// <summary>Draws the developers' lines in every frame, and on request the ball's blends.</summary>
public sealed class BallPathDebugDrawrer : Component
{
    internal static BallPathDebugDrawrer? s_instance;

    public float m_sampleRate = 0.1f;
    public float m_rangeMin = -10;
    public float m_rangeMax = 10;
    public readonly Dictionary<EntityId, Colour> m_toDraw = [];
    public readonly Dictionary<EntityId, int> indexMap = [];
    public readonly List<bool> Draw = [];
    public bool drawBallBlends;

    /// <summary>
    /// Searches the scene again when the kept component is gone, but creates none, so callers must
    /// expect null.
    /// </summary>
    public static BallPathDebugDrawrer? Instance =>
        s_instance.Exists() ? s_instance : s_instance = Scenes.FindFirst<BallPathDebugDrawrer>();

    public void AddEntityToDraw(EntityId entity)
    {
        if (!m_toDraw.TryAdd(entity, new Colour(Chance.Value, Chance.Value, Chance.Value)))
            return;
        // Read before the flag is added, the count is the index that the flag will get.
        indexMap[entity] = Draw.Count;
        Draw.Add(true);
    }

    /// <summary>
    /// The entity must have been added first; an unknown one throws.
    /// </summary>
    public bool ShouldDraw(EntityId id) => Draw[indexMap[id]];

    protected override void OnUpdate()
    {
        DebugLineDrawrer.OnUpdate();
        if (!drawBallBlends || !MatchdayData.instance.DoesMatchExistHandler.Execute()
            || VisualEngineManager.instance?.GetBallTimeline() is not { } ball)
            return;
        float now = MatchdayData.instance.GetMatchTimeHandler.Execute();
        // With the default range, a match time of 60 draws from 50 to 70.
        ball.ContactBallPathTimeline.DebugDrawContactTimeline(now + m_rangeMin, now + m_rangeMax, m_sampleRate);
    }
}
