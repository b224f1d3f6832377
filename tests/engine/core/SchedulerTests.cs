/*
 * Checks the order in which cUpdater runs queued events, and that it holds back one whose time has
 * not come.
 */
namespace Engine.Tests.Core;

public class SchedulerTests
{
    private sealed class Noted(float time, string name, List<string> ran) : cEvent(time, Type.PERSON)
    {
        public override void update() => ran.Add(name);
    }

    /// <summary>
    /// A newcomer overtakes an equal only when that equal is the earliest event: b1 goes before a1,
    /// but c2 stays behind b2 while a1 leads.
    /// </summary>
    [Theory]
    [InlineData("a1 b2 c3", "abc")]
    [InlineData("c3 a1 b2", "abc")]
    [InlineData("a1 b2 c2", "abc")]
    [InlineData("a1 b1", "ba")]
    public void Events_run_by_time_and_a_tie_with_the_earliest_goes_first(string added, string expected)
    {
        var updater = new cUpdater();
        var ran = new List<string>();
        foreach (var ev in added.Split(' '))
            updater._add(new Noted(ev[1] - '0', ev[..1], ran));
        // 9 is later than all the times in the data, so no event is held back and the loop can
        // empty the queue.
        while (updater.GetEarliestEvent() != null)
            updater.updateOne(9f);
        Assert.Equal(expected, string.Concat(ran));
    }

    [Fact]
    public void An_event_waits_until_it_is_due()
    {
        var updater = new cUpdater();
        updater._add(new Noted(1f, "a", []));
        Assert.Equal(cEvent.Type.NONE, updater.updateOne(0.99f));
        Assert.Equal(cEvent.Type.PERSON, updater.updateOne(1f));
    }
}
