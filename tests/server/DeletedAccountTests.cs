using System.Net;
using Newtonsoft.Json.Linq;

namespace Server.Tests;

public class DeletedAccountTests(RunningServer server) : IClassFixture<RunningServer>
{
    [Fact]
    public void What_was_asked_for_is_deleted_a_week_later_though_the_server_runs_on()
    {
        Player leaver = server.NewPlayer();
        leaver.Do("GdprAPI", new { method = "REQUEST_DELETION", emailAddress = "ada@example.org" });
        server.Clock.Pass(TimeSpan.FromDays(6));
        leaver = server.Return(leaver);
        Assert.NotEmpty(leaver.Cards);
        Assert.True((bool)leaver.Do("RetrieveUserData")["AccountDeletionRequested"]!);

        server.Clock.Pass(TimeSpan.FromDays(2));
        server.NewPlayer();
        leaver.Send("SignIn", new JObject { ["login"] = leaver.Login }.ToString());
        Assert.Equal(HttpStatusCode.Unauthorized, leaver.Status);
    }

    [Fact]
    public void Only_its_owner_deletes_an_account_and_then_nothing_opens_it()
    {
        (Player leaver, Player other) = (server.NewPlayer(), server.NewPlayer());
        other.Send("DeleteUser", new JObject { ["uid"] = leaver.User, ["token"] = other.Token }.ToString());
        Assert.Equal(HttpStatusCode.Unauthorized, other.Status);
        Assert.NotEmpty(leaver.Cards);

        string group = (string)leaver.Do("GroupAPI", new { method = "CREATE" })["data"]!["Group"]!["Group"]!["GroupID"]!;
        other.Do("GroupAPI", new { method = "JOIN", groupId = group });
        string folder = server.Folder;
        leaver.Do("GdprAPI", new { method = "REQUEST_DATA", emailAddress = "ada@example.org" });
        string copy = Assert.Single(Directory.GetFiles(Path.Combine(folder, "my-data")));
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(copy));
        leaver.Do("DeleteUser");

        Assert.Equal(HttpStatusCode.OK, leaver.Status);
        Assert.False(File.Exists(copy));
        foreach (string file in Directory.GetFiles(folder, "brisvale.db*"))
            Assert.DoesNotContain(leaver.User, ReadOpen(file));
        leaver.Do("RetrieveUserData");
        Assert.NotEqual(HttpStatusCode.OK, leaver.Status);
        leaver.Send("SignIn", new JObject { ["login"] = leaver.Login }.ToString());
        Assert.Equal(HttpStatusCode.Unauthorized, leaver.Status);
        JToken left = other.Do("GroupAPI", new { method = "GET_GROUP", groupId = group })["data"]!["Group"]!;
        Assert.Equal(other.User, Assert.Single(left["Users"]!)["UID"]);
    }

    /// <summary>A full disk may stop it after the account has gone.</summary>
    [Fact]
    public void A_deletion_that_broke_off_is_finished_by_the_next_try()
    {
        Player leaver = server.NewPlayer();
        leaver.Do("GdprAPI", new { method = "REQUEST_DATA", emailAddress = "ada@example.org" });
        string copy = Path.Combine(server.Folder, "my-data", $"{leaver.User}.json");
        Assert.True(File.Exists(copy));
        using (var store = new Store(server.Folder))
            store.Delete(leaver.User);
        leaver.Do("DeleteUser");
        Assert.Equal(HttpStatusCode.OK, leaver.Status);
        Assert.False(File.Exists(copy));
    }

    [Fact]
    public void A_copy_for_which_there_is_no_room_is_no_mistake_of_the_server()
    {
        using var full = new RunningServer();
        Player player = full.NewPlayer();
        File.WriteAllText(Path.Combine(full.Folder, "my-data"), "in the way of the folder");
        player.Do("GdprAPI", new { method = "REQUEST_DATA", emailAddress = "ada@example.org" });
        Assert.Equal(HttpStatusCode.InsufficientStorage, player.Status);
    }

    /// <summary>The server has it open too.</summary>
    private static string ReadOpen(string file)
    {
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        using var reader = new StreamReader(stream, System.Text.Encoding.Latin1);
        return reader.ReadToEnd();
    }
}
