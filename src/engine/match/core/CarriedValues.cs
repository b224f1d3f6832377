using System.Linq.Expressions;
using System.Reflection;

namespace ME;

/// <summary>
/// What the simulation carries from one state into the next besides the saved fields: counters, smoothed lines, waits
/// at a restart, runs that go on. The match keeps it with every state, so that a rollback leads into the same future.
/// </summary>
public sealed class CarriedValues
{
    static readonly Func<object, object> shallowCopy = typeof(object)
        .GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!.CreateDelegate<Func<object, object>>();

    static readonly Dictionary<Type, Action<object, object>> copiers = new();

    readonly List<(object live, object kept, Action<object, object> copy)> objects = new();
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

    /// <summary>The object's own fields; what they refer to is kept by itself where it changes.</summary>
    public void Keep(object live)
    {
        var type = live.GetType();
        if (!copiers.TryGetValue(type, out var copy)) copiers[type] = copy = copier(type);
        objects.Add((live, shallowCopy(live), copy));
    }

    public void Keep<T>(T[] live)
    {
        var kept = (T[])live.Clone();
        restoreLists.Add(() => kept.CopyTo(live, 0));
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
        foreach (var (live, kept, copy) in objects) copy(kept, live);
        foreach (var restore in restoreLists) restore();
        foreach (var (_, values) in players) values.Restore();
    }

    /// <summary>Compiled, because one input restores a few thousand fields within a frame.</summary>
    static Action<object, object> copier(Type type)
    {
        var from = Expression.Parameter(typeof(object));
        var to = Expression.Parameter(typeof(object));
        var steps = new List<Expression> { Expression.Empty() };
        for (var level = type; level != null; level = level.BaseType)
            foreach (var field in level.GetFields(
                BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (!field.IsInitOnly && !field.IsDefined(typeof(WhenShownAttribute)))
                    steps.Add(Expression.Assign(
                        Expression.Field(Expression.Convert(to, level), field), Expression.Field(Expression.Convert(from, level), field)));
        return Expression.Lambda<Action<object, object>>(Expression.Block(steps), from, to).Compile();
    }
}
