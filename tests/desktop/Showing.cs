using Desktop;
using Platform;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

/// <summary>A fresh program that shows one scene, without a window.</summary>
internal static class Showing
{
    public static Driver Open(TestScene scene, int width = 1920, int height = 1080, string language = "en_EN")
    {
        Chance.Seed(1);
        GameLoop.Reset();
        MainThread.Install();
        InterTypeface.Install();
        GameStart.RegisterContent();
        Zavo.DeveloperTools.AreOnWithoutAccount = false;
        // Else a scene would meet the club and the settings of the one before.
        Zavo.GameStatics.Reset();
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

    /// <summary>The interface holds on to a page until its going was painted, as the window does in every frame.</summary>
    public static void PaintChanges()
    {
        using var bitmap = new SkiaSharp.SKBitmap(16, 16);
        using var canvas = new SkiaSharp.SKCanvas(bitmap);
        var painter = new SkiaPainter();
        painter.Begin(canvas);
        InterfaceHost.PaintChanges(painter);
    }

    private static void MakeFrame(float seconds)
    {
        AnswerTime.Give(seconds);
        GameLoop.Step(seconds);
    }
}
