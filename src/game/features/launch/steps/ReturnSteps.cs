using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>Waits for nothing, so a link that began the game is followed here already.</summary>
public sealed class LandingScreenFlowStep : FlowStep
{
    public LandingScreenFlowStep() => FlowAction = static _ => MainSceneLaunchFlowController.OpenLinkOrLanding();
}

public sealed class LoadBackToMainSceneAfterFriendlyStep : FlowStep
{
    public LoadBackToMainSceneAfterFriendlyStep() => FlowAction = static _ => ZavoController.Instance.LoadMenuScene();
}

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

/// <summary>A match that was broken off isn't taken up again.</summary>
public sealed class MatchJoinFlowStep : FlowStep
{
    public MatchJoinFlowStep() => FlowAction = static _ => Complete();
}

public sealed class AddPostMatchPack : FlowStep
{
    public AddPostMatchPack() =>
        FlowAction = static _ => Events.Emit(new PostMatchDataEvent(ZavoController.Zavoaccount.postMatchData!));
}

public sealed class RewardPackModalFlowStep : FlowStep
{
    public RewardPackModalFlowStep() => FlowAction = static _ =>
    {
        UIController.Instance.ChangeScreen(Screen.Landing);
        Events.Emit(new RewardPackModalOpts(PostMatch!.PostMatchRewards));
    };
}

/// <summary>Ends when the players of the season's reward are collected.</summary>
public sealed class OpenPackWithDictionaryFlowStep : FlowStep
{
    public OpenPackWithDictionaryFlowStep() => FlowAction = static data =>
    {
        if (Read<OrderedDictionary<int, Player>>(data) is not { Count: > 0 } players)
        {
            EndCheckpoint();
            return;
        }
        string reached = CustomerDataController.Instance.seasonEndData?.SeasonalEndData?.RewardedPack ?? "";
        ResourceController.LoadPackOpeningSceneWithPlayers(players, reached.Length > 0 ? reached : "Initial", "");
    };
}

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

/// <summary>Ends with its dialog, which hands on the season's record.</summary>
public sealed class MinorSeasonResetFlowStep : FlowStep
{
    public MinorSeasonResetFlowStep() => FlowAction = static _ =>
    {
        UIController.Instance.ChangeScreen(Screen.Landing);
        ModalController.Instance.ShowModal(UIConstants.Modal.EndOfSeason, new EndOfSeasonModalOpts(useDummyData: false));
    };
}

/// <summary>Ends when the season's reward has come, and hands on its players.</summary>
public sealed class SeasonRecapModalFlowStep : FlowStep
{
    public SeasonRecapModalFlowStep() => FlowAction = static _ => UIController.Instance.ChangeScreen(Screen.EndOfSeasonOverview);
}
