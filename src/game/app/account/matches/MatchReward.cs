/*
 * Pairs a match's pack, null if there is none, with a slot flag.
 */
namespace Zavo;

public sealed class MatchReward
{
    public BaseTimePack? packData;
    public bool slotAvailable;

    public override string ToString() => $"MatchReward: {packData} slotAvailable: {slotAvailable}";
}
