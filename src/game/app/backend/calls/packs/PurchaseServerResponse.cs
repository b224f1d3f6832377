namespace Zavo;

/// <summary>A reply that gives something: it is applied to the account as a whole.</summary>
public class PurchaseServerResponse : ServerResponse
{
    public RewardData? RewardData { get; set; }

    public readonly string placement;

    public PurchaseServerResponse(JObject jsonData, string placement) : base(jsonData)
    {
        this.placement = placement;
        SetRewardData();
    }

    protected static ZavoAccount Account => ZavoController.Zavoaccount;

    protected static EventManager Events => ZavoController.Instance.Events;

    protected bool HasPlayers => RewardData!.HasUpdatedOrNewPlayers() || RewardData.HasNewPlayers();

    public void SetRewardData() => RewardData = jsonData.Read<RewardData>();

    public override void ValidateResponse()
    {
        base.ValidateResponse();
        if (RewardData == null)
            throw new ServerResponseException("RewardData is null");
    }

    public override void UpdateUsersAccount(string placement) =>
        ZavoController.Instance.UpdateUserAccountWithRewards(RewardData, this.placement);

    /// <summary>Turns over the player whom the reward itself names, or else the one who came.</summary>
    protected void RevealPlayer(RewardItem? reward)
    {
        if (((reward as PlayerReward)?.PlayerID ?? RewardData!.FirstPlayer()) is { } playerID)
            Events.Emit(new RewardedPlayerModalEvent(new PlayerRewardInfo(playerID), UIConstants.Screen.Landing));
    }

    protected void ShowPack(RewardItem? reward, string from) =>
        PackOpeningController.OpenPackNoAnimation(jsonData, (reward as PackReward)?.GetPackIdentifier(false) ?? "", from);
}
