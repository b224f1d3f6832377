using System.Net;
using Newtonsoft.Json.Linq;

namespace Server.Tests;

public class DeletedAccountTests(RunningServer server) : IClassFixture<RunningServer>
{
    [Fact]
    public void WhatWasAskedForIsDeletedAWeekLaterThoughTheServerRunsOn()
    {
        Player leaver = server.NewPlayer();
        leaver.Do("GdprAPI", new { method = "REQUEST_DELETION", emailAddress = "ada@example.org" });
        server.Clock.Pass(TimeSpan.FromDays(6));
        Assert.NotEmpty(server.Return(leaver).Cards);

        server.Clock.Pass(TimeSpan.FromDays(2));
        server.NewPlayer();
        leaver.Send("SignIn", new JObject { ["login"] = leaver.Login }.ToString());
        Assert.Equal(HttpStatusCode.Unauthorized, leaver.Status);
    }

    [Fact]
    public void OnlyItsOwnerDeletesAnAccountAndThenNothingOpensIt()
    {
        (Player leaver, Player other) = (server.NewPlayer(), server.NewPlayer());
        other.Send("DeleteUser", new JObject { ["uid"] = leaver.User, ["token"] = other.Token }.ToString());
        Assert.Equal(HttpStatusCode.Unauthorized, other.Status);
        Assert.NotEmpty(leaver.Cards);

        string group = (string)leaver.Do("GroupAPI", new { method = "CREATE" })["data"]!["Group"]!["Group"]!["GroupID"]!;
        other.Do("GroupAPI", new { method = "JOIN", groupId = group });
        leaver.Do("DeleteUser");

        Assert.Equal(HttpStatusCode.OK, leaver.Status);
        leaver.Do("RetrieveUserData");
        Assert.NotEqual(HttpStatusCode.OK, leaver.Status);
        leaver.Send("SignIn", new JObject { ["login"] = leaver.Login }.ToString());
        Assert.Equal(HttpStatusCode.Unauthorized, leaver.Status);
        JToken left = other.Do("GroupAPI", new { method = "GET_GROUP", groupId = group })["data"]!["Group"]!;
        Assert.Equal(other.User, Assert.Single(left["Users"]!)["UID"]);
    }
}
