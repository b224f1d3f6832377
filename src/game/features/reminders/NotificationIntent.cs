namespace Zavo;

/// <summary>Where a reminder leads when it is pressed.</summary>
public sealed record NotificationIntent(UIConstants.Screen? ScreenID, UIConstants.Modal? ModalID);
