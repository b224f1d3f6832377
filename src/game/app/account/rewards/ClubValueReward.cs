/*
 * A reward that raises the club's value, and supplies the name, picture, amount and animation with
 * which it is shown.
 */
namespace Zavo;

public sealed class ClubValueReward : RewardItem
{
    public int clubValueRewardAmount;

    public override string GetName() => Translation.GetText("zavo-club-value");

    public override void GetImage(Image imageToChange, params object[]? args) =>
        _ = AddressablesController.Instance.LoadAddressableByType(AddressableData.AddressableSpriteType.DraftPoints,
            0, imageToChange);

    public override void GiveRewardToUser(string placement)
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        // UpdateClubValue gets the new total, not the gain: a value of 500 and a reward of 20 pass
        // 520.
        account.UpdateClubValue(account.Club_Value + clubValueRewardAmount);
    }

    public override int GetRewardAmount() => clubValueRewardAmount;

    public override string GetAnimationClip() => "SeasonPassGoldReward";
}
