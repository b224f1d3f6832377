namespace Zavo;

/// <summary>A language that the player can choose, with the country whose flag stands for it.</summary>
public sealed record TranslationObject(int CountryID, string KeyCode, string Name);
