namespace Zavo;

/// <summary>For what an advert may be watched.</summary>
public enum RewardVideoType
{
    DefaultRewardedVideo, RV_FreePack, RV_TrainingSlot1, RV_TrainingSlot2, RV_TrainingSlot3, RV_TrainingSlot4, RV_TrainingSlot5,
    RV_TrainingSlot6, RV_TrainingSlot7, RV_TrainingSlot8, RV_SpotlightRefresh, RV_ClubUpgradeTimer, RV_PreMatchBoost,
    RV_PostMatchReward, AcceptedTargetedAds, None,
}
