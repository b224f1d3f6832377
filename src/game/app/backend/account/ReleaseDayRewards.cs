/*
 * Sets the release-day reward: 10 boosts and 250 credits unless the JSON says otherwise.
 */
namespace Zavo;

public sealed class ReleaseDayRewards
{
    [JsonProperty("Boosts")]
    public int RewardBoostAmount { get; set; } = 10;

    [JsonProperty("Credits")]
    public int RewardCreditsAmount { get; set; } = 250;
}
