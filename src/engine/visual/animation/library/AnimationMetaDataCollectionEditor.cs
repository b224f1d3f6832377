namespace VisualEngine;

/// <summary>The catalogue as it is put together, where groups name their clips instead of counting them.</summary>
public sealed class AnimationMetaDataCollectionEditor
{
    public List<AnimationMetaDataScriptableObject> AnimationMetaDataList = [];
    public List<AnimationMetaDataScriptableObject> NullAnimationMetaDataList = [];
    public List<MultiCharacterAnimationMetaDataScriptableObject> MultiCharacterAnimationMetaDataList = [];

    public AnimationMetaDataCollectionStandalone ToStandalone() => new()
    {
        AnimationMetaDataList = [.. AnimationMetaDataList.Select(asset => asset.AnimationMetaData)],
        MultiCharacterAnimationMetaDataList =
        [
            .. MultiCharacterAnimationMetaDataList.Select(group => new MultiCharacterAnimationMetaData(
                [.. group.SecondaryAnimationsData.Prepend(group.ReferenceAnimationsData).Select(Indexed)])),
        ],
    };

    private SingleCharacterAnimationData Indexed(SingleCharacterAnimationDataEditor character)
    {
        int index = AnimationMetaDataList.IndexOf(character.AnimationMetaData);
        if (index < 0)
        {
            throw new InvalidOperationException(
                $"The clip \"{character.AnimationMetaData.AnimationMetaData.Clip}\" plays in a group; add it to the catalogue.");
        }
        return new SingleCharacterAnimationData(index, character.AnimationStartTimeOffset, character.AngleRangeCenter,
            character.AngleRangeWidth, character.DistanceRange.X, character.DistanceRange.Y);
    }
}
