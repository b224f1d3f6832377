namespace ME.Data;

/// <summary>A change of tactics to apply to a side, in flat form.</summary>
public sealed class TacticAction
{
    public int[] plyix = null!;
    public int[] plyrinst = null!;
    public int[] playerRoles = null!;
    public int formationid;
    public byte captain, penaltytaker, deadballtakerleft, deadballtakerright, cornertakerleft, cornertakerright;
    public byte passingstyleid, mentality, tacklingstyle, targetman, playmaker, pressingid, tempoid, attackingstyle;
    public bool counterattack, menbehindball, tightmarking, playoffside, useplaymaker, usetargetman;
    public byte WorkRate = 2;
    public byte FormationFluidity = 2;
    public byte BuildupPlay = 2;
    public bool SweeperKeeper;
    public byte TimeWasting = 2;
    public byte width, backline, creativity, attforwards, attmidfielders, attwingers;

    public TacticAction() { }

    public TacticAction(int squadSize) => plyix = new int[squadSize];
}
