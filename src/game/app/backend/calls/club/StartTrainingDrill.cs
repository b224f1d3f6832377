using static Zavo.ZavoConstants;

namespace Zavo;

public sealed class StartTrainingDrill : ServerCallEvent
{
    private readonly int playerID, trainingSlotID, specialAbilityId;

    public StartTrainingDrill(int playerID, int trainingSlotID, int specialAbilityId, EventBase? postCallEvent)
        : base(AjaxRequest.DataTitles.FacilitiesAPI)
    {
        this.playerID = playerID;
        this.trainingSlotID = trainingSlotID;
        this.specialAbilityId = specialAbilityId;
        PostCallbackEvent = postCallEvent;
    }

    public override void SetupServerCall()
    {
        postData["method"] = nameof(FacilitesServerCalls.START_TRAINING);
        postData["playerId"] = playerID;
        postData["trainingSlotId"] = trainingSlotID;
        postData["specialAbilityId"] = specialAbilityId;
        AjaxRequest.ShowPrice(postData, SpecialAbilityTrainingCost, ZavoController.PurchaseTypeZavo.FreeCurrency);
        base.SetupServerCall();
    }

    public override void ServerCallBack(JObject data, string placement)
    {
        ZavoController.Instance.ConfigureServerResponse(new StartTrainingResponse(data));
        string drill = AbilityInfoLists.GetValueOrDefault(specialAbilityId)?.NonTranslatedTitle ?? "";
        AnalyticsEventLogger.LogEvent("trainingStarted", "trainingDrill", drill, false);
        NotificationController.CheckTrainingComplete();
    }
}
