namespace ME;

/// <summary>Runs a match at the pace of the window and lets its viewer go back in time, while the match itself waits.</summary>
public sealed class WatchedMatch : Component
{
    private const float LongestStepSeconds = 0.1f;

    /// <summary>While nothing happens the match runs on this much faster, once the picture is covered.</summary>
    private const float DeadBallSpeed = 50, CoverSeconds = 0.45f;

    private float looksBackAt = -1, coveredFor;

    public WatchedMatch(FixtureInformation fixture, HeadlessMatch game)
    {
        (Fixture, Game) = (fixture, game);
        cMatch.StopsOnFault = false;
        // Until the sides stand for the kick-off there is nothing to see.
        while (Game.Match.engineStateVal is >= engineStates.MATCH_FIRST_STATE and <= engineStates.KICKOFF_LINEUP_TO_FORMATION)
            Game.Step(LongestStepSeconds);
        Steering = new SideSteering();
        Film = new MatchFilm(Game);
        Frame = Film.Shoot();
    }

    public FixtureInformation Fixture { get; }
    public HeadlessMatch Game { get; }
    public MatchFilm Film { get; }
    public SideSteering Steering { get; }

    /// <summary>What is to be seen now.</summary>
    public MatchFilm.Frame Frame { get; private set; }

    public MatchReport Report => MatchReport.Of(Game.Match, Fixture, Game.Tally);

    public bool IsPaused { get; set; }

    /// <summary>1 is life.</summary>
    public float Speed { get; set; } = 1;

    public bool IsLive => looksBackAt < 0;

    /// <summary>The way to a restart is left out.</summary>
    public bool IsSkipping { get; private set; }

    public bool SkipsDeadBalls { get; set; } = true;

    public Action? Ended { get; set; }

    public void GoTo(float time)
    {
        looksBackAt = time >= Film.End ? -1 : MathF.Max(time, Film.Start);
        Frame = IsLive ? Film.Shoot() : Film.At(looksBackAt);
    }

    protected override void OnUpdate()
    {
        if (IsPaused)
            return;
        if (IsLive)
            PlayOn(Clock.Delta * (IsCovered() ? DeadBallSpeed : Speed));
        else
            GoTo(looksBackAt + Clock.Delta * Speed);
    }

    protected override void OnDestroyed()
    {
        Film.Stop();
        TackleInputStore.GetTacklingPlayerFromInput = null;
    }

    /// <summary>A fast pace takes several steps a frame, because the people decide between them.</summary>
    private void PlayOn(float seconds)
    {
        if (Game.IsOver)
            return;
        for (; seconds > 0; seconds -= LongestStepSeconds)
        {
            Game.Step(MathF.Min(seconds, LongestStepSeconds));
            Frame = Film.Shoot();
            if (IsSkipping && !IsDeadTime())
                break;
        }
        if (Game.IsOver)
            Ended?.Invoke();
    }

    private bool IsCovered()
    {
        IsSkipping = SkipsDeadBalls && !Game.IsOver && IsDeadTime();
        coveredFor = IsSkipping ? coveredFor + Clock.Delta : 0;
        return coveredFor > CoverSeconds;
    }

    /// <summary>
    /// Between the whistle and the moment in which the taker stands ready, with a second of play left on both sides.
    /// </summary>
    private bool IsDeadTime()
    {
        const int firstStoppage = 100;
        const float nearPlaySeconds = 1;
        if (Game.Match.currentState is not { engineStateVal: >= firstStoppage and not engineStates.KICK_OFF_PREPARE
            and < engineStates.MATCH_END_DEPART
                or engineStates.KICKOFF_RETURN } state || state.nextEngineStateInfo is not { } next)
            return false;
        if (next.ContainsKey("endDeadballSpeedUp") || next.GetBool("fixedRollback"))
            return false;
        bool playIsNear = state.nextEngineStateVal < firstStoppage && state.nextStateTime - Game.Time <= nearPlaySeconds
            || state.prevEngineState < firstStoppage && Game.Time - state.time <= nearPlaySeconds;
        return !playIsNear;
    }
}
