namespace Zavo;

/// <summary>
/// The bus through which pages, dialogs and controllers talk. An event reaches, at once and in the order in which they
/// came, those who listen for exactly its class. An error of a listener goes to whoever raised the event.
/// </summary>
public sealed class EventManager
{
    [Flags]
    public enum DebugFlags { None = 0, Emits = 1, AddListeners = 2, RemoveListeners = 4 }

    public delegate void EventDelegate<T>(T raised) where T : EventBase;

    public delegate void EventDelegate(EventBase raised);

    private readonly Dictionary<Type, EventDelegate> delegates = [];
    private readonly Dictionary<Delegate, EventDelegate> delegateLookup = [];
    private DebugFlags debugOptions;

    public int DelegateLookupCount => delegateLookup.Count;

    /// <summary>The same method of the same object is only added once.</summary>
    public void AddListener<T>(EventDelegate<T> handler) where T : EventBase
    {
        ArgumentNullException.ThrowIfNull(handler);
        if (delegateLookup.ContainsKey(handler) && delegates.ContainsKey(typeof(T)))
            return;
        EventDelegate wrapper = raised => handler((T)raised);
        delegateLookup[handler] = wrapper;
        delegates[typeof(T)] = delegates.GetValueOrDefault(typeof(T)) + wrapper;
    }

    public void RemoveListener<T>(EventDelegate<T> handler) where T : EventBase
    {
        if (!delegateLookup.Remove(handler, out EventDelegate? wrapper)
            || !delegates.TryGetValue(typeof(T), out EventDelegate? all))
            return;
        if (all - wrapper is { } rest)
            delegates[typeof(T)] = rest;
        else
            delegates.Remove(typeof(T));
    }

    /// <summary>Who is added or removed meanwhile counts from the next event on.</summary>
    public void Emit(EventBase raised)
    {
        ArgumentNullException.ThrowIfNull(raised);
        delegates.GetValueOrDefault(raised.GetType())?.Invoke(raised);
    }

    public void RemoveAllListeners()
    {
        delegates.Clear();
        delegateLookup.Clear();
    }

    public void Destroy() => RemoveAllListeners();

    public void SetDebugOption(DebugFlags flags) => debugOptions |= flags;

    public void UnsetDebugOption(DebugFlags flags) => debugOptions &= ~flags;

    public void ToogleDebugOption(DebugFlags flags) => debugOptions ^= flags;

    public bool HasDebugOption(DebugFlags flags) => (debugOptions & flags) == flags;
}
