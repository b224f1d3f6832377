namespace Shop;

public sealed class ShopException(string text) : Exception($"Shop Exception: {text}");
