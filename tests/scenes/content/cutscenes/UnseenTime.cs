using ME;
using Platform;

namespace Desktop;

/// <summary>Lets the time of a match go by without drawing it.</summary>
public static class UnseenTime
{
    private const float FrameSeconds = 1 / 30f;
    private const int MostFrames = 30 * 400;

    public static void Pass(this Driver driver, double seconds)
    {
        for (int frame = 0; frame < seconds / FrameSeconds; frame++)
            GameLoop.Step(FrameSeconds);
        driver.Step();
    }

    public static void WaitFor(this Driver driver, string awaited, Func<bool> hasCome)
    {
        // Loading needs drawn frames, and other threads.
        driver.SkipUntil("the match", static () => SeController.instance is { MatchLoadersComplete: true });
        for (int frame = 0; !hasCome(); frame++)
        {
            driver.Expect(frame < MostFrames, $"{awaited} comes, {MatchDriving.Stand()}");
            GameLoop.Step(FrameSeconds);
        }
        driver.Step();
    }
}
