namespace Zavo;

/// <summary>The welcome that covers a page or dialog on the first visit and leads to its explanation.</summary>
internal static class TutorialSplash
{
    public static void Fill(SceneObject splash, string pageName, Action showTutorial)
    {
        string name = pageName.ToLowerInvariant();
        splash.Find<Text>("ScreenContainer/ChallengeContainer/Title")!.Value =
            Translation.GetText("zavo-tut-splash-title-" + name);
        splash.Find<Text>("ScreenContainer/ChallengeContainer/Description")!.Value =
            Translation.GetText("zavo-tut-splash-description-" + name);
        splash.Find<Button>("ScreenContainer/ChallengeContainer/x_Button_Primary")!.Clicked = () =>
        {
            showTutorial();
            splash.SetActive(false);
        };
    }
}
