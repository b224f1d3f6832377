/*
 * Routes each emitted event to the handlers registered for its runtime type. AddListener wraps a
 * typed handler in an untyped one, chains it under the type and remembers the pair, so that
 * RemoveListener can find the same wrapper again. The two dictionaries must therefore change
 * together. Debug flags choose which of these steps are logged.
 */
namespace ME.Data;

/// <summary>Delivers events to the listeners of their exact class, in the order in which these were added.</summary>
public sealed class MatchdayEventManager
{
    [Flags]
    public enum DebugFlags { None = 0, Emits = 1, AddListeners = 2, RemoveListeners = 4 }

    public delegate void EventDelegate(MatchdayEventBase e);

    public delegate void EventDelegate<T>(T e) where T : MatchdayEventBase;

    public DebugFlags debugOptions;
    private readonly Dictionary<Type, EventDelegate> delegates = [];
    /// <summary>
    /// Maps the caller's handler to its wrapper. A newly made lambda would not equal the one in the
    /// chain, so removal needs this exact instance.
    /// </summary>
    private readonly Dictionary<Delegate, EventDelegate> delegateLookup = [];

    public int DelegateLookupCount => delegateLookup.Count;

    public void AddListener<T>(EventDelegate<T> del) where T : MatchdayEventBase
    {
        Trace(DebugFlags.AddListeners, $"MatchdayEventManager.AddListener({typeof(T).FullName});");
        // Delegates are equal when type, target and method match, so adding the same method of the
        // same object twice still gives one call per event.
        if (delegateLookup.ContainsKey(del))
        {
            Trace(DebugFlags.AddListeners, "Delegate already added.");
            return;
        }
        // The cast holds because Emit looks up the exact type under which this wrapper is stored.
        EventDelegate wrapper = e => del((T)e);
        delegateLookup[del] = wrapper;
        delegates[typeof(T)] = delegates.GetValueOrDefault(typeof(T)) + wrapper;
        Trace(DebugFlags.AddListeners, "Listener added.");
    }

    public void RemoveListener<T>(EventDelegate<T> del) where T : MatchdayEventBase
    {
        Trace(DebugFlags.RemoveListeners, $"MatchdayEventManager.RemoveListener({typeof(T).FullName});");
        if (!delegateLookup.Remove(del, out EventDelegate? wrapper))
        {
            Trace(DebugFlags.RemoveListeners, "Event not found.");
            return;
        }
        if (delegates.TryGetValue(typeof(T), out EventDelegate? combined))
        {
            combined -= wrapper;
            // Subtracting the last wrapper gives null; dropping the entry lets Emit return early
            // for that type.
            if (combined == null)
                delegates.Remove(typeof(T));
            else
                delegates[typeof(T)] = combined;
        }
        Trace(DebugFlags.RemoveListeners, "Event found and removed.");
    }

    public void RemoveAllListeners()
    {
        // Logged whatever the debug flags say, unlike the tracing of single listeners.
        Write("MatchdayEventManager.RemoveAllListeners()");
        delegates.Clear();
        delegateLookup.Clear();
    }

    public void Emit(MatchdayEventBase e)
    {
        if (!delegates.TryGetValue(e.GetType(), out EventDelegate? listeners))
            return;
        if (HasDebugOption(DebugFlags.Emits))
            Write($"MatchdayEventManager.Emit({e.GetType().FullName});");
        // Runs synchronously. Delegate chains are immutable, so listeners added or removed during
        // the call take effect from the next Emit; an exception stops the remaining ones.
        listeners(e);
    }

    public void Destroy()
    {
        Write("MatchdayEventManager.Destroy() - Remove all event listeners.");
        RemoveAllListeners();
    }

    public void SetDebugOption(DebugFlags b) => debugOptions |= b;

    public void UnsetDebugOption(DebugFlags b) => debugOptions &= ~b;

    public void ToogleDebugOption(DebugFlags b) => debugOptions ^= b;

    /// <summary>
    /// All bits of b must be set: with only Emits on, asking for Emits | AddListeners gives false.
    /// None gives true.
    /// </summary>
    public bool HasDebugOption(DebugFlags b) => (debugOptions & b) == b;

    private void Trace(DebugFlags option, string text)
    {
        if (HasDebugOption(option))
            Write(text);
    }

    private static void Write(string text) => Log.Info($"<color=green>{text}</color>");
}
