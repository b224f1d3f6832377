namespace Server;

/// <summary>
/// A row of data-packs.json: everybody is named after these peoples of names.json, or with none keeps his own name.
/// </summary>
public sealed record DataPack(int ID, string Name, int Rating, string[] Peoples);
