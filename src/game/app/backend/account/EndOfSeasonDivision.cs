/*
 * Pairs a highest and a current division under the shorter JSON names Highest and Current.
 */
namespace Zavo;

public sealed class EndOfSeasonDivision
{
    [JsonProperty("Highest")]
    public int HighestDivision;

    [JsonProperty("Current")]
    public int CurrentDivision;
}
