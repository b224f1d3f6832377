/*
 * Carries level and speed together; neither is derived from the other here.
 */
namespace ME.MatchdayEvent;

public sealed class SpeedChange(int speedLevel, float speed) : MatchdayEventBase
{
    public int speedLevel { get; } = speedLevel;
    public float speed { get; } = speed;
}
