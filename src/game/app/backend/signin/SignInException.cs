namespace Zavo;

/// <param name="answer">Of the server, if it was asked.</param>
public sealed class SignInException(string message, AuthError code = AuthError.Failure, FinishedRequest? answer = null)
    : Exception(message)
{
    /// <summary>None when the server could not be reached, for which the game has words of its own.</summary>
    public string? WordsForPlayer => answer is { WasAnswered: false } ? null
        : Translation.GetServerText(answer?.ReasonForPlayer ?? "sign-in-failed");

    public AuthError Code { get; } = code;
}
