namespace Zavo;

public sealed class SignInException(string message) : Exception(message);
