namespace Server;

/// <summary>
/// Something that a club wears; a row of badges.json or nameplates.json. It costs credits or cash, and without a price it
/// is not sold.
/// </summary>
public record Cosmetic(int ID, string Name, int? Credits, int? Cash);
