/*
 * Holds one player's part in a fifty-fifty: who he is, the action he uses and whether he wins.
 */
namespace ME;

public sealed class FiftyFiftyMEEvent : MEEvent
{
    public Player? player;
    public FiftyFiftyAction action;
    public bool IsWinner;

    public FiftyFiftyMEEvent(float startTime, Player player, MEBallData? ball, bool isWinner, FiftyFiftyAction action)
        : base(startTime, MEEventType.FiftyFifty, player, ball)
    {
        this.player = player;
        this.action = action;
        IsWinner = isWinner;
    }

    public FiftyFiftyMEEvent(ParsedMatchEventData data) : base(data)
    {
        player = data.Player("winner");
        // Read as an int and cast, so 1 becomes Header; the enum's numbers must stay stable.
        action = (FiftyFiftyAction)data.Read<int>("action");
    }
}
