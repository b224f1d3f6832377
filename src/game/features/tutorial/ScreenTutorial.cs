namespace Zavo;

public class ScreenTutorial(UIConstants.Screen screenID, List<TutorialStep> steps) : Tutorial(steps)
{
    public UIConstants.Screen ScreenID => screenID;
    public override string ShownKey => TutorialController.PrefScreenPrependKey + (int)screenID;
}
