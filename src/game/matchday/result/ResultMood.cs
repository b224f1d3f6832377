namespace Zavo;

/// <summary>How a result is worded, coloured and sounded.</summary>
/// <param name="Crowd">What the ground makes of it. It ends by itself, for the page may be left at any moment.</param>
internal sealed record ResultMood(string Key, Colour Colour, string Sound, string Crowd, float CrowdVolume = 1)
{
    private static readonly ResultMood won = new("won", Look.Accent, "ResultWon", "Goal2", 0.6f);
    private static readonly ResultMood drawn = new("drawn", Look.Ink, "ResultDrawn", "Clapping");
    private static readonly ResultMood lost = new("lost", Look.Bad, "ResultLost", "Miss");

    public bool IsWin => this == won;
    public bool IsLoss => this == lost;

    public static ResultMood Of(int scored, int conceded) => scored > conceded ? won : scored < conceded ? lost : drawn;
}
