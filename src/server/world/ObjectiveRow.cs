namespace Server;

public enum ObjectiveKind { Seasonal = 1, Account = 2, Daily = 4 }

public enum ObjectiveTask { Play, Win, Goals, CleanSheets, Packs, Train, Sell, Exchange, Level }

/// <summary>A row of objectives.json.</summary>
public sealed record ObjectiveRow(int ID, ObjectiveKind Kind, ObjectiveTask Task, int Number, string Name, Reward Reward);
