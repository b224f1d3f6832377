using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Server.Tests;
using Zavo;

/// <summary>What the game server sends fits the game's records whole: nothing is unknown, misspelt or of another kind.</summary>
public sealed class ServerRepliesTests : OwnedClub
{
    private static readonly JsonSerializer strict = JsonSerializer.Create(new()
    {
        Converters = [new RewardsConverter()], MissingMemberHandling = MissingMemberHandling.Error,
    });

    private readonly RunningServer server;

    public ServerRepliesTests()
    {
        // The server runs beside the frames, and this test makes none.
        SynchronizationContext.SetSynchronizationContext(null);
        server = new RunningServer();
    }

    public override void Dispose()
    {
        server.Dispose();
        base.Dispose();
    }

    [Fact]
    public void The_downloaded_account_is_read_whole()
    {
        JObject reply = server.NewPlayer().Do("RetrieveUserData");
        // Its rewards and tables for other records stand in the same object.
        var settings = reply["metaData"]!.ToObject<Zavo.MetaDataContainer>(
            JsonSerializer.Create(new() { Converters = [new RewardsConverter()] }))!;
        Assert.Equal(10, settings.DivisionData.Divisions.Count);
        Assert.Equal(51, Read<List<BattlePassLevel>>(reply, "BattlePassRewards").Count);
        Assert.DoesNotContain(null, Read<List<RewardItem?>>(reply, "dailyLoginRewards"));
        Read<List<EndOfSeasonRewardPacks>>(reply, "endOfSeasonPackData");
        Read<List<PlayerExchangeData>>(reply, "playerExchangeChallenges");
        Read<Dictionary<int, PlayerData>>(reply, "playerExchangePlayerData");
        Read<ShopMetaData>(reply, "shopMetaData");
        Read<NextOpponentData>(reply, "nextOpponent");
        Read<List<LeaderBoardEntry>>(reply, "leaderboard");
        JObject user = (JObject)reply["userdata"]!;
        Read<Club>(user, "Zavo_Club");
        Read<ClubStadium>(user, "Zavo_Facility");
        Read<OrderedDictionary<int, Zavo.Player>>(user, "Zavo_Players");
        Read<UsersDivision>(user, "Zavo_Division");
        Read<Training>(user, "Zavo_Training");
        Read<UsersBattlePass>(user, "Zavo_BattlePass");
        Read<List<SpotlightPlayer>>(user, "Spotlight");
        Read<List<Challenge>>(user, "ObjectivesDaily");
        Read<DailyLogin>(user, "DailyLogin");
        Read<PastFixture[]>(user, "Zavo_LastFixtures");
    }

    private static T Read<T>(JObject reply, string key) => reply[key]!.ToObject<T>(strict)!;
}
