namespace Zavo;

/// <summary>Ends with the dialog that tells how the season in the division went.</summary>
public sealed class DivisionEndFlowStep : FlowStep
{
    public DivisionEndFlowStep() => FlowAction = static _ =>
    {
        if (PostMatch?.PostMatchRewards.ResultRewards is { } result && result.DivisionHasChanged())
            Events.Emit(new EndOfDivisionModalOpts(result.GetDivisionChange()));
        else
            Complete();
    };
}
