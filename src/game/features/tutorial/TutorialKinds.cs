namespace Zavo;

public class ScreenTutorial(UIConstants.Screen screenID, List<TutorialStep> steps) : Tutorial(steps)
{
    public UIConstants.Screen ScreenID => screenID;
    public override string ShownKey => TutorialController.PrefScreenPrependKey + (int)screenID;
}

public class ScreenGroupTutorial(UIConstants.ScreenGroups screenGroup, List<TutorialStep> steps) : Tutorial(steps)
{
    public UIConstants.ScreenGroups ScreenGroup => screenGroup;
    public override string ShownKey => TutorialController.PrefScreenGroupPrependKey + (int)screenGroup;
}

public class ModalTutorial(UIConstants.Modal id, List<TutorialStep> steps) : Tutorial(steps)
{
    public UIConstants.Modal modalID => id;
    public override string ShownKey => TutorialController.PrefModalPrependKey + (int)id;
}
