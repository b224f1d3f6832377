/*
 * Draws the coming run of one player as debug lines, rebuilt at every update: the engine's own
 * positions in one colour, the animation node's in another, both sampled at the same times.
 */
using VisualEngine;

namespace ME;

/// <summary>Where one player will run in the coming seconds, by the engine and as it will be shown.</summary>
public sealed class PlayerPathDrawrer : Component
{
    private const float SmallestStep = 0.01f;

    private static readonly Colour engineColour = new(1, 0, 1), shownColour = new(0, 1, 1);

    public TeamID teamToDraw = TeamID.HOME;
    public int playerToDraw = 9;

    /// <summary>Seconds.</summary>
    public float range = 10, increment = 0.1f;

    public bool DrawME = true, DrawVE = true;

    protected override void OnUpdate()
    {
        // The key is tested here because the indexer below would throw for a missing player.
        if (SeController.instance?.match is not { } match || !match.teams[teamToDraw].players.ContainsKey(playerToDraw))
            return;
        Zavo.DebugLineView.Open();
        cPlayer player = match.teams[teamToDraw].players[playerToDraw];
        // A step of zero would keep the loop below from ending, so the field itself is raised to
        // the minimum.
        increment = MathF.Max(increment, SmallestStep);
        AnimationPlayerNode? node =
            VisualEngineManager.instance?.m_AnimationPlayerNodeRepository.GetPlayerAnimationNode(player.Id);
        for (int i = 0; i * increment < range; i++)
        {
            // Multiplying by i keeps rounding errors from adding up. The defaults give about 100
            // pieces.
            float t = match.liveMatchTime + i * increment;
            if (DrawME)
                DrawPiece(player.getVectorPositionAbs(t), player.getVectorPositionAbs(t + increment), engineColour);
            if (DrawVE && node != null)
                DrawPiece(node.GetRunPosition(t), node.GetRunPosition(t + increment), shownColour);
        }
    }

    private static void DrawPiece(Vector3 from, Vector3 to, Colour colour)
    {
        Debug.DrawLine(from, to, colour);
        // The upright tick marks where a sample was taken, so wide gaps mean fast running.
        Debug.DrawLine(from, from + Vector3.UnitY, colour);
    }
}
