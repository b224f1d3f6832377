using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>Opens a pack that the user owns.</summary>
public sealed class OpenPack : ServerCallDelegateString
{
    private readonly bool returnAllPlayerData;
    private readonly string packCategory;

    public OpenPack(string packID, Action<object, string>? updateUI, bool returnAllPlayerData, string packCategory)
        : base(AjaxRequest.DataTitles.PacksAPI)
    {
        ServerCallData = packID;
        UpdateUICallback = updateUI;
        this.returnAllPlayerData = returnAllPlayerData;
        this.packCategory = packCategory;
    }

    public override void Validate()
    {
        base.Validate();
        if (ZavoController.Zavoaccount.Packs.GetValueOrDefault(ServerCallData) < 1)
            throw new ServerCallException("User does not current own a pack with the following id ==> " + ServerCallData);
    }

    public override void SetupServerCall()
    {
        postData["method"] = nameof(PackServerCalls.OPEN_PACK);
        postData["packID"] = ServerCallData;
        postData["returnAllPlayerData"] = returnAllPlayerData;
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject data)
    {
        var reward = data.Read<RewardData>();
        ZavoController.Instance.UpdateUserAccountWithRewards(reward, "openPack");
        PackOpeningController.OpenPackWithAnimation(reward, ServerCallData, packCategory);
        return data;
    }
}
