namespace Desktop;

/// <summary>
/// Frames may follow each other at once, but a server's answer takes its time, and the more the busier the machine is. So the
/// next frame waits for it; else a step would find the game still waiting, or the game would think the connection lost. While
/// an answer stays away, no frame is quicker than in the game.
/// </summary>
public static class AnswerTime
{
    private static readonly TimeSpan longest = TimeSpan.FromSeconds(2);

    private static bool staysAway;

    public static void Give(float frameSeconds)
    {
        TimeSpan patience = staysAway ? TimeSpan.FromSeconds(frameSeconds) : longest;
        staysAway = !SpinWait.SpinUntil(static () => !Zavo.AjaxRequest.IsAnswerDue, patience);
    }
}
