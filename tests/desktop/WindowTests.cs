using System.Diagnostics;
using System.Numerics;
using System.Runtime.InteropServices;
using Desktop;

public class WindowTests
{
    /// <summary>The program itself, in a real window, on a virtual display where there is no other.</summary>
    [Theory]
    [InlineData("widgets", 9)]
    [InlineData("widgets", 9, "--paint-on-card")]
    [InlineData("match", 5)]
    [Trait("Category", "Slow")]
    public async Task A_scene_can_be_used_in_a_window(string scene, int steps, params string[] options)
    {
        string program = Path.Combine(AppContext.BaseDirectory, "brisvale-scenes.dll");
        string data = Directory.CreateTempSubdirectory("brisvale-").FullName;
        // Small, for without a graphics card every pixel costs the processor time.
        string[] words = ["scene", scene, "--steps", "--size", "640x360", "--data", data, .. options];
        var start = new ProcessStartInfo("dotnet", [program, .. words])
        {
            RedirectStandardOutput = true, RedirectStandardError = true,
        };
        using Process game = Process.Start(start)!;
        Task<string> said = game.StandardOutput.ReadToEndAsync(), complained = game.StandardError.ReadToEndAsync();
        // The steps count their frames and give up by themselves, however slow the machine is.
        await game.WaitForExitAsync();
        Directory.Delete(data, recursive: true);
        Assert.True(game.ExitCode == 0, $"It ended with {game.ExitCode}. {await complained}{await said}");
        Assert.DoesNotContain("Exception", await complained + await said);
        Assert.Equal(steps, (await said).Split('\n').Count(static line => line.StartsWith("ok:")));
    }

    /// <summary>The test is the desktop here.</summary>
    [Fact]
    [Trait("Category", "Slow")]
    public void The_desktop_fills_the_screen()
    {
        if (!OperatingSystem.IsLinux())
            return;
        using Process screen = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -noreset -nolisten tcp")
        {
            RedirectStandardOutput = true, RedirectStandardError = true,
        })!;
        string name = ":" + screen.StandardOutput.ReadLine(), data = Directory.CreateTempSubdirectory("brisvale-").FullName;
        string settings = Path.Combine(data, "settings.json");
        File.WriteAllText(settings, """{ "FullScreen": 1 }""");
        nint display = XOpenDisplay(name), root = XDefaultRootWindow(display);
        nint full = XInternAtom(display, "_NET_WM_STATE_FULLSCREEN", 0);
        Write(root, "_NET_SUPPORTED", full);
        _ = XSelectInput(display, root, 1 << 19);
        string program = Path.Combine(AppContext.BaseDirectory, "brisvale-scenes.dll");
        using Process game = Start("dotnet", program, "scene", "widgets", "--data", data);
        try
        {
            // A desktop may have been told to fill the screen with this window by itself.
            FillAtOnce();
            Answer(fills: true);
            PressF11();
            // The second press comes before the answer to the first.
            Answer(fills: false, PressF11);
            Answer(fills: true);
            PressF11();
            Answer(fills: false);
            Assert.True(SpinWait.SpinUntil(() => File.ReadAllText(settings).Contains("\"FullScreen\": 0"), 10_000));
        }
        finally
        {
            game.Kill();
            game.WaitForExit();
            _ = XCloseDisplay(display);
            screen.Kill();
            Directory.Delete(data, recursive: true);
        }

        Process Start(string program, params string[] words)
        {
            var start = new ProcessStartInfo(program, words);
            start.Environment["DISPLAY"] = name;
            return Process.Start(start)!;
        }

        void FillAtOnce()
        {
            const int mapNotify = 19;
            var shown = new nint[24];
            Assert.True(SpinWait.SpinUntil(() => XCheckTypedEvent(display, mapNotify, shown) != 0, 60_000), "No window came.");
            Write(shown[5], "_NET_WM_STATE", full);
        }

        void PressF11()
        {
            using Process hand = Start("xdotool", "key", "F11");
            hand.WaitForExit();
        }

        void Answer(bool fills, Action? before = null)
        {
            const int clientMessage = 33;
            var asked = new nint[24];
            Assert.True(SpinWait.SpinUntil(() => XCheckTypedEvent(display, clientMessage, asked) != 0, 60_000), "Nobody asked.");
            Assert.Equal((fills ? 1 : 0, full), (asked[7], asked[8]));
            before?.Invoke();
            Write(asked[4], "_NET_WM_STATE", fills ? full : 0);
        }

        void Write(nint window, string list, nint word)
        {
            const int atoms = 4, bits = 32;
            _ = XChangeProperty(display, window, XInternAtom(display, list, 0), atoms, bits, 0, [word], 1);
            _ = XFlush(display);
        }
    }

    [Theory]
    [InlineData(1024, 768, 1, 1280)]
    [InlineData(1280, 720, 1, 1280)]
    [InlineData(3840, 2160, 1, 1280)]
    [InlineData(3840, 2160, 2, 2560)]
    [InlineData(1440, 2560, 1, 1280)]
    [InlineData(1080, 1920, 1, 918)]
    [InlineData(1080, 1920, 2, 918)]
    [InlineData(800, 1280, 1, 680)]
    public void A_window_fits_an_upright_screen_too(int width, int height, float desktopScale, int wanted) =>
        Assert.Equal(wanted, 1280 * Window.ScaleOn(new Vector2(width, height), new Vector2(1280, 720), desktopScale), 0.5);

    [DllImport("libX11.so.6")]
    private static extern nint XOpenDisplay(string name);

    [DllImport("libX11.so.6")]
    private static extern int XCloseDisplay(nint display);

    [DllImport("libX11.so.6")]
    private static extern nint XDefaultRootWindow(nint display);

    [DllImport("libX11.so.6")]
    private static extern nint XInternAtom(nint display, string name, int mustExist);

    [DllImport("libX11.so.6")]
    private static extern int XSelectInput(nint display, nint window, nint kinds);

    [DllImport("libX11.so.6")]
    private static extern int XCheckTypedEvent(nint display, int kind, nint[] found);

    [DllImport("libX11.so.6")]
    private static extern int XChangeProperty(
        nint display, nint window, nint name, nint kind, int bits, int how, nint[] words, int count);

    [DllImport("libX11.so.6")]
    private static extern int XFlush(nint display);
}
