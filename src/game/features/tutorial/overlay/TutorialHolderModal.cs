/*
 * Darkens the page and starts the tutorial only when that fade has ended. A step that highlights
 * by itself, or a TutorialHighlightEvent, leads to TriggerHighlights, which starts the
 * HighlightObjects routine afresh for the current step.
 */
using static Zavo.TutorialStep;

namespace Zavo;

/// <summary>
/// Leads a new user: the page steps back behind what the step names, and where he must press there is no other way on.
/// </summary>
public sealed class TutorialHolderModal : TutorialHolder
{
    private const float Dim = 0.9f;

    public static Widget Create() => Create(new TutorialHolderModal { ModalID = UIConstants.Modal.TutorialHolder });

    public override void InitModal(BaseModalEvent opts) =>
        Tween.Run(this, Look.Calm, t => Background.Fill = Colour.Black.WithAlpha(Dim * t))
            .Then(() => TurnOnPopup(((TutorialModalOpts)opts).Tutorial));

    protected override void OnEnabled()
    {
        base.OnEnabled();
        HearWhileShown<TutorialHighlightEvent>(OnHighlightTriggered);
    }

    protected override void OnStep()
    {
        Background.Fill = Colour.Black.WithAlpha(currentStep.HideBackground ? 0 : Dim);
        if (currentStep.AutoHighlightObjects)
            TriggerHighlights();
    }

    private void OnHighlightTriggered(TutorialHighlightEvent _)
    {
        // During the opening fade there is no step yet whose names could be lit up.
        if (HasBegun)
            TriggerHighlights();
    }

    private void TriggerHighlights()
    {
        // The running routine is stopped before the clearing, so that it cannot add its highlights
        // to the new ones.
        StopAllRoutines();
        ClearHighlights();
        StartRoutine(HighlightObjects());
    }

    private IEnumerable<Wait> HighlightObjects()
    {
        if (currentStep.HighlightPaths is not { } names)
            yield break;
        // A negative time skips the wait; otherwise the next button is locked until it is over.
        if (currentStep.TimeToWaitBeforeHighlight >= 0)
        {
            activePopUpModal.nextButton.Interactable = false;
            yield return Wait.RealSeconds(currentStep.TimeToWaitBeforeHighlight);
        }
        activePopUpModal.nextButton.Interactable = true;
        foreach (string name in names)
        {
            if (!CreateNewHighlightedObject(name, currentStep.InteractionType))
                break;
        }
        // Without a highlight that leads on, for instance when the first name was not found, the
        // next button is the way forward.
        if (currentStep.InteractionType == TutorialInteractionType.NoInteraction || !HasWayOn)
            activePopUpModal.nextButton.SetActive(true);
    }
}
