namespace ME;

/// <summary>A position at a time in seconds.</summary>
public class cVecFloat(float t, v3d pos)
{
    public float t = t;
    public v3d pos = pos;
}
