namespace Server;

/// <summary>A row of badges.json or nameplates.json.</summary>
public sealed record Emblem(int ID, string Name, int? Credits);
