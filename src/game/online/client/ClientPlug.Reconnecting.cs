using Zavo;

namespace VelderSpace;

// A lost line, one's own or the opponent's. The match stands until both are there again.
public sealed partial class ClientPlug
{
    /// <summary>The host gives both players this long to find their places.</summary>
    private const float ResumeSeconds = 10;

    /// <summary>Longer than any match lasts, with all its stops.</summary>
    private const int LongestMatchMinutes = 15;

    private const string RunningMatchSetting = "onlineMatchSince";

    private Routine? waiting;

    /// <summary>The game was ended in the middle of the match, and its user has come back to it.</summary>
    private bool isReturning;

    /// <summary>A host may take the line and close it again, and then it is still the same loss.</summary>
    private double? lostSince;

    /// <summary>The host was started anew: it takes whoever comes back as a player of its next match.</summary>
    private bool isHostNew;

    /// <summary>The game was ended in the middle of a match, and the host may still hold the user's place.</summary>
    public static bool IsAwaitedByHost => Minute - Settings.GetInt(RunningMatchSetting) is >= 0 and < LongestMatchMinutes;

    /// <summary>The match stands until somebody is back.</summary>
    internal bool IsHeld => waiting != null;

    /// <summary>The opponent has lost his line and may come back.</summary>
    internal bool IsAlone =>
        DisconnectionUI.disconnectionState == CurrentDisconnectionState.WaitingForReconnection && !isOpponentBack;

    private static int Minute => (int)(DateTimeOffset.UtcNow.ToUnixTimeSeconds() / 60);

    private static void NoteMatch(bool isRunning)
    {
        if (isRunning)
            Settings.Set(RunningMatchSetting, Minute);
        else
            Settings.Delete(RunningMatchSetting);
        Settings.Save();
    }

    internal void OnConnected()
    {
        lastKeepAliveReceived = Now;
        // What was sent before is gone for good, so its number is not waited for.
        justRejoinedStates = true;
        ZavoController.Instance.Events.Emit(new InternetConnectionFound());
    }

    internal void OnConnectionLost()
    {
        localPlayer = null;
        if (!IsPlaying || hasResult)
            return;
        if (!IsInMatchScene || SeController.instance is not { started: true })
        {
            // A host that takes nobody else closes the line too.
            if (opponentTeamData == null)
                GiveUpJoining();
            else
                EndMatchAbrupt(Translation.GetText("online-connection-lost"));
            return;
        }
        DisconnectionUI.disconnectionState = CurrentDisconnectionState.SyncingWithMatch;
        lostSince ??= Now;
        Hold(ReturnToHost());
    }

    private void Hold(IEnumerable<Wait> meanwhile)
    {
        waiting?.Stop();
        SeController.instance.PauseResumeMatch(true);
        waiting = StartRoutine(meanwhile);
    }

    private void GoOn()
    {
        CurrentDisconnectionState before = DisconnectionUI.disconnectionState;
        DisconnectionUI.disconnectionState = CurrentDisconnectionState.None;
        lostSince = null;
        if (waiting == null)
            return;
        waiting.Stop();
        waiting = null;
        ReconnectingUI.Instance?.Hide();
        SeController.instance?.PauseResumeMatch(false);
        if (before != CurrentDisconnectionState.None)
            DisconnectionUI.OnMatchResumed();
    }

    /// <summary>The host decides when it has been long enough, and how long the other one needs once he is back.</summary>
    private IEnumerable<Wait> WaitForOpponent()
    {
        for (double start = Now; ;)
        {
            int second = Math.Min((int)(Now - start), QuonNetworkManager.ReconnectionSeconds);
            if (isOpponentBack)
                DisconnectionUI.OnMatchResumed();
            else
                DisconnectionUI.SetTime(second, QuonNetworkManager.ReconnectionSeconds);
            yield return Wait.RealSeconds(1);
        }
    }

    /// <summary>Once there, the host says when the match goes on.</summary>
    private IEnumerable<Wait> ReturnToHost()
    {
        ReconnectingUI? overlay = ReconnectingUI.Instance;
        overlay?.Display();
        while (!Manager.IsClientConnected)
        {
            if (Now - lostSince > QuonNetworkManager.ReconnectionSeconds)
            {
                EndMatchAbrupt(Translation.GetText("online-connection-lost"));
                yield break;
            }
            yield return Wait.RealSeconds(1);
            Manager.StartClient();
            yield return Wait.Until(() => !Manager.IsClientConnecting);
        }
        for (float second = 0; second < ResumeSeconds; second += 0.5f)
        {
            overlay?.Progress = 100 * second / ResumeSeconds;
            yield return Wait.RealSeconds(0.5f);
        }
        // The other one may be away too. A host that was started anew doesn't know this match and never calls.
        yield return Wait.RealSeconds(QuonNetworkManager.ReconnectionSeconds + ResumeSeconds);
        EndMatchAbrupt(Translation.GetText("online-connection-lost"));
    }
}
