namespace ME;

/// <summary>A defender's sprint at the player on the ball.</summary>
public class RunDownData(cPlayer attacking, float startTime)
{
    public cPlayer attacking = attacking;
    public float startTime = startTime;
    public float endTime;

    public bool IsTimeWithinRundown(float time) => startTime <= time && time <= endTime;

    public bool IsTimeBeforeRundown(float time) => time <= startTime || time <= endTime;
}
