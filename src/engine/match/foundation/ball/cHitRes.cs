namespace ME;

/// <summary>The rebound found for one stretch of a flight.</summary>
public class cHitRes
{
    public bool hasHit;
    public float minTime = 1;
    public v3d minNorm;
    public v3d minHitPos;
    public float restitution = -1;
    public float dampening = 1;
}
