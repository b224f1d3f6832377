namespace VisualEngine;

public sealed class AnimationPlayerNodeRepository<TKey> where TKey : notnull
{
    public delegate bool PlayerCheck(TKey toCheck, float time);

    public PlayerCheck? IsPlayerIndependent;

    private readonly Dictionary<TKey, AnimationPlayerNode> m_Nodes = [];

    public void AddNode(TKey id, AnimationPlayerNode node) => m_Nodes[id] = node;

    public void RemoveNode(TKey id) => m_Nodes.Remove(id);

    public AnimationPlayerNode? GetPlayerAnimationNode(TKey id) => m_Nodes.GetValueOrDefault(id);

    public Dictionary<TKey, AnimationPlayerNode> GetNodes() => m_Nodes;

    public void ChopStart(float time)
    {
        foreach (AnimationPlayerNode node in m_Nodes.Values)
            node.ChopStart(time);
    }

    public void ChopEnd(float time)
    {
        foreach (AnimationPlayerNode node in m_Nodes.Values)
            node.ChopEnd(time);
    }

    public void ChopEndRotations(float time)
    {
        foreach (AnimationPlayerNode node in m_Nodes.Values)
            node.RotationTimeline.ChopEnd(time);
    }
}
