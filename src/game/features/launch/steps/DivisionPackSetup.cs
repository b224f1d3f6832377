using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>Rests here while a pack won in the division waits; the next match leads on.</summary>
public sealed class DivisionPackSetup : FlowStep
{
    public DivisionPackSetup() => FlowAction = static _ =>
    {
        if (PostMatch != null)
            UIController.Instance.ChangeScreen(Screen.Landing);
        if (IsPackWaiting)
            Events.Emit(new DivisionClaimReward());
        else
            Complete();
    };

    private static bool IsPackWaiting => PostMatch != null && (PlayButtonScript.GetDivisionPackKeyFromAccount() != null
        || PostMatch.PostMatchRewards.ResultRewards?.HasDivisionReward() == true);
}
