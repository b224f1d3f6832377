/*
 * Completes the drill in one training slot, when it is done or earlier for credits. The
 * constructor looks up the drill and its player once, and the price, the log and the player's name
 * all come from these. Validate checks the credits if the user pays, SetupServerCall sends the
 * slot and logs the event, and ServerCallBack passes the reply on to a TrainingServerResponse.
 */
using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>Collects what a player has learnt; with credits before his time is up.</summary>
public sealed class CompleteTrainingDrill : ServerCallEvent
{
    private readonly int trainingSlotID;
    private readonly bool payToFinish;
    private readonly TrainingSlot drill;
    /// <summary>
    /// Null when the look-up finds nobody; the name and the logged rarity are then empty text.
    /// </summary>
    private readonly Player? player;

    public CompleteTrainingDrill(int trainingSlotID, bool payToFinish, EventBase? postCallEvent)
        : base(AjaxRequest.DataTitles.FacilitiesAPI)
    {
        this.trainingSlotID = trainingSlotID;
        this.payToFinish = payToFinish;
        PostCallbackEvent = postCallEvent;
        // An index outside the slots throws here, before any request is made.
        drill = ZavoController.Zavoaccount.Training.TrainingSlots[trainingSlotID];
        player = ZavoController.Zavoaccount.GetPlayer(drill.PlayerID);
    }

    public override void Validate()
    {
        base.Validate();
        if (payToFinish)
            FastTrack.RequireCredits(drill.DrillCompleteTime, FastTrackType.trainingCostPer30min);
    }

    public override void SetupServerCall()
    {
        postData["method"] = nameof(FacilitesServerCalls.COMPLETE_TRAINING);
        postData["payToFinish"] = payToFinish;
        // Worked out anew from the time left now, so the price can differ from the one that
        // Validate checked.
        if (payToFinish)
            AjaxRequest.ShowPrice(
                postData, FastTrack.Cost(drill.DrillCompleteTime, FastTrackType.trainingCostPer30min),
                ZavoController.PurchaseTypeZavo.premiumCurrency);
        postData["trainingSlotId"] = trainingSlotID;
        base.SetupServerCall();
        // Logged while the request is prepared, so the event comes before the server's answer.
        LogCompletion();
    }

    public override void ServerCallBack(JObject data, string placement)
    {
        string name = player?.PlayerData.GetSurname(false) ?? "";
        ZavoController.Instance.ConfigureServerResponse(new TrainingServerResponse(data, trainingSlotID, name));
        NotificationController.CheckTrainingComplete();
    }

    private void LogCompletion() => AnalyticsEventLogger.LogEvent(
        "trainingComplete",
        new Dictionary<string, string>
        {
            ["trainingLevel"] = $"{ZavoController.Zavoaccount.ClubLevel}",
            ["playerID"] = $"{drill.PlayerID}",
            ["rarityType"] = $"{player?.CardType}",
            ["trainingDrill"] = AbilityInfoLists.GetValueOrDefault(drill.AbilityID)?.NonTranslatedTitle ?? "",
        },
        false);
}
