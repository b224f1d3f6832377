namespace ME.Data;

/// <summary>A flat snapshot of a side, taken before the bot thinks about substitutions and tactics.</summary>
public sealed class TacticInfo
{
    public int[] plyix = null!;
    public int[] fitness = null!;
    public int numsubsmade;
    public SubOffInfo[] subsmade = New<SubOffInfo>(3);
    public int numinj;
    public PlayerOffInfo[] injinfo = New<PlayerOffInfo>(12);
    public int numreds;
    public PlayerOffInfo[] redinfo = New<PlayerOffInfo>(12);
    public int numreds_opp;
    public int formationid;
    public int tacklingstyle = 3;
    public int mentality = 3;
    public int passingstyleid = 2;
    public int attackingstyle = 1;
    public int tempoid = 2;
    public int pressingid = 2;
    public bool counterattack;
    public bool menbehindball;
    public bool tightmarking;
    public bool playoffside;
    public bool useplaymaker;
    public bool usetargetman;
    public int captain;
    public int penaltytaker;
    public int deadballtakerleft;
    public int cornertakerleft;
    public int playmaker;
    public int targetman;
    public int workRate = 2;
    public int FormationFluidity = 2;
    public int buildUpPlay = 2;
    public bool sweeperKeeper;
    public int timeWasting = 2;
    public byte width;
    public byte backline;
    public byte creativity;
    public byte attforwards;
    public byte attmidfielders;
    public byte attwingers;
    public int[] plyrinst = null!;
    public int[] playerRoles = null!;
    public int changedesc;

    public void Initialise()
    {
        int squad = MatchdayData.instance.GetTotalPlayerCount.Execute();
        int starters = MatchdayData.instance.GetOutfieldPlayerCount.Execute();
        plyix = new int[squad];
        fitness = new int[squad];
        plyrinst = new int[starters];
        playerRoles = new int[starters];
        subsmade = New<SubOffInfo>(3);
        injinfo = New<PlayerOffInfo>(12);
        redinfo = New<PlayerOffInfo>(12);
    }

    private static T[] New<T>(int count) where T : new()
    {
        var entries = new T[count];
        for (int i = 0; i < count; i++)
            entries[i] = new T();
        return entries;
    }
}
