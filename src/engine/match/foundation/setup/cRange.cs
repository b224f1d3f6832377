namespace ME;

public class cRange(float min, float max, float scale = 1)
{
    public float min = min * scale;
    public float max = max * scale;

    /// <summary>From no change at a maxScale of 0 to the full scale at 1.</summary>
    public void ScaleRange(float scale, float maxScale)
    {
        float factor = 1 - maxScale + scale * maxScale;
        min *= factor;
        max *= factor;
    }
}
