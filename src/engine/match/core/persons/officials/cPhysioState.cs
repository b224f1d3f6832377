namespace ME;

public class cPhysioState
{
    public int physioState;
}
