namespace VisualEngine;

/// <summary>A clip's record as a thing of its own, for lists that share it.</summary>
public sealed class AnimationMetaDataScriptableObject
{
    public AnimationMetaData AnimationMetaData;

    public AnimationMetaDataScriptableObject(AnimationMetaData record) => AnimationMetaData = record with { ParentSO = this };
}
