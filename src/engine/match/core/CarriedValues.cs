using System.Reflection;

namespace ME;

/// <summary>
/// <summary>
/// What the simulation carries from one state into the next besides the saved fields: counters, smoothed lines, waits
/// at a restart, runs that go on. The match keeps it with every state, so that a rollback leads into the same future.
/// </summary>
/// </summary>
public sealed class CarriedValues
{
    static readonly Func<object, object> shallowCopy = typeof(object)
        .GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!.CreateDelegate<Func<object, object>>();

    static readonly Dictionary<Type, (FieldInfo[] all, FieldInfo[] arrays)> fields = new();

    readonly List<(object live, object kept)> objects = new();
    readonly List<Action> restoreLists = new();
    readonly List<(cPlayer player, CarriedValues values)> players = new();

    public CarriedValues Of(cPlayer player)
    {
        var own = new CarriedValues();
        players.Add((player, own));
        return own;
    }

    /// <summary>For a player whom the user has steered since: a rollback leaves him where he was seen to go.</summary>
    public void LeaveAlone(cPlayer player) => players.RemoveAll(kept => kept.player == player);

    /// <summary>The object's fields and the contents of its arrays.</summary>
    public void Keep(object live)
    {
        var kept = shallowCopy(live);
        foreach (var array in fieldsOf(live.GetType()).arrays) array.SetValue(kept, copyOf(array.GetValue(kept)));
        objects.Add((live, kept));
    }

    public void Keep<T>(List<T> live)
    {
        var kept = live.ToArray();
        restoreLists.Add(() =>
        {
            live.Clear();
            live.AddRange(kept);
        });
    }

    /// <summary>The run from a time on; what lies before it never changes.</summary>
    public void Keep(cNewRun run, float time)
    {
        var ahead = run.SectionsFrom(time);
        var stop = run.m_Stop;
        restoreLists.Add(() => run.PutBack(ahead, stop));
    }

    public void Restore()
    {
        foreach (var (live, kept) in objects)
        {
            var (all, arrays) = fieldsOf(live.GetType());
            foreach (var field in all) field.SetValue(live, field.GetValue(kept));
            foreach (var array in arrays) array.SetValue(live, copyOf(array.GetValue(kept)));
        }
        foreach (var restore in restoreLists) restore();
        foreach (var (_, values) in players) values.Restore();
    }

    static object? copyOf(object? array) => (array as Array)?.Clone();

    static (FieldInfo[] all, FieldInfo[] arrays) fieldsOf(Type type)
    {
        if (fields.TryGetValue(type, out var known)) return known;
        var all = new List<FieldInfo>();
        for (var level = type; level != null; level = level.BaseType)
            all.AddRange(level.GetFields(
                BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly));
        var arrays = all.Where(field => field.FieldType.IsArray).ToArray();
        return fields[type] = (all.Where(field => !field.IsInitOnly && !field.FieldType.IsArray).ToArray(), arrays);
    }
}
