/*
 * Describes an unopened pack, whose picture is chosen by PackID. OpenPack builds the account's key
 * for it, checks the count under that key and only then asks the server to open one.
 */
namespace Zavo;

public sealed class PackReward : RewardItem
{
    public int PackType;
    public string? PackID, packRewardType;

    public override string GetName() => Translation.GetText("zavo-pack");

    public override void GetImage(Image imageToChange, params object[]? args) =>
        UIController.Instance.LoadPackImage(PackID ?? "", imageToChange);

    /// <summary>The server grants the pack; its reply brings the new counts.</summary>
    public override void GiveRewardToUser(string placement) { }

    public override string GetAnimationClip() => "SeasonPassPackReward";

    /// <summary>The key under which the account counts such packs.</summary>
    public string GetPackIdentifier(bool isSeasonPass)
    {
        string source = isSeasonPass ? ZavoConstants.packTypeIdentifierSeasonPass : ZavoConstants.packTypeIdentifierDailyLogin;
        // The parts are joined without a separator, and a null PackID leaves the first one empty.
        return $"{PackID.FirstLetterToUpperCaseOrConvertNullToEmptyString()}{source}{PackType}";
    }

    public void OpenPack()
    {
        string key = GetPackIdentifier(isSeasonPass: true);
        // A key that the account lacks counts as 0, so no request goes out for it.
        if (ZavoController.Zavoaccount.Packs.GetValueOrDefault(key) > 0)
            ZavoController.Instance.ServerCallController.RequestServerCall(new OpenPack(key, null, false, ""));
    }
}
