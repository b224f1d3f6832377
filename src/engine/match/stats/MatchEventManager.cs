namespace ME;

/// <summary>The event log of the running match, with the statistics sheets that grow out of it.</summary>
public partial class MatchEventManager
{
    internal static MatchEventManager? instance;

    private readonly List<MatchEvent> eventsInMatch = new();
    private readonly List<(MatchEvent happened, float entered)> eventWaitingRoom = new();
    private readonly List<RatingsChangeEvent> ratingChanges = new();
    private readonly TeamEventData homeData = new(TeamID.HOME), awayData = new(TeamID.AWAY);
    private readonly ThirdData homePosThirdData = new(), awayPosThirdData = new();
    private readonly Dictionary<(TeamID side, MatchEventType type), ThirdData> thirds = new();
    private readonly Dictionary<(TeamID side, int time), float[]> possessionAtTime = new();

    public static MatchEventManager Instance => instance ??= new MatchEventManager();

    /// <summary>What the panels mark beside a player's name, in the order in which it was seen.</summary>
    public IReadOnlyList<RatingsChangeEvent> RatingChanges => ratingChanges;

    public event Action? PlayersAdded;

    public readonly DribbleMoniter Dribbles;
    public readonly TeamPlayerChangeMoniter Composition = new();

    private MatchEventManager()
    {
        Dribbles = new DribbleMoniter(this);
        Composition.onTeamChange += OnTeamCompositionChange;
    }

    /// <summary>A new match starts with an empty log.</summary>
    public static void OnMatchStart()
    {
        instance = new MatchEventManager();
        TouchesMoniter.CanRecordTouches = true;
        instance.AddPlayersNotInDataYet();
        BallPositionRecorder.Instance.OnMatchStart();
        PlayerPositionRecorder.OnMatchStart();
        HeatmapController.OnMatchStart();
    }

    /// <summary>The log is complete as it stands.</summary>
    public void OnMatchFinish() { }

    public IReadOnlyList<MatchEvent> AllEvents => eventsInMatch;

    /// <summary>With alterStats the figures follow once the simulation has moved on by its look-ahead.</summary>
    public void AddNewEvent(MatchEvent toAdd, bool alterStats)
    {
        eventsInMatch.Add(toAdd);
        if (alterStats)
            AddToWaitingRoom(toAdd);
    }

    public void AddToWaitingRoom(MatchEvent me) => eventWaitingRoom.Add((me, NewestTime));

    public void InsertEvent(int index, MatchEvent toAdd)
    {
        eventsInMatch.Insert(index, toAdd);
        AddEventStats(toAdd);
    }

    public MatchEvent GetEvent(int index) => eventsInMatch[index];

    public int GetLastEventIndex() => eventsInMatch.Count - 1;

    public void RemoveEvent(MatchEvent toRemove)
    {
        eventsInMatch.Remove(toRemove);
        eventWaitingRoom.RemoveAll(waiting => waiting.happened == toRemove);
    }

    /// <summary>It went in after all, and the goal's record stands for it.</summary>
    internal void ForgetLastShot(TeamID side)
    {
        if (eventsInMatch.FindLast(happened => happened is ShotEvent && happened.Team == side) is { } shot)
            RemoveEvent(shot);
    }

    public void EventWaitingRoom()
    {
        // After the final whistle no time passes that the last events could wait for.
        float due = cMatch.instance.finished != 0 ? float.MaxValue : NewestTime - cMatch.instance.aheadTime;
        for (int i = 0; i < eventWaitingRoom.Count;)
        {
            if (eventWaitingRoom[i].entered >= due)
            {
                i++;
                continue;
            }
            AddEventStats(eventWaitingRoom[i].happened);
            eventWaitingRoom.RemoveAt(i);
        }
    }

    public void AddEventStats(MatchEvent happened)
    {
        if (happened.Team is not (TeamID.HOME or TeamID.AWAY))
            return;
        PositionsOf(happened.Team).AddPosition(happened.GetCorrectPosition(happened.BallPosition));
        GetEventData(happened.Team).ParseEventData(happened);
    }

