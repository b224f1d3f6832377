/*
 * Shows the landing page, then asks for the rewards dialog; PostMatch must be set by then.
 */
using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

public sealed class RewardPackModalFlowStep : FlowStep
{
    public RewardPackModalFlowStep() => FlowAction = static _ =>
    {
        UIController.Instance.ChangeScreen(Screen.Landing);
        Events.Emit(new RewardPackModalOpts(PostMatch!.PostMatchRewards));
    };
}
