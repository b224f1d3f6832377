namespace Zavo.Tests;

public sealed class EventManagerTests
{
    private readonly EventManager bus = new();
    private readonly List<string> heard = [];

    [Fact]
    public void Listeners_are_called_in_the_order_in_which_they_came()
    {
        bus.AddListener<UpdateShop>(First);
        bus.AddListener<UpdateShop>(Second);
        bus.AddListener<UpdateShop>(Third);
        bus.AddListener<UpdateShop>(First);
        bus.Emit(new UpdateShop());
        Assert.Equal(["first", "second", "third"], heard);

        heard.Clear();
        bus.RemoveListener<UpdateShop>(Second);
        bus.AddListener<UpdateShop>(Second);
        bus.Emit(new UpdateShop());
        Assert.Equal(["first", "third", "second"], heard);
        Assert.Equal(3, bus.DelegateLookupCount);
    }

    [Fact]
    public void Only_the_exact_class_is_heard()
    {
        bus.AddListener<EventBase>(_ => heard.Add("any"));
        bus.AddListener<AnimationEvent>(_ => heard.Add("movement"));
        bus.Emit(new ShopPackFloatAnimationEvent());
        Assert.Empty(heard);
    }

    [Fact]
    public void Who_comes_or_goes_while_an_event_is_told_counts_from_the_next_one_on()
    {
        bus.AddListener<UpdateShop>(Leave);
        bus.AddListener<UpdateShop>(Second);
        bus.Emit(new UpdateShop());
        Assert.Equal(["leaving", "second"], heard);

        heard.Clear();
        bus.Emit(new UpdateShop());
        Assert.Equal(["third"], heard);

        void Leave(UpdateShop _)
        {
            heard.Add("leaving");
            bus.RemoveListener<UpdateShop>(Leave);
            bus.RemoveListener<UpdateShop>(Second);
            bus.AddListener<UpdateShop>(Third);
        }
    }

    [Fact]
    public void An_error_reaches_who_raised_the_event_and_the_next_event_reaches_all()
    {
        bool isBroken = true;
        bus.AddListener<UpdateShop>(First);
        bus.AddListener<UpdateShop>(_ =>
        {
            if (isBroken)
                throw new InvalidOperationException("broken");
        });
        bus.AddListener<UpdateShop>(Third);

        Assert.Throws<InvalidOperationException>(() => bus.Emit(new UpdateShop()));
        isBroken = false;
        bus.Emit(new UpdateShop());
        Assert.Equal(["first", "first", "third"], heard);
    }

    [Fact]
    public void An_event_describes_itself() =>
        Assert.Equal("CurrencyValueChanged.ToString() - creditsChanged:5 cashChanged:-20 ",
            new CurrencyValueChanged(5, -20).ToString());

    private void First(UpdateShop _) => heard.Add("first");

    private void Second(UpdateShop _) => heard.Add("second");

    private void Third(UpdateShop _) => heard.Add("third");
}
