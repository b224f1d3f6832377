namespace Zavo;

/// <summary>Waits for nothing, so a link that began the game is followed here already.</summary>
public sealed class LandingScreenFlowStep : FlowStep
{
    public LandingScreenFlowStep() => FlowAction = static _ => MainSceneLaunchFlowController.OpenLinkOrLanding();
}
