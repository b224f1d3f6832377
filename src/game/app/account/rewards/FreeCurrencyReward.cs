/*
 * Grants free currency by adding the amount to the account's present ZavoCash. The other overrides
 * give the reward's name, picture, amount and reveal clip.
 */
namespace Zavo;

public sealed class FreeCurrencyReward : RewardItem
{
    public int FreeCurrencyAmount;

    public override string GetName() => Translation.GetText("zavo-cash");

    public override void GetImage(Image imageToChange, params object[]? args) =>
        _ = AddressablesController.Instance.LoadAddressableByType(AddressableData.AddressableSpriteType.CashHQ, 1, imageToChange);

    public override void GiveRewardToUser(string placement)
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        // UpdateFreeCurrency is given the new total, not the increase: 500 held and a reward of
        // 200 pass 700.
        account.UpdateFreeCurrency(account.ZavoCash + FreeCurrencyAmount, placement);
    }

    public override int GetRewardAmount() => FreeCurrencyAmount;

    public override string GetAnimationClip() => "SeasonPassGoldReward";
}
