namespace Zavo;

/// <summary>Under what the desktop files the game's reminders.</summary>
/// <param name="Name">The user sees it there.</param>
public sealed record NotificationChannel(string ID, string Name);
