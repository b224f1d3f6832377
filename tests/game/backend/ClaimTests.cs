using Modal = Zavo.UIConstants.Modal;

namespace Zavo.Tests;

/// <summary>Rewards claimed from the game's own server: what the game shows and holds is what the server has kept.</summary>
public sealed class ClaimTests : PlayingTest
{
    private static string Holdings => string.Join(
        '\n', Account.ZavoCash, Account.ZavoCredits, Account.Club_Value, Account.RewardLadderIndex, Account.battlePassData.XP,
        string.Join(' ', Account.Players.Values.Select(static card => $"{card.PlayerID}:{card.PlayerData.AdjustedRating}")),
        string.Join(' ', Account.Packs.Where(static pack => pack.Value > 0)), string.Join(' ', Account.Cosmetics_Kits),
        string.Join(' ', Account.battlePassData.ClaimedFree), string.Join(' ', Account.battlePassData.ClaimedPrem));

    [Fact]
    public void Every_reward_of_the_season_pass_is_given_once()
    {
        Have(static account => (account.SeasonPass.Level, account.SeasonPass.IsPremium) = (50, true));
        foreach (BattlePassLevel level in StaticData.BattlePassData!)
        {
            foreach (bool premium in (bool[])[false, true])
            {
                if ((premium ? level.PremiumReward : level.FreeReward) is { } reward)
                    Assert.Equal(Modal.RewardPackContents,
                        Claim(new ClaimSeasonpassReward(level.Level, premium, false, null), reward));
            }
        }
        Assert.Equal(0, Account.UserHasUnclaimedSeasonPassRewards());
        IsKeptAndRefused(() => new ClaimSeasonpassReward(1, false, false, null));
    }

    [Fact]
    public void The_ladder_is_climbed_step_by_step()
    {
        IsKeptAndRefused(() => new ClaimRewardLadderReward(1, null));
        foreach ((int step, RewardLadderRewards row) in StaticData.RewardLadderData!.Index())
        {
            if (row.FreeReward == null)
            {
                Have(account => account.RewardLadderIndex = step);
                continue;
            }

            Modal? shown = row.FreeReward switch
            {
                FreeCurrencyReward => Modal.ItemReceivedCash,
                PremiumCurrencyReward => Modal.ItemReceivedCredits,
                PackReward => Modal.RewardPackContents,
                RandomPlayerReward => Modal.PlayerReveal,
                _ => null,
            };
            Assert.Equal(shown, Claim(new ClaimRewardLadderReward(step, null), row.FreeReward!));
            Assert.Equal(step, Account.RewardLadderIndex);
        }
        IsKeptAndRefused(() => new ClaimRewardLadderReward(0, null));
    }

    [Fact]
    public void Objectives_are_claimed_and_their_packs_opened()
    {
        Have(static account =>
            account.ObjectivesDaily.Concat(account.ObjectivesSeasonal).Concat(account.ObjectivesAccount).ToList()
            .ForEach(static objective => objective.Reach(int.MaxValue)));
        Challenge[] reached = [.. Account.DailyObjectives, .. Account.SeasonalObjectives, .. Account.AccountObjectives];
        foreach (Challenge objective in reached)
            Claim(new ClaimCompletedChallenge(objective.ID, (int)objective.Category, null), objective.Reward!);
        Assert.Equal(0, Account.GetNumberOfUnclaimedObjectives());
        Assert.Equal(reached.Count(static objective => objective.Reward is PackReward), Account.Packs.Values.Sum());

        string key = Account.Packs.First(static pack => pack.Value > 0).Key;
        int owned = Account.Packs[key];
        Do(new OpenPack(key, null, true, "Objectives"));
        Assert.Equal(owned - 1, Account.Packs.GetValueOrDefault(key));
        IsKeptAndRefused(() => new ClaimCompletedChallenge(reached[0].ID, (int)reached[0].Category, null));
    }

