/*
 * Records a pass to a player, with the receiver's id as its only key beyond the common ones. A
 * rebuilt pass therefore has PassTime 0 and IsSetPiece false until they are set, while StartTime
 * still holds the moment of the pass.
 */
namespace ME;

public sealed class PassMEEvent : KickMEEvent
{
    public float PassPower { get; set; } = 0.5f;
    public float PassAccuracy { get; set; } = 0.5f;
    public float PassTime { get; set; }
    public Player? PassTarget { get; }
    public bool IsSetPiece { get; set; }

    public PassMEEvent(float startTime, Player subject, MEBallData? ball, Player passTarget, bool isSetPiece)
        : base(startTime, MEEventType.Pass, subject, ball)
    {
        PassTime = startTime;
        PassTarget = passTarget;
        IsSetPiece = isSetPiece;
        Record().AddData("passTarget", passTarget.Id.GetIDVal());
    }

    public PassMEEvent(ParsedMatchEventData data) : base(data) => PassTarget = data.Player("passTarget");
}
