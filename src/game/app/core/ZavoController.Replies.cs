namespace Zavo;

public sealed partial class ZavoController
{
    public void UpdateUserAccount(JObject jsonData, string placement) => throw new NotImplementedException();

    public void UpdateUserAccountWithRewards(RewardData? rewardData, string placement) => throw new NotImplementedException();

    public void UpdateUserObjectives(JObject jsonData) => throw new NotImplementedException();

    public void ConfigureServerResponse(ServerResponse serverResponse) => throw new NotImplementedException();

    public void CurrencyErrorChecking(long userCurrency, long cost, string currencyType) => throw new NotImplementedException();

    public void UserSetup(List<PlayerData> playerData) => throw new NotImplementedException();
}
