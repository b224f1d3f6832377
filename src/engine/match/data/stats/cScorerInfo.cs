namespace ME.Data;

public sealed class cScorerInfo(float time, int goalType, int assister)
{
    public float time = time;
    public int goalType = goalType;
    public int assister = assister;
}
