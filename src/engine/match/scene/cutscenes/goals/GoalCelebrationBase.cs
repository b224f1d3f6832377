namespace ME;

/// <summary>Who takes part in one celebration, and whom its cameras watch.</summary>
/// <param name="roles">In the order of the celebration's tracks.</param>
public abstract class GoalCelebrationBase(CelebrationDirection direction, params PlayerType[] roles) : Component
{
    public readonly OrderedDictionary<PlayerType, CutscenePlayer> goalCelebrationPlayers = [];
    public VirtualCamera?[] virtualCameras = [];
    public TeamID TeamID;
    public int scorerID, assisterID, goalieID = 1;

    private List<PlayerData> playerData = [];

    public CelebrationDirection CelebrationDir => direction;

    public void SetPlayerData(List<PlayerData> playerData, int scorerID, int assisterID, TeamID teamID)
    {
        (this.playerData, this.scorerID, this.assisterID, TeamID) = (playerData, scorerID, assisterID, teamID);
        // A deflected goal is credited without an assister, as number 0.
        if (assisterID == scorerID || assisterID == goalieID || !IsInSquad(assisterID))
            this.assisterID = GetRandomID();
        goalCelebrationPlayers.Clear();
        SetCelebrationData();
        AssignCameras();
    }

    /// <summary>One of the eleven; the numbers after them sit on the bench.</summary>
    public int GetRandomID() => Chance.Pick(
        Enumerable.Range(1, Math.Min(playerData.Count - 1, CutsceneBase.NumberOfPlayers))
            .Where(id => id != assisterID && id != scorerID && id != goalieID && IsInSquad(id)).ToList());

    public void AssignCameras() => virtualCameras = [.. Object.Children.Select(static child => child.Get<VirtualCamera>())];

    public void GeneratePlayers(SceneObject parent)
    {
        foreach (CutscenePlayer player in goalCelebrationPlayers.Values)
            player.CreateCutsceneModel(parent);
        BindPlayersToCamera();
    }

    /// <summary>The figure that a track moves.</summary>
    public SceneObject GetAnimator(PlayerType role) => goalCelebrationPlayers[role].PlayerModel!.Object;

    public virtual void SetCelebrationData()
    {
        foreach (PlayerType role in roles)
        {
            int number = role switch
            {
                PlayerType.Scorer => scorerID,
                PlayerType.Assister => assisterID,
                PlayerType.Goalie => goalieID,
                _ => GetRandomID(),
            };
            goalCelebrationPlayers.Add(role, new CutscenePlayer(playerData[number], TeamID));
        }
    }

    public abstract void BindPlayersToCamera();

    public virtual void BindPlayersToTimeline(SequenceDirector director, SequenceTrack track)
    {
        for (int i = 0; i < roles.Length; i++)
            director.Bind(track.Children[i], GetAnimator(roles[i]));
    }

    protected void Aim(int camera, PlayerType? lookAt = null, PlayerType? follow = null)
    {
        if (lookAt is { } watched)
            virtualCameras[camera]!.LookAt = GetAnimator(watched);
        if (follow is { } followed)
            virtualCameras[camera]!.Follow = GetAnimator(followed);
    }

    private bool IsInSquad(int number) => number > 0 && number < playerData.Count && playerData[number] != null;
}
