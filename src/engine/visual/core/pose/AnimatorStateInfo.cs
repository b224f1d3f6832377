namespace VisualEngine;

/// <summary>What one layer of a figure plays. Without a clip the layer is left to the running cycles.</summary>
public readonly record struct AnimatorStateInfo(Clip? Clip, float Seconds)
{
    public const int BaseLayer = 0, UpperBodyLayer = 1;

    public float NormalizedTime => Clip is { Length: > 0 } ? Seconds / Clip.Length : 0;
}
