using System.Diagnostics;
using Platform;

namespace Desktop;

/// <summary>Shows a scene in the window: for a person to click through, or running its steps one after the other.</summary>
internal sealed class ScenePlayer(Window window, TestScene scene, Options options)
{
    private TimeSpan longestFrame;
    private int pictures;

    public int Play()
    {
        Scenes.Register("Shown", scene.Build);
        Scenes.Load("Shown");
        var driver = new Driver(TimedFrame);
        Driver.SavePicture = window.SavePicture;
        if (options.RunsSteps)
            return RunSteps(driver);
        StepsPanel? steps = scene.Steps.Count > 0 && options.Shot == null ? Scenes.Persistent.Add(new StepsPanel(scene)) : null;
        while (window.IsOpen)
        {
            window.Frame();
            steps?.RunChosen(driver);
        }
        return window.ExitCode;
    }

    private int RunSteps(Driver driver)
    {
        if (!Run(driver, ("show the scene", static driver => driver.Wait(0.5))))
            return 1;
        foreach ((string Words, Action<Driver> Action) step in scene.Steps)
        {
            if (!Run(driver, step))
                return 1;
            Console.WriteLine($"ok: {step.Words} (longest frame {longestFrame.TotalMilliseconds:0} ms)");
        }
        return window.ExitCode;
    }

    private bool Run(Driver driver, (string Words, Action<Driver> Action) step)
    {
        longestFrame = TimeSpan.Zero;
        try
        {
            step.Action(driver);
            return true;
        }
        catch (DriverException exception)
        {
            Console.Error.WriteLine($"failed: {step.Words}. {exception.Message}");
            return false;
        }
        finally
        {
            LeavePicture(driver);
        }
    }

    private void TimedFrame(float seconds)
    {
        if (options.FixedStep)
            AnswerTime.Give(seconds);
        long start = Stopwatch.GetTimestamp();
        window.Frame(seconds);
        TimeSpan length = Stopwatch.GetElapsedTime(start);
        if (length > longestFrame)
            longestFrame = length;
        // A step makes its own frames, so nobody else asks.
        if (!window.IsOpen)
            throw new DriverException("The window was closed, or the program was told to end.");
    }

    private void LeavePicture(Driver driver)
    {
        if (options.Pictures != null)
            driver.Picture(Path.Combine(options.Pictures, $"{scene.Name}-{pictures++:00}.png"));
    }
}
