namespace ME;

/// <summary>The working data behind one decision.</summary>
public partial class cDecisionData
{
    public readonly cPlayerSpecificDecisionData self = new();
    public v3d passRecieverPosition;
    public readonly List<cPlayerSpecificDecisionData> players = [];
    public cCrossDecisionData? crossData;
    public cSpaceBallData? spaceBallData;
    public cShootDecisionData? shootData;
    public cDribbleDecisionData? dribbleData;
    public cOffBallRunData? runData;

    /// <summary>Compares one pitch coordinate with a limit, and explains it where the decision's data are given.</summary>
    public static bool AddPitchPosCheck(
        float pos, cDecisionOperator operation, float limit, cDecisionAxis axis,
        bool absoluteValue = false, string description = "", cDecisionData? decisionData = null)
    {
        if (absoluteValue)
            pos = MathF.Abs(pos);
        bool holds = operation == cDecisionOperator.LESS_THAN ? pos < limit : limit < pos;
        decisionData?.decisionLines.Add(new cDecisionLine(description, operation, axis, limit, holds));
        return holds;
    }
}
