/*
 * Maps each tracked object to a record that survives when UpdateBlob passes it to a successor.
 */
namespace ME;

/// <summary>Follows single objects under a name, also when another object takes their place.</summary>
public sealed class MemoryBlobTracker<T>(Func<T> make) where T : class
{
    public readonly T[] Statics = [make(), make(), make()];
    /// <summary>
    /// Keyed by identity, so two objects with equal contents keep separate records.
    /// </summary>
    public readonly OrderedDictionary<T, MemoryBlob> Blobs = new(ReferenceEqualityComparer.Instance);

    public void TrackBlob(T blob, string name)
    {
        // Identity goes before name: a known object is counted under its old name, while a new
        // object with a used name takes over that record.
        if (Blobs.TryGetValue(blob, out MemoryBlob? known))
            known.Total++;
        else if (Blobs.FirstOrDefault(entry => entry.Value.Name == name).Key is { } holder)
            UpdateBlob(holder, blob);
        else
            Blobs.Add(blob, new MemoryBlob { Name = name });
    }

    public void TrackBlob(int which, string name)
    {
        if (Blobs.TryGetValue(Statics[which], out MemoryBlob? known))
            known.Total++;
        else
            Blobs.Add(Statics[which], new MemoryBlob { Name = name });
    }

    public void UpdateBlob(T oldBlob, T newBlob)
    {
        if (!Blobs.Remove(oldBlob, out MemoryBlob? record))
            return;
        record.Reallocated++;
        // Replaces any record the new object already had.
        Blobs[newBlob] = record;
    }
}
