namespace Zavo;

public sealed class TrainingServerResponse(JObject jsonData, int slotID, string playerName) : ServerResponse(jsonData)
{
    public string PlayerName { get; } = playerName;
    public int SlotID { get; } = slotID;
    public Training TrainingResponse { get; private set; } = new();
    public UpdatedCurrency ServerResponseCurrency { get; private set; } = new();
    public OrderedDictionary<int, Player> UpdatedPlayers { get; private set; } = [];

    public override void SetResponseData()
    {
        ServerResponseCurrency = SetCurrencyValues();
        SetMetaData();
        TrainingResponse = jsonData["Zavo_Training"]!.Read<Training>();
        UpdatedPlayers = jsonData["Zavo_Players"]!.Read<OrderedDictionary<int, Player>>();
        base.SetResponseData();
    }

    public override void UpdateUsersAccount(string placement)
    {
        ZavoController.Zavoaccount.Training = TrainingResponse;
        ZavoController.Zavoaccount.AddPlayers(UpdatedPlayers.Values);
        ZavoController.Instance.Events.Emit(new TrainingUpdated(SlotID));
        ServerResponseCurrency.ApplyCredits("training");
    }
}
