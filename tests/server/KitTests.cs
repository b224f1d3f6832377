using Newtonsoft.Json.Linq;

namespace Server.Tests;

public class KitTests
{
    private static readonly World world = new(static () => [], static _ => { });

    [Fact]
    public void Whatever_the_host_wears_every_club_comes_in_a_kit_apart_and_keeps_its_badge()
    {
        foreach (WornKit host in world.Kits.Select(WornKit.Of))
        {
            // The club whose own kit is the host's must change; the first few show that others need not.
            foreach (Club club in world.Clubs.Where((club, i) => club.Kit == host.HomeID || i < 3))
            {
                JObject sent = JObject.FromObject(Teams.Of(club, world, against: host));
                WornKit own = KitOf(club.Kit), worn = KitOf((int)sent["Kit"]!["id"]!);
                Assert.True(worn.IsApartFrom(host), $"{club.Name} against kit {host.HomeID}");
                Assert.Equal(own.IsApartFrom(host), worn.HomeID == own.HomeID);
                Assert.Equal(own.HomePrimaryColour, sent["Badge"]!["PrimaryColour"]);
            }
        }
    }

    [Fact]
    public void A_player_meets_opponents_he_can_tell_apart_and_knows_their_shirts_before()
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        JToken next = player.Do("RetrieveUserData")["nextOpponent"]!;
        HashSet<int> shirts = [];
        (int badge, int kit) last = default;
        int alike = 0;
        for (int match = 0; match < 25; match++)
        {
            (int badge, int kit) now = ((int)next["badge"]!, (int)next["kit"]!);
            Assert.True(now.badge != last.badge && now.kit != last.kit, $"match {match}");
            alike += match > 0 && KitOf(now.kit).LooksLike(KitOf(last.kit)) ? 1 : 0;
            shirts.Add((last = now).kit);
            Assert.Equal(now.kit, player.BeginMatch()["awayData"]!["Kit"]!["id"]);
            next = player.EndMatch(1, 1, seed: match + 1)["resultData"]!["nextOpponent"]!;
        }
        Assert.InRange(shirts.Count, 10, 60);
        // The last clubs of a round may leave no choice.
        Assert.InRange(alike, 0, 2);
    }

    [Fact]
    public void Who_changes_his_kit_hears_what_the_next_opponent_will_wear()
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        foreach (int kit in (int[])[1, 54, 55, 56, 57])
        {
            object club = new { Name = "Quay", BadgeID = 1, BannerID = 1, Kit = new { HomeID = kit } };
            var saved = JObject.FromObject(new { Zavo_Club = club });
            JToken told = player.Do("SaveUserZavo", new { userprofile = $"{saved}" })["nextOpponent"]!["kit"]!;
            Assert.Equal(player.BeginMatch()["awayData"]!["Kit"]!["id"], told);
        }
    }

    [Fact]
    public void No_two_clubs_of_a_division_share_a_badge()
    {
        var clubs = WorldFiles.Read<Club[]>("clubs.json");
        Assert.All(clubs.GroupBy(club => club.Division), division => Assert.Distinct(division.Select(club => club.Badge)));
    }

    [Fact]
    public void No_side_has_two_players_of_one_surname()
    {
        Assert.All(world.Clubs, club => Assert.Distinct(club.Squad.Select(man => man.Surname)));
        for (int seed = 1; seed <= 8; seed++)
        {
            using var career = new Career(seed);
            Assert.Distinct(career.Account.Cards.Keys.Select(id => world.Footballer(id)!.Surname));
        }
    }

    [Theory]
    [InlineData("1D4ED8", "F4F6FA", "HalfHalf", "0B7A3B", "F4F6FA", "Hoops", false)]
    [InlineData("C8102E", "F4F6FA", "Block", "F26B21", "14161A", "Block", false)]
    [InlineData("C8102E", "F4F6FA", "Stripes", "F4F6FA", "14161A", "Block", false)]
    [InlineData("C8102E", "F4F6FA", "HalfHalf", "1D4ED8", "F4F6FA", "HalfHalf", false)]
    [InlineData("C8102E", "F4F6FA", "Block", "F4F6FA", "14161A", "Block", true)]
    [InlineData("7B1E3A", "F4F6FA", "Block", "1D4ED8", "F4F6FA", "Block", true)]
    [InlineData("7B1E3A", "75B7E6", "Sleeves", "75B7E6", "F4F6FA", "Block", true)]
    [InlineData("5B2A9D", "F26B21", "Block", "C8102E", "F4F6FA", "Block", true)]
    public void Kits_are_apart_in_all_that_the_shirts_show(
        string shirt, string second, string style, string otherShirt, string otherSecond, string otherStyle, bool isApart)
    {
        var other = new WornKit { HomePrimaryColour = otherShirt, HomeSecondaryColour = otherSecond, HomeKitStyle = otherStyle };
        var kit = new WornKit { HomePrimaryColour = shirt, HomeSecondaryColour = second, HomeKitStyle = style };
        Assert.Equal(isApart, kit.IsApartFrom(other));
    }

    private static WornKit KitOf(int id) => WornKit.Of(world.Kits.First(kit => kit.ID == id));
}