    [Theory]
    [InlineData(1, 300, "Diamond")]
    [InlineData(11, 40, "Silver")]
    [InlineData(51, 20, "Bronze")]
    public void A_place_on_the_leaderboard_brings_its_tier(int place, int credits, string? pack)
    {
        Have(account => account.LeaderboardResult = new Server.LeaderboardResult { Position = place });
        string? shown = null;
        ZavoController.Instance.Events.AddListener<RewardPackContentsModalOpts>(
            request => shown = request.PackType.Split('#')[0]);
        long before = Account.ZavoCredits;
        Do(new ClaimLeaderboardReward());
        Assert.Equal((before + credits, pack, true), (Account.ZavoCredits, shown, User.PreviousLeaderBoardResults!.Claimed));
        IsKeptAndRefused(() => new ClaimLeaderboardReward());
    }

    [Fact]
    public void The_reward_of_a_season_is_raised_and_opened()
    {
        Have(static account =>
            (account.EndOfSeason, account.Credits, account.ClubValue) = (new() { PackAchieved = "Bronze" }, 5_000, 2_000));
        Do(new PurchaseNextEOSPack("Silver", null));
        Assert.Equal(("Silver", 4_000), (Account.endOfSeasonData.packAchieved, Account.Club_Value));
        Assert.Equal(4_900, Account.ZavoCredits);
        Do(new AddPlayerPick(0, Account.endOfSeasonData.PlayerPicks[0].PlayerData[0].PlayerID, null));

        object? received = null;
        long cash = Account.ZavoCash;
        ZavoController.Instance.Events.AddListener<OnCompletedFlowStep>(step => received = step.Data);
        Do(new OpenEOSRewardPack());
        Assert.Equal(cash + 15_000, Account.ZavoCash);
        Assert.All(Assert.IsType<OrderedDictionary<int, Player?>>(received).Values,
            static card => Assert.True(card!.PlayerData.Rating > 0));
        Assert.Null(Account.endOfSeasonData.packAchieved);

        // As when another game has opened it: only a new start leads on.
        string? reason = null;
        SignInController.Instance.OnBeginLoadOfOtherUser = () => reason = CustomerDataController.Instance.ReasonOfFetch;
        IsKeptAndRefused(() => new OpenEOSRewardPack());
        Assert.Equal(FinishedRequest.OutdatedKey, reason);
    }

    [Fact]
    public void The_spotlight_renews_itself_when_its_time_has_run_out()
    {
        Assert.Equal(0, Account.GetFreeSpotlightPlayer()!.Price);
        int[] before = [.. Account.SpotlightPlayer.Select(static offer => offer.PlayerID)];
        server.Change(static account => account.SpotlightRefreshTimer = 0);
        Account.PlayerSpotlightRefreshTimer = 0;
        BeMainThread();
        Platform.Scenes.Persistent.Add(new Platform.SceneObject("Timer")).Add(new SpotlightTimer());
        WaitFor(static () => Account.PlayerSpotlightRefreshTimer > 0);
        Assert.NotEqual(before, Account.SpotlightPlayer.Select(static offer => offer.PlayerID));
    }

    private void Have(Action<Server.Account> change)
    {
        server.Change(change);
        Restart();
    }

    /// <summary>Gives the dialog that opened.</summary>
    private Modal? Claim(ServerCallBase call, RewardItem reward)
    {
        (string before, long cash, long credits) = (Holdings, Account.ZavoCash, Account.ZavoCredits);
        ModalController.Instance.CloseAllModal();
        Do(call);
        Assert.NotEqual(before, Holdings);
        Assert.Equal(cash + (reward as FreeCurrencyReward)?.FreeCurrencyAmount ?? cash, Account.ZavoCash);
        Assert.Equal(credits + (reward as PremiumCurrencyReward)?.PremiumCurrencyAmount ?? credits, Account.ZavoCredits);
        Assert.Empty(logged);
        return ModalController.Instance.ActiveModals.Cast<Modal?>().LastOrDefault();
    }

    private void IsKeptAndRefused(Func<ServerCallBase> claim)
    {
        string held = Holdings;
        Do(claim());
        Assert.Equal(held, Holdings);
        Restart();
        Assert.Equal(held, Holdings);
        logged.Clear();
    }
}
