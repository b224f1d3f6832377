/*
 * Scores pairs of neighbours in the line-up and single players in their places, and picks the
 * colour of the line between neighbours. GetLineupChemistry reads the current line-up from the
 * shared account and compares two records; its score is what GetChemistryLineColour expects.
 * GetPositionChemistry stands apart and translates the scores of FormationData.
 */
namespace Zavo;

/// <summary>How well two neighbours in the line-up work together, and how well a player fits his place.</summary>
public static class ChemistryData
{
    /// <summary>
    /// Zero means that a place is empty; a pair with nothing in common scores below it, at -2.
    /// </summary>
    public const int EmptyLineupChemistry = 0;
    public const int NoMatchedChemistry = -2;
    public const int LowMatchedChemistry = 4;
    public const int MidMatchedChemistry = 9;
    public const int HighMatchedChemistry = 9;

    public const int PerfectPosChemistry = 3;
    public const int GoodPosChemistry = 3;
    public const int AveragePosChemistry = 2;
    public const int PoorPosChemistry = 1;
    public const int NoPosChemistry = 0;

    public static readonly Colour EmptyLineupChemistryColour = new(1, 1, 1);
    public static readonly Colour NoChemistryColour = new(1, 0, 0);
    public static readonly Colour LowChemistryColour = new(1, 0.44f, 0);
    /// <summary>
    /// The f makes this a division of floats; in whole numbers 235 / 255 would be 0.
    /// </summary>
    public static readonly Colour MidChemistryColour = new(1, 235 / 255f, 4 / 255f);
    public static readonly Colour HighChemistryColour = new(0, 1, 0);

    /// <summary>
    /// The two entries of pos are indexes into lineUp, whose entries are player ids, with -1 for an
    /// empty place.
    /// </summary>
    public static int GetLineupChemistry(FormationChemistryPos chemgroup)
    {
        int[] lineUp = ZavoController.Zavoaccount.Tactics.lineUp;
        (int first, int second) = (lineUp[chemgroup.pos[0]], lineUp[chemgroup.pos[1]]);
        // Must precede the lookup: RecordOf would give mock records for -1, and two of those share
        // a country and would score.
        if (first == -1 || second == -1)
            return EmptyLineupChemistry;
        (PlayerData one, PlayerData other) = (RecordOf(first), RecordOf(second));
        // Club, league and country count one each: a shared country alone gives 4, nothing shared
        // gives -2.
        int matches = (one.ClubID == other.ClubID ? 1 : 0) + (one.LeagueDataID == other.LeagueDataID ? 1 : 0)
            + (one.CountryDataID == other.CountryDataID ? 1 : 0);
        return matches switch
        {
            0 => NoMatchedChemistry,
            1 => LowMatchedChemistry,
            2 => MidMatchedChemistry,
            _ => HighMatchedChemistry,
        };
    }

    /// <summary>
    /// An empty pair's 0, like any unlisted score, gives white.
    /// </summary>
    public static Colour GetChemistryLineColour(int chemScore) => chemScore switch
    {
        LowMatchedChemistry => LowChemistryColour,
        HighMatchedChemistry => HighChemistryColour,
        NoMatchedChemistry => NoChemistryColour,
        _ => EmptyLineupChemistryColour,
    };

    /// <summary>
    /// Scores that FormationData does not rank as average or better give 1.
    /// </summary>
    public static int GetPositionChemistry(int playerPosition, int xPos, int yPos) =>
        FormationData.GetChemistryPos(playerPosition, xPos, yPos) switch
        {
            FormationData.PerfectPosScore => PerfectPosChemistry,
            FormationData.GoodPosScore => GoodPosChemistry,
            FormationData.AveragePosScore => AveragePosChemistry,
            _ => PoorPosChemistry,
        };

    /// <summary>
    /// An unknown id gets a mock record, so the comparison needs no null checks.
    /// </summary>
    private static PlayerData RecordOf(int playerID) =>
        StaticData.PlayerDataDict.GetValueOrDefault(playerID) ?? new MockPlayerData(playerID);
}
