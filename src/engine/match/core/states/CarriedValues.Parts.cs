/*
 * Holds the kinds of memory from which CarriedValues is built. Take notes a live object and copies
 * its contents; PutBack writes them into that same instance, so references to it held elsewhere
 * stay valid. CarriedValues reuses a part for another object when the kinds match, so each Take
 * must replace whatever the part held before. PutBack needs a Take first.
 */
using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.InteropServices;

namespace ME;

public sealed partial class CarriedValues
{
    private abstract class Part
    {
        public abstract void PutBack();
    }

    /// <summary>
    /// Copies fields shallowly: an object that a field refers to is shared with the copy, and its
    /// own changes come back only if it is kept separately.
    /// </summary>
    private sealed class ObjectPart : Part
    {
        private static readonly Func<object, object> shallowCopy = typeof(object)
            .GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!.CreateDelegate<Func<object, object>>();

        /// <summary>
        /// Keyed by runtime type and shared by all parts, so that a type's copier is compiled once
        /// and then looked up.
        /// </summary>
        [OutlivesMatch] private static readonly Dictionary<Type, Action<object, object>> copiers = new();

        private object live = null!;
        private object? kept;
        private Action<object, object> copy = null!;

        public void Take(object live)
        {
            this.live = live;
            // The same type again means that the old copy and its copier still fit, and nothing is
            // allocated.
            if (kept?.GetType() == live.GetType())
            {
                copy(live, kept);
                return;
            }
            kept = shallowCopy(live);
            if (!copiers.TryGetValue(live.GetType(), out copy!))
                copiers[live.GetType()] = copy = Copier(live.GetType());
        }

        public override void PutBack() => copy(kept!, live);

        /// <summary>Compiled, because every state keeps thousands of fields.</summary>
        private static Action<object, object> Copier(Type type)
        {
            var (from, to) = (Expression.Parameter(typeof(object)), Expression.Parameter(typeof(object)));
            (ParameterExpression? source, ParameterExpression? target) = (Expression.Variable(type), Expression.Variable(type));
            var steps = new List<Expression>
            {
                Expression.Assign(source, Expression.Convert(from, type)),
                Expression.Assign(target, Expression.Convert(to, type)),
            };
            // Climbs the base types because reflection on a derived type leaves out the private
            // fields of its bases. Readonly and WhenShown fields are skipped, so PutBack leaves
            // them as they are in the live object.
            for (Type? level = type; level != null; level = level.BaseType)
                foreach (FieldInfo field in level.GetFields(
                    BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                    if (!field.IsInitOnly && !field.IsDefined(typeof(WhenShownAttribute)))
                        steps.Add(Expression.Assign(Expression.Field(target, field), Expression.Field(source, field)));
            return Expression.Lambda<Action<object, object>>(Expression.Block([source, target], steps), from, to).Compile();
        }
    }

    private sealed class ArrayPart<T> : Part
    {
        private T[] live = [], kept = [];

        public void Take(T[] live)
        {
            this.live = live;
            // Only another length needs a new array; PutBack relies on the live array keeping its
            // length.
            if (kept.Length != live.Length)
                kept = new T[live.Length];
            live.CopyTo(kept, 0);
        }

        public override void PutBack() => kept.CopyTo(live, 0);
    }

    private sealed class ListPart<T> : Part
    {
        private readonly List<T> kept = new();
        private List<T> live = null!;

        public void Take(List<T> live)
        {
            this.live = live;
            Copy(live, kept);
        }

        public override void PutBack() => Copy(kept, live);

        private static void Copy(List<T> from, List<T> to)
        {
            // The two lists must differ, since the target is emptied first. Restoring also brings
            // back the old count.
            to.Clear();
            to.AddRange(CollectionsMarshal.AsSpan(from));
        }
    }

    private sealed class RunPart : Part
    {
        private readonly List<cRunSection> ahead = new();
        private cNewRun run = null!;
        private float stop;

        public void Take(cNewRun run, float time)
        {
            this.run = run;
            // The stop is saved beside the sections because PutBack hands both to the run.
            stop = run.m_Stop;
            ahead.Clear();
            run.AddSectionsFrom(time, ahead);
        }

        public override void PutBack() => run.PutBack(ahead, stop);
    }
}
