namespace Zavo;

/// <summary>Explains a page on the first visit; it only draws a frame round what it speaks of.</summary>
public sealed class FirstTimeTutorialHolderModal : TutorialHolder
{
    /// <summary>Who reads wants to see the page that the words are about.</summary>
    private const float Dim = 0.38f;

    public static Widget Create() =>
        Create(new FirstTimeTutorialHolderModal
        {
            ModalID = UIConstants.Modal.FirstTimeTutorialHolder, Background = { Fill = Look.GroundTop.WithAlpha(Dim) },
        });

    public override void InitModal(BaseModalEvent opts) => TurnOnPopup(((FirstTimeTutorialModalOpts)opts).Tutorial);

    protected override bool LeavesOpen(UIConstants.Modal required) => required == UIConstants.Modal.TrainingDrillsSelection;

    protected override void OnStep() => StartRoutine(HighlightObjects());

    private IEnumerable<Wait> HighlightObjects()
    {
        // The page asks for its tutorial before it has filled itself.
        yield return Wait.NextFrame;
        foreach (string name in currentStep.HighlightPaths ?? [])
            CreateNewHighlightedObject(name, TutorialStep.TutorialInteractionType.NoInteraction);
    }
}
