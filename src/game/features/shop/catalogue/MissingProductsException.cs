namespace Zavo;

public sealed class MissingProductsException(string text) : Exception($"Products are missing or invalid: {text}");
