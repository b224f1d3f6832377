using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>Ends when the user is back in the menus. After a restart there is nothing left to show.</summary>
public sealed class PostMatchScreenFlowStep : FlowStep
{
    public PostMatchScreenFlowStep(bool isMatchEnded) => FlowAction = data =>
    {
        if (PostMatch != null)
        {
            PostMatch.PostMatchUpdate();
            return;
        }
        UIController.Instance.ChangeScreen(Screen.Landing);
        if (isMatchEnded && Read<MatchEndedData>(data) != null)
            return;
        if (!isMatchEnded && ServerSide.instance is { } host
            && (host.EndDueToDisconnect || Read<PostMatchReturnState>(data) != null))
            return;
        if (!isMatchEnded && MatchesPlayed <= 1)
        {
            ZavoController.Instance.MainSceneLaunchFlow!.SetNewFlow(GameStatePending.FirstMatchCompleted);
            return;
        }
        // Who ended the game on the result's page has seen what there was.
        if (Read<PostMatchReturnState>(data) == null)
            Debug.LogError("The last match can't be shown any more; its rewards are on the account.");
        EndCheckpoint();
    };
}
