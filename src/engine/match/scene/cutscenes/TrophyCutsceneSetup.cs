namespace ME;

/// <summary>The winners of a final with their cup.</summary>
public sealed class TrophyCutsceneSetup : CutsceneBase
{
    public override void SetupPrefab(CutsceneData data)
    {
        InitReferences();
        base.SetupPrefab(data);
        BindVirtualCamera(TimelineTrackRoot.Trophy);
        Dress("WinningTeam", homeWin ? TeamID.HOME : TeamID.AWAY);
        director.Play();
    }
}
