namespace VelderSpace;

/// <summary>A stretch of match time that is passed over once enough players want it.</summary>
public sealed class SkipPeriod(float startTime, float endTime, int id)
{
    private const float LookAheadSeconds = 15;

    private readonly List<string> ids = [];

    public float startTime { get; } = startTime;

    public float endTime { get; } = endTime;

    public int ID { get; } = id;

    /// <summary>Who wants to skip, in the order in which they said so.</summary>
    public IReadOnlyList<string> idsThatWantToSkip => ids;

    public int skipValue => ids.Count;

    /// <summary>On the host: the match has gone past it.</summary>
    public bool PerformedOnServer { get; set; }

    public VornSkipEvent ToSkipEvent() => new(startTime, endTime, ID);

    /// <summary>With look-ahead, one that is about to begin counts too.</summary>
    public bool CanWeSkip(float time, bool checkFwds) =>
        (checkFwds || VornSkip.ShouldCheckForwards()) && startTime - time is > 0 and < LookAheadSeconds
        || startTime <= time && time <= endTime;

    public bool HasPlayerAlreadySkipped(string playerID) => ids.Contains(playerID);

    /// <summary>One vote a player. Only the local user's has to reach the host.</summary>
    public void SkipInput(string playerID, bool isLocalUser)
    {
        if (HasPlayerAlreadySkipped(playerID))
            return;
        ids.Add(playerID);
        if (isLocalUser)
            MatchdayData.instance.events.Emit(new VornSkipInputEvent(ID, playerID));
    }

    /// <summary>Against a person, both must want it. A side of the game's own belongs to no user.</summary>
    public bool HasBeenSkipped() => skipValue > (string.IsNullOrEmpty(cMatch.instance?.fixtureInfo.away.uid) ? 0 : 1);

    public string GetWhoWantToSkip() => string.Concat(ids.Select(static id => id + "//"));

    public override string ToString() => $"{startTime} TO {endTime} PLAYERS SKIPPED {skipValue}|{GetWhoWantToSkip()}";
}
