namespace ME;

/// <summary>A planned travel of a player; a start time of -1 means now.</summary>
public class cTravel
{
    public float startTime = -1f;
    public v3d dest;
    public float speed;

    public cTravel() { }

    public cTravel(float startTime, v3d dest, float speed)
    {
        this.startTime = startTime;
        this.dest = dest;
        this.speed = speed;
    }
}
