/*
 * Leads the flow back to the menus by loading the menu scene.
 */
namespace Zavo;

public sealed class LoadBackToMainSceneAfterFriendlyStep : FlowStep
{
    public LoadBackToMainSceneAfterFriendlyStep() => FlowAction = static _ => ZavoController.Instance.LoadMenuScene();
}
