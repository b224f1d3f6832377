/*
 * Completes a stadium upgrade, when its time is up or earlier for credits. Validate refuses the
 * call if no upgrade is running, if an unpaid one still has time left, or if the credits fall
 * short. ServerCallBack hands the reply to a FacilityUpgradeResponse, which carries the new
 * stadium and level.
 */
using static Zavo.ZavoConstants;
using static Zavo.ZavoController;

namespace Zavo;

/// <summary>Opens the new level of the club; with credits before the work is done.</summary>
public sealed class CompleteFacilityLevelUpgrade : ServerCallEvent
{
    private readonly bool payToFinish;

    public CompleteFacilityLevelUpgrade(bool payToFinish, EventBase? postCallEvent) : base(AjaxRequest.DataTitles.FacilitiesAPI)
    {
        this.payToFinish = payToFinish;
        PostCallbackEvent = postCallEvent;
    }

    public override void Validate()
    {
        base.Validate();
        long end = ZavoController.Zavoaccount.Stadium.BuildTime;
        // A build time below 1 stands for no upgrade under way.
        if (end < 1)
            throw new ServerCallException("User has not started a stadium upgrade yet");
        // With exactly zero time left the upgrade can be completed without paying.
        if (!payToFinish && CustomerDataController.Instance.TimeUntil(end) > TimeSpan.Zero)
            throw new ServerCallException("Stadium upgrade not finished yet");
        // The cost depends on the time left and is 0 once the end has passed, so paying late asks
        // for no credits.
        if (payToFinish)
            FastTrack.RequireCredits(end, FastTrackType.facilityCostPer30min);
    }

    public override void SetupServerCall()
    {
        postData["method"] = nameof(FacilitesServerCalls.COMPLETE_FACILITY);
        postData["payToFinish"] = payToFinish;
        if (payToFinish)
            AjaxRequest.ShowPrice(postData, MapController.CalculateFacilityCreditsCost(), PurchaseTypeZavo.premiumCurrency);
        base.SetupServerCall();
    }

    public override void ServerCallBack(JObject data, string placement)
    {
        // Goes first because the log below reads the club level from the account, and this
        // response is what sets the new one.
        ZavoController.Instance.ConfigureServerResponse(new FacilityUpgradeResponse(data));
        ZavoAccount account = ZavoController.Zavoaccount;
        AnalyticsEventLogger.LogEvent(
            "clubLevelUpgradeComplete",
            new Dictionary<string, string>
            {
                ["finalClubLevel"] = $"{account.ClubLevel}",
                ["currentDivision"] = $"{account.Division.DivisionID}",
            },
            false);
        NotificationController.CheckClubLevelUpgrade();
        NotificationController.CheckCanAffordUpgrade();
    }
}
