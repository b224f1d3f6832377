/*
 * Records a medic's check on an injured player: the medic is the subject, and the player is kept
 * by id under "playerInjured", from which the reading constructor finds them again.
 */
namespace ME;

public sealed class MedicCheckPlayerMEEvent : MEEvent
{
    public Player? playerInjured;

    public MedicCheckPlayerMEEvent(float time, Medic subject, MEBallData? ball, Player playerInjured)
        : base(time, MEEventType.MedicInjuryCheck, subject, ball)
    {
        this.playerInjured = playerInjured;
        Record().AddData("playerInjured", playerInjured.Id.GetIDVal());
    }

    public MedicCheckPlayerMEEvent(ParsedMatchEventData data) : base(data) => playerInjured = data.Player("playerInjured");
}
