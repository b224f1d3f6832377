namespace ME;

/// <summary>A match without a window: it is stepped frame by frame and plays exactly like a shown one.</summary>
public sealed class HeadlessMatch
{
    private const float longestBreaks = 1800f;

    private readonly SeController scene;
    private readonly float longestMatchSeconds;

    public cMatch Match { get; }
    public MatchTally Tally { get; }
    public cMatchStats Stats => Match.matchStats;
    public ulong Hash => Match.shownHash.Value;
    public float Time => scene.time;
    public bool IsOver => Match.finished != 0;

    public HeadlessMatch(FixtureInformation fixture, float minutes = 3f)
    {
        longestMatchSeconds = minutes * 60f + longestBreaks;
        HeadlessHost.Host(fixture, minutes);
        cMatch.StopsOnFault = true;
        scene = SeController.instance = new SeController { fixtureInfo = fixture };
        MatchAnswers.GiveForAbilities(scene);
        scene.StartEngine();
        Match = scene.match;
        Tally = new MatchTally(Match);
    }

    public void Step(float seconds) => StepTo(scene.time + seconds);

    /// <summary>For inputs that are given again at exactly their time, whatever the frames.</summary>
    public void StepTo(float time)
    {
        scene.deltaTime = time - scene.time;
        scene.time = Match.update(time, scene.deltaTime);
        Tally.Follow();
        // Nobody here asks for a longer break than the walk to the tunnel.
        if (!scene.matchRunning && !Match.halfTimeRun)
            Match.halfTimeRun = scene.matchRunning = true;
    }

    /// <summary>Plays to the final whistle. The frame's length does not change the match.</summary>
    public void Play(float frameSeconds = 1f / 30f)
    {
        while (!IsOver && Time < longestMatchSeconds)
            Step(frameSeconds);
        if (!IsOver)
            Log.Error($"The match did not end within {longestMatchSeconds} s; it stands in state {Match.engineStateVal}.");
    }
}
