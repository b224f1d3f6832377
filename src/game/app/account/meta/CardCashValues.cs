/*
 * Maps the server's number keys "0" to "4" to card colours; reading fails if one of them is
 * missing.
 */
namespace Zavo;

/// <summary>What a card is worth, by its colour.</summary>
public sealed class CardCashValues
{
    [JsonProperty("0", Required = Required.Always)]
    public int Silver;

    [JsonProperty("1", Required = Required.Always)]
    public int Green;

    [JsonProperty("2", Required = Required.Always)]
    public int Blue;

    [JsonProperty("3", Required = Required.Always)]
    public int Purple;

    [JsonProperty("4", Required = Required.Always)]
    public int Gold;

    /// <summary>
    /// Read under its own name and not required, so it stays 0 when absent.
    /// </summary>
    public int LimitedEdition;
}
