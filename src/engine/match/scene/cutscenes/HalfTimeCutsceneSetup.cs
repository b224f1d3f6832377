namespace ME;

/// <summary>Players of both sides on their way to the tunnel.</summary>
public sealed class HalfTimeCutsceneSetup : CutsceneBase
{
    public override void SetupPrefab(CutsceneData data)
    {
        InitReferences();
        base.SetupPrefab(data);
        BindVirtualCamera(TimelineTrackRoot.HalfTime);
        Dress("HomeTeam", TeamID.HOME);
        Dress("AwayTeam", TeamID.AWAY);
    }
}
