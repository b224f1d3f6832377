/*
 * Records a dribble with two flags, whether the player is taking control and whether he is
 * turning, and restores both from parsed data.
 */
namespace ME;

public sealed class DribbleMEEvent : MEEvent
{
    public bool IsTakingControl { get; set; }
    public bool IsTurn { get; set; }

    public DribbleMEEvent(float startTime, Player subject, MEBallData? ball, bool isTakingControl, bool isTurn)
        : base(startTime, MEEventType.Dribble, subject, ball)
    {
        IsTakingControl = isTakingControl;
        IsTurn = isTurn;
        MatchEventData recorded = Record();
        // These key names must match the ones read in the parsed constructor, where
        // "takingControl" lacks the property's "Is" prefix.
        recorded.AddData("takingControl", isTakingControl);
        recorded.AddData("isTurn", isTurn);
    }

    public DribbleMEEvent(ParsedMatchEventData data) : base(data)
    {
        IsTakingControl = data.Read<bool>("takingControl");
        IsTurn = data.Read<bool>("isTurn");
    }
}
