namespace ME;

/// <summary>Fills a cutscene with the people of this match and chooses the tracks that play.</summary>
public class CutsceneBase : Component
{
    public const int NumberOfPlayers = 11;

    /// <summary>Places among a sequence's root tracks.</summary>
    public enum TimelineTrackRoot
    {
        HalfTime = 1, GoalWinningTeam = 1, CameraTracks = 2, WinlossPostMatch = 2, DrawPostMatch = 3,
        Trophy = 5, PreMatch = 8, PostMatch = 8,
    }

    public SceneObject cameraParent = null!, characterParent = null!, timeline = null!;
    public CameraBrain cameraBrain = null!;
    public Sequence? sequenceAsset;
    public SequenceDirector director = null!;
    public FixtureInformation fixtureInformation = null!;
    public bool homeWin;

    public virtual void InitReferences()
    {
        (cameraParent, timeline, characterParent) = (Object.Find("Camera")!, Object.Find("Timeline")!,
            Object.Find("Characters")!);
        director = timeline.Children[0].Get<SequenceDirector>()!;
        sequenceAsset = director.Sequence;
        fixtureInformation = SeController.instance.fixtureInfo!;
    }

    public virtual void SetupPrefab(CutsceneData data)
    {
        cameraBrain = data.CameraBrain;
        ConfigurePostProcessing();
        director.Stopped -= OnAnimationEnd;
        director.Stopped += OnAnimationEnd;
    }

    public virtual void ConfigurePostProcessing() =>
        cameraBrain.Camera?.UsesPostProcessing = !MatchdayData.instance.IsGameInLowQuality();

    public virtual void BindVirtualCamera(TimelineTrackRoot root)
    {
        foreach (SequenceTrack track in RootTrack(root).Children)
            director.Bind(track, cameraBrain);
    }

    public virtual void OnAnimationEnd(SequenceDirector stopped) => stopped.Rebuild();

    public void SetWinner(bool homeWin) => this.homeWin = homeWin;

    public float GetPlaybackDuration() => director.Duration;

    protected SequenceTrack RootTrack(TimelineTrackRoot root) => sequenceAsset!.RootTracks[(int)root];

    /// <summary>Dresses the figures below a node of "Characters" as a side's first players, eleven at most.</summary>
    protected void Dress(string node, TeamID side)
    {
        PlayerData[] squad = fixtureInformation.GetTeamData(side).players;
        ChildList figures = characterParent.Find(node)!.Children;
        for (int i = 0; i < Math.Min(figures.Count, NumberOfPlayers); i++)
            new CutscenePlayer(squad[i + 1], side).PopulatePlayerModel(figures[i]);
    }
}
