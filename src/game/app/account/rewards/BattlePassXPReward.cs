/*
 * A reward of season-pass points: it adds them to the account's pass and supplies its name,
 * picture and animation for display.
 */
namespace Zavo;

public sealed class BattlePassXPReward : RewardItem
{
    public int xp;

    public override string GetName() => Translation.GetText("zavo-battlepass-xp");

    public override void GetImage(Image imageToChange, params object[]? args) =>
        _ = AddressablesController.Instance.LoadAddressableByType(AddressableData.AddressableSpriteType.BattlePasXP,
            -1, imageToChange);

    /// <summary>
    /// Raises only XP; the pass's Level is not touched here.
    /// </summary>
    public override void GiveRewardToUser(string placement) => ZavoController.Zavoaccount.battlePassData.XP += xp;

    public override int GetRewardAmount() => xp;

    public override string GetAnimationClip() => "SeasonPassGoldReward";
}
