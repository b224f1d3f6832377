namespace ME;

/// <summary>The number by which events, the visual side and the host name a person of the match.</summary>
public readonly struct EntityId(uint mId) : IEquatable<EntityId>
{
    public readonly uint m_Id = mId;
    public static uint s_GlobalEntityIdCounter;

    public static EntityId CreateInstance() => new(s_GlobalEntityIdCounter++);

    /// <summary>The next match hands out the same ids again.</summary>
    public static void EntityIDCleanup() => s_GlobalEntityIdCounter = 0;

    public uint GetIDVal() => m_Id;

    public bool Equals(EntityId other) => m_Id == other.m_Id;

    public override bool Equals(object? obj) => obj is EntityId other && Equals(other);

    public override int GetHashCode() => m_Id.GetHashCode();

    public override string ToString() => m_Id.ToString();
}
