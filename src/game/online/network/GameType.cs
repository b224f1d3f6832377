namespace VelderSpace;

public enum GameType { Exhibition = 1, Replay = 2, Debug = 3, Tutorial = 4 }
