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
        string piped = Encoding.UTF8.GetString(Encoding.Latin1.GetBytes(line));
        Assert.Equal("P. Ekström", JsonConvert.DeserializeObject<MatchReport>(piped, HeadlessCommand.Json)!.PlayerOfTheMatch);
    }
}
