namespace Zavo;

/// <summary>A week of rewards, one for each day on which the user came. The server counts the days.</summary>
public sealed partial class DailyLoginModal : BaseModalUI
{
    private static DailyLogin Login => Account.DailyLogin;

    public void PopulateModalData(DailyRewardClaimed? claimed)
    {
        foreach ((int index, DailyRewardTile day) in days.Index())
        {
            bool isClaimed = Login.ClaimedDayRewards?.Contains(index + 1) == true;
            day.Show(isClaimed, canClaim: !isClaimed && index < Login.LoggedInDays);
        }
        SetDaysLoggedIn();
        if (claimed != null)
            AnimationController.Instance.FireAnimationEvent(
                new DailyLoginAnimationEvent(claimed.dayClaimed, days[claimed.dayClaimed]));
    }

    private void SetDaysLoggedIn()
    {
        for (int i = 0; i < dayMarkers.Length; i++)
            dayMarkers[i].SetActive(i < Login.LoggedInDays);
        daysBar.Value = (Login.LoggedInDays - 1f) / (days.Length - 1);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("zavo-daily-login"));
        foreach ((int index, DailyRewardTile day) in days.Index())
        {
            if (StaticData.DailyLoginRewardsList.ElementAtOrDefault(index) is { } reward)
                day.SetDailyRewards(reward, () => Claim(index, reward));
        }
        PopulateModalData(null);
        SetUpAnimation(new DailyLoginClaimedAnimation());
        Hear<DailyRewardClaimed>(PopulateModalData);
    }

    private static void Claim(int index, RewardItem reward) => Request(
        new ClaimDailyLoginReward(
            index + 1, new DailyRewardClaimed(index), reward.GetRewardAmount(),
            (BattlePassConstants.BattlePassRewardType)reward.ItemID));
}
