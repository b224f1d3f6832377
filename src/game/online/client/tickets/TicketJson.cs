namespace Zavo;

internal static class TicketJson
{
    /// <summary>What is null keeps its default.</summary>
    [OutlivesMatch]
    public static readonly JsonSerializer Reader = JsonSerializer.Create(new JsonSerializerSettings
    {
        NullValueHandling = NullValueHandling.Ignore, TypeNameHandling = TypeNameHandling.None,
    });
}
