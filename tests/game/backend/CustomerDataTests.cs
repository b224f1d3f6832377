using Newtonsoft.Json.Linq;
using Platform;

namespace Zavo.Tests;

public sealed class CustomerDataTests : ServerTest
{
    private static CustomerDataController Store => CustomerDataController.Instance;

    [Theory]
    [InlineData("""{"code": 200}""", true)]
    [InlineData("""{"success": false, "code": 200}""", false)]
    [InlineData("""{"success": true}""", true)]
    [InlineData("{}", false)]
    public void The_server_says_whether_it_did_it(string reply, bool success) =>
        Assert.Equal(success, CustomerDataController.JsonDataGetSuccess(JObject.Parse(reply)));

    [Fact]
    public void An_account_that_lacks_something_keeps_what_a_new_one_has()
    {
        Store.UpdateCustomerData(
            JObject.Parse("""{"userData": {"FacilityLevel": 4, "Zavo_Facility_Level": 9, "GDPRRejectedData": 7}}"""));
        UserDataContainer user = Store.CustomerDataHolder.Userdata;
        Assert.Equal((500, 100, 4, 7), (user.Zavo_Cash, user.Credits, user.Zavo_Facility_Level, user.GDPRRejectedDate));
        Assert.Equal((0, 16), (user.Zavo_Players.Count, user.Zavo_Tactics.lineUp.Length));
    }

    [Fact]
    public void The_clock_is_the_servers_and_goes_on_while_the_game_stands_still()
    {
        SetClock(DateTime.UnixEpoch.AddDays(1));
        Clock.Scale = 0;
        Step(frames: 20, seconds: 0.5f);
        Assert.Equal(DateTime.UnixEpoch.AddDays(1).AddSeconds(10), Store.ServerTime, TimeSpan.FromMilliseconds(10));
    }

    [Theory]
    [InlineData(-1, false)]
    [InlineData(1, true)]
    [InlineData(3599, true)]
    [InlineData(3601, false)]
    public void Between_two_seasons_few_calls_are_taken(int secondsAfterFinish, bool isBetween)
    {
        DateTime finish = DateTime.UnixEpoch.AddDays(100);
        ZavoMetaData.MetaData = new MetaDataContainer
        {
            SeasonData = new SeasonDataContainer { MinorSeasonFinishDate = finish, MinorSeasonEndDate = finish.AddHours(1) },
        };
        SetClock(finish.AddSeconds(secondsAfterFinish));
        Assert.Equal(isBetween, Store.HasMinorSeasonFinishedNotEnded());
        ZavoMetaData.MetaData = new MetaDataContainer();
    }

    [Fact]
    public void The_account_is_asked_for_again_and_after_an_error_the_user_decides()
    {
        int failures = 1;
        server.Answer = _ => failures-- > 0 ? (500, "out of order") : (200, """{"success": true}""");
        Finish(async () =>
        {
            await Store.GetCustomerData();
            return true;
        });
        Assert.Equal(2, server.Requests.Count);
        ExpectThrown("Missing metaData!");

        Step(frames: 5);
        Assert.True(((Button)Scenes.Persistent.Root.FindAnywhere("ConfirmButton")!).Press());
        WaitFor(() => server.Requests.Count == 3);
    }

    [Fact]
    public void A_full_disk_is_named_when_the_account_needs_room()
    {
        server.Answer = _ => (507, """{"success": false, "error": "No room."}""");
        Finish(async () =>
        {
            await Store.GetCustomerData();
            return true;
        });
        ExpectThrown("no room");

        Step(frames: 5);
        Assert.Equal("No room.", ((Text)Scenes.Persistent.Root.FindAnywhere("ContentText")!).Value);
        Assert.True(((Button)Scenes.Persistent.Root.FindAnywhere("ConfirmButton")!).Press());
        WaitFor(() => server.Requests.Count == 2);
    }

    private static void SetClock(DateTime time) => Store.UpdateTimerData(new JObject
    {
        ["timerData"] = new JObject { ["ServerTime"] = (long)(time - DateTime.UnixEpoch).TotalMilliseconds },
    });
}
