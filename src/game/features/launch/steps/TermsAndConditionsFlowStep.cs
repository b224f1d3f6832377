namespace Zavo;

/// <summary>Ends when the terms are accepted.</summary>
public sealed class TermsAndConditionsFlowStep : FlowStep
{
    public TermsAndConditionsFlowStep() => FlowAction = static _ => Events.Emit(new TermsAndConditionsModalOpts());
}
