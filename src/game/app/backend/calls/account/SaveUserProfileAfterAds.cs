using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>Saves what an advert has changed.</summary>
public sealed class SaveUserProfileAfterAds(RewardVideoType rewardAdType, EventBase? postCallEvent = null)
    : SaveUserProfile(postCallEvent)
{
    public static bool IsTrainingReward(RewardVideoType type) =>
        type is >= RewardVideoType.RV_TrainingSlot1 and <= RewardVideoType.RV_TrainingSlot8;

    public override void ServerCallBack(JObject data, string placement)
    {
        if (rewardAdType != RewardVideoType.RV_ClubUpgradeTimer)
            return;
        NotificationController.CancelScheduledNotificationByType(NotificationID.ClubUpgradeComplete);
        NotificationController.CheckClubLevelUpgrade();
    }

    protected override object Choose() => rewardAdType switch
    {
        RewardVideoType.RV_ClubUpgradeTimer =>
            new { Zavo_Facility = Account.Stadium, Zavo_TrainingFacilityUpgradeTime = Account.TrainingFacilityTimer },
        RewardVideoType.AcceptedTargetedAds => new { TargetedAds = Account.AcceptTargetedAds },
        RewardVideoType.RV_PostMatchReward => new { Zavo_Cash = Account.ZavoCash },
        RewardVideoType.RV_FreePack => new { Account.FreePackNextAvailable },
        _ when IsTrainingReward(rewardAdType) => new { Zavo_Training = Account.Training },
        _ => base.Choose(),
    };
}
