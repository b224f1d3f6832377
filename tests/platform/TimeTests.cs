using Platform;

public class TimeTests : Fresh
{
    private sealed class Owner : Component;

    private readonly Owner owner;
    private readonly List<string> steps = [];

    public TimeTests() => owner = Scenes.Persistent.Add(new SceneObject("Owner")).Add(new Owner());

    private IEnumerable<Wait> Walk(params (Wait Wait, string After)[] parts)
    {
        foreach ((Wait wait, string after) in parts)
        {
            yield return wait;
            steps.Add(after);
        }
    }

    [Fact]
    public void Routines_wait_for_what_they_say()
    {
        bool isOpen = false;
        owner.StartRoutine(
            Walk((Wait.NextFrame, "frame"), (Wait.Seconds(0.35), "seconds"), (Wait.Until(() => isOpen), "condition")));
        Assert.Empty(steps);
        Step(2);
        Assert.Equal(["frame"], steps);
        Step(2);
        Assert.Equal(["frame"], steps);
        Step();
        Assert.Equal(["frame", "seconds"], steps);
        Step(5);
        isOpen = true;
        Step();
        Assert.Equal(["frame", "seconds", "condition"], steps);
    }

    [Fact]
    public void Only_real_time_passes_while_the_game_stands_still()
    {
        Clock.Scale = 0;
        owner.StartRoutine(Walk((Wait.Seconds(0.1), "game")));
        owner.StartRoutine(Walk((Wait.RealSeconds(0.1), "real")));
        Step(5);
        Assert.Equal(["real"], steps);
    }

    [Theory]
    [InlineData("hide")]
    [InlineData("destroy")]
    [InlineData("stop")]
    [InlineData("stop all")]
    public void A_routine_ends_with_its_owner(string how)
    {
        Routine routine = owner.StartRoutine(Walk((Wait.Seconds(0.2), "went on")));
        Step();
        if (how == "hide")
            owner.Object.SetActive(false);
        if (how == "destroy")
            owner.Object.Destroy();
        if (how == "stop")
            routine.Stop();
        if (how == "stop all")
            owner.StopAllRoutines();
        if (how == "hide")
            owner.Object.SetActive(true);
        Step(5);
        Assert.False(routine.IsRunning);
        Assert.Empty(steps);
    }

    [Fact]
    public void Awaited_work_goes_on_between_frames_on_the_main_thread()
    {
        // The test runner puts a context of its own around each test.
        MainThread.Install();
        int main = Environment.CurrentManagedThreadId, after = 0;
        async void Work()
        {
            await Task.Run(static () => Thread.Sleep(1));
            after = Environment.CurrentManagedThreadId;
            throw new InvalidOperationException("late trouble");
        }
        Work();
        WaitFor(() => after != 0);
        Assert.Equal(main, after);
        Step();
        ExpectThrown("late trouble");
    }

    [Fact]
    public void Tweens_run_to_their_end_in_real_time()
    {
        Clock.Scale = 0;
        List<float> values = [];
        Tween.Run(owner, 0.2f, values.Add, Ease.Line, delay: 0.1f).Then(() => steps.Add("end"));
        Step(5);
        Assert.Equal([0, 0.5f, 1], values, static (a, b) => MathF.Abs(a - b) < 0.01f);
        Assert.Equal(["end"], steps);
    }

    [Fact]
    public void A_stopped_or_replaced_tween_stays_where_it_is()
    {
        var widget = new Widget();
        Scenes.Persistent.Add(widget);
        widget.FadeTo(0, 1).Then(() => steps.Add("never"));
        Step(2);
        float before = widget.Opacity;
        Assert.InRange(before, 0.01f, 0.99f);
        widget.FadeTo(1, 0.1f);
        Step(3);
        Assert.Equal(1, widget.Opacity);
        widget.FadeTo(0, 1);
        Tween.StopAll(widget);
        Step(20);
        Assert.Equal(1, widget.Opacity);
        Assert.Empty(steps);
    }

    [Fact]
    public void A_clip_changes_values_and_calls_at_its_moments()
    {
        float height = 0;
        ObjectClipPlayer player = owner.Object.Add(
            new ObjectClipPlayer(
                new ObjectClip("Rise", 0.4f)
                    .Change(0, 2, value => height = value, Ease.Line)
                    .Call(0, () => steps.Add("start"))
                    .Call(0.4f, () => steps.Add("end")),
                new ObjectClip("Rest", 0.1f).Call(0.1f, () => steps.Add("rested"))
            )
        );
        player.Play("Rise");
        player.PlayQueued("Rest");
        Step(2);
        Assert.Equal(1, height, 3);
        Assert.Equal(["start"], steps);
        Step(4);
        Assert.Equal(["start", "end", "rested"], steps);
        Assert.False(player.IsPlaying);
        Assert.False(player.Play("Nothing"));
    }

    [Fact]
    public void An_animator_follows_triggers_and_flags()
    {
        StateAnimator animator = owner.Object.Add(new StateAnimator()
            .With("Closed", new ObjectClip("Closed", 1))
            .With("Open", new ObjectClip("Open", 0.5f))
            .On("Touch", "Open", from: "Closed")
            .When(static a => a.Value("IsNight") > 0, "Closed", from: "Open"));
        Step(2);
        Assert.Equal("Closed", animator.State);
        animator.SetTrigger("Touch");
        Step(3);
        Assert.Equal("Open", animator.State);
        Assert.Equal(0.6f, animator.Progress, 2);
        animator.SetBool("IsNight", true);
        Step(3);
        Assert.Equal("Closed", animator.State);
    }
}
