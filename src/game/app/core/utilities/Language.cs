namespace Zavo;

/// <summary>What a country's edition has of its own, whatever language the texts are in.</summary>
public static class Language
{
    /// <summary>German matches are played with a ball of their own.</summary>
    public static bool IsGerman { get; set; }
}
