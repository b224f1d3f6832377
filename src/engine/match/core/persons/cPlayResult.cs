namespace ME;

/// <summary>The outcome of resolving a state: what the next one is and who has the ball in it.</summary>
public class cPlayResult
{
    /// <summary>Duration of the state in seconds.</summary>
    public float t;
    public int engineStateVal;
    public ESI? engineStateInfo;
    public TeamID teamInPlay;
    public actions action;
    public int playerOnBall;

    /// <summary>The ball was played back to the goalkeeper.</summary>
    public bool backpass;

    public int engineState { get => engineStateVal; set => engineStateVal = value; }
}
