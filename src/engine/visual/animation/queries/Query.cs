namespace VisualEngine;

/// <summary>What an interpreter asks of the library.</summary>
public struct Query
{
    public QueryPositionData m_queryPositions;
    public QueryOutputVelocity m_queryOutputVelocity;
    public QueryInformation QueryInfo;
    public QueryKickData KickData;
    public AnimationTagContainer m_MandatoryTags;
    public AnimationTagContainer m_OptionalTags;
    public AnimationTagContainer m_ExcludedTags;
    public MiscFlagQueryData m_flagsToCheckFor = new();
    public DistanceToTargetQueryData m_distanceToTarget = new();
    public float PlayerScale = 1;

    /// <summary>Among equals the other foot wins, which gives a dribbler one step for each touch.</summary>
    public Foot FootThatTouchedLast = Foot.Neither;

    public Query(
        QueryPositionData positions, QueryOutputVelocity outputVelocity, AnimationLibraryTag mandatoryTags,
        QueryKickData kickData)
    {
        (m_queryPositions, m_queryOutputVelocity, m_MandatoryTags, KickData) =
            (positions, outputVelocity, mandatoryTags, kickData);
        QueryInfo = new QueryInformation(0, 1);
    }

    public Query(QueryInformation queryInfo, AnimationLibraryTag mandatoryTags, QueryKickData kickData)
    {
        (QueryInfo, m_MandatoryTags, KickData) = (queryInfo, mandatoryTags, kickData);
        m_queryPositions.BallPosition = queryInfo.BallPositionData.PositionAtContact;
        PlayerScale = queryInfo.PlayerScale;
    }
}
