/*
 * Holds an official's reaction to a player, recorded as the player's id value and the action's
 * number.
 */
namespace ME;

public sealed class RefereeMEEvent : MEEvent
{
    /// <summary>
    /// The numbers are recorded, so existing members must keep theirs: a red card is stored as 2
    /// and read back by a cast.
    /// </summary>
    public enum RefereeActionType { Warning = 0, YellowCard = 1, RedCard = 2 }

    public Player? PlayerTarget { get; }
    public RefereeActionType RefereeReactionType { get; }

    public RefereeMEEvent(float startTime, Person subject, Player playerTarget, RefereeActionType refereeReactionType)
        : base(startTime, MEEventType.RefereeReaction, subject, null)
    {
        PlayerTarget = playerTarget;
        RefereeReactionType = refereeReactionType;
        MatchEventData recorded = Record();
        // Needs a player who isn't null, since his id is read here.
        recorded.AddData("playerTarget", playerTarget.Id.GetIDVal());
        recorded.AddData("refReaction", (int)refereeReactionType);
    }

    public RefereeMEEvent(ParsedMatchEventData data) : base(data)
    {
        PlayerTarget = data.Player("playerTarget");
        RefereeReactionType = (RefereeActionType)data.Read<int>("refReaction");
    }
}
