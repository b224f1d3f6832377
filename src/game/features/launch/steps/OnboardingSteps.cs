using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>Ends when the terms are accepted.</summary>
public sealed class TermsAndConditionsFlowStep : FlowStep
{
    public TermsAndConditionsFlowStep() => FlowAction = static _ => Events.Emit(new TermsAndConditionsModalOpts());
}

/// <summary>Ends when the first players are collected.</summary>
public sealed class ClubCreateFlowStep : FlowStep
{
    public ClubCreateFlowStep() => FlowAction = static _ =>
    {
        UIController.Instance.ChangeScreen(Screen.ClubCreation, changeScreenCallback: GoOnWithFoundedClub);
        AnalyticsEventLogger.LogEvent("onboardingTutorialEnd", false);
    };

    /// <summary>Who ended the game over his first pack has a club already.</summary>
    private static void GoOnWithFoundedClub()
    {
        if (ZavoController.Zavoaccount.Club.Name != "")
            CreateClub.OpenStarterPack();
    }
}

/// <summary>Ends with its tutorial.</summary>
public sealed class OpenFirstPackOnboardingFlowStep : FlowStep
{
    public OpenFirstPackOnboardingFlowStep() => FlowAction = static _ => ResourceController.LoadZavoMainScene(static () =>
    {
        ZavoController.RestoreMenus();
        Teach(Screen.Landing, Screen.OnboardingMatchPack);
    });
}

/// <summary>Never ends by itself: the first match begins another flow.</summary>
public sealed class TacticsOnboardingFlowStep : FlowStep
{
    public TacticsOnboardingFlowStep() => FlowAction = static _ =>
    {
        if (MatchesPlayed > 0)
            EndCheckpoint();
        else
            Teach(Screen.Tactics, Screen.OnboardingTactics);
    };
}

/// <summary>Ends when its tutorial hands over to that of the tactics.</summary>
public sealed class LandingScreeenOnboardingFlowStep : FlowStep
{
    public LandingScreeenOnboardingFlowStep() => FlowAction = static _ => Teach(Screen.Landing, Screen.OnboardingLanding);
}

/// <summary>Ends with its tutorial, which nobody is given twice.</summary>
public sealed class ClubLevelStartOnboardingFlowStep : FlowStep
{
    public const string CompletedSetting = "clubUpgradeCompleted";

    public ClubLevelStartOnboardingFlowStep() => FlowAction = static _ =>
    {
        if (ClubSettings.GetInt(CompletedSetting) == 0)
        {
            TutorialController.Instance?.MockUpgrade.SetupAccountForMockClubUpgrade();
            Teach(Screen.ClubUpgrade, Screen.OnboardingStartClubLevel);
            return;
        }
        ClubSettings.Set(CompletedSetting, 1);
        EndCheckpoint();
    };
}
