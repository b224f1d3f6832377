namespace Zavo;

public enum PlayerExchangeChallengeType { Specific, Standard }
