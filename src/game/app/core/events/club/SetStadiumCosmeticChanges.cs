/*
 * Carries a stadium cosmetic as type plus ID, so listeners can filter by type.
 */
namespace Zavo;

public sealed class SetStadiumCosmeticChanges(ZavoConstants.CosmeticType cosmeticType, int costemitcID) : EventBase
{
    public ZavoConstants.CosmeticType CosmeticType { get; set; } = cosmeticType;
    public int CostemitcID { get; set; } = costemitcID;
}
