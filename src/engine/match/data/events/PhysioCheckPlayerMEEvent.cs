/*
 * Tells of a physio checking a player, who is recorded by id value and looked up again when the
 * event is rebuilt from parsed data.
 */
namespace ME;

public sealed class PhysioCheckPlayerMEEvent : MEEvent
{
    public Physio? physio;
    public Player? playerInjured;
    public bool IsInjury;

    public PhysioCheckPlayerMEEvent(float startTime, Physio physio, Player injured, MEBallData? ball, bool isInjury)
        : base(startTime, MEEventType.PhysioInjuryCheck, physio, ball)
    {
        this.physio = physio;
        playerInjured = injured;
        IsInjury = isInjury;
        MatchEventData recorded = Record();
        recorded.AddData("isInjured", isInjury);
        recorded.AddData("playerInjured", injured.Id.GetIDVal());
    }

    /// <summary>
    /// The physio field stays null on this path; only the injured player and the flag are read.
    /// </summary>
    public PhysioCheckPlayerMEEvent(ParsedMatchEventData data) : base(data)
    {
        IsInjury = data.Read<bool>("isInjured");
        playerInjured = data.Player("playerInjured");
    }
}
