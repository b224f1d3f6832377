namespace ME;

/// <summary>Both elevens and the officials before the kick-off, seen by one of several cameras.</summary>
public sealed class PrematchCutsceneSetup : CutsceneBase
{
    public bool randomise;
    public int trackToTest;
    public SequenceTrack? selectedTrackToPlay;

    public override void SetupPrefab(CutsceneData data)
    {
        InitReferences();
        base.SetupPrefab(data);
        BindVirtualCamera(TimelineTrackRoot.PreMatch);
        Dress("HomeTeam", TeamID.HOME);
        Dress("AwayTeam", TeamID.AWAY);
        foreach (SceneObject official in characterParent.Find("Referees")!.Children)
            new CutscenePlayer().PopulateRefereeModel(official);
    }

    public override void BindVirtualCamera(TimelineTrackRoot root)
    {
        IReadOnlyList<SequenceTrack> tracks = RootTrack(root).Children;
        int drawn = SeController.instance.globalRand.Next(0, tracks.Count);
        selectedTrackToPlay = tracks[randomise ? drawn : trackToTest];
        selectedTrackToPlay.Muted = false;
        director.Bind(selectedTrackToPlay, cameraBrain);
    }

    public override void OnAnimationEnd(SequenceDirector stopped)
    {
        selectedTrackToPlay?.Muted = true;
        base.OnAnimationEnd(stopped);
    }
}
