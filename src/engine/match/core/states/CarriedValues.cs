namespace ME;

/// <summary>
/// What the simulation carries from one state into the next besides the saved fields: counters, smoothed lines, waits
/// at a restart, runs that go on. The match keeps it with every state, so that a rollback leads into the same future.
/// Once no rollback can lead to that state any more, the next one uses the same memory.
/// </summary>
public sealed partial class CarriedValues
{
    private readonly List<Part> parts = new();
    private readonly List<(object owner, CarriedValues values)> owners = new();
    private int used;

    public void Clear()
    {
        used = 0;
        foreach ((object _, CarriedValues values) in owners)
            values.Clear();
    }

    /// <summary>What belongs to one side or player, to be put back by itself.</summary>
    public CarriedValues Of(object owner)
    {
        foreach ((object known, CarriedValues values) in owners)
            if (known == owner)
                return values;
        var own = new CarriedValues();
        owners.Add((owner, own));
        return own;
    }

    public CarriedValues AnewOf(object owner)
    {
        CarriedValues own = Of(owner);
        own.Clear();
        return own;
    }

    /// <summary>The object's own fields; what they refer to is kept by itself where it changes.</summary>
    public void Keep(object live) => Next<ObjectPart>().Take(live);

    public void Keep<T>(T[] live) => Next<ArrayPart<T>>().Take(live);

    public void Keep<T>(List<T> live) => Next<ListPart<T>>().Take(live);

    /// <summary>The run from a time on; what lies before it never changes.</summary>
    public void Keep(cNewRun run, float time) => Next<RunPart>().Take(run, time);

    public void Restore()
    {
        for (int i = 0; i < used; i++)
            parts[i].PutBack();
        foreach ((object _, CarriedValues values) in owners)
            values.Restore();
    }

    /// <summary>What somebody knows, but not where he runs.</summary>
    public void RestoreKnowledge()
    {
        for (int i = 0; i < used; i++)
            if (parts[i] is not RunPart)
                parts[i].PutBack();
    }

    private T Next<T>() where T : Part, new()
    {
        if (used == parts.Count)
            parts.Add(new T());
        else if (parts[used] is not T)
            parts[used] = new T();
        return (T)parts[used++];
    }
}
