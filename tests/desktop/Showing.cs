using Desktop;
using Platform;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

/// <summary>A fresh program that shows one scene, without a window.</summary>
internal static class Showing
{
    public static Driver Open(TestScene scene, int width = 1920, int height = 1080, string language = "en_EN")
    {
        GameLoop.Reset();
        MainThread.Install();
        InterTypeface.Install();
        GameStart.RegisterContent();
        Zavo.DeveloperTools.AreOnWithoutAccount = false;
        Settings.Set(Zavo.Constants.PREF_LANG, language);
        Zavo.Translation.LoadTranslationFromFile();
        InterfaceHost.Resize(width, height);
        Driver.SavePicture = InterfacePicture.Save;
        Scenes.Register("Shown", scene.Build);
        Scenes.Load("Shown");
        var driver = new Driver(MakeFrame);
        driver.Wait(0.5);
        return driver;
    }

    /// <summary>
    /// Frames follow each other at once, but a server's answer takes its time: while one is due, no frame is quicker than in
    /// the game. Else a short wait for it counts as a lost connection.
    /// </summary>
    private static void MakeFrame(float seconds)
    {
        SpinWait.SpinUntil(static () => !Zavo.AjaxRequest.IsAnswerDue, TimeSpan.FromSeconds(seconds));
        GameLoop.Step(seconds);
    }
}
