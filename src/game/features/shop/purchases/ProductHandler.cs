using Zavo;

namespace Shop;

public enum ProductHandler { Purchaser }
