/*
 * Reports a watched advert through the profile-saving call and applies what the reply grants.
 * Choose picks the payload: the advert, the consent to targeted ads, or the ordinary profile.
 * ServerCallBack reads the reply into Granted and updates the part of the account that belongs to
 * the advert. HasReward governs both sides, so the two must agree on which types bring something.
 */
using static Zavo.RewardVideoType;

namespace Zavo;

/// <summary>Tells the server which advert was watched. The server works out the reward, and the account takes it over.</summary>
public sealed class SaveUserProfileAfterAds : SaveUserProfile
{
    private readonly RewardVideoType rewardAdType;
    /// <summary>
    /// Taken when the call is built, so the boost goes to the same player even if the account's
    /// choice changes before the reply.
    /// </summary>
    private readonly int playerID = Account.playerBoostedForNextMatchID;

    public SaveUserProfileAfterAds(RewardVideoType rewardAdType, EventBase? postCallEvent = null) : base(postCallEvent)
    {
        this.rewardAdType = rewardAdType;
        // The result page, which has an advert too, stands outside the menus.
        showLoadingSpinner = !ZavoController.Instance.IsMatchScene();
    }

    /// <summary>
    /// Types not listed count as rewarded. A new type without a reward must be added here, or it
    /// ends in the training branch of ServerCallBack.
    /// </summary>
    private bool HasReward =>
        rewardAdType is not (DefaultRewardedVideo or RV_SpotlightRefresh or AcceptedTargetedAds or None);

    private static EventManager Events => ZavoController.Instance.Events;

    /// <summary>
    /// Relies on the order of the enum: whatever lies between the two slots counts as training.
    /// </summary>
    public static bool IsTrainingReward(RewardVideoType type) => type is >= RV_TrainingSlot1 and <= RV_TrainingSlot8;

    public override void SetupServerCall()
    {
        ajaxRequest.BringsReward = HasReward;
        base.SetupServerCall();
    }

    public override void ServerCallBack(JObject data, string placement)
    {
        // Stands before the test of HasReward, which returns for this type.
        if (rewardAdType == AcceptedTargetedAds)
            AdsController.NoteConsentSaved();
        if (!HasReward)
            return;
        var granted = data.Read<Granted>();
        CustomerDataController.Instance.CustomerDataHolder.AdvertsLeft = granted.AdvertsLeft;
        switch (rewardAdType)
        {
            case RV_FreePack:
                Account.FreePackNextAvailable = granted.FreePackNextAvailable;
                Events.Emit(new UpdateFreePack());
                NotificationController.SendFreePackAvailable();
                break;
            case RV_ClubUpgradeTimer:
                Account.Stadium.BuildTime = granted.BuildTime;
                NotificationController.CheckClubLevelUpgrade();
                break;
            case RV_PostMatchReward:
                long before = Account.ZavoCash;
                Account.ZavoCash = granted.Cash;
                // The event gets old minus new: going from 1,000 to 1,500 gives -500.
                Events.Emit(new CurrencyValueChanged(0, before - granted.Cash));
                break;
            case RV_PreMatchBoost:
                // Without such a player nothing is set, but the event and the modal's update still
                // follow.
                Account.GetPlayer(playerID)?.PreMatchBoost = true;
                Events.Emit(new TacticsChange(false));
                ModalController.Instance.GetActiveModal(UIConstants.Modal.PreMatchAd)?.Get<PreMatchAdModal>()?.UpdateBoostUI();
                break;
            default:
                // Adverts count the slots from 1, the arrays from 0: a value of 3 gives index 2,
                // in the account's slots and in the granted times alike.
                int slot = AdsController.GetRewardValueForAd(rewardAdType) - 1;
                Account.Training.TrainingSlots[slot].DrillCompleteTime = granted.DrillCompleteTimes[slot];
                NotificationController.CheckTrainingComplete();
                break;
        }
    }

    /// <summary>
    /// The advert goes out by its enum name, so renaming a member changes what the server receives.
    /// </summary>
    protected override object Choose() =>
        HasReward ? new { Advert = new { placement = $"{rewardAdType}", playerID } }
        : rewardAdType == AcceptedTargetedAds ? new { TargetedAds = Account.AcceptTargetedAds }
        : base.Choose();

    private sealed record Granted(
        Dictionary<string, int> AdvertsLeft, long Cash, long FreePackNextAvailable, long BuildTime, long[] DrillCompleteTimes);
}
