/// <summary>The host has counted a player's vote to skip.</summary>
public sealed class VornSkipUpdateEvent : MatchdayEventBase
{
    public int skipID;
    public string? playerID;

    public VornSkipUpdateEvent() { }

    public VornSkipUpdateEvent(int skipID, string? playerID) => (this.skipID, this.playerID) = (skipID, playerID);
}
