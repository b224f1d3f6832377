using Newtonsoft.Json.Linq;

namespace Server.Tests;

public class DataPackTests
{
    /// <summary>Commentary and lists go by surnames.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(5)]
    [InlineData(27)]
    public void No_pack_gives_two_men_of_a_club_one_surname(int pack)
    {
        var world = new World(static () => [], static _ => { });
        Dictionary<int, string> surnames = JObject.FromObject(DataPacks.File(world, $"DataPacks/{pack}.json")!)["PlayerData"]!
            .ToDictionary(static man => (int)man["ID"]!, static man => (string)man["Surname"]!);

        Assert.DoesNotContain(
            world.Clubs, club => club.Squad.DistinctBy(man => surnames[man.PlayerDataID]).Count() < club.Squad.Count);
    }
}
