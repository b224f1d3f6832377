/*
 * Records a foul from the fouled player's side: he is the subject, while the fouler and the pause
 * length travel as payload.
 */
namespace ME;

public sealed class FouledMEEvent : MEEvent
{
    /// <summary>
    /// Neither constructor sets this or Intentional, so they stay 0.5 and false until a caller
    /// assigns them.
    /// </summary>
    public float Severity { get; set; } = 0.5f;
    public bool Intentional { get; set; }
    public Player? Fouler { get; }
    public float PauseLength { get; }

    public FouledMEEvent(float startTime, Player subject, MEBallData? ball, Player fouler, float pauseLength)
        : base(startTime, MEEventType.Fouled, subject, ball)
    {
        Fouler = fouler;
        PauseLength = pauseLength;
        MatchEventData recorded = Record();
        recorded.AddData("fouler", fouler.Id.GetIDVal());
        recorded.AddData("pauseLength", pauseLength);
    }

    public FouledMEEvent(ParsedMatchEventData data) : base(data)
    {
        Fouler = data.Player("fouler");
        PauseLength = data.Read<float>("pauseLength");
    }
}
