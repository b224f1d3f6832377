namespace Server;

/// <summary>A row of bundles.json.</summary>
public sealed record KitBundle(int ID, string Name, int Kit, int Badge, int Nameplate, int Credits);
