/*
 * Records one promotion's view count and the user's refusal.
 */
namespace Zavo;

public sealed class PromoAdvertInteraction
{
    /// <summary>
    /// Lets Json.NET fill the count despite its private setter.
    /// </summary>
    [JsonProperty]
    public int ViewCount { get; private set; }

    public bool DoNotShowAgain { get; set; }

    public void IncrementViewCount() => ViewCount++;
}
