namespace ME;

/// <summary>When a celebration ends, and which state follows.</summary>
public class cCelebratingResult
{
    public float time;
    public int nextState;
}
