/*
 * Wraps the table of card criteria, which is empty until filled.
 */
namespace Zavo;

public sealed class PlayerDataContainer
{
    /// <summary>By card type.</summary>
    public Dictionary<int, CardTypeCriteria> CardTypeCriteria { get; set; } = [];
}
