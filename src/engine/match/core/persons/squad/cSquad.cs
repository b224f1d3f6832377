namespace ME;

/// <summary>
/// A side's team sheet: who holds which line-up slot, the instructions in force, and every card, injury and
/// substitution with its match time. The simulation runs ahead and comes back, so everything from a time on can be
/// forgotten. A squad index counts from 0 and a player number is one more; slot 0 is the goalkeeper's and the slots
/// from <see cref="numStart"/> on are the bench.
/// </summary>
public partial class cSquad
{
    private const int Goalkeeper = 1;

    public readonly TeamID homeAway;
    public readonly FixtureInformation.TeamData teamInfo;
    public readonly cSoccerEngine soccerEngine;

    public int numStart = 11;
    public int numSubs = 5;
    public int totalPlayers = 16;
    public int subsPermitted = NumberOfSubs.maxSubsForFixture;
    public bool isAI;

    public cSquadPlayer?[] starting;
    public float time;
    public int[] currentLineUp;
    public cTactics.Instructions currentInst = new();

    /// <summary>The line-ups and instructions of the match by the time from which they hold.</summary>
    public List<cTactics> timeline = [];

    /// <summary>The validated request that waits to be applied.</summary>
    [WhenShown] public cTactics? pendingChanges;

    [NotCarried] private cTactics? lastApplied;
    /// <summary>The end of the state that carried it out.</summary>
    [NotCarried] private float lastAppliedTime;

    public cSquad(TeamID homeAway, FixtureInformation.TeamData teamInfo, cSoccerEngine soccerEngine)
    {
        this.homeAway = homeAway;
        this.teamInfo = teamInfo;
        this.soccerEngine = soccerEngine;
        isAI = teamInfo.isAI;
        starting = new cSquadPlayer?[totalPlayers];
        currentLineUp = new int[totalPlayers];
    }

    /// <summary>Counted from the men who came on, so that a rollback gives a substitution back.</summary>
    public int numSubsMade => CountSubsUntil(time);

    public int CountSubsUntil(float t)
    {
        int count = 0;
        foreach (cSquadPlayer? player in starting)
            if (player?.subbedOnTime is >= 0f and var on && on <= t)
                count++;
        return count;
    }

    /// <summary>The numbers of who came on and who went off for him, in the order of the match.</summary>
    public IEnumerable<(int On, int Off)> SubsUntil(float t)
    {
        return NumbersBy(player => player.subbedOnTime, static (man, before, _) => before[man])
            .Zip(NumbersBy(player => player.subbedOffTime, SeatOfNewcomer));

        IEnumerable<int> NumbersBy(Func<cSquadPlayer, float> momentOf, Func<int, int[], int[], int> seatOf) =>
            from man in Enumerable.Range(0, totalPlayers)
            let moment = playerExists(man) ? momentOf(starting[man]!) : cSquadPlayer.Never
            where moment >= 0f && moment <= t
            orderby moment, seatOf(man, LineUpAt(MathF.BitDecrement(moment)), LineUpAt(moment))
            select man + 1;

        int[] LineUpAt(float moment) => getPrevTimelineEntry(moment)!.lineUp;
    }

    public void init()
    {
        starting = new cSquadPlayer?[totalPlayers];
        timeline = [];
        pendingChanges = null;
        lastApplied = null;
        cTactics first = createTimelineData(0f);
        first.inst = createInstructionData(instructionDataFromStringKeys(teamInfo.inst));
        currentInst = createInstructionData(first.inst);
        currentLineUp = [.. first.lineUp];

        for (int i = 0; i < totalPlayers; i++)
        {
            PlayerData? player = FixturePlayer(i);
            if (player == null)
                continue;
            starting[i] = new cSquadPlayer();
            if (player.injType != 0)
                injure(i, 0f, player.injType, 1f);
        }
    }

    /// <summary>Brings the sheet to a match time.</summary>
    public void update(float t)
    {
        time = t;
        if (getPrevTimelineEntry(t) is not { } entry)
            return;
        currentLineUp = entry.lineUp;
        currentInst = entry.inst;
    }

    public cTactics? getPrevTimelineEntry(float time)
    {
        cTactics? found = null;
        foreach (cTactics entry in timeline)
        {
            if (entry.time > time)
                break;
            found = entry;
        }
        return found;
    }

