namespace Zavo;

/// <summary>
/// Would tell a marketing partner what a visit led to. This game has none, so it notes on this machine what one would hear,
/// as far as the user consents to that.
/// </summary>
public static class Attribution
{
    public static bool IsTrackingStopped { get; private set; }
    public static bool IsSharingLimited { get; private set; } = true;

    /// <summary>From here on a partner would know him by his id, and that he came by an advert if he did.</summary>
    public static void Start(string customUserId)
    {
        if (!IsTrackingStopped)
            AnalyticsLog.SetUserProperty("attributionUser", customUserId);
    }

    public static void LogEvent(string eventName, params IReadOnlyList<(string Name, object Value)> attributes)
    {
        if (!IsTrackingStopped)
            AnalyticsLog.Write(eventName, [("forwarded", true), .. attributes]);
    }

    /// <summary>As long as nobody was asked.</summary>
    internal static void Reset() => (IsTrackingStopped, IsSharingLimited) = (false, true);

    public static void StopAllTracking() => (IsTrackingStopped, IsSharingLimited) = (true, true);

    public static void ResumeAllTracking() => (IsTrackingStopped, IsSharingLimited) = (false, false);
}
