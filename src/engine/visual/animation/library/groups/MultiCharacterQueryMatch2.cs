using System.Diagnostics.CodeAnalysis;

namespace VisualEngine;

public struct MultiCharacterQueryMatch2 : IMultiCharacterQueryMatch
{
    public SingleAnimationQueryMatchData MetaData0, MetaData1;

    public readonly int AnimationCount => 2;

    public int UnmatchedOptionalTagCount { get; set; }

    public SingleAnimationQueryMatchData this[int index]
    {
        get => At(index);
        set => At(index) = value;
    }

    [UnscopedRef]
    private ref SingleAnimationQueryMatchData At(int index)
    {
        switch (index)
        {
            case 0: return ref MetaData0;
            case 1: return ref MetaData1;
            default: throw new IndexOutOfRangeException();
        }
    }
}
