using System.Diagnostics;
using Zavo;

namespace ME;

// The match itself. The host plays it at the pace at which the clients show it.
public sealed partial class ServerSide
{
    private const float TickSeconds = 0.05f, KeepAliveSeconds = 0.1f;
    private const float LongestStep = 0.5f, StepAfterStall = 0.01f, LongestEngineStep = 0.1f;

    private static readonly float[] matchSpeeds = [1, 4, 10, 30, 90, 9999], preKickOffMatchSpeeds = [1, 4, 10, 30, 90, 4];

    private readonly Stopwatch stopwatch = new(), pauseStopwatch = new();
    private HeadlessMatch? game;
    private float minutes = OfflineMatchLoader.UsualMinutes, elapsed, matchTime, deadSeconds;
    private int homeScore, awayScore;
    private bool hasKickedOff;

    /// <summary>What is left of the line-up, which the players see before their match begins. Nobody else waits for it.</summary>
    public float LineupSeconds { get; set; } = CutScenesController.LineupSeconds;

    public int speedLevel { get; set; }

    /// <summary>Set once the players are ready; the engine is made then.</summary>
    public bool MatchRunning { get; set; }

    public float MatchTime => matchTime;

    public long GetStopwatchTime => stopwatch.ElapsedMilliseconds;

    /// <summary>Line-up, walk to the tunnel and the like, which are shown as they happen.</summary>
    public bool IsRealtimeState => match?.engineStateVal is engineStates.MATCH_FIRST_STATE or engineStates.KICKOFF_LINEUP_SHAKE
        or engineStates.KICKOFF_LINEUP_TO_FORMATION or engineStates.HALF_END_DEPART_END or engineStates.MATCH_END_DEPART;

    public ulong Hash => game?.Hash ?? 0;

    private cMatch? match => game?.Match;

    /// <summary>The first player's match is on his screen.</summary>
    public bool HasBegun => ready.Count > 0;

    private bool IsPlaying => game != null && !IsOver;

    private float Speed =>
        (hasKickedOff && match is not { engineStateVal: engineStates.MATCH_END_DEPART }
            and not { nextEngineStateVal: engineStates.MATCH_END_DEPART } ? matchSpeeds : preKickOffMatchSpeeds)[speedLevel];

    private IEnumerable<Wait> MatchTimerCallback()
    {
        while (!IsOver)
        {
            yield return Wait.RealSeconds(TickSeconds);
            Guard.Run(this, static host => host.Tick());
        }
    }

    private void Tick()
    {
        WaitForSecondClient();
        if (allClientsReady && fixInfo is { isReady: true })
            MatchRunning = true;
        if (!MatchRunning)
            return;
        if (game == null)
            StartEngine();
        switch (pauseGame)
        {
            case 0:
                pauseAttempted = false;
                Play();
                break;
            case PAUSE_TACTICS:
                if (pauseAttempted)
                    RequestedPauseSuccessful();
                if (pauseStopwatch.ElapsedMilliseconds > pauseTime)
                    UnpauseEngine();
                break;
            case PAUSE_REPLAY when pauseStopwatch.ElapsedMilliseconds > pauseTime:
                UnpauseEngine();
                break;
        }
        if (IsOver)
            return;
        PerformSkip();
        FollowReplays();
        match!.lastEvent = match.currentEvent;
        // The kick-off is short, and a tick may pass over it.
        hasKickedOff = hasKickedOff
            || match.stateHistory.Exists(state => state.prevEngineState == engineStates.KICK_OFF && state.time <= matchTime);
    }

    private void WaitForSecondClient()
    {
        if (!waitingForSecondClientLoad)
            return;
        timeWaitingForSecondClient += (int)(TickSeconds * 1000);
        if (timeWaitingForSecondClient > LongestWaitForSecondClient)
            (allClientsReady, waitingForSecondClientLoad) = (true, false);
    }

    /// <summary>From the same bytes that the clients get, so that nothing can differ.</summary>
    private void StartEngine()
    {
        FixtureInformation fixture = FixtureMessage.Read(new FixtureMessage { fixture = fixInfo }.ToBytes()).fixture!;
        OnlineFixture.Complete(fixture.Data.home, teamData[0].Tactics!.Lineup ?? []);
        OnlineFixture.Complete(fixture.Data.away, teamData[1].Tactics!.Lineup ?? []);
        game = new HeadlessMatch(fixture, minutes);
        cMatch.StopsOnFault = false;
        // Else it would pass over goals, and their replays are part of the match's time.
        MatchdayData.instance.IsInFastModeHandler.Register(static () => false);
        MatchdayData.instance.events.AddListener<VornSkipEvent>(clientPlug.OnMatchReplaySkipEvent);
        MatchdayData.instance.events.AddListener<VornSkipUpdateEvent>(clientPlug.OnOtherPlayerWantsToSkip);
        SeController.instance.OnNewState += _ => hasNewState = true;
        elapsed = stopwatch.ElapsedMilliseconds;
    }

    private void Play()
    {
        if (match!.engineStateVal is engineStates.HALF_END_DEPART or engineStates.HALF_END_DEPART_END && !halfTimePaused)
        {
            PauseEngine(pauseTimeHalfTime, PAUSE_TACTICS, halfTime: true);
            CurrentlyInHalfTime = halfTimePaused = true;
            return;
        }
        float now = stopwatch.ElapsedMilliseconds, step = (now - elapsed) * 0.001f;
        elapsed = now;
        if (step > LongestStep)
            step = StepAfterStall;
        if (LineupSeconds > 0 && HasPlayers())
        {
            LineupSeconds -= step;
            return;
        }
        AdvanceTo(PassOverDeadBall(step) ?? matchTime + step * Speed);
        CheckForcedTactics();
        SendNewState();
        HandleGoals();
        HandleIfMatchEnd();
    }

    private void HandleGoals() =>
        (homeScore, awayScore) = (game!.Stats.teams[TeamID.HOME].score, game.Stats.teams[TeamID.AWAY].score);

    /// <summary>The clients hurry through what nobody wants to watch, and the host with them.</summary>
    private float? PassOverDeadBall(float step)
    {
        SeController scene = SeController.instance;
        deadSeconds = scene.IsWaitingForPlay ? deadSeconds + step : 0;
        return deadSeconds > SeController.WipeCoversSeconds && speedLevel == 0
            ? MathF.Min(matchTime + step * SeController.DeadballScale, MathF.Max(scene.EndOfDeadTime(), matchTime + step))
            : null;
    }

    /// <summary>In small steps, also over a jump. The engine may hold the time for a moment.</summary>
    private void AdvanceTo(float time)
    {
        for (float before = float.MinValue; matchTime < time && matchTime > before && !game!.IsOver; matchTime = game.Time)
        {
            before = matchTime;
            game.StepTo(Math.Min(time, matchTime + LongestEngineStep));
        }
    }

    private IEnumerable<Wait> SendKeepAlive()
    {
        while (true)
        {
            yield return Wait.RealSeconds(KeepAliveSeconds);
            if (HasPlayers())
                clientPlug.KeepAlive();
        }
    }
}
