using ME;
using ME.Data;
using Platform;
using Server;
using Zavo;
using static Zavo.ZavoController;

namespace Desktop;

/// <summary>
/// Months of a club's life by the server's clock. The game is ended wherever a reward could be lost or doubled.
/// </summary>
public sealed partial class CareerScene : ClubScene
{
    private long cash, credits;

    public CareerScene()
    {
        EndDivisions();
        EndMajorSeason();
        EndMinorSeason();
        ClimbPass();
        BuildClub();
        MeetFriend();
    }

    private static int UnopenedPacks => Stored().Packs.Values.Sum();

    /// <summary>The last of a season's ten matches.</summary>
    private static void PlayLastMatch(Driver driver, int division, int wins, TeamID winner)
    {
        ComeBack(driver, account =>
        {
            account.Club.TotalWins += wins;
            account.Division = new DivisionRecord
            {
                DivisionID = division, PlayedGames = 9, Wins = wins, Losses = 9 - wins, TotalPoints = 3 * wins,
            };
        });
        BeginMatch(driver);
        SeController.instance.OnFrameUpdate += _ => cMatch.instance.matchStats.teams[winner].score = 9;
        PlayToTheEnd(driver);
        SeeRewards(driver);
        driver.Press("Primary");
        WaitFor(driver, () => driver.Sees("EndOfDivisionModal") || driver.Sees("SkipButton"));
        if (driver.Sees("SkipButton"))
            driver.Press(Key.Escape);

        WaitFor(driver, () => driver.Sees("EndOfDivisionModal"));
    }

    private static void OpenDivisionPack(Driver driver)
    {
        WaitForLanding(driver);
        int packs = UnopenedPacks;
        driver.Press("PlayMatchBtn");
        Collect(driver);
        driver.Expect(UnopenedPacks == packs - 1, "the pack was opened once");
    }

    private static void Collect(Driver driver)
    {
        SkipToSummary(driver);
        driver.Press("CollectButton");
        WaitUntilSaved(driver);
        WaitForLanding(driver);
    }

    private static void ComeBackAfter(Driver driver, DateTime end, Action<Account> change)
    {
        ComeBack(driver, change);
        LetTimePass(end - CustomerDataController.Instance.ServerTime + TimeSpan.FromHours(1));
        Restart(driver);
    }

    private static string Titles(Driver driver, int division) => ((Text)In(driver, $"TrophyBox{division}", "Value")).Plain;

    private static void GoToLadder(Driver driver)
    {
        WaitFor(driver, () => driver.Sees(Translation.GetText("zavo-claim-rewards")));
        driver.Press(Translation.GetText("zavo-claim-rewards"));
        WaitFor(driver, () => UIController.CurrentScreen == UIConstants.Screen.EndofSeasonRewardLadder);
    }

    private static void RankUp(Driver driver, string price)
    {
        Press(driver, "RankUpButton", Translation.GetText("confirm"));
        driver.Expect(driver.Read("OpenButton") == price, $"it costs {price} in all");
    }

    private void EndDivisions()
    {
        Step("win the match that brings promotion", static driver =>
        {
            PlayLastMatch(driver, division: 0, wins: 3, TeamID.HOME);
            driver.Expect(driver.Sees("PromotionDivsionType") && driver.Read("Wins") == "4", "the last match is counted");
        });
        Step("go on by the back key and open the division's pack", static driver =>
        {
            GoBack(driver);
            OpenDivisionPack(driver);
            driver.Expect(Zavoaccount.DivisionNumberNormalised == 9, "the club has gone up");
        });
        Step("lose the match that brings relegation", static driver =>
        {
            PlayLastMatch(driver, division: 1, wins: 1, TeamID.AWAY);
            driver.Expect(driver.Sees("RelegationDivisionType") && driver.Read("Losses") == "9", "the last match is counted");
            driver.Expect(Zavoaccount.DivisionNumberNormalised == 10, "the club has gone down");
        });
        Step("win a title", static driver =>
        {
            driver.Press("ContinueButton");
            WaitForLanding(driver);
            PlayLastMatch(driver, division: 4, wins: 8, TeamID.HOME);
            driver.Expect(driver.Sees("ChampionDivisionType"), "it is celebrated");
        });
        Step("end the game there; the prize has come once and the trophy stands in the cabinet", static driver =>
        {
            (long prize, int packs) = (Stored().Cash, UnopenedPacks);
            ComeBack(driver);
            driver.Expect((Zavoaccount.ZavoCash, Zavoaccount.Packs.Values.Sum()) == (prize, packs), "nothing is lost or doubled");
            ModalController.Instance.ShowModal(UIConstants.Modal.TrophyCabinet);
            driver.Wait(0.6);
            driver.Expect((Titles(driver, 6), Titles(driver, 10)) == ("1", "0"), "only a title counts");
        });
    }

