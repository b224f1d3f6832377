namespace Server;

/// <summary>The request is understood and not granted; nothing has changed. The message is for the client.</summary>
public sealed class Refusal(string message, int status = Refusal.NotPossible) : Exception(message)
{
    public const int Unreadable = 400, NotSignedIn = 401, NotFound = 404, NotPossible = 409, Outdated = 412, TooEarly = 425,
        OutOfRoom = 507;

    public int Status { get; } = status;

    /// <summary>What the player was shown is no longer so, and he would get less or pay more.</summary>
    public static Refusal NotAsShown() => new("What you saw was out of date, so nothing was bought or claimed.", Outdated);

    public static Refusal NoRoom() => new(
        "The disk that keeps the clubs is full or can't be written. Nothing is lost. Make room there and try again.", OutOfRoom);
}
