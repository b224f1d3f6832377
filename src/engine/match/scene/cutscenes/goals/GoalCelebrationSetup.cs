namespace ME;

/// <summary>Chooses one of the celebrations and gives its roles to men of the side that scored.</summary>
public sealed class GoalCelebrationSetup : CutsceneBase
{
    public GoalCelebrationBase[] GoalCelebrationData = [];
    public TeamID teamID;
    public int scorerID, assisterID, trackToTest;
    public bool randomise;

    public int NumberOfScenes => GoalCelebrationData.Length;

    public override void InitReferences()
    {
        base.InitReferences();
        InitCelebrationData();
    }

    public void InitCelebrationData() =>
        GoalCelebrationData = [.. cameraParent.Children.Select(static child => child.Get<GoalCelebrationBase>()!)];

    public override void SetupPrefab(CutsceneData data)
    {
        InitReferences();
        base.SetupPrefab(data);
        var goal = (GoalCutsceneData)data;
        (scorerID, assisterID, teamID) = (goal.ScorerID, goal.AssisterID, goal.HomeTeamScored ? TeamID.HOME : TeamID.AWAY);
        int index = randomise ? SeController.instance.globalRand.Next(0, NumberOfScenes) : trackToTest;
        InitCutscene(GoalCelebrationData[index], [.. fixtureInformation.GetTeamData(teamID).players], index);
    }

    public void InitCutscene(GoalCelebrationBase variant, List<PlayerData> playerData, int trackIndex)
    {
        // A scene that is kept between goals would still hold the men of the last one.
        foreach (SceneObject earlier in characterParent.Children)
            earlier.Destroy();
        SequenceTrack characters = SetupTracks(TimelineTrackRoot.GoalWinningTeam, trackIndex);
        director.Bind(SetupTracks(TimelineTrackRoot.CameraTracks, trackIndex).Children[0], cameraBrain);
        variant.SetPlayerData(playerData, scorerID, assisterID, teamID);
        variant.GeneratePlayers(characterParent);
        variant.BindPlayersToTimeline(director, characters);
        director.Play();
    }

    public SequenceTrack SetupTracks(TimelineTrackRoot root, int trackIndex)
    {
        IReadOnlyList<SequenceTrack> groups = RootTrack(root).Children;
        for (int i = 0; i < groups.Count; i++)
            groups[i].Muted = i != trackIndex;
        return groups[trackIndex];
    }
}
