/*
 * On each update, draws an upright line one unit high wherever the runs of two players cross
 * within the time window. A player's colour is picked at random once and kept by his id, so his
 * lines do not flicker.
 */
namespace VisualEngine;

/// <summary>Shows where two players' runs cross, five seconds back and ahead.</summary>
public sealed class RunIntersectTest : Component
{
    private const float RangeSeconds = 5;

    public readonly Dictionary<EntityId, Colour> ColourDict = [];

    protected override void OnUpdate()
    {
        if (VisualEngineManager.instance is not { } manager)
            return;
        float now = MatchdayData.instance.GetSeControllerTimeHandler.Execute();
        AnimationPlayerNode[] nodes = [.. manager.m_AnimationPlayerNodeRepository.GetNodes().Values];
        for (int i = 0; i < nodes.Length; i++)
        {
            if (!ColourDict.ContainsKey(nodes[i].EntityID))
                ColourDict[nodes[i].EntityID] = new Colour(Chance.Value, Chance.Value, Chance.Value);
            // j stays below i, so each pair is checked once: three players give 1-0, 2-0 and 2-1.
            // The line takes the colour of player i.
            for (int j = 0; j < i; j++)
            {
                foreach (Vector3 meeting in RunIntersectionHelpers.IntersectionCheck(
                    nodes[i].RunTimeline, nodes[j].RunTimeline, now - RangeSeconds, now + RangeSeconds).Values)
                {
                    // The crossing's second component becomes the world's Z.
                    var place = new Vector3(meeting.X, 0, meeting.Y);
                    Debug.DrawLine(place, place + Vector3.UnitY, ColourDict[nodes[i].EntityID]);
                }
            }
        }
    }
}
