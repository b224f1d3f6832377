namespace ME;

/// <summary>A time span in which a person is busy with an action of its own. Both ends are absolute times.</summary>
public class cIndySection : cMatchSection
{
    public indyTypes type;
    public float endTime;
    public bool purified;

    public cIndySection(indyTypes type, float start, float end) : base(start)
    {
        this.type = type;
        endTime = end;
    }
}
