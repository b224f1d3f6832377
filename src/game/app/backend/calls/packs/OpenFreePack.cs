using static Zavo.ZavoConstants;

namespace Zavo;

public sealed class OpenFreePack() : ServerCall(AjaxRequest.DataTitles.PacksAPI)
{
    public override void Validate()
    {
        base.Validate();
        if (!ZavoController.Zavoaccount.CanOpenFreePack())
            throw new ServerCallException("Free pack not yet available");
    }

    public override void SetupServerCall()
    {
        postData["method"] = nameof(PackServerCalls.GIVE_FREE_PACK);
        base.SetupServerCall();
    }

    public override void ServerCallBack(JObject data, string placement)
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        if (data["OutOfSync"] is { } right)
        {
            account.FreePackNextAvailable = right["updatedTimer"]!.Read<long>();
            return;
        }
        if (data["updatedData"] is not { } updated)
            return;
        account.FreePackNextAvailable = updated["FreePackNextAvailable"]!.Read<long>();
        ZavoController.Instance.UpdateUserAccount(data, "freePack");
        PackOpeningController.OpenPackNoAnimation(data, "Free", "FreePack");
        ZavoController.Instance.Events.Emit(new UpdateFreePack());
        NotificationController.SendFreePackAvailable();
    }
}
