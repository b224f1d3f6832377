namespace Zavo;

public sealed class PlayerExchangeServerResponse : ServerResponse
{
    public readonly OrderedDictionary<int, Player> playerDictionary = [];
    public readonly List<int> DeletedPlayers = [];
    public UpdatedCurrency updatedCurrency = new();

    public PlayerExchangeServerResponse(JObject jsonData) : base(jsonData)
    {
        if (jsonData["data"] is not JObject data)
            return;
        if (data.TryRead("Zavo_Players", out OrderedDictionary<int, Player> players))
            playerDictionary = players;
        if (data.TryRead("deletedPlayers", out List<int> deleted))
            DeletedPlayers = deleted;
    }

    public override void ValidateResponse()
    {
        base.ValidateResponse();
        if (playerDictionary.Count == 0)
            throw new ServerResponseException("Error with the return data of the recieved player");
    }

    public override void SetResponseData()
    {
        updatedCurrency = SetCurrencyValuesWithData();
        base.SetResponseData();
    }

    public override void UpdateUsersAccount(string placement)
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        foreach (Player gone in account.GetPlayers(DeletedPlayers))
            Release(account, gone);
        account.RemovePlayersWithID(DeletedPlayers);
        account.UpdateUsersPlayers(playerDictionary);
        if (Data.TryRead("newPlayerData", out OrderedDictionary<int, PlayerData> records))
            account.PopulateUsersPlayerData(records.Values, false);
        if (Data.TryRead("completedChallenges", out List<string> completed))
            account.CompletedExchangeChallenges = completed;
        updatedCurrency.ApplyCash("PlayerExchange");
        ZavoController.Instance.UpdateUserObjectives(Data);
        NotificationController.CheckTrainingComplete();
    }

    private static void Release(ZavoAccount account, Player player)
    {
        int slot = Array.IndexOf(account.Tactics.lineUp, player.PlayerID);
        if (slot >= 0)
        {
            account.Tactics.lineUp[slot] = -1;
            if (account.Tactics.inst.captainid == player.PlayerID)
                AutoPick.PickBestCaptainRole();
        }
        ZavoController.Instance.Events.Emit(new OnPlayerReleased(player));
    }
}
