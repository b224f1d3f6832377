using System.Security.Cryptography;
using Newtonsoft.Json.Linq;
using Platform;
using Zavo;
using static Zavo.ZavoController;

namespace Desktop;

/// <summary>A group of the world is joined and left; then the club founds its own, and a second account joins that.</summary>
public sealed class FriendsScene : ClubScene
{
    public FriendsScene()
    {
        Step("without a group there are two ways", static driver => Press(driver, "Friends"));
        Step("a code that nobody has", static driver =>
        {
            Press(driver, "JoinGroupButton");
            driver.Type("NOBODY");
            driver.Press("SearchButton");
            WaitFor(driver, () => driver.Sees("Toast"));
            driver.Expect(driver.Sees("CodeField") && !Zavoaccount.UserHasGroup(), "the field stays");
        });
        Step("join an open group", static driver =>
        {
            driver.Find<TextField>("CodeField").Value = "terrace";
            driver.Press("SearchButton");
            WaitFor(driver, () => driver.Sees("Member8"));
            driver.Wait(3);
        });
        Step("look at its best club", static driver =>
        {
            Press(driver, "Member1");
            driver.Expect(driver.Sees("GroupMemberProfileModal") && !driver.Sees("RemoveButton"), "only an admin may remove");
        });
        Step("leave it and think of a group of one's own", static driver =>
        {
            GoBack(driver);
            Press(driver, "LeaveButton", Translation.GetText("confirm"));
            WaitFor(driver, static () => !Zavoaccount.UserHasGroup());
            Press(driver, "Friends", "CreateGroupButton");
        });
        Step("found it; a friend joins by its code", static driver =>
        {
            long cash = Zavoaccount.ZavoCash;
            driver.Press("CreateButton");
            WaitFor(driver, () => driver.Sees("Member1"));
            driver.Press("ShareButton");
            JoinAsFriend(Clipboard.Text);
            GoBack(driver);
            driver.Press("Friends");
            WaitFor(driver, () => driver.Sees("Old Friends"));
            driver.Expect(Zavoaccount.ZavoCash == cash - ZavoMetaData.MetaData.CreateGroupCashCost, "the fee is paid");
        });
        Step("remove the friend", static driver =>
        {
            Press(driver, "Member2", "RemoveButton", Translation.GetText("confirm"));
            WaitFor(driver, () => driver.Sees("Member1"));
            driver.Expect(!driver.Sees("Member2"), "his row is gone");
        });
        Step("look for it after it has ended", static driver =>
        {
            GoBack(driver);
            using (var store = new Server.Store(Folder))
                store.Remove(store.Group(Zavoaccount.GroupID!)!);
            driver.Press("Friends");
            WaitForToast(driver, "zavo-kicked-alert");
            driver.Expect(driver.Sees("CreateGroupButton") && !Zavoaccount.UserHasGroup(), "both ways are open again");
        });
    }

    private static void JoinAsFriend(string groupId)
    {
        using var http = new HttpClient { BaseAddress = new Uri(ServerAddress) };
        using var key = RSA.Create(2048);
        JObject friend = Post("SignIn", new { matchKey = key.ExportSubjectPublicKeyInfoPem() });
        (JToken? uid, JToken? token) = (friend["uid"], friend["token"]);
        Post("InitialiseUserZavo",
            new { uid, token, clubName = "Old Friends", stadiumName = "The Yard", badgeID = 4, kitID = 56, bannerID = 43 });
        Post("GroupAPI", new { uid, token, method = "JOIN", groupId });

        JObject Post(string path, object fields)
        {
            using var request = new HttpRequestMessage(HttpMethod.Post, path)
            {
                Content = new StringContent($"{JObject.FromObject(fields)}", null, "application/json")
            };
            using var reply = new StreamReader(http.Send(request).EnsureSuccessStatusCode().Content.ReadAsStream());
            return JObject.Parse(reply.ReadToEnd());
        }
    }
}
