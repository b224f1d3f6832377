namespace ME;

public sealed class WallJumpMEEvent : MEEvent
{
    public List<Player>? WallPlayers { get; }

    public WallJumpMEEvent(float startTime, Player subject, MEBallData? ball, List<Player>? wallPlayers)
        : base(startTime, MEEventType.WallJump, subject, ball)
    {
        WallPlayers = wallPlayers;
        Record();
    }

    public WallJumpMEEvent(ParsedMatchEventData data) : base(data) { }
}
