/*
 * Holds two sets of query results and the three positions of a kick on one shared component,
 * reached through Instance. Each write replaces the one before, and Cleanup drops the results and
 * ends the object.
 */
namespace VisualEngine;

/// <summary>Keeps the latest choice of clips for a developer to look at.</summary>
public sealed class KickActionInterpreterDebugRenderer : Component
{
    internal static KickActionInterpreterDebugRenderer? s_instance;

    public QueryResultStore? results;

    /// <summary>Also of blocks and fifty-fifties.</summary>
    public QueryResultStore? keeperResults;
    public Vector3 m_playerPos, m_startPos, m_endPos;
    public Colour m_pl = new(0, 0, 1), m_start = new(1, 0, 0), m_end = new(1, 0.92156863f, 0.015686275f);
    public readonly List<string> PositionDebugData = [];

    public static KickActionInterpreterDebugRenderer Instance => DebugObject.Keep(ref s_instance, "Kick interpreter debug");

    public void SetPositions(Vector3 plPos, Vector3 startPos, Vector3 endPos, float time, bool isHome) =>
        (m_playerPos, m_startPos, m_endPos) = (plPos, startPos, endPos);

    public void Cleanup()
    {
        // Both stores are let go first, so that a reference still held to this component does not
        // keep them in memory.
        results = keeperResults = null;
        Object.Destroy();
    }
}
