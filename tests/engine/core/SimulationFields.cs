/*
 * Walks everything reachable from a match by reflection and flattens it into a table from way to
 * value, so that two readings can be compared entry by entry. Read queues the match, its sides and
 * its people, follows their fields until the queue is empty, then does the same from the static
 * fields. Note decides whether a value is stored, opened up on the spot or queued as an object of
 * its own.
 */
using System.Collections;
using System.Reflection;

namespace Engine.Tests.Core;

/// <summary>
/// What the fields of the simulation hold: the match, its sides and people, its statics, and all that hangs below them.
/// </summary>
internal static class SimulationFields
{
    private const BindingFlags Own = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>
    /// Filled by CarriedFields on first sight of a type, so that reflection is not repeated for
    /// each object in each reading.
    /// </summary>
    private static readonly Dictionary<Type, FieldInfo[]> carried = [];

    /// <summary>
    /// Constants cannot change, and a generic type without its arguments has no static values to
    /// read, so both are left out.
    /// </summary>
    private static readonly FieldInfo[] statics =
    [
        .. typeof(cMatch).Assembly.GetTypes()
            .Where(type => type.Namespace == nameof(ME) && !type.ContainsGenericParameters && !type.Name.StartsWith('<'))
            .Where(type => !type.IsDefined(typeof(OutlivesMatchAttribute)))
            .SelectMany(type => type.GetFields(Own | BindingFlags.Static))
            .Where(field => !field.IsLiteral && IsCarried(field) && !field.IsDefined(typeof(OutlivesMatchAttribute))),
    ];

    /// <summary>Every value, by the way to it.</summary>
    public static Dictionary<WayToValue, object?> Read(cMatch match)
    {
        Dictionary<WayToValue, object?> values = [];
        // Compared by reference, so that two objects which call themselves equal are both read,
        // while cycles still come to an end.
        HashSet<object> known = new(ReferenceEqualityComparer.Instance);
        Queue<(WayToValue Way, object Owner)> ahead = new();
        Visit(WayToValue.From("match"), match);
        foreach (cTeam side in match.teams)
            Visit(WayToValue.From($"{side.homeAway}"), side);
        // Putting a person into the known set without queueing him keeps his fields out even when
        // another object refers to him.
        foreach (cPerson person in match.persons)
        {
            // Whoever is off the pitch stays as he was when somebody last looked at a state with him.
            if (person is cPlayer { onPitch: false })
                known.Add(person);
            else
                Visit(WayToValue.From($"person{person.Id}"), person);
        }
        ReadBelow();
        // Statics come after the match, so an object reachable from both keeps its way from the
        // match.
        foreach (FieldInfo field in statics)
            Note(WayToValue.From(field.DeclaringType!.Name).To(field), field.GetValue(null));
        ReadBelow();
        return values;

        void ReadBelow()
        {
            while (ahead.TryDequeue(out var next))
                foreach (FieldInfo field in CarriedFields(next.Owner.GetType()))
                    Note(next.Way.To(field), field.GetValue(next.Owner));
        }

        void Visit(WayToValue way, object owner)
        {
            if (known.Add(owner))
                ahead.Enqueue((way, owner));
        }

        void Note(WayToValue way, object? value)
        {
            // The order of the cases matters: a string is also an IEnumerable, and numbers and
            // enums are also ValueTypes, so IConvertible has to catch them first.
            switch (value)
            {
                // A state's own record, and what belongs to the picture or to others.
                case Delegate or cState or ESI or SeController or MatchdayData or MemberInfo:
                case not null when value.GetType().Namespace?.Split('.')[0] is not (nameof(ME) or nameof(System)):
                    break;
                case null or IConvertible:
                    values[way] = value;
                    break;
                // There are thousands, and copies of one share the list of its pieces.
                case cRunSection run:
                    values[way] = (run.IndependentSection, run.TotalSubSections, run.StartTime, run.pos, run.vel, run.acc,
                        run.LastSectionStartTime, run.LastSectionVel, run.LastSectionAcc);
                    break;
                // A struct gets no entry of its own; its fields are noted at once under longer
                // ways, since a boxed copy has no identity to remember.
                case ValueType:
                    foreach (FieldInfo field in CarriedFields(value.GetType()))
                        Note(way.To(field), field.GetValue(value));
                    break;
                // Items are told apart by position. A list that grows or shrinks shows up as ways
                // which only one of two readings has.
                case IEnumerable list:
                    int index = 0;
                    foreach (object? item in list)
                        Note(way.To(index++), item);
                    break;
                default:
                    // The reference itself is stored as a label, so a field that points to another
                    // player counts as changed, while the object's contents are read once, under
                    // the first way that led to it.
                    values[way] = value is cTeam side ? side.homeAway : value is cPerson ? $"{value}" : value.GetType().Name;
                    Visit(way, value);
                    break;
            }
        }
    }

    private static FieldInfo[] CarriedFields(Type type)
    {
        if (carried.TryGetValue(type, out FieldInfo[]? known))
            return known;
        List<FieldInfo> fields = [];
        // GetFields does not return the private fields of base classes, so each level is asked for
        // its own.
        for (Type? level = type; level != null; level = level.BaseType)
            fields.AddRange(level.GetFields(Own | BindingFlags.Instance).Where(IsCarried));
        return carried[type] = [.. fields];
    }

    private static bool IsCarried(FieldInfo field) =>
        !field.IsDefined(typeof(WhenShownAttribute)) && !field.IsDefined(typeof(NotCarriedAttribute));
}
