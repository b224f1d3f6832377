using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>From the first start to the first match, whose end leads on.</summary>
public sealed class NewUserFlowCheckpoint() : LaunchFlowCheckpoint(
    [
        new TermsAndConditionsFlowStep(), new ClubCreateFlowStep(), new LandingScreeenOnboardingFlowStep(),
        new TacticsOnboardingFlowStep(),
    ]);

/// <summary>Nothing is waiting for the user.</summary>
public sealed class ReturningUserFlowCheckpoint() : LaunchFlowCheckpoint([new LandingScreenFlowStep()]);

/// <summary>A major season has ended.</summary>
public sealed class NewSeasonUserFlowCheckpoint() : LaunchFlowCheckpoint(
    [new SeasonRecapModalFlowStep(), new OpenPackWithDictionaryFlowStep()],
    static _ => AutoPick.FillGaps());

/// <summary>What a new user is shown after his first match.</summary>
public sealed class PackOpeningOnboardingFlow() : LaunchFlowCheckpoint(
    [new OpenFirstPackOnboardingFlowStep(), new ClubLevelStartOnboardingFlowStep()]);

/// <summary>No state leads here.</summary>
public sealed class DraftPointsFlowCheckpoint() : LaunchFlowCheckpoint(
    [new PostMatchScreenFlowStep(isMatchEnded: false), new RewardPackModalFlowStep(), new AddPostMatchPack()]);

/// <summary>The game ended in the middle of a match.</summary>
public sealed class MatchFlowCheckpoint() : LaunchFlowCheckpoint([new MatchJoinFlowStep()]);

/// <summary>A match came to its end while the user was away.</summary>
public sealed class MatchEndedFlowCheckpoint() : LaunchFlowCheckpoint([new PostMatchScreenFlowStep(isMatchEnded: true)]);

/// <summary>From the final whistle back to the landing page.</summary>
public sealed class PostMatchUserFlowCheckpoint() : LaunchFlowCheckpoint(
    [new PostMatchScreenFlowStep(isMatchEnded: false), new DivisionEndFlowStep(), new DivisionPackSetup()]);

public sealed class PostFriendlyMatchCheckpoint() : LaunchFlowCheckpoint(
    [new PostFriendlyMatchFlowStep(), new LoadBackToMainSceneAfterFriendlyStep()]);

public sealed class MinorSeasonEndFlow() : LaunchFlowCheckpoint(
    [new MinorSeasonResetFlowStep(), new MinorSeasonResetOpenPackFlowStep()],
    static _ => AutoPick.FillGaps());

/// <summary>For those who work on the scenes after a match.</summary>
public sealed class TestCutscenesFlow() : LaunchFlowCheckpoint([new() { FlowAction = PlayScene }, new() { FlowAction = GoHome }])
{
    private static void PlayScene(object? _) =>
        ResourceController.LoadPostMatchScene(new PostMatchCutsceneData(UIController.Instance.CutSceneTest));

    private static void GoHome(object? _) => UIController.Instance.ChangeScreen(Screen.Landing);
}
