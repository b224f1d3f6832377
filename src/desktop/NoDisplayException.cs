namespace Desktop;

/// <summary>The game can't be seen here. The message says to whoever started it what is missing.</summary>
public sealed class NoDisplayException(string message) : Exception(message);
