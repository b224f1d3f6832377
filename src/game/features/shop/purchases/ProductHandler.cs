namespace Shop;

public enum ProductHandler { Purchaser }
