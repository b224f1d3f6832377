namespace VisualEngine;

public sealed class MiscFlagQueryData
{
    public readonly List<MiscFlag> m_toCheckFor = [];
    public SearchMode m_searchMode = SearchMode.Any;

    public bool DoesMetadataMatchConditions(in AnimationMetaData metadata)
    {
        if (metadata.GetQueryData<MiscFlagData>(QueryDataType.MiscFlag) is not { } flag)
            return m_searchMode == SearchMode.All;
        int equal = 0;
        foreach (MiscFlag wanted in m_toCheckFor)
            equal += wanted == flag.MyData ? 1 : 0;
        return m_searchMode == SearchMode.All ? equal == m_toCheckFor.Count : equal > 0;
    }
}
