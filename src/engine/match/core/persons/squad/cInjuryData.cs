/*
 * Keeps three injury values as given, read-only after construction.
 */
namespace ME;

public class cInjuryData(float t, int inj, float injLen)
{
    public readonly float t = t;
    public readonly int inj = inj;
    public readonly float injLen = injLen;
}