    private void EndMajorSeason()
    {
        Step("come back after a major season", driver =>
        {
            ComeBackAfter(driver, ZavoMetaData.MetaData.SeasonData.MajorSeasonEndDate, static account =>
            {
                // The pass still owes 15 gems.
                (account.ClubValue, account.Credits, account.Season.Wins) = (3_000, 985, 60);
                account.GameStage = new Server.GameStage { State = Server.GameStage.Idle };
                account.SeasonPass = new SeasonPassRecord { Level = 7, XP = 150_000, ClaimedFree = [1] };
            });
            WaitFor(driver, () => driver.Sees("Unclaimed"));
            driver.Expect(driver.Sees(Writing.Whole(3_600)), "what was left unclaimed has come and is named");
        });
        Step("go on to the reward", driver =>
        {
            GoToLadder(driver);
            cash = Zavoaccount.ZavoCash;
            driver.Expect(driver.Read("OpenButton") == Translation.GetText("zavo-openpack"), "the tier reached is free");
        });
        Step("climb two tiers, down one and up again", static driver =>
        {
            RankUp(driver, "50");
            RankUp(driver, "450");
            Press(driver, "UndoButton");
            driver.Expect(driver.Read("OpenButton") == "50" && Stored().Credits == 1_000, "nothing is paid yet");
            RankUp(driver, "450");
        });
        Step("ask for more than the gems allow, and see where gems come from", static driver =>
        {
            Press(driver, "RankUpButton");
            driver.Expect(driver.Sees(Translation.GetText("zavo-get-more-credits")), "the missing gems are named");
            Press(driver, Translation.GetText("confirm"));
            driver.Expect(driver.Sees("CreditsOffer") && !driver.Sees(UIConstants.TopBar), "the amounts lie over the ladder");
        });
        Step("go back to the ladder", static driver =>
        {
            driver.Press(Key.Escape);
            driver.Wait(0.3);
            driver.Expect(!driver.Sees("CreditsOffer") && driver.Read("OpenButton") == "450", "the ladder is as it was");
        });
        Step("buy the tier", static driver =>
        {
            driver.Press("OpenButton");
            WaitFor(driver, () => driver.Sees("Pick0"));
            driver.Expect(Zavoaccount.ZavoCredits == 550, "it is paid");
        });
        Step("pick a player and end the game; the second pick comes by itself", static driver =>
        {
            driver.Press("Pick1");
            WaitFor(driver, static () => Zavoaccount.endOfSeasonData.HasStartedPlayerPicks());
            Restart(driver);
            GoToLadder(driver);
            WaitFor(driver, () => driver.Sees("Pick0"));
            driver.Expect(Zavoaccount.endOfSeasonData.NextPlayerPickIndex() == 1, "the first one stands");
        });
        Step("pick the second and collect the pack", driver =>
        {
            List<PlayerPicks> picks = Zavoaccount.endOfSeasonData.PlayerPicks;
            driver.Press("Pick2");
            Collect(driver);
            ComeBack(driver);
            driver.Expect(
                Zavoaccount.HasPlayer(picks[0].PlayerData[1].PlayerID) && Zavoaccount.HasPlayer(picks[1].PlayerData[2].PlayerID),
                "both are in the club");
            driver.Expect((Zavoaccount.ZavoCash, Zavoaccount.ZavoCredits) == (cash + 40_000, 550), "the money has moved once");
            driver.Expect(Zavoaccount.Club_Value < 10_000, "the club value has begun anew");
        });
        Step("last season's place waits at the leaderboard", driver =>
        {
            credits = Zavoaccount.ZavoCredits;
            OpenLeaderboard(driver);
            driver.Expect(driver.Sees("LeaderBoardClaimModal"), "it is offered");
        });
        Step("claim it and end the game before the pack is seen", driver =>
        {
            UserDataContainer user = CustomerDataController.Instance.CustomerDataHolder.Userdata;
            int prize = user.PreviousLeaderBoardResults!.Rewards[0].GetRewardAmount();
            driver.Press("ClaimButton");
            WaitFor(driver, () => driver.Sees("RewardPackContentsModal"));
            ComeBack(driver);
            OpenLeaderboard(driver);
            driver.Expect(Zavoaccount.ZavoCredits == credits + prize, "it has come once");
            driver.Expect(driver.Read("UserRow") == "-", "the new season's table has no place for a club without a match");
        });
        Step("play into the table", static driver =>
        {
            LetTimePass(TimeSpan.FromDays(6));
            ComeBack(driver);
            ComeBack(driver, static account => account.Season.Wins = 20);
            OpenLeaderboard(driver);
            driver.Expect(driver.Read("UserRow") != "-" && driver.Sees("RewardImage"), "its place has a prize");
        });
    }

    private void EndMinorSeason()
    {
        Step("come back after a minor season", static driver =>
        {
            ComeBackAfter(driver, ZavoMetaData.MetaData.SeasonData.MinorSeasonEndDate, static account =>
            {
                account.Season.Draws = 7;
                account.SeasonPass = new SeasonPassRecord { Level = 10, XP = 230_000, IsPremium = true };
                // The best man sits on the bench, and there he shall stay.
                (account.LineUp[10], account.LineUp[15]) = (account.LineUp[15], account.LineUp[10]);
            });
            WaitFor(driver, () => driver.Sees("EndOfSeasonModal"));
            driver.Expect((driver.Read("Wins"), driver.Read("Draws")) == ("20", "7"), "its record is shown");
            driver.Expect(driver.Sees("Unclaimed"), "so is what was left unclaimed");
        });
        Step("end the game there; the recap comes again, and then the pack", static driver =>
        {
            int packs = UnopenedPacks;
            Restart(driver);
            WaitFor(driver, () => driver.Sees("EndOfSeasonModal"));
            driver.Press("ContinueButton");
            Collect(driver);
            ComeBack(driver);
            driver.Expect(UnopenedPacks == packs - 1, "it was opened once");
            driver.Expect(Errors.Count == 0, $"the log has no error, not {string.Join(", ", Errors)}");
        });
    }

    private static void OpenLeaderboard(Driver driver)
    {
        driver.Press("Leaderboards");
        WaitFor(driver, static () => ModalController.Instance.ModalCount > 0);
    }
}
