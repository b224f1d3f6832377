using Platform;
using Zavo;
using static Zavo.CardConstants;

namespace Desktop;

/// <summary>What the game asks before it changes a club, asked of a new one; selling and building really happen.</summary>
public sealed class QuestionsScene : ClubScene
{
    private long cashBefore;
    private Player sold = null!;

    public QuestionsScene()
    {
        Step("sell a player?", driver =>
        {
            sold = Account.GetPlayersByRatingDescending().Last(static card => !card.PlayerData.PlayerIsGoalKeeper());
            cashBefore = Account.ZavoCash;
            Ask(driver, new ReleasePlayerOpts(sold, false));
        });
        Step("yes: he is gone and paid for", driver =>
        {
            int price = Helpers.CalculateClubValueForPlayers(sold);
            driver.Press("ConfirmButton");
            WaitFor(driver, () => !Account.HasPlayer(sold.PlayerID));
            driver.Expect(Account.ZavoCash == cashBefore + price, $"the club has {price} coins more");
        });
        Step("swap two players?",
            driver => Ask(driver, new SwapPlayerOpts(Account.Tactics.lineUp[3], Account.Tactics.lineUp[12], 3)));
        Step("build the next club level?", driver => Ask(driver, new StartStadiumUpgradeOpts(Account.ClubLevel + 1)));
        Step("yes: there is too little money, and nothing happens", driver =>
        {
            driver.Press("x_Button_Cash");
            driver.Wait(1);
            driver.Expect(!Account.Stadium.BuildStarted(), "nobody builds");
        });
        Step("finish it now?", driver =>
        {
            Account.Stadium.BuildTime =
                (long)(CustomerDataController.Instance.ServerTime.AddMinutes(50) - DateTime.UnixEpoch).TotalMilliseconds;
            Ask(driver, new FinishStadiumUpgradeEarlyOpts(Account.ClubLevel + 1, MapController.CalculateFacilityCreditsCost()));
        });
        Step("buy a player from the spotlight?", driver =>
        {
            SpotlightPlayer offer = Account.SpotlightPlayer[0];
            bool isForCash = offer.Cost == 0;
            Ask(driver,
                new ConfirmSpotlightPlayerPurchaseOpts(offer.PlayerID, isForCash ? offer.CashCost : offer.Cost, isForCash));
        });
        Step("make room in the squad?",
            driver => Ask(driver, new SquadCapWarningOpts(SquadCapState.AccountPlayerCapState.Warning)));
        Step("climb a step?", driver => Ask(driver, new ConfirmRankUpModalOpts(1500)));
        Step("leave the group?", driver => Ask(driver, new ConfirmLeaveGroupOpts(static () => { })));
        Step("leave it as the last one?", driver => Ask(driver, new ConfirmLeaveGroupOpts(static () => { }, isLastMember: true)));
        Step("earn eighty coins", static driver =>
        {
            ModalController.Instance.CloseAllModal();
            var coins = ParticlesController.Create(isCash: true);
            UIController.Instance.OverlayCanvas.AddChild(coins.Object);
            coins.InitialiseParticles(80);
            driver.Wait(2.6);
            driver.Expect(coins.IsAlive, "they are on their way");
        });
        Step("wait until they have arrived", static driver =>
        {
            driver.Wait(3);
            driver.Expect(!driver.Sees("CashParticles"), "none is left");
        });
        Step("look at strengths and rewards", static driver =>
        {
            ModalController.Instance.CloseAllModal();
            UIController.Instance.ScreenContainer.Parent!.SetActive(false);
            Scenes.Persistent.Add(Strengths());
            driver.Wait(1);
        });
    }

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    private static void Ask(Driver driver, GenericModalOpts question)
    {
        ModalController.Instance.CloseAllModal();
        ZavoController.Instance.Events.Emit(question);
        driver.Wait(0.6);
        driver.Expect(driver.Sees("Modal_Template"), "the question is there");
    }

    private static Widget Strengths()
    {
        var teams = new Row { Gap = 24 };
        foreach (int rating in (int[])[58, 68, 74, 82, 91])
        {
            var team = teams.AddChild(new TeamAverageRatingUI());
            team.InitPanel(rating);
        }
        var exchange = new ShinyCardExchangeContainer();
        exchange.SetCardSelection(PlayerCardType.Gold);
        var abilities = new Grid { Columns = 4, Gap = 16 };
        foreach (int ability in ZavoConstants.AbilityInfoLists.Keys)
        {
            var row = abilities.AddChild(new AbilityRow());
            row.Show(ability);
        }
        return new Widget
        {
            Name = "Strengths", IsModal = true,
            Content =
            [
                new Ground(),
                new ScrollView
                {
                    Scrolled = new Column
                    {
                        Padding = 48, Gap = 32,
                        Content = [new Row { Gap = 160, Content = [teams, exchange] }, ClubLevelRewards.Create(), abilities],
                    },
                },
            ],
        };
    }
}