    /// <summary>The entry at a time; a new one starts as a copy of what holds then.</summary>
    public cTactics createTimelineData(float time)
    {
        cTactics? previous = getPrevTimelineEntry(time);
        if (previous != null && previous.time == time)
            return previous;
        cTactics entry = previous == null
            ? new cTactics(time, createInstructionData(), [.. Enumerable.Range(0, totalPlayers)], false)
            : new cTactics(time, createInstructionData(previous.inst), [.. previous.lineUp], false);
        timeline.Add(entry);
        return entry;
    }

    public cTactics.Instructions getCurrentInst() => currentInst;

    public bool playerExists(int i) => i >= 0 && i < starting.Length && starting[i] != null;

    public bool isSentOff(int i) => playerExists(i) && HasHappened(starting[i]!.sentOffTime);

    public bool isOffInjured(int i) => playerExists(i) && HasHappened(starting[i]!.offInjuredTime);

    public bool isSubbedOff(int i) => playerExists(i) && HasHappened(starting[i]!.subbedOffTime);

    public bool isAvailable(int i) => playerExists(i) && !isSentOff(i) && !isOffInjured(i);

    /// <summary>Also when the card lies ahead of the sheet's time.</summary>
    public bool isGoingToBeSentOff(int i) => playerExists(i) && starting[i]!.sentOffTime >= 0f;

    public List<float> getYCs(int i) => playerExists(i) ? starting[i]!.ycTimes.FindAll(card => card <= time) : [];

    public List<int> getPlayersOnPitch()
    {
        var onPitch = new List<int>(numStart);
        for (int i = 0; i < totalPlayers; i++)
        {
            if (isAvailable(i) && currentLineUp[i] < numStart)
                onPitch.Add(i);
        }
        return onPitch;
    }

    public bool usedAllSubs() => numSubsMade >= subsPermitted;

    public bool hasPendingInstructions() => pendingChanges != null;

    /// <summary>The fitness that the statistics hold, brought up to date for a man on the pitch.</summary>
    public float getFitness(int playerNum)
    {
        int i = playerNum - 1;
        cPlayerStats stats = soccerEngine.matchStats.teams[homeAway].playerStats[playerNum];
        PlayerDictionary players = soccerEngine.match.teams[homeAway].playerCache;
        if (isAvailable(i) && currentLineUp[i] < numStart && players.ContainsKey(playerNum))
            stats.fitness = (int)MathF.Floor(players[playerNum].getFitness());
        return stats.fitness;
    }

    public bool isValidKeeperPos(int pos) => pos == 1 || pos > numStart;

    public bool isValidOutfieldPos(int pos) => pos != 1;

    public void sendOff(int i, float time) => starting[i]!.sentOffTime = time;

    /// <summary>Answers whether it was the second, which sends the player off.</summary>
    public bool giveYC(int i, float time)
    {
        List<float> cards = starting[i]!.ycTimes;
        cards.Add(time);
        if (cards.Count != 2)
            return false;
        sendOff(i, time);
        return true;
    }

    public void giveWarning(int i, float time) => starting[i]!.warningTimes.Add(time);

    public void injure(int i, float time, int id, float injLen)
    {
        cInjuries injuries = soccerEngine.injuries;
        if (!injuries.data.ContainsKey(id))
            return;
        cSquadPlayer player = starting[i]!;
        player.injuries.Add(new cInjuryData(time, id, injLen));
        if (injuries.isMatchEnding(injuries.data[id]))
            player.offInjuredTime = time;
    }

    /// <summary>Forgets everything at or after a match time; a substitution undone by that waits again to be made.</summary>
    public void invalidateFuture(float t)
    {
        foreach (cSquadPlayer? player in starting)
            player?.ForgetFrom(t);
        if (lastApplied != null && lastAppliedTime > t)
        {
            pendingChanges ??= lastApplied;
            lastApplied = null;
        }
        clearFutureTimeline(t);
        update(t);
    }

    public void clearFutureTimeline(float t)
    {
        if (t != 0f)
            timeline.RemoveAll(entry => entry.time >= t && entry.time > 0f);
    }

    /// <summary>
    /// Who goes off takes the seat of the one who comes on. If that one was sent back for another before play stopped, the
    /// other's seat is his by now.
    /// </summary>
    private int SeatOfNewcomer(int off, int[] before, int[] after)
    {
        int seat = after[off];
        for (int change = 0; change < numSubs; change++)
            if (Array.IndexOf(before, seat) is >= 0 and var sitter && after[sitter] >= numStart)
                seat = after[sitter];
        return seat;
    }

    private bool HasHappened(float at) => at >= 0f && at <= time;

    private PlayerData? FixturePlayer(int i) => i + 1 < teamInfo.players.Length ? teamInfo.players[i + 1] : null;
}
