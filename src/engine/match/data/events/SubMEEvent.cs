/*
 * Describes a substitution and keeps the latest leave time in a static that all instances share.
 * Both constructors set it, so live play and parsing affect the same value.
 */
namespace ME;

public sealed class SubMEEvent : MEEvent
{
    /// <summary>
    /// Here -1 stands for no substitution yet; ResetLeavePitchTime puts it back, so call that
    /// before a new match or the old time carries over.
    /// </summary>
    private static float playerLeavePitchTime = -1;

    /// <summary>Shared: the time that the latest substitution gave.</summary>
    public float PlayerLeavePitchTime => playerLeavePitchTime;

    public float AngleForPlayerOn;
    public Player? JoiningSubject { get; }
    public Player? LeavingSubject { get; }

    public SubMEEvent(
        float startTime, Player subject, MEBallData? ball, Player joiningSubject, float subsOffTime, float angleForPlayerOn)
        : base(startTime, MEEventType.Sub, subject, ball)
    {
        LeavingSubject = subject;
        JoiningSubject = joiningSubject;
        playerLeavePitchTime = subsOffTime;
        AngleForPlayerOn = angleForPlayerOn;
        MatchEventData recorded = Record();
        // Both players are stored as id values, so neither may be null.
        recorded.AddData("leavingPl", subject.Id.GetIDVal());
        recorded.AddData("joiningPl", joiningSubject.Id.GetIDVal());
        recorded.AddData("leavePitchTime", subsOffTime);
        recorded.AddData("playerOnAngle", angleForPlayerOn);
    }

    public SubMEEvent(ParsedMatchEventData data) : base(data)
    {
        LeavingSubject = data.Player("leavingPl");
        JoiningSubject = data.Player("joiningPl");
        // Overwrites the shared time, so the event parsed last wins.
        playerLeavePitchTime = data.Read<float>("leavePitchTime");
        AngleForPlayerOn = data.Read<float>("playerOnAngle");
    }

    public static float GetTimePlayerLeavesPitch() => playerLeavePitchTime;

    /// <summary>For a new match.</summary>
    public static void ResetLeavePitchTime() => playerLeavePitchTime = -1;
}
