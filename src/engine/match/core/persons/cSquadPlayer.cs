namespace ME;

/// <summary>What happened to one man of the squad, by match time. A time of -1 means never.</summary>
public class cSquadPlayer
{
    public float sentOffTime = -1f;
    public float offInjuredTime = -1f;
    public float subbedOnTime = -1f;
    public float subbedOffTime = -1f;
    public List<float> ycTimes = [];
    public List<float> warningTimes = [];
    public List<cInjuryData> injuries = [];
}
