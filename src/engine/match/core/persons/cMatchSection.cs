namespace ME;

public class cMatchSection
{
    /// <summary>Absolute simulation time at which the section starts.</summary>
    public float t;

    public cMatchSection() { }

    public cMatchSection(float t) => this.t = t;
}
