namespace ME;

public class cCelebratingResult
{
    public float time;
    public int nextState;
}
