/*
 * Checks that what the headless command writes survives the system it runs on, once through its
 * JSON settings and once through the whole program.
 */
using System.Diagnostics;
using System.Text;
using Desktop;
using ME;
using Newtonsoft.Json;

public class HeadlessCommandTests
{
    [Fact]
    public void A_report_reads_the_same_from_a_console_of_any_code_page()
    {
        string line = JsonConvert.SerializeObject(new MatchReport { PlayerOfTheMatch = "P. Ekström" }, HeadlessCommand.Json);
        // An unescaped ö would be the single Latin-1 byte F6, which is not valid UTF-8 here, so
        // the name survives only if the JSON is pure ASCII.
        string piped = Encoding.UTF8.GetString(Encoding.Latin1.GetBytes(line));
        Assert.Equal("P. Ekström", JsonConvert.DeserializeObject<MatchReport>(piped, HeadlessCommand.Json)!.PlayerOfTheMatch);
    }

    [Fact]
    public void A_seed_is_told_as_it_can_be_typed_in_again_on_a_system_with_another_minus()
    {
        string program = Path.Combine(AppContext.BaseDirectory, "brisvale.dll");
        var start = new ProcessStartInfo("dotnet", [program, "match", "--headless", "--seed", "-3"])
        {
            RedirectStandardOutput = true, Environment = { ["LC_ALL"] = "sv_SE.UTF-8" },
        };
        using Process match = Process.Start(start)!;
        Assert.Contains("Seed -3,", match.StandardOutput.ReadToEnd());
    }
}
