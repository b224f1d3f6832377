namespace ME;

/// <summary>When the periods end, in seconds of the match clock. Lengths are given in minutes.</summary>
public class cPeriods(float matchLength, float etLength)
{
    public float halfTime = matchLength * 0.5f * 60;
    public float fullTime = matchLength * 60;
    public float etHalfTime = (matchLength + etLength * 0.5f) * 60;
    public float etFullTime = (matchLength + etLength) * 60;
}
