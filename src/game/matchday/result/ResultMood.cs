namespace Zavo;

/// <summary>How a result is worded, coloured and sounded.</summary>
internal sealed record ResultMood(string Key, Colour Colour, string Sound)
{
    private static readonly ResultMood won = new("won", Look.Accent, "ResultWon");
    private static readonly ResultMood drawn = new("drawn", Look.Ink, "ResultDrawn");
    private static readonly ResultMood lost = new("lost", Look.Bad, "ResultLost");

    public bool IsWin => this == won;

    public static ResultMood Of(int scored, int conceded) => scored > conceded ? won : scored < conceded ? lost : drawn;
}
