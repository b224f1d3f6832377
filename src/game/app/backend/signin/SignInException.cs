namespace Zavo;

public sealed class SignInException(string message, AuthError code = AuthError.Failure) : Exception(message)
{
    public AuthError Code { get; } = code;
}
