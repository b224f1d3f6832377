/*
 * Wraps fields, properties and list elements as named values with a reader and, where they can be
 * set, a writer. Of starts from an object, and Parts goes one level down from a value, so a tree
 * can be opened step by step. Readers ask the owner anew at each call, which keeps what they
 * return current. Text and Take turn a value into a line of text and back, and Resize changes a
 * list's length.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;

namespace Zavo;

/// <summary>
/// One value that the inspector shows, and the way to set it. Changing a part of a struct sets the struct anew in its owner.
/// </summary>
public sealed record InspectedValue(string Name, Type Type, Func<object?> Read, Action<object?>? Write)
{
    private const BindingFlags Own = BindingFlags.Public | BindingFlags.Instance;

    public bool IsList => Type != typeof(string) && typeof(IList).IsAssignableFrom(Type);

    /// <summary>Is written and read as one line of text.</summary>
    public bool IsPlain => Type == typeof(string) || Type == typeof(Vector2) || Type == typeof(Vector3)
        || Type.IsPrimitive || Type == typeof(decimal);

    public static List<InspectedValue> Of(object owner) => PartsOf(owner.GetType(), () => owner, written: null);

    /// <summary>The public fields and properties of a record, or the elements of a list.</summary>
    public List<InspectedValue> Parts()
    {
        // The type of the present value is used, so members of a derived class show too; the
        // declared type serves when it is null. Only a struct passes its Write on, because Read
        // hands out a boxed copy that must be stored again after a change.
        if (!IsList)
            return PartsOf(Read()?.GetType() ?? Type, Read, Type.IsValueType ? Write : null);
        var list = Read() as IList;
        Type element = ElementType;
        // The elements are tied to the list as read now. Its count is checked at each read, so an
        // element that has since been removed reads as null instead of throwing.
        return
        [
            .. Enumerable.Range(0, list?.Count ?? 0).Select(i =>
                new InspectedValue($"{i}", element, () => i < list!.Count ? list[i] : null, value => list![i] = value)),
        ];
    }

    /// <summary>
    /// For int[] this is int, for List&lt;string&gt; it is string, and for a list that is neither
    /// an array nor generic it is object.
    /// </summary>
    public Type ElementType => Type.GetElementType() ?? Type.GetGenericArguments().FirstOrDefault() ?? typeof(object);

    /// <summary>Gives a list one element more, made by its parameterless constructor, or takes the last one away.</summary>
    public void Resize(int by)
    {
        var old = Read() as IList;
        int count = Math.Max(0, (old?.Count ?? 0) + by);
        Type element = ElementType;
        // Elements within the old count are kept. A string has no parameterless constructor, so a
        // new one is "" instead.
        object? Next(int i) => i < old?.Count ? old[i] : element == typeof(string) ? "" : Activator.CreateInstance(element);
        // An array cannot change its length, so a new one is filled and handed to Write.
        if (Type.IsArray)
        {
            var array = Array.CreateInstance(element, count);
            for (int i = 0; i < count; i++)
                array.SetValue(Next(i), i);
            Write?.Invoke(array);
            return;
        }
        IList list = old ?? (IList)Activator.CreateInstance(Type)!;
        while (list.Count > count)
            list.RemoveAt(list.Count - 1);
        while (list.Count < count)
            list.Add(Next(list.Count));
        // A list that was there has been changed in place; only one made here has yet to be stored
        // in its owner.
        if (old == null)
            Write?.Invoke(list);
    }

    public string Text => Read() switch
    {
        null => "none",
        Vector2 point => string.Create(CultureInfo.InvariantCulture, $"{point.X:0.###} {point.Y:0.###}"),
        Vector3 point => string.Create(CultureInfo.InvariantCulture, $"{point.X:0.###} {point.Y:0.###} {point.Z:0.###}"),
        IFormattable number => number.ToString(null, CultureInfo.InvariantCulture),
        { } other => other.ToString() ?? "",
    };

    /// <summary>Takes over what was typed; false when it is no such value.</summary>
    public bool Take(string text)
    {
        try
        {
            // A vector is typed as numbers with spaces between them: "1 2.5" gives a Vector2 of 1
            // and 2.5. Too few numbers end in IndexOutOfRangeException and so in false; extra ones
            // are ignored.
            string[] parts = Type == typeof(Vector2) || Type == typeof(Vector3)
                ? text.Split(' ', StringSplitOptions.RemoveEmptyEntries)
                : [];
            float[] numbers = [.. parts.Select(part => float.Parse(part, CultureInfo.InvariantCulture))];
            // The text is converted before Write is called, so text that does not parse leaves the
            // value as it was.
            Write?.Invoke(
                Type == typeof(Vector2) ? new Vector2(numbers[0], numbers[1])
                : Type == typeof(Vector3) ? new Vector3(numbers[0], numbers[1], numbers[2])
                : Convert.ChangeType(text, Type, CultureInfo.InvariantCulture));
            return true;
        }
        catch (Exception wrong) when (wrong is FormatException or OverflowException or InvalidCastException
            or IndexOutOfRangeException)
        {
            return false;
        }
    }

    private static List<InspectedValue> PartsOf(Type type, Func<object?> owner, Action<object?>? written)
    {
        List<InspectedValue> parts = [];
        foreach (FieldInfo field in type.GetFields(Own))
        {
            // Readonly fields get no writer, and a null owner makes the field read as null.
            parts.Add(new InspectedValue(field.Name, field.FieldType, () => owner() is { } at ? field.GetValue(at) : null,
                field.IsInitOnly ? null : value => Set(at => field.SetValue(at, value))));
        }
        foreach (PropertyInfo property in type.GetProperties(Own))
        {
            // What every component has says nothing about this one.
            if (property.GetIndexParameters().Length > 0 || !property.CanRead || IsOfEveryComponent(property))
                continue;
            parts.Add(new InspectedValue(property.Name, property.PropertyType, () => owner() is { } at ? Ask(property, at) : null,
                property.SetMethod is { IsPublic: true } ? value => Set(at => property.SetValue(at, value)) : null));
        }
        return parts;

        // Changes the owner and then stores it again where it is a struct. For a struct inside a
        // struct, written is itself such a writer, so the change climbs until it reaches an object
        // held by reference.
        void Set(Action<object> change)
        {
            if (owner() is not { } at)
                return;
            change(at);
            written?.Invoke(at);
        }
    }

    private static bool IsOfEveryComponent(PropertyInfo property) =>
        property.DeclaringType == typeof(Platform.Component) && property.Name != nameof(Platform.Component.Enabled);

    private static object? Ask(PropertyInfo property, object owner)
    {
        try
        {
            return property.GetValue(owner);
        }
        catch (TargetInvocationException refused)
        {
            // Reflection wraps what a getter throws, so the inner message is shown, in brackets,
            // in place of the value.
            return $"({refused.InnerException!.Message})";
        }
    }
}
