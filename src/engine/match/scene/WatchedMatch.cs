namespace ME;

/// <summary>Runs a match at the pace of the window and lets its viewer go back in time, while the match itself waits.</summary>
public sealed class WatchedMatch : Component
{
    private const float LongestStepSeconds = 0.1f;

    private float looksBackAt = -1;

    public WatchedMatch(FixtureInformation fixture)
    {
        Fixture = fixture;
        Game = new HeadlessMatch(fixture);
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
            PlayOn(Clock.Delta * Speed);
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
            Game.Step(MathF.Min(seconds, LongestStepSeconds));
        Frame = Film.Shoot();
        if (Game.IsOver)
            Ended?.Invoke();
    }
}
