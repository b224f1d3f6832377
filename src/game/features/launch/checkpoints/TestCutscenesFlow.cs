using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>For those who work on the scenes after a match.</summary>
public sealed class TestCutscenesFlow() : LaunchFlowCheckpoint([new() { FlowAction = PlayScene }, new() { FlowAction = GoHome }])
{
    private static void PlayScene(object? _) =>
        ResourceController.LoadPostMatchScene(new PostMatchCutsceneData(UIController.Instance.CutSceneTest));

    private static void GoHome(object? _) => UIController.Instance.ChangeScreen(Screen.Landing);
}
