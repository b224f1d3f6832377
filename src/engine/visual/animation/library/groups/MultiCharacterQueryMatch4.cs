using System.Diagnostics.CodeAnalysis;

namespace VisualEngine;

public struct MultiCharacterQueryMatch4 : IMultiCharacterQueryMatch
{
    public SingleAnimationQueryMatchData MetaData0, MetaData1, MetaData2, MetaData3;

    public readonly int AnimationCount => 4;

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
            case 2: return ref MetaData2;
            case 3: return ref MetaData3;
            default: throw new IndexOutOfRangeException();
        }
    }
}
