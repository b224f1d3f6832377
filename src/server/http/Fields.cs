using System.Globalization;
using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>A request's fields. A missing or wrong one is refused by name.</summary>
public sealed class Fields(JObject body)
{
    public int Number(string name) => Number(name, body[name]);

    public int[] Numbers(string name, int most)
    {
        if (body[name] is not JArray list || list.Count > most)
            throw Wrong(name, $"a list of at most {most} numbers");
        return [.. list.Select(entry => Number(name, entry))];
    }

    public string Text(string name, int longest = 100)
    {
        if (body[name] is not JValue { Value: string text } || text.Length > longest)
            throw Wrong(name, $"a text of at most {longest} letters");
        return text;
    }

    public string[] Texts(string name, int most, int longest = 100)
    {
        if (body[name] is not JArray list || list.Count > most
            || list.Any(entry => entry is not JValue { Value: string text } || text.Length > longest))
            throw Wrong(name, $"a list of at most {most} texts");
        return [.. list.Select(static entry => (string)entry!)];
    }

    public string? OptionalText(string name, int longest = 100) => Has(name) ? Text(name, longest) : null;

    /// <summary>An absent flag is off.</summary>
    public bool Flag(string name) => body[name] switch
    {
        null => false,
        JValue { Value: bool flag } => flag,
        _ => throw Wrong(name, "true or false"),
    };

    public JObject Record(string name) => body[name] as JObject ?? throw Wrong(name, "an object");

    public bool Has(string name) => body[name] is { Type: not JTokenType.Null };

    /// <summary>Some callers write ids as text.</summary>
    private static int Number(string name, JToken? value) => value switch
    {
        JValue { Value: long number } when number is >= int.MinValue and <= int.MaxValue => (int)number,
        JValue { Value: string text } when int.TryParse(text, CultureInfo.InvariantCulture, out int number) => number,
        _ => throw Wrong(name, "a whole number"),
    };

    private static Refusal Wrong(string name, string wanted) => new($"\"{name}\" must be {wanted}.", Refusal.Unreadable);
}
