using System.Numerics;
using ME.Data;
using Platform;
using Zavo;

namespace Desktop;

/// <summary>A match of two computer sides with everything that its viewer can do.</summary>
public sealed class MatchScene : TestScene
{
    public MatchScene()
    {
        Step("watch the kick-off", driver =>
        {
            driver.Wait(12);
            driver.Expect(driver.Read("Clock") != "00:00", "the clock runs");
        });
        Step("go back in time", driver =>
        {
            string clock = driver.Read("Clock");
            driver.Drag("Time", new Vector2(-300, 0));
            driver.Expect(string.CompareOrdinal(driver.Read("Clock"), clock) < 0, "the clock shows an earlier time");
            driver.Press("Live");
        });
        Step("look from above", driver => driver.Press("View"));
        Step("play the home side yourself", driver =>
        {
            driver.Press("Play");
            driver.Press(Key.D, times: 5);
            driver.Expect(driver.Sees(Translation.GetText("match-watch")), "the computer can be asked back");
        });
        Step("stop the time", driver => driver.Press("Pause"));
    }

    public override void Build(Scene scene) => MatchBuilder.BuildFriendly(scene, seed: 5);
}
