namespace Zavo;

public sealed class SellPlayers : ServerCallEvent
{
    private readonly int[] playerIDs;

    public SellPlayers(int[] playerIDs, EventBase? postCallEvent) : base(AjaxRequest.DataTitles.zavo_SellPlayers)
    {
        this.playerIDs = playerIDs;
        PostCallbackEvent = postCallEvent;
    }

    public override void Validate()
    {
        base.Validate();
        foreach (int id in playerIDs)
        {
            if (!ZavoController.Zavoaccount.HasPlayer(id))
                throw new ServerCallException($"Player with ID:{id} is not owned by user");
        }
    }

    public override void SetupServerCall()
    {
        postData["playerData"] = playerIDs;
        base.SetupServerCall();
    }

    public override void ServerCallBack(JObject data, string placement)
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        if (!data.TryRead("soldPlayers", out List<int> sold))
            return;
        if (data.TryRead("updatedCash", out long cash))
            account.UpdateFreeCurrency(cash, "SellPlayer");
        if (data["updatedTraining"]?.TryRead("TrainingSlots", out List<TrainingSlot> slots) == true)
            account.Training.TrainingSlots = slots;
        account.RemovePlayersWithID(sold);
        NotificationController.CheckTrainingComplete();
    }
}
