namespace Zavo;

public enum FeatureUnlockScreenCategory { Training, Exchange, Clan, Tournaments }
