/*
 * Carries the confirmed rating bounds from RatingSliderModal to its listeners.
 */
namespace Zavo;

public sealed class RatingSliderCriteraSet(float lower, float upper) : EventBase
{
    public readonly float UpperSliderVal = upper;
    public readonly float LowerSliderVal = lower;
}
