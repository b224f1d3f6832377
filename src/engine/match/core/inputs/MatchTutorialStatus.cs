namespace ME;

public class MatchTutorialStatus(int stages)
{
    public int Stages = stages;
}
