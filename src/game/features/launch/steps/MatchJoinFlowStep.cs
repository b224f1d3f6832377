namespace Zavo;

/// <summary>A match that was broken off isn't taken up again.</summary>
public sealed class MatchJoinFlowStep : FlowStep
{
    public MatchJoinFlowStep() => FlowAction = static _ => Complete();
}
