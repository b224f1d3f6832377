namespace Zavo;

public sealed class ShopException(string text) : Exception($"Shop Exception: {text}");
