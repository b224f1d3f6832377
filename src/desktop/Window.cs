using System.Diagnostics;
using System.Numerics;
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

    /// <summary>Behind another window the game goes on as fast, in longer steps.</summary>
    private const int BackgroundFrameRate = 24;

    /// <summary>
    /// Nobody watches closely how a match goes on there. Where the processor draws, it shall do so a quarter of the time.
    /// </summary>
    private const double BackgroundRestSeconds = 0.12, RestAfterDrawing = 3;

    /// <summary>What stands still is drawn this often all the same, for what another window has wiped away.</summary>
    private const double LongestRestSeconds = 0.2;

    /// <summary>Its frame and the desktop's bars need room too.</summary>
    private const float LargestShareOfScreen = 0.85f;

    /// <summary>So long a gap means that the computer has slept.</summary>
    private static readonly TimeSpan leastSleep = TimeSpan.FromSeconds(5);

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
    private long lastFrame, lastDrawn;
    private DateTime lastAwake = DateTime.MaxValue;
    private double drawingSeconds;
    private (int Width, int Height) drawnSize;

    public Window(Options options)
    {
        this.options = options;
        ProcessMemory.Keep();
        WarmUp.Start(withMatch: options.Command == "match");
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
            throw new NoDisplayException("No window could be opened; a display with OpenGL 3.3 is needed.");
        Application.GraphicsInterface = GraphicsInterface.OpenGLCore;
        Raylib.SetExitKey(KeyboardKey.Null);
        if (!options.NamesSize && !options.TakesPictures)
        {
            FitDesktop();
            FullScreen.Restore();
        }
        picture = new SceneRenderer(options.TakesPictures);
        painting.Wait();
        WindowIcon.Show();
        InterfaceHost.Resize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        interfaceLayer = new InterfaceLayer(options.PaintsOnCard || !picture.IsSoftware, options.TakesPictures);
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

    /// <summary>Looking away doesn't make a match load more slowly.</summary>
    private static bool IsWatched => Application.HasFocus || Camera.Main is { IsReady: false };

    public bool IsOpen => !Raylib.WindowShouldClose() && !Application.IsQuitting;

    /// <summary>1 once a picture that was asked for couldn't be saved.</summary>
    public int ExitCode { get; private set; }

    /// <summary>Plays a scene until the window is closed.</summary>
    public int Play(Action<Scene> build)
    {
        Scenes.Register("First", build);
        Scenes.Load("First");
        while (IsOpen)
            Frame();
        return ExitCode;
    }

    public void Frame()
    {
        long now = Stopwatch.GetTimestamp();
        float passed = lastFrame == 0 ? 0 : (float)Stopwatch.GetElapsedTime(lastFrame, now).TotalSeconds;
        lastFrame = now;
        Frame(options.FixedStep ? FixedStepSeconds : Math.Min(passed, LongestStepSeconds));
    }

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
        int wantedRate = IsWatched ? Application.TargetFrameRate : BackgroundFrameRate;
        if (!options.FixedStep && frameRate != wantedRate)
            Raylib.SetTargetFPS(frameRate = wantedRate);
        WindowInput.Feed();
        bool wasAway = !Application.HasFocus;
        // A scene's steps are gone through whoever has the keyboard.
        Application.SetFocus(!HasSlept() && (options.RunsSteps || Raylib.IsWindowFocused()));
        if (wasAway && Application.HasFocus)
            sound?.Open();
        if (Application.KeepsScreenAwake)
            ScreenSaver.PutOff();
        GameLoop.Step(seconds);
        bool isShot = options.Shot != null && Clock.RealTime >= options.ShotAtSeconds;
        // On the way to a picture nobody looks.
        if (options.FixedStep && options.TakesPictures && !isShot && wantedPicture == null)
            return;
        (int width, int height) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        if (!isShot && wantedPicture == null && (Raylib.IsWindowMinimized() || IsAtRest(width, height)))
        {
            Application.NoteFrame(isDrawn: false);
            Thread.Sleep(1000 / wantedRate);
            Raylib.PollInputEvents();
            return;
        }
        long start = Stopwatch.GetTimestamp();
        Raylib.BeginDrawing();
        picture.Draw(width, height);
        interfaceLayer.Draw(width, height, overScene: Camera.Main != null);
        if ((isShot ? options.Shot : wantedPicture) is { } file)
            Save(file);
        wantedPicture = null;
        if (isShot)
            Application.Quit();
        Raylib.EndDrawing();
        Application.NoteFrame(isDrawn: true);
        (lastDrawn, drawnSize) = (Stopwatch.GetTimestamp(), (width, height));
        drawingSeconds = Stopwatch.GetElapsedTime(start, lastDrawn).TotalSeconds;
    }

    /// <summary>Whether the picture on the screen will do for now.</summary>
    private bool IsAtRest(int width, int height)
    {
        bool hasScene = Camera.Main != null;
        if (options.FixedStep || drawnSize != (width, height) || IsWatched && (hasScene || InterfaceHost.NeedsPaint))
            return false;
        double rest = hasScene && Clock.Scale > 0 ? BackgroundRestSeconds : LongestRestSeconds;
        return Stopwatch.GetElapsedTime(lastDrawn).TotalSeconds < Math.Max(rest, drawingSeconds * RestAfterDrawing);
    }

    /// <summary>Whoever comes back finds his match as after a look away.</summary>
    private bool HasSlept()
    {
        DateTime before = lastAwake;
        lastAwake = DateTime.UtcNow;
        return !options.FixedStep && lastAwake - before > leastSleep;
    }

    private void FitDesktop()
    {
        int monitor = Raylib.GetCurrentMonitor();
        var screen = new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        var size = new Vector2(options.Width, options.Height);
        // On macOS a window grows by itself.
        float scale = ScaleOn(screen, size, OperatingSystem.IsMacOS() ? 1 : Raylib.GetWindowScaleDPI().X);
        if (scale == 1)
            return;
        size *= scale;
        Vector2 corner = Raylib.GetMonitorPosition(monitor) + (screen - size) / 2;
        // KDE has stretched it from edge to edge if it was too wide.
        if (scale < 1)
            Raylib.RestoreWindow();
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }

    /// <summary>Above 1 where the desktop shows everything larger, and below it where an upright screen is too narrow.</summary>
    internal static float ScaleOn(Vector2 screen, Vector2 size, float desktopScale)
    {
        Vector2 most = screen * LargestShareOfScreen / size;
        float scale = Math.Min(desktopScale, Math.Min(most.X, most.Y));
        bool isTooNarrow = screen.X < screen.Y && screen.X < size.X;
        return isTooNarrow ? scale : Math.Max(scale, 1);
    }

    private void Save(string file)
    {
        Image image = Raylib.LoadImageFromScreen();
        string reason = "";
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file) ?? file);
        }
        catch (Exception refused) when (refused is IOException or UnauthorizedAccessException)
        {
            reason = $" {refused.Message}";
        }
        if (reason != "" || !Raylib.ExportImage(image, file))
        {
            if (!file.EndsWith(".png", StringComparison.OrdinalIgnoreCase))
                reason += " Its name has to end in .png.";
            Log.Error($"The picture can't be written to {file}.{reason}");
            ExitCode = 1;
        }
        Raylib.UnloadImage(image);
    }

    private static void EndCleanly(PosixSignalContext signal)
    {
        signal.Cancel = true;
        Application.Quit();
    }
}
