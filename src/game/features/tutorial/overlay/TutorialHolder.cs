/*
 * Runs a tutorial as a loop of events. TurnOnPopup stores the steps and calls NextStep, which
 * takes down the step before, closes modals the new step does not require, finds its targets and
 * fills the slim or the full popup. The popup's button, or a press on a highlight, emits
 * NextTutorialStep, which leads back to NextStep; an index past the last step calls
 * CloseModalSafely. The step index, targets and highlights belong to the current step alone, and a
 * subclass decides in OnStep what to light up.
 */
using Modal = Zavo.UIConstants.Modal;

namespace Zavo;

/// <summary>Lies over the page while a tutorial runs: shows its steps in turn and lets only what they name be pressed.</summary>
public abstract class TutorialHolder : BaseModalUI
{
    private const int HolderOrder = 100;

    private readonly TutorialPopupModal fullPopup = new(isSlim: false), slimPopup = new(isSlim: true);
    private readonly List<TutorialHighlight> highlights = [];

    /// <summary>Known before they light up, so that the popup need not jump out of their way.</summary>
    private readonly List<Widget> targets = [];

    private List<TutorialStep> steps = [];
    /// <summary>
    /// Stays -1 until the first step, and currentStep must not be read before then; HasBegun is the
    /// test for it.
    /// </summary>
    private int stepIndex = -1;

    protected Panel Background { get; } = new(Colour.Clear) { Name = "Background", Corner = 0, CatchesPointer = true };
    protected TutorialStep currentStep => steps[stepIndex];
    protected TutorialPopupModal activePopUpModal => IsSlim ? slimPopup : fullPopup;
    protected virtual bool IsSlim => currentStep.PopUpSize == TutorialStep.PopUpSizeType.Slim;

    public override void CloseModalSafely()
    {
        DeactivateHighlightedObjects();
        foreach (Modal required in currentStep.RequiredModalIDs ?? [])
        {
            if (!LeavesOpen(required))
                ModalController.Instance.CloseModal(required);
        }
        TutorialController.Instance!.EndTutorial();
        // Holds on the last step only: of 5 steps, index 4 runs the callback, while closing at
        // index 2 skips it.
        if (stepIndex + 1 == steps.Count)
            currentStep.TriggerCallback();
    }

    protected static Widget Create(TutorialHolder holder) => holder.On(new Widget
    {
        Order = HolderOrder, IsModal = true, Back = static () => { },
        Content = [holder.Background, holder.fullPopup.Card, holder.slimPopup.Card],
    });

    protected void TurnOnPopup(Tutorial tutorial)
    {
        steps = tutorial.TutorialSteps;
        NextStep(new NextTutorialStep(0));
    }

    /// <summary>The step's popup has opened.</summary>
    protected abstract void OnStep();

    protected virtual bool LeavesOpen(Modal required) => false;

    /// <summary>False when the page has nothing of that name.</summary>
    protected bool CreateNewHighlightedObject(string name, TutorialStep.TutorialInteractionType interaction)
    {
        if (GetOriginalObject(name) is not { } target)
            return false;
        // NextStep has usually found it already; a second entry would count twice when the popup
        // is placed. A widget that appeared since then is added here.
        if (!targets.Contains(target))
            targets.Add(target);
        highlights.Add(Object.AddChild(
            new TutorialHighlight(target, highlights.Count, interaction, OnHighlightedButtonClicked)));
        return true;
    }

    protected bool HasBegun => stepIndex >= 0;
    protected bool HasWayOn => highlights.Exists(static highlight => highlight.IsWayOn);

    protected void ClearHighlights()
    {
        foreach (TutorialHighlight highlight in highlights)
            highlight.Release();
        highlights.Clear();
    }

    protected override void OnEnabled() => HearWhileShown<NextTutorialStep>(NextStep);

    protected override void OnDisabled() => ClearHighlights();

    protected override void OnUpdate()
    {
        // A subclass may fade in before it calls TurnOnPopup, so updates can come while there is
        // no current step.
        if (HasBegun)
            SetPopupPosition();
    }

    private void SetPopupPosition() => activePopUpModal.SetAnchorPosition(targets, [.. WordsInSight()]);

    /// <summary>A dark sheet leaves none.</summary>
    private IEnumerable<Rect> WordsInSight()
    {
        if (Background.Fill.From.A > 0.5f)
            return [];
        UIController ui = UIController.Instance;
        // An active modal panel counts alone; otherwise the screen and the top bar do.
        IEnumerable<Text> texts =
            ui.ModalPanel.IsActive ? TextsIn(ui.ModalPanel) : [.. TextsIn(ui.ScreenContainer), .. TextsIn(ui.TopBar)];
        return texts.Select(static text => text.AreaOnCanvas);

        static IEnumerable<Text> TextsIn(Widget within) =>
            !within.ActiveSelf ? []
            : within is Text text ? text.Value == "" ? [] : [text]
            : within.Children.OfType<Widget>().SelectMany(TextsIn);
    }

    private void NextStep(NextTutorialStep next)
    {
        if (steps.Count == 0)
            return;
        if (next.Index >= steps.Count)
        {
            CloseModalSafely();
            return;
        }
        // Must come before the index changes, since it reads the old step's list of names and
        // hides the old step's popup, which may be of the other size.
        if (HasBegun)
            DeactivateHighlightedObjects();
        stepIndex = Math.Max(0, next.Index);
        // Its own ModalID is in the list so that the holder does not close itself.
        ModalController.Instance.TutorialCloseAllModalExcluding([.. currentStep.RequiredModalIDs ?? [], ModalID]);
        // Names that are missing or not found give null, which OfType drops. Mentioned only
        // influences the popup's place and is not lit up.
        targets.AddRange(
            (currentStep.HighlightPaths ?? []).Append(currentStep.Mentioned ?? "").Select(GetOriginalObject).OfType<Widget>());
        activePopUpModal.InitPopup(currentStep, stepIndex, steps.Count);
        OnStep();
    }

    private void DeactivateHighlightedObjects()
    {
        // A highlight routine still waiting would otherwise go on into the next step.
        StopAllRoutines();
        foreach (Widget target in targets.Where(one => currentStep.highlightObjectPathsToNotReEnable?.Contains(one.Name) == true))
            target.SetActive(false);
        targets.Clear();
        ClearHighlights();
        activePopUpModal.Card.SetActive(false);
    }

    private void OnHighlightedButtonClicked(Widget real)
    {
        real.Clicked?.Invoke();
        // What the button opened may have brought a tutorial of its own.
        if (IsAlive)
            activePopUpModal.GetNext();
    }

    private static Widget? GetOriginalObject(string name)
    {
        UIController ui = UIController.Instance;
        // A name in the modal panel wins over the same name on the screen, and that over the
        // overlay; within each, the first active match in depth is taken.
        return name == "" ? null : FindShown(ui.ModalPanel) ?? FindShown(ui.ScreenContainer) ?? FindShown(ui.OverlayCanvas);

        Widget? FindShown(Widget within) =>
            !within.ActiveSelf ? null
            : within.Name == name ? within
            : within.Children.OfType<Widget>().Select(FindShown).FirstOrDefault(static found => found != null);
    }
}
