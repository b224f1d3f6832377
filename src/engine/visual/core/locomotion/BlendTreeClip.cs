namespace VisualEngine;

/// <summary>A looping cycle and the speed that it shows.</summary>
public struct BlendTreeClip
{
    public Clip motion;

    /// <summary>Metres per second sideways and forwards.</summary>
    public Vector2 position;

    /// <summary>Negative plays the clip backwards.</summary>
    public float timeScale;

    public bool mirror;

    /// <summary>The share of a cycle by which the clip is ahead of the shared phase.</summary>
    public float cycleOffset;

    public LocomotionMetaData locomotionMetaData;
}
