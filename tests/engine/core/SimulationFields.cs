using System.Collections;
using System.Reflection;

namespace Engine.Tests.Core;

/// <summary>What the fields of the simulation hold: the match, its sides and people, and all that hangs below them.</summary>
internal static class SimulationFields
{
    private const BindingFlags Own = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic;

    private static readonly Dictionary<Type, FieldInfo[]> carried = [];

    /// <summary>Every value, by its field and the way to it.</summary>
    public static Dictionary<string, object?> Read(cMatch match)
    {
        Dictionary<string, object?> values = [];
        HashSet<object> known = new(ReferenceEqualityComparer.Instance);
        Queue<(string Way, object Owner)> ahead = new();
        Visit("match", match);
        foreach (cTeam side in match.teams)
            Visit($"{side.homeAway}", side);
        foreach (cPerson person in match.persons)
            Visit($"person{person.Id}", person);
        while (ahead.TryDequeue(out var next))
            foreach (FieldInfo field in CarriedFields(next.Owner.GetType()))
                Note($"{field.DeclaringType!.Name}.{field.Name} {next.Way}.{field.Name}", field.GetValue(next.Owner));
        return values;

        void Visit(string way, object owner)
        {
            if (known.Add(owner))
                ahead.Enqueue((way, owner));
        }

        void Note(string way, object? value)
        {
            switch (value)
            {
                // A state's own record, and what belongs to the picture.
                case Delegate or cState or ESI or SeController:
                    break;
                case null or IConvertible:
                    values[way] = value;
                    break;
                case ValueType:
                    foreach (FieldInfo field in CarriedFields(value.GetType()))
                        Note($"{way}.{field.Name}", field.GetValue(value));
                    break;
                case IEnumerable list:
                    foreach ((int index, object? item) in list.Cast<object?>().Index())
                        Note($"{way}[{index}]", item);
                    break;
                default:
                    values[way] = value is cTeam side ? side.homeAway : value is cPerson ? $"{value}" : value.GetType().Name;
                    Visit(way.Split(' ')[1], value);
                    break;
            }
        }
    }

    private static FieldInfo[] CarriedFields(Type type)
    {
        if (carried.TryGetValue(type, out FieldInfo[]? known))
            return known;
        List<FieldInfo> fields = [];
        for (Type? level = type; level != null; level = level.BaseType)
            fields.AddRange(level.GetFields(Own | BindingFlags.Instance).Where(
                field => !field.IsDefined(typeof(WhenShownAttribute)) && !field.IsDefined(typeof(NotCarriedAttribute))));
        return carried[type] = [.. fields];
    }
}
