/*
 * Keeps the set of objects loaded at one moment and the byte total read just before the set is
 * filled.
 */
namespace Zavo;

public sealed class MemorySnapshot
{
    /// <summary>
    /// Compares by reference, so equal but distinct objects count separately.
    /// </summary>
    public HashSet<object> objectsInSnapshot = new(ReferenceEqualityComparer.Instance);
    public long MemoryUseAtSnapshot;

    public void TakeSnapshot()
    {
        MemoryUseAtSnapshot = LoadedObjects.TotalBytes;
        PopulateObjects();
    }

    public void PopulateObjects() => objectsInSnapshot = new(LoadedObjects.All(), ReferenceEqualityComparer.Instance);

    public void AddObjectToSnapshot(object o) => objectsInSnapshot.Add(o);
}
