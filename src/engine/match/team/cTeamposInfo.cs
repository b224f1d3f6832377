namespace ME;

/// <summary>What the formation says about one team position.</summary>
public class cTeamposInfo
{
    public bool backRow;
}
