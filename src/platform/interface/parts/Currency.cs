namespace Platform;

public enum Currency { Coins, Gems }
