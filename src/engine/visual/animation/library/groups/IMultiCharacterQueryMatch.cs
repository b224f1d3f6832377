namespace VisualEngine;

public interface IMultiCharacterQueryMatch
{
    int AnimationCount { get; }
    int UnmatchedOptionalTagCount { get; set; }
    SingleAnimationQueryMatchData this[int index] { get; set; }
}
