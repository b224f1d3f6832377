namespace VisualEngine.StandalonePlayer;

/// <summary>Can be read; recording writes such an end as a fixed one.</summary>
public sealed class VESP_HandToKickContactPosition : VESP_ContactBlendPosition
{
    public VESP_Vector3 leaveHandPos = new(), kickPos = new();
    public float leaveHandTime, kickTime;

    public override string Kind => "HandToKick";

    public override ContactBlendPosition ConvertToOriginal(BallTimeline ball) =>
        new HandToKickContactPosition(leaveHandPos.ToVector3(), kickPos.ToVector3(), leaveHandTime, kickTime);
}
