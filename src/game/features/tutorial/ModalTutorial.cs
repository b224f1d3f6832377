namespace Zavo;

public class ModalTutorial(UIConstants.Modal id, List<TutorialStep> steps) : Tutorial(steps)
{
    public UIConstants.Modal modalID => id;
    public override string ShownKey => TutorialController.PrefModalPrependKey + (int)id;
}
