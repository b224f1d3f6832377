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
        return 0;
    }

    private int RunSteps(Driver driver)
    {
        driver.Wait(0.5);
        LeavePicture(driver);
        foreach ((string words, Action<Driver> action) in scene.Steps)
        {
            try
            {
                longestFrame = TimeSpan.Zero;
                action(driver);
                Console.WriteLine($"ok: {words} (longest frame {longestFrame.TotalMilliseconds:0} ms)");
            }
            catch (DriverException exception)
            {
                Console.Error.WriteLine($"failed: {words}. {exception.Message}");
                return 1;
            }
            finally
            {
                LeavePicture(driver);
            }
        }
        return 0;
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
    }

    private void LeavePicture(Driver driver)
    {
        if (options.Pictures != null)
            driver.Picture(Path.Combine(options.Pictures, $"{scene.Name}-{pictures++:00}.png"));
    }
}
