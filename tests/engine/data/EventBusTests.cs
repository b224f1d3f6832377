/*
 * Checks how MatchdayEventManager delivers events: in which order, to which listeners, and what
 * happens when listeners change meanwhile. The listeners write to a shared list, which the tests
 * compare with the expected sequence.
 */
using ME.MatchdayEvent;

namespace Engine.Tests.Data;

public sealed class EventBusTests
{
    private readonly MatchdayEventManager bus = new();
    private readonly List<string> heard = [];

    private void First(MatchStarted e) => heard.Add("first");

    private void Second(MatchStarted e) => heard.Add("second");

    private void Third(MatchStarted e) => heard.Add("third");

    /// <summary>
    /// Takes itself off and adds Third in the middle of a delivery, to change the list while it is
    /// being worked through.
    /// </summary>
    private void Once(MatchStarted e)
    {
        heard.Add("once");
        bus.RemoveListener<MatchStarted>(Once);
        bus.AddListener<MatchStarted>(Third);
    }

    [Fact]
    public void Listeners_hear_an_event_once_each_in_the_order_of_their_last_registration()
    {
        bus.AddListener<MatchStarted>(First);
        bus.AddListener<MatchStarted>(Second);
        bus.AddListener<MatchStarted>(Third);
        // Adding First again neither doubles it nor moves it, whereas Second, removed and added
        // anew, goes to the end.
        bus.AddListener<MatchStarted>(First);
        bus.RemoveListener<MatchStarted>(Second);
        bus.AddListener<MatchStarted>(Second);

        bus.Emit(new MatchStarted());

        Assert.Equal(["first", "third", "second"], heard);
        Assert.Equal(3, bus.DelegateLookupCount);
    }

    [Fact]
    public void Changes_during_delivery_count_from_the_next_event_on()
    {
        bus.AddListener<MatchStarted>(Once);
        bus.AddListener<MatchStarted>(Second);

        bus.Emit(new MatchStarted());
        bus.Emit(new MatchStarted());

        // The first event is heard by Once and Second, the second by Second and Third: Third
        // misses the delivery in which it was added.
        Assert.Equal(["once", "second", "second", "third"], heard);
    }

    [Fact]
    public void An_event_reaches_the_listeners_of_its_exact_class_only()
    {
        bus.AddListener<MatchPrePause>(_ => heard.Add("pause"));
        bus.AddListener<MatchPostResume>(e => heard.Add($"resume {e.highlightModeNone}"));

        bus.Emit(new MatchPostResume(true));

        Assert.Equal(["resume True"], heard);
    }

    [Fact]
    public void A_loader_leaves_nothing_behind_on_the_buses()
    {
        MatchdayData.instance.Reset();
        var loader = new MatchDayLoaderBase();
        loader.RegisterMatchdayEvents();
        // A second registration must leave the counts as they are, at 38 and 2.
        loader.RegisterMatchdayEvents();
        Assert.Equal((38, 2), (loader.events.DelegateLookupCount, loader.uiEvents.DelegateLookupCount));

        MatchdayData.instance.SetOnUpdate(_ => heard.Add("the finished match"));
        // A failed match makes the loader take its listeners off both buses and drop the update
        // callback, so the Execute below adds nothing to the list.
        loader.events.Emit(new MatchFailed("the line was cut"));
        MatchdayData.instance.OnUpdate.Execute(1);

        Assert.Equal((0, 0), (loader.events.DelegateLookupCount, loader.uiEvents.DelegateLookupCount));
        Assert.Empty(heard);
    }
}
