/*
 * Grants premium currency by adding the amount to the account's present ZavoCredits. The other
 * overrides give the reward's name, picture, amount and reveal clip.
 */
namespace Zavo;

public sealed class PremiumCurrencyReward : RewardItem
{
    public int PremiumCurrencyAmount;

    public override string GetName() => Translation.GetText("zavo-credits");

    public override void GetImage(Image imageToChange, params object[]? args) =>
        _ = AddressablesController.Instance.LoadAddressableByType(AddressableData.AddressableSpriteType.Coins, 2, imageToChange);

    public override void GiveRewardToUser(string placement)
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        // The new total is passed, not the increase: 30 held and a reward of 20 pass 50.
        account.UpdatePremiumCurrency(account.ZavoCredits + PremiumCurrencyAmount, placement);
    }

    public override int GetRewardAmount() => PremiumCurrencyAmount;

    public override string GetAnimationClip() => "SeasonPassGoldReward";
}
