using Newtonsoft.Json.Linq;
using static Zavo.AjaxRequest;

namespace Zavo.Tests;

public sealed class AjaxRequestTests : ServerTest
{
    private static OrderedDictionary<string, object?> Body => new() { ["packID"] = "Gold#Shop#3", ["nothing"] = null };

    [Fact]
    public void A_post_says_who_asks()
    {
        Finish(() => new AjaxRequest().PostAsyncZavoData(Body, DataTitles.PacksAPI, Ignore));

        Answerer.Request request = Assert.Single(server.Requests);
        Assert.Equal("PacksAPI", request.Path);
        string[] expected = ["packID", "nothing", "uid", "token", "platform", "version", "authtype", "applicationidentifier"];
        Assert.Equal(expected, request.Body.Properties().Select(property => property.Name));
        Assert.Equal(("u1", "t1"), ((string?)request.Body["uid"], (string?)request.Body["token"]));
    }

    [Theory]
    [InlineData(200, """{"success": true}""", true, true, null)]
    [InlineData(200, """{"anything": 1}""", true, true, null)]
    [InlineData(200, """{"success": false, "error": "Not now"}""", false, true, "Not now", true)]
    [InlineData(409, """{"success": false, "error": "Not allowed"}""", false, false, "Not allowed", true)]
    [InlineData(400, """{"success": false, "error": "No id"}""", false, false, "No id")]
    [InlineData(500, "out of order", false, false, "Server Call Error : PacksAPI")]
    [InlineData(200, "[]", false, false, "Server Call Error : PacksAPI")]
    [InlineData(200, "", false, false, "Server Call Error : PacksAPI")]
    public void An_answer_is_a_success_only_when_the_server_did_it(
        int status, string reply, bool success, bool reachesCaller, string? message, bool isForPlayer = false)
    {
        server.Say(reply, status);
        var ajax = new AjaxRequest();
        bool wasCalled = false, sawError = false;

        DataFromServerOpts result = Finish(() => ajax.PostAsyncZavoData(
            Body, DataTitles.PacksAPI, (_, _) => wasCalled = true, _ => sawError = true));

        Assert.Equal(new DataFromServerOpts(success, message), result);
        Assert.Equal((reachesCaller, !reachesCaller), (wasCalled, sawError));
        Assert.Equal(isForPlayer ? message : null, ajax.ReasonForPlayer);
    }

    [Fact]
    public void A_search_does_not_wait_for_a_server_that_says_nothing()
    {
        using var end = new ManualResetEventSlim();
        server.Answer = _ =>
        {
            end.Wait();
            return null;
        };
        var ajax = new AjaxRequest { ServerPatience = TimeSpan.FromMilliseconds(100), MatchmakingPause = TimeSpan.Zero };

        Assert.Equal("", Finish(() => ajax.MatchmakingPostSync(Body, DataTitles.fleetStart, authenticate: false)));
        end.Set();
    }

    [Fact]
    public void A_request_whose_answer_was_lost_has_failed_at_once()
    {
        server.Answer = _ => null;
        Assert.False(Finish(() => new AjaxRequest().PostAsyncZavo(Body, DataTitles.PacksAPI, Ignore)));
        Assert.Single(server.Requests);
    }

    [Fact]
    public void A_server_that_stays_silent_is_given_up()
    {
        var hasty = new AjaxRequest { ServerPatience = TimeSpan.FromSeconds(0.3) };
        using var silence = new ManualResetEventSlim();
        server.Answer = _ =>
        {
            silence.Wait();
            return null;
        };
        FinishedRequest? failure = null;
        Assert.False(
            Finish(
                () =>
                    hasty.PostAsyncServerZavo(new Dictionary<string, string>(), Body, DataTitles.fleetEndMatch,
                        Ignore, request => failure = request)));
        Assert.False(failure!.WasAnswered);
        silence.Set();
    }

    [Fact]
    public void The_clock_is_set_before_the_caller_sees_the_reply_even_a_refusal()
    {
        server.Say(
            """{"success": false, "timerData": {"ServerTime": 86400000, "maintenance": {"Enabled": true, "Reason": "why"}}}""");
        DateTime seen = default;

        Finish(
            () =>
                new AjaxRequest()
                    .PostAsyncZavoData(Body, DataTitles.PacksAPI, (_, _) => seen = CustomerDataController.Instance.ServerTime));

        Assert.Equal(DateTime.UnixEpoch.AddDays(1), seen);
        Assert.Equal("why", CustomerDataController.Instance.maintenance.Reason);
    }

    [Fact]
    public void A_refused_match_is_not_applied()
    {
        server.Say("""{"success": false, "resultData": {}}""");
        Assert.False(Finish(() => new AjaxRequest().PostAsyncServerZavo(
            new Dictionary<string, string> { ["Authorization"] = "Bearer x" }, Body, DataTitles.fleetEndMatch,
            (_, _) => Assert.Fail("applied"))));
        Assert.Equal("Bearer x", server.Requests[0].Headers["Authorization"]);
        Assert.False(server.Requests[0].Body.ContainsKey("uid"));
    }

    [Fact]
    public void A_body_can_be_sent_once()
    {
        OrderedDictionary<string, object?> body = Body;
        Finish(() => new AjaxRequest().PostAsyncZavo(body, DataTitles.PacksAPI, Ignore));
        Assert.Throws<ArgumentException>(() => Finish(() => new AjaxRequest().PostAsyncZavo(body, DataTitles.PacksAPI, Ignore)));
        Assert.Single(server.Requests);
    }

    [Fact]
    public void A_read_remembers_when_it_last_succeeded()
    {
        ResetRequestLastTimeStamp(DataTitles.GetUpdatedPacks);
        var query = new Dictionary<string, object?> { ["type"] = "a&b", ["since"] = null };
        server.Say("no", 500);
        Assert.IsType<ServerFailObject>(
            Finish(() => new AjaxRequest().GetAsyncZavoDataCallback(DataTitles.GetUpdatedPacks, query, reply => reply)));
        Assert.Equal(0, GetRequestLastTimeStamp(DataTitles.GetUpdatedPacks));

        server.Say("""{"success": true, "data": 5}""");
        object result =
            Finish(() => new AjaxRequest().GetAsyncZavoDataCallback(DataTitles.GetUpdatedPacks, query, reply => reply["data"]!));

        Assert.Equal(5, (int)Assert.IsType<JValue>(result));
        Assert.NotEqual(0, GetRequestLastTimeStamp(DataTitles.GetUpdatedPacks));
        Assert.Equal("GetUpdatedPacks?type=a%26b&since=", server.Requests[1].Path);
    }

    private static void Ignore(JObject reply, string placement) { }
}
