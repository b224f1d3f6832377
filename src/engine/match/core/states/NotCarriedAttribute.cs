namespace ME;

/// <summary>
/// Marks a field of the simulation that a rollback may leave as it is: every state fills it before reading it, nothing reads
/// it, or it counts or serves the rollbacks themselves.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotCarriedAttribute : Attribute;
