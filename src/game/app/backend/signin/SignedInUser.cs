namespace Zavo;

public sealed record SignedInUser(string UserId, string ProviderId = SignedInUser.Guest)
{
    public const string Guest = "guest";

    public string Email => "";
    public bool IsValid => UserId != "";
}

/// <summary>Lets the owner of a games account in at the game server.</summary>
public sealed class GamesCredential
{
    public GamesCredential(string authCode)
    {
        if (authCode == "")
            throw new SignInException("The games account gave no code.");
    }

    public string Provider => GamesAccount.ProviderId;
}

/// <summary>Why the sign-in service let nobody in.</summary>
public enum AuthError { None, Failure, Cancelled = 58 }

/// <param name="answer">Of the server, if it was asked.</param>
/// <param name="words">What the player reads, unless the server gives a reason.</param>
public sealed class SignInException(
    string message, AuthError code = AuthError.Failure, FinishedRequest? answer = null, string words = "sign-in-failed")
    : Exception(message)
{
    /// <summary>None when the server could not be reached, for which the game has words of its own.</summary>
    public string? WordsForPlayer => answer is { WasAnswered: false } ? null
        : Translation.GetServerText(answer?.ReasonForPlayer ?? words);

    public AuthError Code { get; } = code;
}
