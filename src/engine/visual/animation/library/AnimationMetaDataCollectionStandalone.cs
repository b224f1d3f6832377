namespace VisualEngine;

/// <summary>Every clip that the interpreters choose from. The order counts: it settles ties and "the first with a tag".</summary>
public sealed class AnimationMetaDataCollectionStandalone
{
    public List<AnimationMetaData> AnimationMetaDataList = [];
    public List<MultiCharacterAnimationMetaData> MultiCharacterAnimationMetaDataList = [];
}
