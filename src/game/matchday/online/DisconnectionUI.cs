namespace Zavo;

/// <summary>Tells the user that the other player has lost the connection, and when he is back.</summary>
public sealed class DisconnectionUI : Component
{
    private const float NewsSeconds = 3;

    private readonly Text textDisplay = new("", Look.BodyStrong) { Name = "Text", Align = 0.5f };

    /// <summary>How far the match was when the wait began. When it moves on, the wait is over.</summary>
    private int prevFrameStateCount;

    private float newsUntil;

    /// <summary>It is set before a panel exists and outlives it, so every online match begins by clearing it.</summary>
    [field: OutlivesMatch] public static CurrentDisconnectionState disconnectionState { get; set; }

    private static DisconnectionUI? instance => Scenes.FindAll<DisconnectionUI>().FirstOrDefault();

    private static int StateCount => cMatch.instance?.stateCount ?? 0;

    public static Widget Create()
    {
        var notice = new DisconnectionUI();
        Widget panel = OnlineNotice.Around(notice.textDisplay, "DisconnectionUI");
        panel.Add(notice);
        return panel.Hidden();
    }

    public static void SetTime(float time, float totalTime)
    {
        if (disconnectionState != CurrentDisconnectionState.WaitingForReconnection || instance is not { } panel)
            return;
        panel.prevFrameStateCount = StateCount;
        panel.Show($"{Translation.GetText("zavo-reconnect")}({time:0}/{totalTime:0})", float.PositiveInfinity);
    }

    public static void SetPlayerReconnected()
    {
        if (disconnectionState == CurrentDisconnectionState.SyncingWithMatch)
            OnMatchResumed();
    }

    public static void OnMatchResumed() =>
        instance?.Show(Translation.GetText("match-oppo-rejoin"), Clock.RealTime + NewsSeconds);

    public static void Hide() => instance?.Object.SetActive(false);

    protected override void OnUpdate()
    {
        // The frame in which the wait began may still have reached the next state.
        bool hasMovedOn = disconnectionState == CurrentDisconnectionState.WaitingForReconnection
            && StateCount != prevFrameStateCount && SeController.instance is not { manualPaused: true };
        if (hasMovedOn)
            disconnectionState = CurrentDisconnectionState.None;
        if (hasMovedOn || Clock.RealTime > newsUntil)
            Object.SetActive(false);
    }

    private void Show(string text, double until)
    {
        (textDisplay.Value, newsUntil) = (text, (float)until);
        Object.SetActive(true);
    }
}
