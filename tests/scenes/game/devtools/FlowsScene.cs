/*
 * Opens the launch debugger from the developers' tab, then presses one flow after another and
 * waits for the launch flow to report the state paired with it in the table. The constructor turns
 * each row of the table into a step of its own, so a new flow needs only a new row. Each step also
 * waits for saving to finish before the next flow begins.
 */
using Zavo;
using static Zavo.GameStatePending;

namespace Desktop;

/// <summary>Each flow that the launch debugger starts with invented data, and where it leads.</summary>
public sealed class FlowsScene : ClubScene
{
    private static readonly (string Flow, GameStatePending State)[] flows =
    [
        ("MatchEnded Complete Flow", MatchEnded), ("MatchEnded Failed Flow", MatchEnded), ("PostMatch Flow", FirstMatchCompleted),
        ("MiniSeasonReset Flow", ReturningUser), ("New User Flow", NewUser), ("MatchInProgress Flow", ReturningUser),
    ];

    public FlowsScene()
    {
        Step("open the launch debugger", static driver =>
        {
            DevTabScene.Press(driver, DevSettings.DevRows.GamestateDebugger, 0);
            Press(driver, "CloseButton");
            driver.Expect(driver.Sees("Current Gamestate: ReturningUser"), "it tells the state");
        });
        foreach ((string flow, GameStatePending state) in flows)
        {
            Step($"press \"{flow}\"", driver =>
            {
                // The terms dialog may still be up from the flow before, so the state is reset
                // before the next one is pressed.
                if (driver.Sees("TermsAndConditionsModal"))
                    Press(driver, "Reset State");
                driver.Press(flow);
                WaitFor(driver, () => ZavoController.Instance.MainSceneLaunchFlow!.playerGameStateData.gameState == state);
                WaitUntilSaved(driver);
            });
        }
    }

    protected override bool HasDeveloper => true;
}
