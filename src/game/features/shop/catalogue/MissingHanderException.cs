namespace Shop.Exceptions;

public sealed class MissingHanderException(string text) : Exception($"Handler is missing or invalid: {text}");
