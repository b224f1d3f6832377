namespace ME;

public class cRefState
{
    public int refState;
}
