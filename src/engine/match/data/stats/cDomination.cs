namespace ME.Data;

/// <summary>One spell of possession and its weighted length.</summary>
public sealed class cDomination
{
    public TeamID homeAway;
    public float time;

    public cDomination() { }

    public cDomination(TeamID homeAway, float time)
    {
        this.homeAway = homeAway;
        this.time = time;
    }
}
