namespace Zavo;

/// <summary>What both ways to finish the training facility's upgrade have in common.</summary>
public abstract class TrainingFacilityUpgrade(string placement, EventBase? postCallEvent)
    : ServerCallEvent(AjaxRequest.DataTitles.zavo_CompleteTrainingFacilityUpgrade)
{
    public override void Validate()
    {
        base.Validate();
        if (ZavoController.Zavoaccount.TrainingFacilityLevel >= ZavoConstants.MaxTrainingFacilityLevel)
            throw new ServerCallException("Training already at max level");
    }

    public override void SetupServerCall()
    {
        PostCallbackEvent = postCallEvent;
        base.SetupServerCall();
    }

    public override void ServerCallBack(JObject data, string unused)
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        if (data.TryRead("updatedCredits", out long credits))
            account.UpdatePremiumCurrency(credits, placement);
        if (data.TryRead("updatedTrainingFacilityUpgradeTime", out long time))
            account.TrainingFacilityTimer = time;
        if (data.TryRead("updatedTrainingFacilityLevel", out int level))
            account.TrainingFacilityLevel = level;
    }
}
