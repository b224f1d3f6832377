namespace ME.Crowds;

public enum FlagPositioning { TierEdge = 0, Random = 1 }
