namespace Zavo;

/// <summary>What the game may ask of the server in its own process, and of no other.</summary>
/// <param name="TakeUpOwnGuest">A new login for the guest of the data folder, if it has one.</param>
/// <param name="KeepOwnGuest">Names that guest by his user id.</param>
/// <param name="HasNewFile">There were no accounts in the folder before this start.</param>
public sealed record BuiltInServer(Func<string?> TakeUpOwnGuest, Action<string> KeepOwnGuest, bool HasNewFile = false);
