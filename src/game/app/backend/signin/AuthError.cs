namespace Zavo;

/// <summary>Why the sign-in service let nobody in.</summary>
public enum AuthError { None, Failure, Cancelled = 58 }
