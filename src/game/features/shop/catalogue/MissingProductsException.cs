namespace Shop.Exceptions;

public sealed class MissingProductsException(string text) : Exception($"Products are missing or invalid: {text}");
