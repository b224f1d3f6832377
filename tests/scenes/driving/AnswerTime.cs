namespace Desktop;

/// <summary>
/// Frames may follow each other at once, but a server's answer takes its time. While one is due, no frame is quicker than in
/// the game; else a short wait for it counts as a lost connection.
/// </summary>
public static class AnswerTime
{
    public static void Give(float frameSeconds) =>
        SpinWait.SpinUntil(static () => !Zavo.AjaxRequest.IsAnswerDue, TimeSpan.FromSeconds(frameSeconds));
}
