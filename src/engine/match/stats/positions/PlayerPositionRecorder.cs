using static ME.engineStates;

namespace ME;

/// <summary>Follows every player through the states that are shown. Places are turned so that the home side attacks -x.</summary>
public sealed class PlayerPositionRecorder
{
    private const float k_MaxRunDistance = 10, SprintShare = 0.9f;

    internal static PlayerPositionRecorder? instance;

    private readonly Dictionary<int, PlayerPositionStore> homePositions = [], awayPositions = [];
    private float homePosessionTime, awayPosessionTime, lastFrameTime = -1;
    private bool canSamplePositions;

    public static PlayerPositionRecorder Instance => instance ??= new PlayerPositionRecorder();

    private bool HeatmapUpdatedThisFrame => lastFrameTime == cMatch.instance.liveMatchTime;

    public static void OnMatchStart()
    {
        instance = new PlayerPositionRecorder { canSamplePositions = true };
        foreach (cTeam team in cMatch.instance.teams)
        {
            foreach (int player in team.playerCache.Keys)
                instance.OnTeamMakeupChange(team.homeAway, player);
        }
        MatchEventManager.Instance.Composition.onTeamChange += instance.OnTeamMakeupChange;
    }

    public void OnSubstitutionCheck()
    {
        foreach (cTeam team in cMatch.instance.teams)
        {
            foreach ((int player, _) in team.players)
                OnTeamMakeupChange(team.homeAway, player);
        }
    }

    public void OnTeamMakeupChange(TeamID team, int player) => StoreOf(team, player);

    public void StartSamplingPlayerPositions() => canSamplePositions = true;

    public bool ShouldSamplePosition() =>
        canSamplePositions && SeController.instance is { matchPaused: false, IsInReplay: false, matchRunning: true };

    public void AddPositionsFromCurrentState(cState state)
    {
        if (!ShouldPositionBeRecorded(state.engineStateVal))
            return;
        bool heats = !(HeatmapController.Instance.SampleOncePerFrame && HeatmapUpdatedThisFrame);
        RecordSide(state, TeamID.HOME, heats);
        RecordSide(state, TeamID.AWAY, heats);
        RecordPlayerInPosession(state.teamInPlay, state.playerOnBall, state.nextStateTime - state.time);
        lastFrameTime = cMatch.instance.liveMatchTime;
    }

    public static bool ShouldPositionBeRecorded(int code) => code is not (
        THROW_IN or FREE_KICK or MATCH_END or SECOND_HALF_END or OUT_OF_PLAY or THROW_IN_PREPARE or GOAL_KICK_PREPARE
        or GOAL_CELEBRATION or FREE_KICK_PREPARE or >= MATCH_END_DEPART and <= FIRST_HALF_DEPART or PRE_PENALTIES
        or KICKOFF_RETURN or MATCH_FIRST_STATE or KICKOFF_LINEUP_TO_FORMATION or SENDING_OFF
        or >= INJURY_ASSESS and <= INJURY_MEDICS_ASSESS or >= INJURY and <= INJURY_TEMP_WITHDRAWAL
        or >= TACTICS_START and <= INST_END or SHOOTOUT_BALL_RETURN or SHOOTOUT_CELEBRATE);

    public Dictionary<int, RecordedPlayerPosition?> GetAllPlayersAtTime(float timeToGet, TeamID team) =>
        StoresOf(team)?.ToDictionary(static entry => entry.Key, entry => entry.Value.GetClosestPositionToTime(timeToGet)) ?? [];

    public List<int> GetAllPlayersOnTeam(TeamID team) => StoresOf(team) is not { } stores ? []
        : SeController.instance?.match is { } match ? [.. match.teams[team].players.Keys]
        : [.. stores.Keys];

    public float GetPlayerDistanceMoved(TeamID team, int player) => StoreOf(team, player)?.DistanceMoved ?? 0;

    public float GetTeamDistanceMoved(string team) =>
        (team == "home" ? homePositions : awayPositions).Values.Sum(static store => store.DistanceMoved);

    public bool DoesPlayerExist(TeamID team, int player) => StoresOf(team)?.GetValueOrDefault(player) is { Count: > 0 };

    public Vector3 GetLastPositionRecorded(TeamID team, int player) =>
        StoreOf(team, player)?.GetLastRecordedPosition()?.Position ?? default;

    public Vector3 GetClosestPositionToAtTime(TeamID team, int player, float time) =>
        StoreOf(team, player)?.GetClosestPositionToTime(time)?.Position ?? default;

    public float GetPlayerPosessionValue(TeamID team, int player) =>
        (team == TeamID.AWAY ? awayPositions : homePositions).GetValueOrDefault(player)?.GetTimeOnBall() ?? 0;

    public float GetTotalTeamPosessionTime(TeamID team) => team == TeamID.HOME ? homePosessionTime : awayPosessionTime;

    public static float GetDistanceOfRun(cRun run) =>
        run.sections.Zip(run.sections.Skip(1), static (from, to) => v3d.dist(from.pos, to.pos)).Sum();

    public void ManyMatchesCleanup()
    {
        foreach (PlayerPositionStore store in homePositions.Values.Concat(awayPositions.Values))
            store.ClearData();
    }

    public static void Cleanup() => instance = null;

    private static void CheckForPlayersSprinting(cState state, TeamID team)
    {
        foreach (cPlayerState player in state.teams[team].players)
        {
            float topSpeed = cMatch.instance.teams[team].playerCache[player.playerNum].maxSpeed(true);
            if (v3d.distXY(player.personState.newRun.velocityAbs(state.time), v3d.zero) >= topSpeed * SprintShare)
                MatchEventManager.Instance.SetSprintOccured(team, player.playerNum);
        }
    }

    private void RecordSide(cState state, TeamID team, bool heats)
    {
        CheckForPlayersSprinting(state, team);
        foreach (cPlayerState player in state.teams[team].players)
        {
            cNewRun run = player.personState.newRun;
            // One place can't stand for a longer way, or for a jump.
            if (v3d.dist(run.positionAbs(state.time), run.positionAbs(state.nextStateTime)) > k_MaxRunDistance)
                continue;
            v3d point = state.TurnedForStatistics(run.positionAbs((state.time + state.nextStateTime) / 2));
            if (heats)
                HeatmapController.Instance.AddPlayerPositionToHeatmap(team, player.playerNum, point);
            StoreOf(team, player.playerNum)!.AddPlayerPosition(point, state.time);
        }
    }

    private void RecordPlayerInPosession(TeamID team, int player, float duration)
    {
        if (StoresOf(team)?.GetValueOrDefault(player) is not { } store)
            return;
        store.AddTimeWithPosession(duration);
        (team == TeamID.HOME ? ref homePosessionTime : ref awayPosessionTime) += duration;
    }

    private Dictionary<int, PlayerPositionStore>? StoresOf(TeamID team) =>
        team == TeamID.HOME ? homePositions : team == TeamID.AWAY ? awayPositions : null;

    private PlayerPositionStore? StoreOf(TeamID team, int player) => StoresOf(team) is not { } stores ? null
        : stores.TryGetValue(player, out PlayerPositionStore? store) ? store
        : stores[player] = new PlayerPositionStore();
}
