namespace Zavo;

/// <summary>For developers.</summary>
public sealed class SetClubLevel : ServerCallEvent
{
    private readonly int newLevel;

    public SetClubLevel(int newLevel, EventBase? postCallEvent) : base(AjaxRequest.DataTitles.SetClubLevel)
    {
        this.newLevel = newLevel;
        PostCallbackEvent = postCallEvent;
    }

    public override void SetupServerCall()
    {
        postData["clubLevel"] = newLevel;
        base.SetupServerCall();
    }

    public override void ServerCallBack(JObject data, string placement)
    {
        if (data.ContainsKey("error"))
        {
            UIController.Instance.ShowToast("Not Enough Currency", false);
            return;
        }
        ZavoAccount account = ZavoController.Zavoaccount;
        int before = account.ClubLevel;
        var stadium = data["updatedFacilityObj"]!.Read<ClubStadium>();
        account.SetNewClubLevel(data["updatedFacilityLevel"]!.Read<int>());
        AdjustTrainingSlots(account.Training.TrainingSlots, account.ClubLevel - before);
        account.Stadium = stadium;
        account.Stadium.SetStadiumCapacity();
        ZavoController.Instance.Events.Emit(new CurrencyValueChanged(0, 0));
        ZavoController.Instance.Events.Emit(new ClubLevelChangedEvent());
        if (data["data"] is JObject news)
            ZavoController.Instance.UpdateUserObjectives(news);
    }

    private static void AdjustTrainingSlots(List<TrainingSlot> slots, int levels)
    {
        for (; levels > 0; levels--)
            slots.Add(new TrainingSlot());
        int surplus = Math.Min(-levels, slots.Count);
        slots.RemoveRange(slots.Count - surplus, surplus);
    }
}
