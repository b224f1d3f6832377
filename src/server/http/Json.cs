using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Server;

public static class Json
{
    /// <summary>What is kept must stay readable inside the account, so it can't be nested as deep as JSON may be.</summary>
    private const int Deepest = 32;

    private static readonly JsonSerializer WithoutNulls = new() { NullValueHandling = NullValueHandling.Ignore };

    /// <summary>
    /// Leaves out what is null, because the client's readers of rewards take an absent one but not an empty one.
    /// </summary>
    public static JObject From(object reply) => reply as JObject ?? JObject.FromObject(reply, WithoutNulls);

    /// <summary>Refuses all that is not strictly JSON. Newtonsoft alone takes much more, and can't read all of it back.</summary>
    public static JToken ReadStrictly(string text)
    {
        try
        {
            System.Text.Json.JsonDocument.Parse(text, new() { MaxDepth = Deepest, AllowDuplicateProperties = false }).Dispose();
            return Read(text);
        }
        catch (Exception unreadable) when (unreadable is System.Text.Json.JsonException or JsonException
            or ArgumentException or InvalidOperationException)
        {
            throw new Refusal("The request, or a part of it, is no JSON.", Refusal.Unreadable);
        }
    }

    /// <summary>A text stays a text, even one that looks like a date.</summary>
    public static JToken Read(string text)
    {
        using var reader = new JsonTextReader(new StringReader(text)) { DateParseHandling = DateParseHandling.None };
        return JToken.ReadFrom(reader);
    }
}
