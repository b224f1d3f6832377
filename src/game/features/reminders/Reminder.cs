namespace Zavo;

/// <summary>A notification in the user's language, ready to be shown.</summary>
public sealed record Reminder(ZavoConstants.NotificationID ID, string Title, string Text, DateTime FireTime, string? IntentData);
