namespace ME;

/// <summary>
/// Marks a static field, or all of a type's, that no later match can tell has been used: a cache, a pool, scratch.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class OutlivesMatchAttribute : Attribute;
