using ME;
using ME.Data;
using Platform;

namespace Zavo.Tests;

public sealed class MatchLoadingTests : MenusTest
{
    [Fact]
    public void Whoever_waits_for_a_match_is_given_a_tip()
    {
        MatchdayData.matchFixture = new MatchdayFixture();
        string[] tips = [.. StaticData.toolTipStrings.Select(Translation.GetText)];
        for (int match = 0; match < 2; match++)
        {
            MatchLoadingController screen = MatchLoadingScreen.Show();
            Step();
            Assert.Contains(((Text)((Widget)screen.Object).FindAnywhere("Tip")!).Value, tips);
            screen.HideLoadingScreen();
        }
    }
}
