namespace Server;

/// <summary>A row of objectives.json.</summary>
public sealed record ObjectiveRow(int ID, ObjectiveKind Kind, ObjectiveTask Task, int Number, string Name, Reward Reward);
