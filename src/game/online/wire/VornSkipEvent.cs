/// <summary>A stretch of match time that both players may agree to skip.</summary>
public sealed class VornSkipEvent : MatchdayEventBase
{
    public float StartTime, EndTime;
    public int ID = -1;

    public VornSkipEvent() { }

    public VornSkipEvent(float startTime, float endTime, int id) => (StartTime, EndTime, ID) = (startTime, endTime, id);
}
