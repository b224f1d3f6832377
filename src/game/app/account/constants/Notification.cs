namespace Zavo;

/// <summary>A reminder that the machine shows while the game is closed.</summary>
public sealed record Notification(ZavoConstants.NotificationID ID, ZavoConstants.NotificationGroup Group, int Priority,
    int MinutesToDisplay, string TitleKey, string DescriptionKey, NotificationIntent? Intent = null);
