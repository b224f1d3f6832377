/*
 * Lets the user set a lower and an upper rating with two sliders. Both run OnSliderValChanged when
 * moved, which keeps the lower from passing the upper and refreshes the figures. Confirming emits
 * both values and closes the modal.
 */
namespace Zavo;

/// <summary>The lowest and the highest rating to look for.</summary>
public sealed class RatingSliderModal : BaseModalUI
{
    /// <summary>
    /// Limits of both sliders, which also start at the lower one until InitModal sets them.
    /// </summary>
    public const float MinSliderVal = 40, MaxSliderVal = 99;

    private readonly Slider firstSlider, secondSlider;
    private readonly Text firstSliderText, secondSliderText;

    private RatingSliderModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1_080)
            {
                Content =
                [
                    Bound("FirstSlider", Translation.GetText("squad-rating-from"), out firstSlider, out firstSliderText),
                    Bound("SecondSlider", Translation.GetText("squad-rating-to"), out secondSlider, out secondSliderText),
                    new QuonButton(Translation.GetText("confirm"), ButtonKind.Main, clicked: OnConfirm)
                    {
                        Name = "ConfirmButton", Margin = (0, 16, 0, 0),
                    },
                ],
            },
        ],
    };

    public static Widget Create() => new RatingSliderModal(out Widget page) { ModalID = UIConstants.Modal.RatingSlider }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        var request = (RatingSliderModalOpts)opts;
        SetModalTitle(Translation.GetText("Squad-Rating"));
        // Both sliders are set before OnSliderValChanged is called. For a range of 60 to 80, a
        // call after the first alone would find the second still at 40 and pull 60 down to it.
        firstSlider.SetQuietly(request.FirstSliderValue);
        secondSlider.SetQuietly(request.SecondSliderValue);
        OnSliderValChanged();
    }

    /// <summary>
    /// Makes one row and hands its slider and figure back through the out parameters, which fill
    /// the fields.
    /// </summary>
    private Row Bound(string name, string label, out Slider slider, out Text value) => new()
    {
        ContentAnchor = Anchor.MiddleLeft,
        Content =
        [
            new Text(label, Look.Body with { Colour = Look.Quiet }) { Width = 96 },
            new Slider(MinSliderVal, MaxSliderVal, MinSliderVal, _ => OnSliderValChanged())
            {
                Name = name, IsWhole = true, Grow = 1,
            }.As(out slider),
            new Text("", Look.Section with { Figures = true }) { Name = $"{name}Text", Width = 72, Align = 1 }.As(out value),
        ],
    };

    private void OnSliderValChanged()
    {
        // Only the lower bound gives way: dragged to 90 with the upper at 80 it goes back to 80,
        // and if the upper drops to 55 below a lower of 70, the lower follows to 55.
        firstSlider.SetQuietly(Math.Min(firstSlider.Value, secondSlider.Value));
        (firstSliderText.Value, secondSliderText.Value) = ($"{firstSlider.Value}", $"{secondSlider.Value}");
    }

    private void OnConfirm()
    {
        Events.Emit(new RatingSliderCriteraSet(firstSlider.Value, secondSlider.Value));
        CloseModalSafely();
    }
}
