namespace Zavo;

/// <summary>How a result is worded, coloured and sounded.</summary>
/// <param name="Crowd">What the ground makes of it.</param>
internal sealed record ResultMood(string Key, Colour Colour, string Sound, string Crowd)
{
    private static readonly ResultMood won = new("won", Look.Accent, "ResultWon", "CrowdCelebrate");
    private static readonly ResultMood drawn = new("drawn", Look.Ink, "ResultDrawn", "Clapping");
    private static readonly ResultMood lost = new("lost", Look.Bad, "ResultLost", "Miss");

    public bool IsWin => this == won;
    public bool IsLoss => this == lost;

    public static ResultMood Of(int scored, int conceded) => scored > conceded ? won : scored < conceded ? lost : drawn;
}
