using Newtonsoft.Json.Linq;

namespace Server.Tests;

public class KitTests
{
    [Fact]
    public void Whatever_the_host_wears_every_club_comes_in_a_kit_apart_and_keeps_its_badge()
    {
        var world = new World(static () => [], static _ => { });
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

        WornKit KitOf(int id) => WornKit.Of(world.Kits.First(kit => kit.ID == id));
    }

    [Theory]
    [InlineData("1D4ED8", "F4F6FA", "HalfHalf", "0B7A3B", "F4F6FA", "Hoops", false)]
    [InlineData("C8102E", "F4F6FA", "Block", "F26B21", "14161A", "Block", false)]
    [InlineData("C8102E", "F4F6FA", "Stripes", "F4F6FA", "14161A", "Block", false)]
    [InlineData("C8102E", "F4F6FA", "Block", "F4F6FA", "14161A", "Block", true)]
    public void Kits_are_apart_in_shirts_shorts_and_stripes(
        string shirt, string second, string style, string otherShirt, string otherSecond, string otherStyle, bool isApart)
    {
        var other = new WornKit { HomePrimaryColour = otherShirt, HomeSecondaryColour = otherSecond, HomeKitStyle = otherStyle };
        var kit = new WornKit { HomePrimaryColour = shirt, HomeSecondaryColour = second, HomeKitStyle = style };
        Assert.Equal(isApart, kit.IsApartFrom(other));
    }
}
