namespace Zavo;

internal static class TicketJson
{
    /// <summary>What is null keeps its default.</summary>
    public static readonly JsonSerializer Reader = JsonSerializer.Create(new JsonSerializerSettings
    {
        NullValueHandling = NullValueHandling.Ignore, TypeNameHandling = TypeNameHandling.None,
    });
}
