/*
 * Leads through the slides of MatchTutorialScreenType.All() in a single ControlsSlide that is
 * redrawn for each. InitModal reads from the options whether the user is new and shows the first
 * slide; from then on a press on the slide, its frame or elsewhere ends in OnContinue, which alone
 * moves screenIndex.
 */
namespace Zavo;

/// <summary>Four pictures of a match with its controls. A press shows the next; the last may start the match.</summary>
public sealed class ScreenshotTutorialModal : BaseModalUI
{
    private readonly MatchTutorialScreenType[] tutorialScreenTypes = MatchTutorialScreenType.All();
    private readonly ControlsSlide slide;
    private int screenIndex;
    private bool isNewUser;

    private ScreenshotTutorialModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(ControlsSlide.Room.X + 80)
            {
                Clicked = OnContinue,
                Content =
                    [new ControlsSlide { Name = "ContinueButton", Clicked = OnContinue, IsFirstFocus = true }.As(out slide)],
            },
        ],
    };

    public static Widget Create() =>
        new ScreenshotTutorialModal(out Widget page) { ModalID = UIConstants.Modal.ScreenshotTutorial }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        isNewUser = ((ScreenshotTutorialModalOpts)opts).IsNewUser;
        SetModalTitle(Translation.GetText("qev-tap-to-continue"));
        slide.Show(tutorialScreenTypes[screenIndex]);
        slide.Focus();
    }

    /// <summary>Wherever one presses.</summary>
    public override void OnPointerClick(SceneObject pressed) => OnContinue();

    private void OnContinue()
    {
        // Counts up before comparing: with four slides, the presses giving 1 to 3 show a slide,
        // and the one giving 4 closes the modal.
        if (++screenIndex < tutorialScreenTypes.Length)
        {
            slide.Show(tutorialScreenTypes[screenIndex]);
            return;
        }
        CloseModalSafely();
        if (isNewUser)
            MatchDayFlow.StartMatchFlowForType(ZavoConstants.MatchType.Offline);
    }
}
