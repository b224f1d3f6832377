namespace Zavo;

/// <summary>
/// What pages, dialogs and their parts have to hand: the user's account, the game's events and the server. What a part
/// listens to, it stops listening to by itself.
/// </summary>
public abstract class MenuPart : Component
{
    protected static ZavoAccount Account => ZavoController.Zavoaccount;
    protected static EventManager Events => ZavoController.Instance.Events;

    protected static void Request(ServerCallBase call) => ZavoController.Instance.ServerCallController.RequestServerCall(call);

    /// <summary>Listens for as long as the part lives, shown or not.</summary>
    protected void Hear<T>(EventManager.EventDelegate<T> handler) where T : EventBase => Hear(Events, handler);

    protected void Hear<T>(EventManager bus, EventManager.EventDelegate<T> handler) where T : EventBase
    {
        bus.AddListener(handler);
        UntilDestroyed(() => bus.RemoveListener(handler));
    }

    /// <summary>Listens until the part is hidden, so it has to be said again in each <see cref="Component.OnEnabled"/>.</summary>
    protected void HearWhileShown<T>(EventManager.EventDelegate<T> handler) where T : EventBase
    {
        EventManager bus = Events;
        bus.AddListener(handler);
        UntilDisabled(() => bus.RemoveListener(handler));
    }
}
