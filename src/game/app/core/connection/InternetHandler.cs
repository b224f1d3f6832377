using System.Net.NetworkInformation;
using static Zavo.ConnectionType;
using static Zavo.PingState;

namespace Zavo;

/// <summary>Asks the server every few seconds whether it is there, and tells the game when it goes and comes back.</summary>
public sealed class InternetHandler : Component
{
    private const float timeBetweenChecks = 3.5f, EchoPatienceSeconds = 3;
    private const int pingsToAverageFrom = 3, SlowestGoodEcho = 1000;
    private const int NoAnswer = -1;

    /// <summary>So many echoes without an answer, one after the other, and the connection counts as lost.</summary>
    private const int FailuresUntilLost = 5;

    /// <summary>The slowest mean, in milliseconds, that still has the grade of its place.</summary>
    private static readonly int[] connectionTypeList = [0, 600, 250, 150, 80];

    private readonly List<int> latestPingTimes = [];
    private bool isFirstPing = true, isLookWanted;

    public bool isInternetAvailable { get; private set; }
    public int latestPingValue { get; private set; }
    public ConnectionType lastConnection { get; private set; }
    public int failedPingCount { get; private set; }
    public PingState pingState { get; private set; } = pingSent;

    /// <summary>The server has answered. Until then no call goes out.</summary>
    public bool pingSentResult { get; internal set; }

    /// <summary>When it did so last, in the time of <see cref="Clock.RealTime"/>.</summary>
    public double LastAnswer { get; private set; }

    /// <summary>Asks the server and gives the milliseconds it took, or -1. Tests put their own in its place.</summary>
    public Func<Task<int>> Echo { get; set; } = AskServer;

    /// <summary>Whether there is a way to the server at all. One on this machine needs no network.</summary>
    public Func<bool> IsReachable { get; set; } = static () =>
        !Uri.TryCreate(AjaxRequest.ServerAddress, UriKind.Absolute, out Uri? server) || server.IsLoopback
        || NetworkInterface.GetIsNetworkAvailable();

    protected override void OnStart()
    {
        AssignEvents(null);
        Scenes.SceneLoaded += AssignEvents;
        StartRoutine(Watch());
    }

    protected override void OnDestroyed() => Scenes.SceneLoaded -= AssignEvents;

    /// <summary>Cuts the pause before the next echo short.</summary>
    public void LookNow() => isLookWanted = true;

    private IEnumerable<Wait> Watch()
    {
        while (true)
        {
            isLookWanted = false;
            if (IsReachable())
            {
                pingState = pingSent;
                Task<int> echo = Echo();
                double patience = Clock.RealTime + EchoPatienceSeconds;
                yield return Wait.Until(() => echo.IsCompleted || Clock.RealTime >= patience);
                Record(echo.IsCompletedSuccessfully ? echo.Result : NoAnswer);
            }
            else
            {
                // No echo can fail that was never sent, so nothing is counted.
                pingState = internetUnavailable;
            }
            double nextLook = Clock.RealTime + timeBetweenChecks;
            yield return Wait.Until(() => isLookWanted || Clock.RealTime >= nextLook);
        }
    }

    private void Record(int milliseconds)
    {
        latestPingValue = milliseconds;
        if (latestPingTimes.Count == pingsToAverageFrom)
            latestPingTimes.RemoveAt(0);
        latestPingTimes.Add(milliseconds);
        ShowGrade(Grade(latestPingTimes));
        pingState = milliseconds is >= 0 and < SlowestGoodEcho ? PingSucceded : PingFailed;

        // Even a slow answer is one.
        if (milliseconds != NoAnswer)
        {
            (isFirstPing, pingSentResult, failedPingCount, LastAnswer) = (false, true, 0, Clock.RealTime);
            ReportAvailable();
            return;
        }
        failedPingCount++;
        if (failedPingCount < FailuresUntilLost)
            return;
        pingSentResult = false;
        ReportLost();
    }

    /// <summary>By the mean of the answers; without any there is no connection.</summary>
    public static ConnectionType Grade(IReadOnlyCollection<int> pings)
    {
        int[] answers = [.. pings.Where(static ping => ping != NoAnswer)];
        if (answers.Length == 0)
            return NoConnection;
        int mean = answers.Sum() / answers.Length;
        return (ConnectionType)Math.Max(0, Array.FindLastIndex(connectionTypeList, slowest => slowest >= mean));
    }

    private void ShowGrade(ConnectionType grade)
    {
        if (grade != lastConnection)
            ZavoController.Instance.Events.Emit(new WifiConnectionStatusChanged((int)grade + 1));
        lastConnection = grade;
    }

    private void ReportAvailable()
    {
        if (isInternetAvailable)
            return;
        isInternetAvailable = true;
        ZavoController.Instance.Events.Emit(new InternetConnectionFound());
    }

    private void ReportLost()
    {
        if (!isInternetAvailable && !isFirstPing)
            return;
        isInternetAvailable = false;
        ZavoController.Instance.Events.Emit(new WifiConnectionStatusChanged((int)NoConnection + 1));
        ZavoController.Instance.Events.Emit(new InternetConnectionLost());
    }

    /// <summary>The bus is emptied when the menus are left, so every scene listens anew.</summary>
    private void AssignEvents(Scene? _)
    {
        ZavoController.Instance.Events.AddListener<InternetConnectionFound>(ConnectionFound);
        ZavoController.Instance.Events.AddListener<InternetConnectionLost>(ConnectionLost);
    }

    private void ConnectionFound(InternetConnectionFound _) =>
        ZavoController.Instance.Events.Emit(new WifiConnectionStatusChanged((int)lastConnection + 1));

    private void ConnectionLost(InternetConnectionLost _)
    {
        ZavoController.Instance.Events.Emit(new WifiConnectionStatusChanged((int)NoConnection + 1));
        if (!ZavoController.Instance.IsMatchScene())
            ZavoController.Instance.Events.Emit(new InternetReconnectionModalOpts());
    }

    private static async Task<int> AskServer()
    {
        long start = Environment.TickCount64;
        FinishedRequest answer = await AjaxRequest.Ask("Echo");
        if (answer.Reply is { } reply)
            CustomerDataController.Instance.CatchUp(reply);
        return answer.HasFailed ? NoAnswer : (int)(Environment.TickCount64 - start);
    }
}
