using System.Runtime.InteropServices;
using Platform;
using Raylib_cs;
using Image = Raylib_cs.Image;

namespace Desktop;

/// <summary>The window and its frame loop.</summary>
public static class Window
{
    private const float FixedStepSeconds = 1f / 60;

    /// <summary>After a stall the game goes on where it was instead of leaping.</summary>
    private const float LongestStepSeconds = 0.1f;

    public static int Run(Options options, Action<Scene> build, Showcase? showcase = null)
    {
        VirtualDisplay.StartIfNeeded();
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, EndCleanly);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, EndCleanly);
        Settings.Open(Path.Combine(options.DataFolder, "settings.json"));
        MainThread.Install();

        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow);
        Raylib.InitWindow(options.Width, options.Height, "Brisvale");
        if (!Raylib.IsWindowReady())
        {
            Console.Error.WriteLine("No window could be opened; OpenGL 3.3 is needed.");
            return 1;
        }
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetTargetFPS(options.FixedStep ? 0 : 60);

        var picture = new SceneRenderer(forSinglePicture: options.Shot != null);
        using var interfaceLayer = new InterfaceLayer(picture.IsSoftware);
        Clipboard.Read = Raylib.GetClipboardText_;
        Clipboard.Write = Raylib.SetClipboardText;
        Scenes.Register("Showcase", build);
        Scenes.Load("Showcase");

        string? wantedPicture = null;
        var driver = new Driver(Frame);
        StepsPanel? steps = showcase is { Steps.Count: > 0 } && options is { Shot: null, RunsSteps: false }
            ? Scenes.Persistent.Add(new StepsPanel(showcase)) : null;
        Driver.SavePicture = file =>
        {
            wantedPicture = file;
            Frame(0);
        };
        int result = 0;
        while (!Raylib.WindowShouldClose() && !Application.IsQuitting)
        {
            Frame(options.FixedStep ? FixedStepSeconds : Math.Min(Raylib.GetFrameTime(), LongestStepSeconds));
            steps?.RunChosen(driver);
            if (!options.RunsSteps || showcase == null)
                continue;
            result = RunSteps(showcase, driver);
            Application.Quit();
        }

        Application.End();
        Raylib.CloseWindow();
        return result;

        void Frame(float seconds)
        {
            WindowInput.Feed();
            Application.SetFocus(Raylib.IsWindowFocused());
            GameLoop.Step(seconds);
            bool isShot = options.Shot != null && Clock.RealTime >= options.ShotAtSeconds;
            if (options.FixedStep && options.Shot != null && !isShot)
                return;
            Raylib.BeginDrawing();
            Raylib.ClearBackground(new Color(10, 16, 28));
            (int width, int height) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
            picture.Draw(width, height);
            interfaceLayer.Draw(width, height, overScene: Camera.Main != null);
            if ((isShot ? options.Shot : wantedPicture) is { } file)
            {
                Rlgl.DrawRenderBatchActive();
                Save(file);
                wantedPicture = null;
            }
            if (isShot)
                Application.Quit();
            Raylib.EndDrawing();
        }
    }

    private static int RunSteps(Showcase showcase, Driver driver)
    {
        driver.Wait(0.5);
        foreach ((string words, Action<Driver> action) in showcase.Steps)
        {
            try
            {
                action(driver);
                Console.WriteLine($"ok: {words}");
            }
            catch (DriverException exception)
            {
                Console.Error.WriteLine($"failed: {words}. {exception.Message}");
                return 1;
            }
        }
        return 0;
    }

    private static void Save(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        Image image = Raylib.LoadImageFromScreen();
        if (!Raylib.ExportImage(image, file))
            Log.Error($"The picture can't be written to {file}.");
        Raylib.UnloadImage(image);
    }

    private static void EndCleanly(PosixSignalContext signal)
    {
        signal.Cancel = true;
        Application.Quit();
    }
}
