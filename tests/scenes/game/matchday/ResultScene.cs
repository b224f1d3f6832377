using ME;
using ME.Data;
using Platform;
using Zavo;

namespace Desktop;

/// <summary>The last scene of a match and the page after it, for one that was won and one that was lost.</summary>
public sealed class ResultScene : ClubScene
{
    public ResultScene()
    {
        Step("read the final score over the last scene", static driver =>
        {
            // Past the lessons that follow a first match.
            ComeBack(driver, static account => account.Club.TotalDraws = 2);
            BeginMatch(driver);
            Finish(driver, home: 2, away: 1);
            driver.Expect(driver.Read("Headline").Contains($" {Writing.Score(2, 1)} "), "it is that of the match");
        });
        Step("skip the scene without letting go of the keys", static driver =>
        {
            WaitForFrame(driver, () => HoldsKeys() && driver.Sees("ContinueButton"));
            for (int frame = 0; frame < 60; frame++, driver.Step())
                HoldsKeys();
            Input.Feed(new InputEvent(InputKind.KeyUp, Code: (int)Key.Space));
            Input.Feed(new InputEvent(InputKind.KeyUp, Code: (int)Key.Right));
            SeeResult(driver, "won");
        });
        Step("take the reward", SeeRewards);
        Step("find it among the last results in the next match's pause", static driver =>
        {
            driver.Press("Primary");
            WaitForLanding(driver);
            BeginMatch(driver);
            driver.Press(Key.P);
            // A wipe that was still running runs on.
            driver.Wait(2);
            driver.Expect(driver.Find("LastFive").FindAnywhere("Result0") is Badge { IsActive: true } first
                && first.Label.Value == Translation.GetText("zavo-w"), "the win is there");
            // A scene before the kick-off was skipped by key.
            driver.Expect(InterfaceHost.Focused?.Name == "Resume", "Enter plays on");
        });
        Step("lose it", static driver =>
        {
            driver.Press("Resume");
            Finish(driver, home: 0, away: 2);
        });
        Step("see that the page feels it", static driver => SeeResult(driver, "lost"));
        Step("find nothing but the way on by keys", static driver =>
        {
            driver.Press(Key.Left);
            driver.Press(Key.Left);
            driver.Expect(InterfaceHost.Focused?.Name == "ContinueButton", "Enter goes on");
        });
    }

    /// <summary>One steers and the other skips; the system repeats both.</summary>
    private static bool HoldsKeys()
    {
        Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)Key.Right));
        Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)Key.Space));
        return true;
    }

    private static void Finish(Driver driver, byte home, byte away)
    {
        cMatch match = cMatch.instance;
        (match.matchStats.teams[TeamID.HOME].score, match.matchStats.teams[TeamID.AWAY].score) = (home, away);
        match.EndNow();
        WaitFor(driver, () => driver.Sees("OutroScores"));
    }

    private static void SeeResult(Driver driver, string verdict)
    {
        driver.SkipUntil("the result", () => driver.Sees("MatchStatsScreen"));
        WaitFor(driver, () => driver.Sees("ContinueButton"));
        driver.Expect(driver.Read("Verdict") == Translation.GetText(verdict), "it is named in a word");
    }
}
