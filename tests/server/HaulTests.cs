using Newtonsoft.Json.Linq;

namespace Server.Tests;

/// <summary>What is given to a club that has some of it already.</summary>
public class HaulTests
{
    private readonly World world = new(static () => [], static _ => { }) { Chance = new Random(1) };
    private readonly Call call;

    public HaulTests()
    {
        var calendar = new Calendar(world.Rules.Season, new Clock());
        call = new Call(
            world, null!, calendar, "player", StarterClub.Make(world, calendar), new Ledger(), new Fields(new JObject()));
    }

    private Account Account => call.Account;

    [Fact]
    public void A_single_card_is_somebody_new_and_club_value_once_all_are_there()
    {
        Footballer[] purple = [.. world.Footballers(CardType.Purple)];
        foreach (Footballer owned in purple.Skip(1))
            Account.Cards.TryAdd(owned.PlayerID, new Card { PlayerID = owned.PlayerID });

        new Haul(call).Give(Reward.Read("card Purple"));
        Assert.True(Account.Cards.ContainsKey(purple[0].PlayerID));
        Assert.Equal(0, Account.ClubValue);
        new Haul(call).Give(Reward.Read("card Purple"));
        Assert.Equal(5_000, Account.ClubValue);
    }

    [Fact]
    public void No_pack_holds_anybody_twice()
    {
        Pack eleven = world.Packs.Single(static pack => pack.Name == "qev-pack-eleven");
        for (int i = 0; i < 300; i++)
            Assert.Equal(11, Open(eleven).Count());
    }

    [Fact]
    public void A_shiny_card_that_comes_again_lasts_longer_and_is_worth_nothing_else()
    {
        Footballer shiny = world.Footballers(CardType.GreenShiny).First();
        var haul = new Haul(call);
        haul.Add(shiny);
        haul.Add(shiny);
        Assert.Equal((12, 0L), (Account.Cards[shiny.PlayerID].Duration, Account.ClubValue));
    }

    [Fact]
    public void A_major_seasons_reward_holds_no_worse_cards_than_its_page_lists()
    {
        using var server = new RunningServer();
        JToken listed = server.NewPlayer().Do("RetrieveUserData")["endOfSeasonPackData"]!;
        foreach ((Rewards.SeasonEndTier tier, JToken page) in world.Rewards.SeasonEnd.Zip(listed))
        {
            CardType[] promised = [.. page["PackContent"]!.Select(static card => (CardType)(int)card["CardType"]!).Order()];
            for (int i = 0; i < 50; i++)
            {
                IEnumerable<CardType> opened = Open(world.Pack(tier.Pack)!).Order();
                Assert.All(promised.Zip(opened), static card => Assert.True(card.Second >= card.First));
            }
        }
    }

    private IEnumerable<CardType> Open(Pack pack)
    {
        var haul = new Haul(call);
        haul.Open(pack);
        return haul.Received.Select(static footballer => footballer.CardType);
    }
}
