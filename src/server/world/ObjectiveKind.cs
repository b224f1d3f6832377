namespace Server;

public enum ObjectiveKind { Seasonal = 1, Account = 2, Daily = 4 }
