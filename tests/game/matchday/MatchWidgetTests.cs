/*
 * Steps the game loop by hand to check a countdown and an action button, and resets that shared
 * loop before and after each test so that neither leaves anything to the next.
 */
using Platform;

namespace Zavo.Tests;

public sealed class MatchWidgetTests : IDisposable
{
    public MatchWidgetTests() => GameLoop.Reset();

    [Fact]
    public void The_timer_counts_down_to_its_end_and_hides_only_for_its_own_pause()
    {
        InputTimerUI timer = Scenes.Persistent.Add(new InputTimerUI());
        timer.ShowTimer(pauseID: 3, totalTime: 4, unpauseEpoch: 2.2f, currentTime: 2.2f);
        var seconds = (Text)timer.FindAnywhere("Seconds")!;
        Assert.Equal("3", seconds.Value);
        GameLoop.Step(1.2f);
        // Begun with 2.2 of 4 seconds left, shown as 3, the timer has 1 left after 1.2 more, hence
        // a quarter.
        Assert.All(["BarLeft", "BarRight"], name => Assert.Equal(0.25f, ((Image)timer.FindAnywhere(name)!).FillAmount, 0.001f));
        GameLoop.Step(5);
        timer.HideTimer(7);
        Assert.Equal(("0", 1), (seconds.Value, timer.Opacity));
        timer.HideTimer(3);
        Assert.Equal(0, timer.Opacity);
    }

    [Fact]
    public void The_action_button_goes_with_its_action_and_stays_away()
    {
        Button button = Scenes.Persistent.Add(new Button());
        var action = new Once();
        button.Add(new Vorn_ActionButton()).SetData(action);
        button.Press();
        GameLoop.Step(0.1f);
        // The press has made the action done. Now it could be performed again, yet the button must
        // not come back.
        action.IsDone = false;
        GameLoop.Step(0.1f);
        Assert.False(button.Press());
    }

    public void Dispose() => GameLoop.Reset();

    private sealed class Once : VornAction
    {
        public bool IsDone;

        public override bool CanPerformAction() => !IsDone;

        public override void PerformAction() => IsDone = true;
    }
}
