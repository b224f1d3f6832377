namespace Zavo.Tests;

public sealed class ConsentTests : PlayingTest
{
    [Theory]
    [InlineData("REINSTATE_CONSENT", true)]
    [InlineData("REVOKE_CONSENT", false)]
    public void A_start_is_noted_only_with_the_consent_that_the_account_holds(string answer, bool isNoted)
    {
        string file = Path.GetTempFileName();
        BeMainThread();
        Task<bool> saved = new AjaxRequest()
            .PostAsyncZavo(new() { ["method"] = answer }, AjaxRequest.DataTitles.GdprAPI, (_, _) => { });
        WaitFor(() => saved.IsCompleted);

        AnalyticsLog.Open(file);
        Restart();
        AnalyticsLog.Close();

        string noted = File.ReadAllText(file);
        File.Delete(file);
        Assert.Equal(isNoted, noted != "");
        Assert.Equal(isNoted, noted.Contains("build_application_number"));
    }

    [Fact]
    public void On_a_full_disk_the_game_starts_without_notes()
    {
        if (!OperatingSystem.IsLinux())
            return;
        AnalyticsLog.Open("/dev/full");
        Restart();
        AnalyticsLog.Write("event", []);
        AnalyticsLog.Close();
    }
}
