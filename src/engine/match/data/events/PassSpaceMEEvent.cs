/*
 * Describes a pass played to a point. The live constructor stores the target and records it, and
 * the parsed one reads it back under the same key.
 */
namespace ME;

public sealed class PassSpaceMEEvent : KickMEEvent
{
    public float PassPower { get; set; } = 0.5f;
    public float PassAccuracy { get; set; } = 0.5f;
    public float PassTime { get; set; }
    public Vector3 PassTarget { get; }
    public bool IsSetPiece { get; set; }

    public PassSpaceMEEvent(float startTime, Player subject, MEBallData? ball, Vector3 passTarget, bool isSetPiece)
        : base(startTime, MEEventType.PassSpace, subject, ball)
    {
        PassTime = startTime;
        PassTarget = passTarget;
        IsSetPiece = isSetPiece;
        Record().AddData("passTargetPos", passTarget);
    }

    /// <summary>
    /// Only the target is restored, so PassTime starts at 0 and IsSetPiece at false.
    /// </summary>
    public PassSpaceMEEvent(ParsedMatchEventData data) : base(data) => PassTarget = data.Read<Vector3>("passTargetPos");
}
