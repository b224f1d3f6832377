namespace ME;

/// <summary>
/// Decides a shoot-out before anyone has kicked: from one draw come the score, the kicks of both sides, and who converts which.
/// </summary>
public class PenaltyShootout
{
    public const int Missed = 0, Scored = 1, NotTaken = -1;

    private const int PlannedKicks = 5;

    public int[] score = new int[2];
    public int[] shootoutScore;
    public List<int> winningPenTakers = [], losingPenTakers = [];
    public int winningKeeper, losingKeeper, winningClubID, losingClubID, winningClubHA, losingClubHA;
    public RNG random;
    public int rand0to100;
    public int[] penNumShots;
    public List<int[]> penScoreMissPositions;

    /// <summary>Not 0 when the winners kick second.</summary>
    public int winner;

    public PenaltyWriterCommentary penaltyWriter = new();

    /// <param name="seed">Decides everything; 0 always gives the same short shoot-out.</param>
    public PenaltyShootout(int seed)
    {
        random = new RNG(seed);
        rand0to100 = random.GetRand(100);
        shootoutScore = GetPenScore(rand0to100);
        penNumShots = getPenNumShots(shootoutScore, rand0to100)!;
        ScoreMissPositions turns = PlaceKicks();
        (penScoreMissPositions, winner) = (turns.positions, turns.winner);
    }

    public record ScoreMissPositions(List<int[]> positions, int winner);

    /// <summary>The winners' goals and the losers'.</summary>
    public static int[] GetPenScore(int draw) => draw switch
    {
        < 2 => [3, 0],
        < 9 => [3, 1],
        < 20 => [4, 1],
        < 34 => [4, 2],
        < 47 => [4, 3],
        < 66 => [5, 3],
        < 89 => [5, 4],
        < 100 => [6, 5],
        _ => [5, 4],
    };

    /// <summary>The kicks of both sides that fit a score; none for a score that no shoot-out ends with.</summary>
    public static int[]? getPenNumShots(int[] score, int draw) => (score[0], score[1]) switch
    {
        (1, 0) or (2, 1) or (3, 2) => [5, 5],
        (3, 1) => draw <= 66 ? [4, 4] : [5, 4],
        (3, 0) => draw <= 66 ? [3, 3] : [4, 3],
        (4, 3) => draw <= 29 ? [5, 4] : draw <= 84 ? [5, 5] : [6, 6],
        (4, 2) => draw <= 82 ? [4, 4] : [5, 4],
        (4, 1) => [4, 3],
        (5, 4) => draw <= 69 ? [5, 5] : [6, 6],
        (5, 3) => [5, 4],
        (6, 5) => draw <= 79 ? [6, 6] : [7, 7],
        _ => null,
    };

    /// <summary>1 when the first side can't be caught any more, 2 when the second can't, and 0 while it is open.</summary>
    public static int isShootoutWinner(int firstScore, int secondScore, int firstTaken, int secondTaken)
    {
        int kicks = Math.Max(firstTaken, PlannedKicks);
        if (firstScore + kicks - firstTaken < secondScore)
            return 2;
        return secondScore + kicks - secondTaken < firstScore ? 1 : 0;
    }

    /// <summary>Draws one of the ways to this score in which the last kick, and none before it, decides.</summary>
    private ScoreMissPositions PlaceKicks()
    {
        List<ScoreMissPositions> ways =
        [
            .. from second in new[] { 0, 1 }
            from won in Goals(shootoutScore[0], penNumShots[0])
            from lost in Goals(shootoutScore[1], penNumShots[1])
            where EndsWithLastKick(won, lost, winnersAreSecond: second == 1)
            select new ScoreMissPositions(Turns(won, lost), second),
        ];
        return ways[random.GetRand(ways.Count)];
    }

    /// <summary>Every choice of kicks that go in, a bit for each kick.</summary>
    private static IEnumerable<int> Goals(int goals, int kicks) =>
        Enumerable.Range(0, 1 << kicks).Where(scored => int.PopCount(scored) == goals);

    private bool EndsWithLastKick(int won, int lost, bool winnersAreSecond)
    {
        (int first, int second) = winnersAreSecond ? (lost, won) : (won, lost);
        int firstKicks = penNumShots[winnersAreSecond ? 1 : 0], secondKicks = penNumShots[winnersAreSecond ? 0 : 1];
        int kicks = firstKicks + secondKicks;
        for (int taken = 1; taken <= kicks; taken++)
        {
            (int firstTaken, int secondTaken) = ((taken + 1) / 2, taken / 2);
            if (firstTaken > firstKicks || secondTaken > secondKicks)
                return false;
            bool isDecided = isShootoutWinner(Count(first, firstTaken), Count(second, secondTaken), firstTaken, secondTaken) != 0;
            if (isDecided != (taken == kicks))
                return false;
        }
        return true;

        static int Count(int scored, int taken) => int.PopCount(scored & ((1 << taken) - 1));
    }

    private List<int[]> Turns(int won, int lost) =>
    [
        .. Enumerable.Range(0, penNumShots[0]).Select(turn => new[]
        {
            won >> turn & 1, turn < penNumShots[1] ? lost >> turn & 1 : NotTaken,
        }),
    ];
}
