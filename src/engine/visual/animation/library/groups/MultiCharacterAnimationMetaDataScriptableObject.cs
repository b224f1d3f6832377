namespace VisualEngine;

public sealed class MultiCharacterAnimationMetaDataScriptableObject(SingleCharacterAnimationDataEditor reference)
{
    public SingleCharacterAnimationDataEditor ReferenceAnimationsData { get; } = reference;
    public List<SingleCharacterAnimationDataEditor> SecondaryAnimationsData { get; } = [];
}
