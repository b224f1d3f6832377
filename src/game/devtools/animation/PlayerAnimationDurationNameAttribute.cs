namespace Zavo;

/// <summary>Tells an editor to name a list's entries after the movements.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class PlayerAnimationDurationNameAttribute : Attribute;
