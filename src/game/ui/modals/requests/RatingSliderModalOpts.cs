/*
 * Requests the rating slider dialog with two slider values, stored as given, without ordering or
 * clamping them here.
 */
namespace Zavo;

public sealed class RatingSliderModalOpts : BaseModalEvent
{
    public readonly float FirstSliderValue;
    public readonly float SecondSliderValue;

    public RatingSliderModalOpts(float firstSliderValue, float secondSliderValue)
    {
        ModalID = UIConstants.Modal.RatingSlider;
        FirstSliderValue = firstSliderValue;
        SecondSliderValue = secondSliderValue;
    }
}
