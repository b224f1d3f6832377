/*
 * Carries a pack's rewards and its kind: "Big Gold Pack" is stored as "Gold".
 */
namespace Zavo;

public sealed class PackOpeningEventNew(RewardData packData, string packType) : EventBase
{
    public RewardData PackData { get; set; } = packData;
    public string PackType { get; set; } = PackOpeningEvent.KindOf(packType);
}
