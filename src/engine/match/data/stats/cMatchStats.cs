namespace ME.Data;

/// <summary>What happened in the match so far. Only what the viewer has seen is counted, so nothing is ever taken back.</summary>
public sealed class cMatchStats
{
    private const int SpellsKept = 15;

    public FixtureInformation.FixtureData? fixtureInfo;
    public bool hasChanges;
    public float time;
    public List<cDomination> domination = null!;
    public TimingDictionary timingEvents = null!;
    public TeamStatsDictionary teams = null!;

    public cMatchStats() { }

    public cMatchStats(FixtureInformation.FixtureData _fix) => fixtureInfo = _fix;

    public void init()
    {
        teams = new TeamStatsDictionary();
        domination = [];
        foreach (TeamID side in (ReadOnlySpan<TeamID>)[TeamID.HOME, TeamID.AWAY])
        {
            var teamStats = new cTeamStats();
            teams.Add(side, teamStats);
            initPlayerStats(teamStats);
        }
        time = 0;
        timingEvents = new TimingDictionary();
        hasChanges = true;
    }

    public void initPlayerStats(cTeamStats teamStats)
    {
        if (fixtureInfo == null)
        {
            Log.Warning("No SeFixtureInfoData set, creating new...");
            fixtureInfo = new FixtureInformation().Data;
        }
        teamStats.playerStats = new cPlayerStats[MatchdayData.instance.GetTotalPlayerCount.Execute() + 1];
        for (int number = 1; number < teamStats.playerStats.Length; number++)
            teamStats.playerStats[number] = createPlayerStatsEntry();
    }

    public cPlayerStats createPlayerStatsEntry() => new();

    /// <summary>Keeps each milestone once, at its first time.</summary>
    public void registerTimingEvent(float time, int type)
    {
        if (timingEvents.ContainsValue(type))
            return;
        // The second is the key, and another milestone may have taken it already.
        while (timingEvents.ContainsKey(time))
            time = MathF.BitIncrement(time);
        timingEvents.Add(time, type);
        hasChanges = true;
    }

    public void updatePossession(TeamID homeAway, float timeOnBall)
    {
        cTeamStats side = teams[homeAway], other = teams[cSoccerEngine.otherTeam(homeAway)];
        side.realPoss += timeOnBall;
        float total = side.realPoss + other.realPoss;
        float difference = total > 0 ? (side.realPoss - other.realPoss) / total : 0;
        float share = MathF.CopySign(MathF.Sqrt(MathF.Abs(difference)), difference);
        side.poss = 1 + share;
        other.poss = 1 - share;
        domination.Add(new cDomination(homeAway, timeOnBall));
        while (domination.Count > SpellsKept)
            domination.RemoveAt(0);
        hasChanges = true;
    }

    public void updateFitness(TeamID homeAway, int playerID, float fitness) =>
        teams[homeAway].playerStats[playerID].fitness = MathF.Round(fitness);

    public void updatePerf(TeamID homeAway, int playerID, float perf) =>
        teams[homeAway].playerStats[playerID].performance = MathF.Round(perf * 10) / 10;

    public void updateShootout(TeamID[] order, int[] score)
    {
        for (int i = 0; i < 2; i++)
            teams[order[i]].shootout = (byte)score[i];
    }

    /// <summary>Own goals are listed with the side that gains, under the number of the player who scored them.</summary>
    public void registerGoal(
        TeamID homeAway, TeamID scorerTeam, int playerID, int goalType, float time, TeamID assistHomeAway, int assistPlayerID,
        int prevAction)
    {
        bool isOwnGoal = goalType == (int)goalTypes.OWN_GOAL;
        Count(ref teams[homeAway].score);

        int assister = 0;
        if (!isOwnGoal && assistHomeAway == homeAway && assistPlayerID != playerID)
        {
            assister = assistPlayerID;
            teams[assistHomeAway].playerStats[assister].assists++;
        }

        TeamID listSide = isOwnGoal ? Opponent(scorerTeam) : scorerTeam;
        cTeamStats list = teams[listSide];
        if (list.scorerInfo[playerID] == null)
            list.scorerIDs.Add(playerID);
        (list.scorerInfo[playerID] ??= []).Add(new cScorerInfo(MathF.Floor(time), goalType, assister));

        if (isOwnGoal)
            teams[scorerTeam].playerStats[playerID].ownGoals++;
        else
        {
            list.playerStats[playerID].goalsScored++;
            if (prevAction == (int)actions.SHOOT)
                registerEvent(listSide, playerID, "shotot");
        }
        hasChanges = true;
    }

    public void registerEvent(TeamID homeAway, int playerID, string type)
    {
        cTeamStats side = teams[homeAway];
        switch (type)
        {
            case "pass":
                Count(ref side.pass);
                break;
            case "cpass":
                Count(ref side.pass);
                Count(ref side.cpass);
                break;
            case "shot":
                Count(ref side.shot);
                break;
            case "shotot":
                Count(ref side.shot);
                Count(ref side.shotot);
                break;
            case "shotBlocked":
                Count(ref side.shot);
                Count(ref side.shotBlocked);
                break;
            case "corner":
                Count(ref side.corner);
                break;
        }
        if ((uint)playerID >= side.playerStats.Length || side.playerStats[playerID] is not { } player)
            return;
        switch (type)
        {
            case "pass":
                player.passes++;
                break;
            case "cpass":
                player.passes++;
                player.successfulPasses++;
                break;
            case "shot":
                player.shots++;
                break;
            case "shotot":
                player.shots++;
                player.shotsOnTarget++;
                break;
            case "inter":
                player.intercepts++;
                break;
            case "tackle":
                player.tackles++;
                break;
        }
        hasChanges = true;
    }

    public void registerInjury(TeamID homeAway, int playerID, int injType, int injLen, float time)
    {
        cTeamStats side = teams[homeAway];
        if (side.injInfo[playerID] == null)
            side.injIDs.Add(playerID);
        (side.injInfo[playerID] ??= []).Add(new cInjInfo(MathF.Floor(time), injLen, injType));
        hasChanges = true;
    }

    /// <summary>A second yellow card counts as a yellow and a red one.</summary>
    public void registerCard(TeamID homeAway, int playerID, string cardType, float time)
    {
        cTeamStats side = teams[homeAway];
        cPlayerStats player = side.playerStats[playerID];
        time = MathF.Floor(time);
        bool isRed = cardType == "rc";
        if (cardType == "yc")
        {
            Count(ref side.yc);
            player.yellowCards++;
            if (side.ycInfo[playerID] == null)
                side.ycIDs.Add(playerID);
            (side.ycInfo[playerID] ??= []).Add(time);
            isRed = player.yellowCards >= 2;
        }
        if (isRed)
        {
            Count(ref side.rc);
            player.redCards++;
            side.rcInfo[playerID] = time;
            side.rcIDs.Add(playerID);
        }
        hasChanges = true;
    }

    public void registerSub(TeamID homeAway, int playerOn, int PlayerOff, float time)
    {
        Log.Info($"SUB {playerOn} | {PlayerOff}");
        teams[homeAway].sub.Add(new cSubStats(MathF.Floor(time), playerOn, PlayerOff));
        hasChanges = true;
    }

    private static TeamID Opponent(TeamID side) => side is TeamID.HOME or TeamID.AWAY ? cSoccerEngine.otherTeam(side) : side;

    /// <summary>A counter that is full stays full.</summary>
    private static void Count(ref byte counter)
    {
        if (counter < byte.MaxValue)
            counter++;
    }
}
