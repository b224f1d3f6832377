namespace Zavo;

/// <summary>Both clubs with the score between them, what it means to the user, and where the match belongs.</summary>
internal sealed class FinalScore : Row
{
    private const float StampSeconds = 0.35f;

    private readonly ClubPlate team1, team2;
    private readonly Text verdict, score, divisionName;
    private readonly Image divisionImage, divisionGlow;

    public FinalScore()
    {
        (Name, Gap, ContentAnchor, Anchor, Margin) =
            ("Result", 32, Anchor.MiddleLeft, Anchor.TopCentre, (0, 56, 0, 0));
        Content =
        [
            team1 = new ClubPlate(140) { Name = "Team1" },
            new Column
            {
                Width = 400, Gap = 0, ContentAnchor = Anchor.TopCentre,
                Content =
                [
                    verdict = new Text("", Look.Title) { Name = "Verdict" },
                    score = new Text("", Look.BigNumber with { Size = 128, Figures = true }) { Name = "Score" },
                    new Row
                    {
                        Name = "Division", Gap = 12, ContentAnchor = Anchor.MiddleLeft,
                        Content =
                        [
                            new Widget
                            {
                                Width = 44, Height = 48,
                                Content =
                                [
                                    divisionGlow = new Image
                                    {
                                        Name = "DevGlow", WaitsForPicture = true, Opacity = 0.25f, Scale = 1.2f
                                    },
                                    divisionImage = new Image { Name = "Image", WaitsForPicture = true },
                                ],
                            },
                            divisionName = new Text("", Look.Body with { Colour = Look.Quiet }) { Name = "name" },
                        ],
                    },
                ],
            },
            team2 = new ClubPlate(140) { Name = "Team2" },
        ];
    }

    /// <summary>Gives how the user takes it.</summary>
    public ResultMood Show(PostMatchData data)
    {
        (int home, int away) = (data.homeTeamStats!.score, data.awayTeamStats!.score);
        (int scored, int conceded) = data.userAtHome ? (home, away) : (away, home);
        (ClubPlate own, ClubPlate other) = data.userAtHome ? (team1, team2) : (team2, team1);
        ResultMood felt = ResultMood.Of(scored, conceded);
        own.ShowOwnClub();
        own.ShowOutcome(felt);
        other.Show(data.oppTeamData!);
        other.ShowOutcome(ResultMood.Of(conceded, scored));
        score.Value = Writing.Score(home, away);
        (verdict.Value, verdict.Colour) = (Translation.GetText(felt.Key), felt.Colour);
        (verdict.Scale, score.Scale) = (2.2f, 1.5f);
        verdict.ScaleTo(1, StampSeconds);
        score.ScaleTo(1, StampSeconds);
        ShowDivision(data);
        return felt;
    }

    private void ShowDivision(PostMatchData data)
    {
        bool isFriendly = data.matchType == ZavoConstants.MatchType.Friendly;
        divisionImage.SetActive(!isFriendly);
        // The account may have gone up or down by now.
        divisionName.Value = isFriendly
            ? Translation.GetText("zavo-friendly")
            : Translation.WithNumber("zavo-division", ZavoConstants.NumberOfDivisions - data.DivisionID);
        if (isFriendly)
            return;
        UIController.Instance.LoadDivisionCrest(divisionGlow, data.DivisionID + 1);
        UIController.Instance.LoadDivisionCrest(divisionImage, data.DivisionID + 1);
    }
}