    public void AddThirdData(TeamID team, MatchEvent happened)
    {
        if (team is not (TeamID.HOME or TeamID.AWAY))
            return;
        if (!thirds.TryGetValue((team, happened.EventType), out ThirdData? third))
            thirds[(team, happened.EventType)] = third = new ThirdData();
        third.AddPosition(happened.GetCorrectPosition(happened.BallPosition));
    }

    public void ChangeRating(int player, TeamID team, float time, RatingsEventType type) =>
        ratingChanges.Add(new RatingsChangeEvent(player, team, time, type));

    public TeamEventData GetEventData(TeamID team) => team == TeamID.HOME ? homeData : awayData;

    public MatchEventType GetTypeOfLastEvent() => eventsInMatch.Count > 0 ? eventsInMatch[^1].EventType : MatchEventType.None;

    public List<MatchEvent> GetEventsOfTypeInRange(MatchEventType type, float startTime, float endTime, TeamID team) =>
        eventsInMatch.FindAll(happened => happened.EventType == type && happened.Time >= startTime && happened.Time <= endTime
            && (team is TeamID.UNDEFINED or TeamID.BOTH || happened.Team == team));

    public List<MatchEvent> GetAllEventsOfType(MatchEventType type) =>
        GetEventsOfTypeInRange(type, 0f, float.MaxValue, TeamID.BOTH);

    /// <summary>The first in the log from a time on, which need not be the nearest.</summary>
    public MatchEvent? GetClosestEventToTime(MatchEventType type, float eventTime, TeamID team) =>
        GetEventsOfTypeInRange(type, eventTime, float.MaxValue, team).FirstOrDefault();

    public int GetCombinedTotalForEvent(MatchEventType type, TeamID team) =>
        team is TeamID.HOME or TeamID.AWAY ? GetEventData(team).GetTotalOfType(type) : -1;

    public int GetPlayerData(MatchEventType type, TeamID team, int player) =>
        team is TeamID.HOME or TeamID.AWAY && type <= MatchEventType.Dribble ? GetEventData(team).GetFigure(type, player) : -1;

    /// <summary>The player's figure and what it is measured against, as "3/7".</summary>
    public string GetStatsDataForButton(MatchEventType type, TeamID team, int player)
    {
        if (team is not (TeamID.HOME or TeamID.AWAY) || type > MatchEventType.FailedTackle)
            return "";
        TeamEventData sheet = GetEventData(team);
        int against = type switch
        {
            MatchEventType.Pass => sheet.GetPassesAttempted(player),
            MatchEventType.Tackle => sheet.GetTotalTackles(player),
            _ => GetCombinedTotalForEvent(type, team),
        };
        return FormatButtonStats($"{sheet.GetFigure(type, player)}", $"{against}");
    }

    private static string FormatButtonStats(string st1, string st2) => $"{st1}/{st2}";

    public int GetOwnGoalData(TeamID team, int player) => GetEventData(team).GetOwnGoals(player);
    public int GetAssistsData(TeamID team, int player) => GetEventData(team).GetAssists(player);
    public int GetChallengesLostData(TeamID team, int player) => GetEventData(team).GetChallengesLost(player);
    public int GetChallengesWonData(TeamID team, int player) => GetEventData(team).GetChallengesWon(player);
    public bool DidPlayerTakePartInMatch(TeamID team, int player) => GetEventData(team).DidPlayerTakePartInMatch(player);

    public void SetSprintOccured(TeamID team, int playerSprinted) => GetEventData(team).AddSprint(playerSprinted);
    public void SetPassFailed(TeamID team, int playerFailed) => GetEventData(team).SetPassFailed(playerFailed);
    public void SetChallengeLost(TeamID team, int playerLost) => GetEventData(team).AddChallengeLost(playerLost);
    public void SetGoalConceded(TeamID team) =>
        GetEventData(team).SetGoalConceded(cMatch.instance.teams[team].getKeeperNum());

