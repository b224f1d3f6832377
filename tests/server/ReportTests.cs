using System.Net;

namespace Server.Tests;

public class ReportTests(RunningServer server) : IClassFixture<RunningServer>
{
    [Fact]
    public void What_another_wrote_is_kept_as_often_as_it_may_be_reported()
    {
        (Player player, Player other) = (server.NewPlayer(), server.NewPlayer());
        Assert.Equal(HttpStatusCode.OK, Report(player, other.User));
        using (var store = new Store(server.Folder))
            Assert.Equal(1, store.CountReports(player.User, 0));

        for (int i = 1; i < 20; i++)
            Report(player, other.User);
        Assert.Equal(HttpStatusCode.Conflict, Report(player, other.User));
        server.Clock.Pass(TimeSpan.FromDays(1.01));
        Assert.Equal(HttpStatusCode.OK, Report(server.Return(player), other.User));
    }

    [Fact]
    public void Nobody_reports_himself_a_stranger_or_for_nothing()
    {
        (Player player, Player other) = (server.NewPlayer(), server.NewPlayer());
        Assert.Equal(HttpStatusCode.Conflict, Report(player, player.User));
        Assert.Equal(HttpStatusCode.Conflict, Report(player, "nobody"));
        Assert.Equal(HttpStatusCode.BadRequest, Report(player, other.User, kind: "dislike"));
    }

    private static HttpStatusCode Report(Player player, string offender, string kind = "profanity")
    {
        player.Do("ReportUser", new { offenderUid = offender, messageContent = "Words", reportType = kind },
            key: $"{Guid.NewGuid()}");
        return player.Status;
    }
}
