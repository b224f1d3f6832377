namespace Zavo;

public enum PlayerSessionStatus { NOT_SET, RESERVED, ACTIVE, COMPLETED, TIMEDOUT }
