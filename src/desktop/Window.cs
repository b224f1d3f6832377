using System.Runtime.InteropServices;
using Platform;
using Raylib_cs;
using Image = Raylib_cs.Image;

namespace Desktop;

/// <summary>The window: each frame it takes what hands did, steps the game and draws scene and interface.</summary>
public sealed class Window : IDisposable
{
    private const float FixedStepSeconds = 1f / 60;

    /// <summary>After a stall the game goes on where it was instead of leaping.</summary>
    private const float LongestStepSeconds = 0.1f;

    private readonly Options options;
    private readonly SceneRenderer picture;
    private readonly InterfaceLayer interfaceLayer;
    private readonly SoundDevice? sound;
    private readonly PosixSignalRegistration[] signals =
        [
            PosixSignalRegistration.Create(PosixSignal.SIGINT, EndCleanly),
            PosixSignalRegistration.Create(PosixSignal.SIGTERM, EndCleanly)
        ];

    private string? wantedPicture;
    private int frameRate;

    public Window(Options options)
    {
        this.options = options;
        ProcessMemory.Keep();
        WarmUp.Start();
        Task painting = FirstPaint.Prepare();
        VirtualDisplay.StartIfNeeded();
        Application.DataFolder = options.DataFolder;
        Settings.Open(Path.Combine(options.DataFolder, "settings.json"));
        if (options.Language != null)
            Settings.Set(Zavo.Constants.PREF_LANG, options.Language);
        MainThread.Install();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        // Minimised it goes on too, for reminders that fall due meanwhile.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow);
        Raylib.InitWindow(options.Width, options.Height, "Brisvale");
        if (!Raylib.IsWindowReady())
            throw new InvalidOperationException("No window could be opened; a display with OpenGL 3.3 is needed.");
        Application.GraphicsInterface = GraphicsInterface.OpenGLCore;
        Raylib.SetExitKey(KeyboardKey.Null);
        bool forSinglePicture = (options.Shot ?? options.Pictures) != null;
        picture = new SceneRenderer(forSinglePicture);
        painting.Wait();
        InterfaceHost.Resize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        interfaceLayer = new InterfaceLayer(options.PaintsOnCard || !picture.IsSoftware, forSinglePicture);
        InterfaceHost.TakeBlurredStill = interfaceLayer.TakeBlurredStill;
        WindowInput.Listen();
        DrawnPicture.Device = SkiaPainter.Render;
        sound = options.Shot == null ? new SoundDevice() : null;
        PictureFile.Read = PictureReader.Read;
        PictureFile.Save = InterfacePicture.Save;
        ScreenPicture.Device = InterfacePicture.SaveScreen;
        Application.Minimising += Raylib.MinimizeWindow;
        Application.GiveBackMemory = ProcessMemory.GiveBack;
        Clipboard.Read = Raylib.GetClipboardText_;
        Clipboard.Write = Raylib.SetClipboardText;
    }

    public bool IsOpen => !Raylib.WindowShouldClose() && !Application.IsQuitting;

    /// <summary>Plays a scene until the window is closed.</summary>
    public int Play(Action<Scene> build)
    {
        Scenes.Register("First", build);
        Scenes.Load("First");
        while (IsOpen)
            Frame();
        return 0;
    }

    public void Frame() => Frame(options.FixedStep ? FixedStepSeconds : Math.Min(Raylib.GetFrameTime(), LongestStepSeconds));

    public void SavePicture(string file)
    {
        wantedPicture = file;
        Frame(0);
    }

    public void Dispose()
    {
        Application.End();
        RenderedPicture.Device = null;
        DrawnPicture.Device = null;
        ScreenPicture.Device = null;
        InterfaceHost.TakeBlurredStill = null;
        Camera.NeedsRehearsal = false;
        sound?.Dispose();
        interfaceLayer.Dispose();
        Raylib.CloseWindow();
        VirtualDisplay.Forget();
        foreach (PosixSignalRegistration signal in signals)
            signal.Dispose();
    }

    public void Frame(float seconds)
    {
        if (!options.FixedStep && frameRate != Application.TargetFrameRate)
            Raylib.SetTargetFPS(frameRate = Application.TargetFrameRate);
        WindowInput.Feed();
        Application.SetFocus(Raylib.IsWindowFocused());
        if (Application.KeepsScreenAwake)
            ScreenSaver.PutOff();
        GameLoop.Step(seconds);
        bool isShot = options.Shot != null && Clock.RealTime >= options.ShotAtSeconds;
        // On the way to a picture nobody looks.
        if (options.FixedStep && (options.Shot ?? options.Pictures) != null && !isShot && wantedPicture == null)
            return;
        Raylib.BeginDrawing();
        if (Raylib.IsWindowMinimized() && !isShot && wantedPicture == null)
        {
            Raylib.EndDrawing();
            return;
        }
        (int width, int height) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        picture.Draw(width, height);
        interfaceLayer.Draw(width, height, overScene: Camera.Main != null);
        if ((isShot ? options.Shot : wantedPicture) is { } file)
            Save(file);
        wantedPicture = null;
        if (isShot)
            Application.Quit();
        Raylib.EndDrawing();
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