    public void OnTeamCompositionChange(TeamID team, int newPlayer)
    {
        GetEventData(team).AddNewPlayer(newPlayer);
        GetEventData(team).SetTookPartInMatch(newPlayer);
    }

    public void AddPlayersNotInDataYet()
    {
        foreach (cTeam team in cMatch.instance.teams)
        {
            TeamEventData sheet = GetEventData(team.homeAway);
            foreach ((int number, cPlayer player) in team.playerCache)
            {
                sheet.AddNewPlayer(number);
                if (player.onPitch)
                    sheet.SetTookPartInMatch(number);
            }
        }
        PlayersAdded?.Invoke();
    }

    public int ConvertLineupToPlayerID(int playerNum, TeamID team) =>
        cMatch.instance.teams[team].playerCache[playerNum].attributes.id;

    /// <summary>-1 for somebody who is not in the squad.</summary>
    public int IDToLineup(TeamID team, int id)
    {
        foreach ((int number, cPlayer player) in cMatch.instance.teams[team].playerCache)
            if (player.attributes.id == id)
                return number;
        return -1;
    }

    /// <summary>The surname, with as much of the first name as tells two players of a side apart.</summary>
    public string GetSurname(TeamID team, int playerIndex)
    {
        PlayerDictionary players = cMatch.instance.teams[team].playerCache;
        if (!players.ContainsKey(playerIndex))
            return "NO NAME";
        PlayerData named = players[playerIndex].playerSetup;
        return string.IsNullOrEmpty(named.surName)
            ? $"aaa{playerIndex}"
            : named.NameAmong(players.Values.Select(static player => player.playerSetup));
    }

    public string IndexToPlayerName(TeamID team, int playerIndex)
    {
        PlayerDictionary players = cMatch.instance.teams[team].playerCache;
        return players.ContainsKey(playerIndex)
            ? $"{players[playerIndex].playerSetup.foreName} {players[playerIndex].playerSetup.surName}".Trim()
            : "NOT FOUND";
    }

    /// <summary>Counts of the ball's places by thirds. The first reading for a time is kept under it.</summary>
    public float[] GetPossessionTime(TeamID team, int timeForCache = -1)
    {
        if (team == TeamID.BOTH)
            return Mean(homePosThirdData.GetThirdData(), awayPosThirdData.GetThirdData());
        float[] counts = PositionsOf(team).GetThirdData();
        if (timeForCache != -1)
            possessionAtTime.TryAdd((team, timeForCache), counts);
        return counts;
    }

    public void CachePossessionAtPoint(int time)
    {
        GetPossessionTime(TeamID.HOME, time);
        GetPossessionTime(TeamID.AWAY, time);
    }

    public float[]? GetCachedPossessionTime(TeamID team, int time) => possessionAtTime.GetValueOrDefault((team, time));

    public float[] GetPossessionData(TeamID team) => team == TeamID.BOTH
        ? Mean(homePosThirdData.GetThirdPercentages(), awayPosThirdData.GetThirdPercentages())
        : PositionsOf(team).GetThirdPercentages();

    public float[] GetThirdData(TeamID team, MatchEventType type) => team == TeamID.BOTH
        ? Mean(GetThirdData(TeamID.HOME, type), GetThirdData(TeamID.AWAY, type))
        : thirds.TryGetValue((team, type), out ThirdData? third) ? third.GetThirdPercentages() : new float[3];

    /// <summary>The engine's own time jumps between the newest state and the shown one.</summary>
    private static float NewestTime => cMatch.instance.stateHistory[^1].time;

    private ThirdData PositionsOf(TeamID team) => team switch
    {
        TeamID.HOME => homePosThirdData,
        TeamID.AWAY => awayPosThirdData,
        _ => new ThirdData(),
    };

    private static float[] Mean(float[] a, float[] b) => [(a[0] + b[0]) / 2f, (a[1] + b[1]) / 2f, (a[2] + b[2]) / 2f];
}
