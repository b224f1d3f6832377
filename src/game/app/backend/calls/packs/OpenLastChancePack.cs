using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>Takes the pack for which there was no place, for a price, or lets it go.</summary>
public sealed class OpenLastChancePack(int cost, bool amOpening, string packType) : ServerCall(AjaxRequest.DataTitles.PacksAPI)
{
    public override void Validate()
    {
        base.Validate();
        if (amOpening)
            ZavoController.Instance.CurrencyErrorChecking(ZavoController.Zavoaccount.ZavoCredits, cost, "coins");
    }

    public override void SetupServerCall()
    {
        postData["method"] = nameof(PackServerCalls.OPEN_LAST_CHANCE);
        postData["isOpening"] = amOpening;
        base.SetupServerCall();
    }

    public override void ServerCallBack(JObject data, string placement)
    {
        if (!CustomerDataController.JsonDataGetSuccess(data))
            return;
        if (!amOpening || data["wasOpened"] is JValue { Value: false })
            ZavoController.Zavoaccount.ExtraSlotPack = new TimedPackFullSlot();
        ZavoController.Instance.UpdateUserAccount(data, "lastChancePack");
        if (data.ContainsKey("addedItems"))
            PackOpeningController.OpenPackNoAnimation(data, packType, "last chance");
    }
}
