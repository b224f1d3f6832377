using static Zavo.ZavoConstants;
using static Zavo.ZavoController;

namespace Zavo;

/// <summary>Begins to build the next level of the club.</summary>
public sealed class StartFacilityLevelUpgrade : ServerCallEvent
{
    private readonly PurchaseTypeZavo purchaseType;
    private readonly int upgradeLevel;

    public StartFacilityLevelUpgrade(PurchaseTypeZavo purchaseType, int upgradeLevel) : base(AjaxRequest.DataTitles.FacilitiesAPI)
    {
        this.purchaseType = purchaseType;
        this.upgradeLevel = upgradeLevel;
        var details = new Dictionary<string, string>
        {
            ["stadiumUpgrade"] = $"{upgradeLevel}",
            ["currentDivision"] = $"Div_{Zavoaccount.Division.DivisionID}",
        };
        SetAnalyticsEventParams("facilitiesUpgradeStarted", "", details, false);
    }

    public override void Validate()
    {
        base.Validate();
        ClubStadium stadium = Zavoaccount.Stadium;
        if (upgradeLevel < 1)
            throw new ServerCallException("Invalid stadium upgrade level");
        if (upgradeLevel > MaxFacilityLevel)
            throw new ServerCallException("Stadium already max level!");
        if (stadium.Level >= upgradeLevel)
            throw new ServerCallException("Trying to level up stadium to a level you are already or lesser");
        if (stadium is { BuildTime: >= 1, UpgradeTargetLevel: >= 1 })
            throw new ServerCallException("Stadium upgrade already in progress");
        if (purchaseType != PurchaseTypeZavo.FreeCurrency)
            throw new ServerCallException("Incorrect purchase Type");
        if (!Validator.ValidateUserCash(MapController.GetStartFacilityUpgradeCost(), false))
            throw new ServerCallException("User does not have enough cash for this purchase");
    }

    public override void SetupServerCall()
    {
        postData["method"] = nameof(FacilitesServerCalls.UPGRADE_FACILITY);
        postData["paymenttype"] = (int)purchaseType;
        postData["upgradelevel"] = upgradeLevel;
        AjaxRequest.ShowPrice(postData, MapController.GetStartFacilityUpgradeCost(), purchaseType);
        base.SetupServerCall();
    }

    public override void ServerCallBack(JObject data, string placement)
    {
        Instance.ConfigureServerResponse(new StartFacilityUpgradeResponse(data, upgradeLevel));
        NotificationController.CheckClubLevelUpgrade();
    }
}
