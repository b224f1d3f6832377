namespace VisualEngine;

/// <summary>Two to four clips that play together, the reference character's first.</summary>
public readonly struct MultiCharacterAnimationMetaData(List<SingleCharacterAnimationData> characters)
{
    public readonly List<SingleCharacterAnimationData> m_SingleAnimationData = characters;
}
