namespace Zavo;

public enum ProductHandler { Purchaser }
