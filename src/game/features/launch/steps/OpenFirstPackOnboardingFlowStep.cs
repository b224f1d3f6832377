/*
 * Loads the main scene, and only in its callback restores the menus and starts the match pack's
 * tutorial on the landing page.
 */
using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>Ends with its tutorial.</summary>
public sealed class OpenFirstPackOnboardingFlowStep : FlowStep
{
    public OpenFirstPackOnboardingFlowStep() => FlowAction = static _ => ResourceController.LoadZavoMainScene(static () =>
    {
        ZavoController.RestoreMenus();
        Teach(Screen.Landing, Screen.OnboardingMatchPack);
    });
}
