using Platform;

namespace Zavo.Tests;

public sealed class ConnectionTests : Fresh
{
    private readonly List<string> raised = [];
    private readonly InternetHandler watch;
    private int answer = 100;

    public ConnectionTests()
    {
        Settings.Open(null);
        SceneObject holder = Scenes.Persistent.Add(new SceneObject("Controller"));
        EventManager events = holder.Add<ZavoController>().Events;
        events.AddListener<WifiConnectionStatusChanged>(changed => raised.Add($"{changed.connectionLevel}"));
        events.AddListener<InternetConnectionLost>(_ => raised.Add("lost"));
        events.AddListener<InternetConnectionFound>(_ => raised.Add("found"));
        events.AddListener<InternetReconnectionModalOpts>(_ => raised.Add("dialog"));
        watch = holder.Get<InternetHandler>()!;
        watch.Echo = () => Task.FromResult(answer);
    }

    [Fact]
    public void Five_silent_echoes_lose_the_connection_and_one_answer_brings_it_back()
    {
        Ask();
        Assert.True(watch.pingSentResult);
        Assert.Equal(["4", "found", "4"], raised);

        raised.Clear();
        answer = -1;
        Ask(4);
        Assert.True(watch.pingSentResult);
        Assert.DoesNotContain("lost", raised);
        Ask(2);
        Assert.False(watch.pingSentResult);
        Assert.Single(raised, "lost");
        Assert.Single(raised, "dialog");

        raised.Clear();
        answer = 1200;
        Ask();
        Assert.True(watch.pingSentResult);
        Assert.Contains("found", raised);
    }

    [Fact]
    public void Without_a_network_no_echo_is_sent_and_none_is_counted()
    {
        Ask();
        raised.Clear();
        (answer, watch.IsReachable) = (-1, static () => false);
        Ask(6);
        Assert.Equal((PingState.internetUnavailable, 0, true), (watch.pingState, watch.failedPingCount, watch.pingSentResult));
        Assert.Empty(raised);
    }

    [Theory]
    [InlineData(new[] { 80 }, ConnectionType.GoodConnection)]
    [InlineData(new[] { 81 }, ConnectionType.DecentConnection)]
    [InlineData(new[] { 600 }, ConnectionType.BadConnection)]
    [InlineData(new[] { 601 }, ConnectionType.NoConnection)]
    [InlineData(new[] { -1, -1, 200 }, ConnectionType.ModerateConnection)]
    [InlineData(new[] { -1, -1, -1 }, ConnectionType.NoConnection)]
    public void Only_answers_count_for_the_grade(int[] pings, ConnectionType grade) =>
        Assert.Equal(grade, InternetHandler.Grade(pings));

    private static void Ask(int times = 1) => Step(times * 4, seconds: 1);
}
