namespace ME;

/// <summary>
/// Marks a field that is not the simulation's own: it is written when a state is shown, or by the user. What was seen has
/// happened, so no rollback puts it back.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class WhenShownAttribute : Attribute;
