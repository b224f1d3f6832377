namespace Zavo;

public sealed class StartFacilityUpgradeResponse(JObject jsonData, int upgradeLevel) : ServerResponse(jsonData)
{
    public override void UpdateUsersAccount(string placement)
    {
        const string reason = "startFacilityUpgrade";
        ClubStadium stadium = ZavoController.Zavoaccount.Stadium;
        stadium.BuildTime = jsonData["facilityUpgradeEndTime"]!.Read<long>();
        stadium.UpgradeTargetLevel = jsonData["facilityUpgradeTargetLevel"]!.Read<int>();
        UpdatedCurrency money = SetCurrencyValues();
        money.ApplyCash(reason);
        money.ApplyCredits(reason);
        ZavoController.Instance.Events.Emit(new UpdateClubLevelPanel());
        ModalController.Instance.CloseAllModal();
        MapController.Instance?.VornMap?.InitialiseStadiumUpgrade(upgradeLevel);
    }
}
