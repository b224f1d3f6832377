namespace Zavo;

public class ScreenGroupTutorial(UIConstants.ScreenGroups screenGroup, List<TutorialStep> steps) : Tutorial(steps)
{
    public UIConstants.ScreenGroups ScreenGroup => screenGroup;
    public override string ShownKey => TutorialController.PrefScreenGroupPrependKey + (int)screenGroup;
}
