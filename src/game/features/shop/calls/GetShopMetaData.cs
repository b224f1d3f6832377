namespace Zavo;

/// <summary>Fetches when the shop's offers change next.</summary>
public sealed class GetShopMetaData : ServerCallTask
{
    public GetShopMetaData() : base(AjaxRequest.DataTitles.zavo_GetShopMetaData) => showLoadingSpinner = false;

    public override object ServerCallBack(JObject reply)
    {
        reply["data"]!.Read<ShopMetaData>().Store();
        ZavoController.Instance.Events.Emit(new UpdateShopNotifications());
        return true;
    }
}
