namespace VisualEngine;

public readonly struct AnimationTagContainer(ulong tags)
{
    public readonly ulong m_Tags = tags;

    public AnimationTagContainer(AnimationLibraryTag tags) : this((ulong)tags) { }

    public AnimationLibraryTag Tags => (AnimationLibraryTag)m_Tags;

    public static implicit operator AnimationTagContainer(AnimationLibraryTag tags) => new(tags);

    public bool DoesQueryMatch(AnimationTagContainer wanted) => (wanted.m_Tags & ~m_Tags) == 0;

    public bool IsPartialMatch(AnimationTagContainer wanted) => (wanted.m_Tags & m_Tags) != 0;

    public int CountUnmatchedTags(AnimationTagContainer wanted) => BitOperations.PopCount(wanted.m_Tags & ~m_Tags);
}
