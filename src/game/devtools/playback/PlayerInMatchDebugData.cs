/*
 * Holds one player's animation and event lines, in the order they were added.
 */
namespace VisualEngine;

public sealed class PlayerInMatchDebugData
{
    public readonly List<string> animationData = [], eventData = [];
}
