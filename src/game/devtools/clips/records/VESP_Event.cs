namespace VisualEngine.StandalonePlayer;

/// <summary>
/// A recorded clip: what playback had planned around one moment of a match. Times are those of the match as it was shown.
/// </summary>
public sealed class VESP_Event
{
    public VESP_Metadata metadata = new();
    public VESP_Player[] HomePlayers = [], AwayPlayers = [];
    public VESP_BallTimeline Ball = new();
    public VESP_AudioEvent[] AudioEvents = [];
    public VESP_HoldBallData[] HoldBallTimeline = [];

    [JsonIgnore] public IEnumerable<VESP_Player> Players => HomePlayers.Concat(AwayPlayers);

    public void SetPlayer(int index, bool isHome, VESP_Player player) => (isHome ? HomePlayers : AwayPlayers)[index] = player;

    /// <summary>Drops what starts up to this time. A list in which nothing starts later stays whole.</summary>
    public void TrimStart(float startTime)
    {
        foreach (VESP_Player player in Players)
            player.TrimStart(startTime);
        AudioEvents = From(AudioEvents, startTime, static sound => sound.Time);
        HoldBallTimeline = From(HoldBallTimeline, startTime, static hold => hold.m_GrabTime);
        VESP_ContactBallTimeline contacts = Ball.ContactBallTimeline;
        Ball.PhysicsTimeline.BallPath = From(Ball.PhysicsTimeline.BallPath, startTime, static flight => flight.StartTime);
        contacts.ContactBlends = From(contacts.ContactBlends, startTime, static blend => blend.m_startTime);
        contacts.Points = From(contacts.Points, startTime, static point => point.Time);
    }

    internal static T[] From<T>(T[] items, float startTime, Func<T, float> timeOf)
    {
        int first = Array.FindIndex(items, item => timeOf(item) > startTime);
        return first < 0 ? items : ArrayUtility.RangeSubset(items, first, items.Length - first);
    }
}
