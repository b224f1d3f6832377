namespace ME;

public class cMedicState
{
    public int medicState;
}
