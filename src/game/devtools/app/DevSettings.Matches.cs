using MatchResult = Zavo.ZavoConstants.MatchResult;

namespace Zavo;

// A result without a match, and all that follows from it.
public sealed partial class DevSettings
{
    private const string HomeScorer = "H. Scorer", AwayScorer = "A. Scorer";

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    public static void RunSimMatch(int forceResult, MatchResult matchResult)
    {
        UIController.Instance.ShowToast("Simulating match...");
        ModalController.Instance.CloseModal(UIConstants.Modal.Settings);
        new MatchdayTester().SimulateSingleMatch(
            CustomerDataController.Instance.GetCurUserID(), forceResult,
            (home, away, _, _, result) => TakeSimResult(home, away, result, matchResult), static () => { },
            MatchdayTester.ShowError);
    }

    /// <summary>Tells of three goals for whoever won, whatever the simulated score was.</summary>
    public static PostMatchData CreatSimPostMatchData(MatchResult matchResult)
    {
        (byte home, byte away) = matchResult switch
        {
            MatchResult.Win => ((byte)3, (byte)0),
            MatchResult.Lose => ((byte)0, (byte)3),
            MatchResult.Draw => ((byte)1, (byte)1),
            _ => ((byte)0, (byte)0),
        };
        return new PostMatchData
        {
            fixture = new MatchdayFixture(),
            fixtureInfo = new FixtureInformation.FixtureData(),
            userAtHome = true,
            homeTeamStats = new cTeamStats { score = home },
            awayTeamStats = new cTeamStats { score = away },
            matchEvents = [Goal(TeamID.HOME, HomeScorer), Goal(TeamID.AWAY, AwayScorer)],
            momPlayerData = Account.GetRandomPlayer()?.PlayerData,
            DivisionID = Account.Division.DivisionID,
            oppTeamData = new TeamData
            {
                isBot = true, Name = "sim test", Badge = new TeamBadgeData { ID = 1, id = 1 },
                Banner = new TeamBannerData { ID = 1 },
            },
        };
    }

    private static UIMatchEvent Goal(TeamID side, string scorer) => new(side, scorer, 90, isGoal: true, false, false);

    private static void TakeSimResult(int home, int away, ResultData result, MatchResult matchResult)
    {
        ZavoController game = ZavoController.Instance;
        int division = Account.Division.DivisionID;
        game.PostMatchController = new PostMatchController();
        game.PostMatchController.SetResultData(result);
        UIController.Instance.ShowToast($"Home: {home}  Away: {away}", true);
        ModalController.Instance.CloseModal(UIConstants.Modal.Settings);
        game.ServerCallController.RequestServerCall(new GetMatchReadyData(() =>
        {
            Account.lastResultData = result;
            PostMatchData shown = CreatSimPostMatchData(matchResult);
            shown.DivisionID = division;
            game.MatchPlayed();
            game.PostMatchController.SetPostMatchData(shown);
            game.MainSceneLaunchFlow?.SetNewFlow(GameStatePending.PostMatch);
            MatchdayData.instance.events.Emit(new PostMatchRewardEvent());
            NotificationController.SetPostMatchNotifications();
        })
        { ArePointsStillToCome = true });
    }
}
