/*
 * Runs the update of a present PostMatch, or completes at once without one.
 */
namespace Zavo;

public sealed class PostFriendlyMatchFlowStep : FlowStep
{
    public PostFriendlyMatchFlowStep() => FlowAction = static _ =>
    {
        if (PostMatch != null)
            PostMatch.PostMatchUpdate();
        else
            Complete();
    };
}
