namespace Desktop;

/// <summary>
/// Frames may follow each other at once, but a server's answer takes its time, and the more the busier the machine is. So no
/// frame passes while one is due; else a step would find the game still waiting, or the game would think the connection lost.
/// </summary>
public static class AnswerTime
{
    private static readonly TimeSpan longest = TimeSpan.FromSeconds(5);

    public static void Give() => SpinWait.SpinUntil(static () => !Zavo.AjaxRequest.IsAnswerDue, longest);
}
