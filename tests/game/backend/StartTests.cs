namespace Zavo.Tests;

public sealed class StartTests : PlayingTest
{
    [Fact]
    public void A_first_start_ends_with_a_club_that_can_play()
    {
        Assert.Equal(16, User.Zavo_Tactics.lineUp.Length);
        Assert.All(User.Zavo_Tactics.lineUp, id => Assert.True(User.Zavo_Players.ContainsKey(id)));
        Assert.Equal(51, StaticData.BattlePassData!.Count);
        Assert.Equal(server.Clock.GetUtcNow().UtcDateTime, CustomerDataController.Instance.ServerTime, TimeSpan.FromMinutes(1));
    }
}
