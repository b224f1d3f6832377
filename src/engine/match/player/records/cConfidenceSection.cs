namespace ME;

/// <summary>A deviation of a player's confidence that starts at a moment and fades.</summary>
public class cConfidenceSection : cMatchSection
{
    public float level;
    public int sign;

    public cConfidenceSection(float level, int sign, float time)
    {
        this.level = level;
        this.sign = sign;
        t = Match.SimTime + time;
    }
}
