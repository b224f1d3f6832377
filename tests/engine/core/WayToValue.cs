using System.Reflection;

namespace Engine.Tests.Core;

/// <summary>
/// The fields and places in lists that lead to a value. Each is made once and compared by reference, for a match has 40,000
/// values and is read hundreds of times.
/// </summary>
internal sealed class WayToValue
{
    private static readonly Dictionary<string, WayToValue> starts = [];

    private readonly Dictionary<object, WayToValue> fields = new(ReferenceEqualityComparer.Instance);
    private readonly List<WayToValue> items = [];
    private readonly WayToValue? above;
    private readonly string step;

    private WayToValue(WayToValue? above, string step, string field) => (this.above, this.step, Field) = (above, step, field);

    /// <summary>The object's field in which the value lies, however deep.</summary>
    public string Field { get; }

    public static WayToValue From(string start) =>
        starts.TryGetValue(start, out WayToValue? known) ? known : starts[start] = new WayToValue(null, start, "");

    public WayToValue To(FieldInfo field)
    {
        if (fields.TryGetValue(field, out WayToValue? known))
            return known;
        string name = field.DeclaringType!.IsValueType ? Field : $"{field.DeclaringType.Name}.{field.Name}";
        return fields[field] = new WayToValue(this, $".{field.Name}", name);
    }

    public WayToValue To(int index)
    {
        if (index == items.Count)
            items.Add(new WayToValue(this, $"[{index}]", Field));
        return items[index];
    }

    public override string ToString() => above + step;
}
