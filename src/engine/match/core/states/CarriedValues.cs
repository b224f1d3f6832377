namespace ME;

/// <summary>
/// What the simulation carries from one state into the next besides the saved fields: counters, smoothed lines, waits
/// at a restart, runs that go on. The match keeps it with every state, so that a rollback leads into the same future.
/// Once no rollback can lead to that state any more, the next one uses the same memory.
/// </summary>
public sealed partial class CarriedValues
{
    private readonly List<Part> parts = new();
    private readonly List<(cPlayer player, CarriedValues values)> players = new();
    private int used;

    public void Clear()
    {
        used = 0;
        foreach ((cPlayer _, CarriedValues values) in players)
            values.Clear();
    }

    public CarriedValues Of(cPlayer player)
    {
        foreach ((cPlayer known, CarriedValues values) in players)
            if (known == player)
                return values;
        var own = new CarriedValues();
        players.Add((player, own));
        return own;
    }

    /// <summary>The object's own fields; what they refer to is kept by itself where it changes.</summary>
    public void Keep(object live) => next<ObjectPart>().Take(live);

    public void Keep<T>(T[] live) => next<ArrayPart<T>>().Take(live);

    public void Keep<T>(List<T> live) => next<ListPart<T>>().Take(live);

    /// <summary>The run from a time on; what lies before it never changes.</summary>
    public void Keep(cNewRun run, float time) => next<RunPart>().Take(run, time);

    public void Restore()
    {
        for (int i = 0; i < used; i++)
            parts[i].PutBack();
        foreach ((cPlayer _, CarriedValues values) in players)
            values.Restore();
    }

    private T next<T>() where T : Part, new()
    {
        if (used == parts.Count)
            parts.Add(new T());
        else if (parts[used] is not T)
            parts[used] = new T();
        return (T)parts[used++];
    }
}
