using Newtonsoft.Json.Linq;

namespace Zavo.Tests;

public sealed class RewardTests : OwnedClub
{
    [Fact]
    public void Only_what_a_reply_holds_is_changed()
    {
        (Account.ZavoCash, Account.ZavoCredits) = (500, 40);
        Hear<CurrencyValueChanged>();

        Apply("""{"UpdatedData": {"Zavo_Cash": 0, "Cosmetics_Badges": [7], "Zavo_Packs": {"Gold#Shop#1": 2}}}""");

        Assert.Equal((0, 40), (Account.ZavoCash, Account.ZavoCredits));
        Assert.Contains(7, Account.Cosmetics_Badges);
        Assert.Equal(2, Account.Packs["Gold#Shop#1"]);
        var change = Assert.IsType<CurrencyValueChanged>(Assert.Single(raised));
        Assert.Equal((0, 500), (change.creditsChanged, change.cashChanged));
    }

    [Fact]
    public void A_card_that_the_user_does_not_have_keeps_nothing_else_from_him()
    {
        Own(3).Duration = 5;
        Apply(
            """{"AddedItems": {"updatedPlayers": {"99": {"Duration": 1}, "3": {"Duration": 9}}}, "UpdatedData": {"Credits": 70}}""");

        Assert.Equal(9, Account.Players[3].Duration);
        Assert.Equal(70, Account.ZavoCredits);
        Assert.Contains("99", Assert.Single(logged));
    }

    [Fact]
    public void A_timed_pack_takes_its_slot_and_leaves_the_others()
    {
        Apply("""{"UpdatedData": {"TimedPacks": {"0": {"PackID": "Gold#Match#1"}, "1": {"PackID": "Bronze#Match#1"}}}}""");
        Apply("""{"UpdatedData": {"TimedPacks": {"1": {"PackID": "Silver#Match#1", "PackOpenTime": 5000}}}}""");
        Assert.Equal(
            [("Gold#Match#1", 0), ("Silver#Match#1", 5000L)],
            Account.TimedPacks.Values.Select(static pack => (pack.PackID, pack.PackOpenTime)));
    }

    private static void Apply(string reply) => ZavoController.Instance.UpdateUserAccount(JObject.Parse(reply), "test");
}
