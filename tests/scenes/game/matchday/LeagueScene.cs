/*
 * Follows a club match from the landing page through loading, play and reward, and back to the
 * page. The first step notes cash, opponent and games left, and the last steps compare the page
 * with them. On the way the window loses and regains attention, which must pause the match until
 * the player resumes it. The steps build on one another: the coins that one sees appear are
 * measured in flight by the next and must have arrived in the one after.
 */
using System.Numerics;
using ME.Data;
using Platform;
using Zavo;

namespace Desktop;

/// <summary>From the landing page into a match of the club, and back with its reward.</summary>
public sealed class LeagueScene : ClubScene
{
    private long cash;
    private string opponent = "", gamesLeft = "";

    public LeagueScene()
    {
        Step("go to the match", driver =>
        {
            // Past the lessons that follow a first match.
            ComeBack(driver, static account => account.Club.TotalDraws = 2);
            (cash, opponent, gamesLeft) = (ZavoController.Zavoaccount.ZavoCash, driver.Read("Team2"), driver.Read("GamesLeft"));
            LeaveForMatch(driver);
            // From now on he looks elsewhere.
            ApplicationEventHandler.Instance.ChangePauseStatus(true);
        });
        Step("hear the music fade", static driver =>
        {
            // A match that loads slowly outlasts a track, and its end is no fade.
            Music.Loops = true;
            // Both bounds are exclusive: a volume between them shows a fade under way, where music
            // cut off at once would never be caught.
            WaitForFrame(driver, static () => Music is { IsPlaying: true, Volume: > 0.1f and < 0.7f });
            driver.Wait(2);
            driver.Expect(!Music.IsPlaying, "it has ended after two seconds");
        });
        Step("come back to a match that loaded meanwhile", static driver =>
        {
            // The second pattern ends the wait even if the match has started without a pause; the
            // clock check then decides.
            driver.SkipUntil("the pause, or play", static () =>
                ME.SeController.instance is { matchPaused: true } or { match.clockTime: > 1 });
            ApplicationEventHandler.Instance.ChangePauseStatus(false);
            driver.Wait(2);
            driver.Expect(driver.Read("Clock") == "0:30", "it waits at the kick-off");
            driver.Press("Pause");
        });
        Step("play", driver =>
        {
            driver.ReachKickOff();
            driver.Expect(MatchdayData.matchFixture!.awayTeam.Name == opponent, "the announced opponent has come");
            driver.SkipUntil("the first kick", () =>
            {
                // The condition also acts: it holds the key anew at every test until the match has
                // started.
                driver.Hold(Key.J, 0.2);
                return ME.SeController.instance.matchStarted;
            });
            driver.Press(Key.D, times: 20);
            driver.Wait(5);
            driver.Expect(driver.Read("Clock") != "0:30", "the clock runs");
        });
        Step("turn to another window and back", static driver =>
        {
            driver.ReachKickOff();
            // True means looking away, false coming back. The first call makes sure of the
            // starting state, then he leaves and returns; the match must still wait until Pause is
            // pressed.
            ApplicationEventHandler.Instance.ChangePauseStatus(false);
            ApplicationEventHandler.Instance.ChangePauseStatus(true);
            ApplicationEventHandler.Instance.ChangePauseStatus(false);
            driver.Wait(0.4);
            string clock = driver.Read("Clock");
            driver.Wait(1);
            driver.Expect(driver.Read("Clock") == clock, "the match has waited");
            driver.Press("Pause");
        });
        Step("let the computer play to the end", PlayToTheEnd);
        Step("see the reward", SeeRewards);
        Step("go on", driver =>
        {
            driver.Press("Primary");
            WaitForLanding(driver);
            driver.Expect(CoinsShown(driver).Any(), "coins spring from the page");
        });
        Step("watch the coins fly", driver =>
        {
            // The average must shrink by more than a tenth: from 500 it has to be below 450.
            float before = DistanceToBar(driver);
            driver.Wait(1.55);
            driver.Expect(DistanceToBar(driver) < before * 0.9f, "they make for the bar");
        });
        Step("find them in the bar", driver =>
        {
            driver.Wait(1.7);
            driver.Expect(!driver.Sees("CashParticles"), "all have arrived");
            long reward = ZavoController.Instance.PostMatchController!.PostMatchRewards.ResultRewards!.cashAmount;
            // Compared as written on the bar, so the sum must be exact: 1000 before and a reward
            // of 250 must read as 1250.
            driver.Expect(driver.Sees(Writing.Whole(cash + reward)), "the bar holds exactly the reward more");
            // The change in games left shows that the page has been refreshed; before that it
            // could still name the old opponent.
            WaitFor(driver, () => driver.Read("GamesLeft") != gamesLeft);
            driver.Expect(driver.Read("Team2") != opponent, "another opponent is next");
            driver.Expect(Music is { IsPlaying: true, Volume: 1 }, "the music is back");
        });
    }

    /// <summary>
    /// Inactive coins are left out, since they would distort the average distance.
    /// </summary>
    private static IEnumerable<Coin> CoinsShown(Driver driver) =>
        driver.Find("CashParticles").Children.OfType<Coin>().Where(static coin => coin.ActiveSelf);

    /// <summary>
    /// Needs at least one active coin, as Average throws on an empty sequence.
    /// </summary>
    private static float DistanceToBar(Driver driver)
    {
        Vector2 counter = driver.Find("TopBar/CurrencyBar/Cash").AreaOnCanvas.Centre;
        return CoinsShown(driver).Average(coin => Vector2.Distance(coin.AreaOnCanvas.Centre, counter));
    }

    private static SoundSource Music => AudioController.Instance.Get<SoundSource>()!;
}
