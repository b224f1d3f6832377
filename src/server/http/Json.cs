using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Server;

public static class Json
{
    private static readonly JsonSerializer WithoutNulls = new() { NullValueHandling = NullValueHandling.Ignore };

    /// <summary>
    /// Leaves out what is null, because the client's readers of rewards take an absent one but not an empty one.
    /// </summary>
    public static JObject From(object reply) => reply as JObject ?? JObject.FromObject(reply, WithoutNulls);
}
