namespace ME;

/// <summary>What happened to one man of the squad, by match time. A time of -1 means never.</summary>
public class cSquadPlayer
{
    public const float Never = -1f;

    public float sentOffTime = Never;
    public float offInjuredTime = Never;
    public float subbedOnTime = Never;
    public float subbedOffTime = Never;
    public readonly List<float> ycTimes = [];
    public readonly List<float> warningTimes = [];
    public readonly List<cInjuryData> injuries = [];

    public void ForgetFrom(float t)
    {
        sentOffTime = sentOffTime >= t ? Never : sentOffTime;
        offInjuredTime = offInjuredTime >= t ? Never : offInjuredTime;
        subbedOnTime = subbedOnTime >= t ? Never : subbedOnTime;
        subbedOffTime = subbedOffTime >= t ? Never : subbedOffTime;
        ycTimes.RemoveAll(card => card >= t);
        warningTimes.RemoveAll(warning => warning >= t);
        injuries.RemoveAll(injury => injury.t >= t);
    }
}
