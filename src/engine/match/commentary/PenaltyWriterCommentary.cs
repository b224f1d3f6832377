namespace ME;

/// <summary>Collects the lines that describe a shoot-out, and notes where its course contradicts its result.</summary>
public class PenaltyWriterCommentary
{
    public List<commentaryData> commData = [];
    public List<string> errors = [];
    public List<int> firstPenTakers = [], secondPenTakers = [];
    public int firstClubID, firstClubHA, firstKeeper, secondClubID, secondClubHA, secondKeeper;
    public int firstTaker, secondTaker, pwcWinner, pwcTurn;
    public bool finished;
    public RNG random = new();

    private shootoutData shootout = new();

    public record commentaryData
    {
        public string type = "", text = "";
        public int pos, turn, score1, score2, club, team, p1, k;
    }

    public record shootoutData
    {
        public string type = "pen";
        public List<commentaryData> lines = [];
        public string team = "";
        public int firstClub, secondClub;
    }

    public record PenaltyTaker(int id, string forename, string surname, string clubname);

    public void init(
        List<int> winningPenTakers, List<int> losingPenTakers, int winningKeeper, int losingKeeper, int winner, int winningClubID,
        int losingClubID, int[] score, int winningClubHA, int losingClubHA)
    {
        random = new RNG();
        pwcWinner = winner;
        var winners = (winningPenTakers, losingKeeper, winningClubID, winningClubHA);
        var losers = (losingPenTakers, winningKeeper, losingClubID, losingClubHA);
        // A side meets the other one's keeper.
        (firstPenTakers, firstKeeper, firstClubID, firstClubHA) = winner != 0 ? losers : winners;
        (secondPenTakers, secondKeeper, secondClubID, secondClubHA) = winner != 0 ? winners : losers;
        shootout = new shootoutData { team = "h", firstClub = firstClubID, secondClub = secondClubID };
    }

    public void penTurnStartCallback(int turn, int firstScore, int secondScore)
    {
        if (turn == 1)
            commData.Add(new commentaryData { type = "kostart", turn = 1, score1 = firstScore, score2 = secondScore });
        pwcTurn = turn;
        firstTaker = firstPenTakers[turn - 1];
        secondTaker = secondPenTakers[turn - 1];
    }

    public void penAfterFirstCallback(int firstScore, int secondScore) => AddKick(firstScore, secondScore);

    public void penAfterSecondCallback(int firstScore, int secondScore) => AddKick(firstScore, secondScore);

    public void penWonEarlyError() => errors.Add("wonWithKicksLeft");

    public void penCheckScore(int finalWinningScore, int finalLosingScore, int[] targetScore)
    {
        if (finalWinningScore == finalLosingScore)
            errors.Add("scoresTied");
        if (finalWinningScore != targetScore[0])
            errors.Add("winningScoreWrong");
        if (finalLosingScore != targetScore[1])
            errors.Add("losingScoreWrong");
    }

    public shootoutData getCommentary() => shootout with { lines = commData };

    public void penTakeCallback() => random.GetRand();

    public void addCommentaryLine() => random.GetRand();

    public string displayPenData(int[] score, List<int[]> positions, int winner) =>
        $"Winner: {winner}Score :{score[0]}-{score[1]}\n" + string.Join("\n", positions.Select(turn => $"{turn[0]}  {turn[1]}"));

    private void AddKick(int firstScore, int secondScore)
    {
        if (!finished)
            commData.Add(new() { type = "postkick", text = "&nbsp;", turn = pwcTurn, score1 = firstScore, score2 = secondScore });
    }
}
