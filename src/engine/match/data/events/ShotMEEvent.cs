/*
 * Describes a shot with its target, outcome and timing. The live constructor fills all of it but
 * records only the target, goal flag, end time and interception, which the parsed constructor
 * reads back under the same keys.
 */
namespace ME;

public sealed class ShotMEEvent : KickMEEvent
{
    public float ShotPower { get; set; } = 0.5f;
    public float ShotAccuracy { get; set; } = 0.5f;
    public float ShotTime { get; set; }
    public bool Goal { get; }
    public Vector3 TargetPosition { get; }
    public float ShootingAttribute { get; }
    public bool IsSetPiece { get; set; }
    public float ShotEndTime { get; set; }
    public bool ShotIntercepted { get; set; }

    public ShotMEEvent(
        float startTime, Player subject, MEBallData? ball, Vector3 targetPosition, bool goal, float shotSpeed,
        float shootingAttribute, bool isSetPiece, float shotEndTime, bool shotIntercepted)
        : base(startTime, MEEventType.Shot, subject, ball)
    {
        ShotTime = startTime;
        // The speed argument replaces the 0.5 default, so ShotPower isn't confined to the range
        // that the default may suggest.
        ShotPower = shotSpeed;
        Goal = goal;
        TargetPosition = targetPosition;
        ShootingAttribute = shootingAttribute;
        IsSetPiece = isSetPiece;
        ShotEndTime = shotEndTime;
        ShotIntercepted = shotIntercepted;
        MatchEventData recorded = Record();
        recorded.AddData("targetPos", targetPosition);
        recorded.AddData("isGoal", goal);
        recorded.AddData("endTime", shotEndTime);
        recorded.AddData("intercepted", shotIntercepted);
    }

    /// <summary>
    /// What isn't recorded keeps its initial value: ShotPower and ShotAccuracy 0.5, ShotTime and
    /// ShootingAttribute 0, IsSetPiece false.
    /// </summary>
    public ShotMEEvent(ParsedMatchEventData data) : base(data)
    {
        TargetPosition = data.Read<Vector3>("targetPos");
        Goal = data.Read<bool>("isGoal");
        ShotEndTime = data.Read<float>("endTime");
        ShotIntercepted = data.Read<bool>("intercepted");
    }
}
