using Known = Zavo.SceneController.Scenes;

namespace Zavo;

/// <summary>The changes between the menus and the scenes around them, each with all that must be switched for it.</summary>
public static partial class ResourceController
{
    public const string LoadSpinnerPath = "GameObjects/LoadSpin";

    /// <summary>From the splash, which goes once the loading page stands in its place.</summary>
    public static void FirstLoadIntoGame(Action? postLoadSuccess = null)
    {
        Scene? before = Scenes.Active;
        Load(Known.Vexlane, onTop: true, menus =>
        {
            postLoadSuccess?.Invoke();
            Scenes.Active = menus;
            UIController.Instance.ChangeScreen(UIConstants.Screen.LaunchLoading);
            if (before != null)
                Scenes.Unload(before);
            ReAssignCanvasWithNextScene();
        });
    }

    /// <summary>The action runs at once when the menus are open already, and not just left for a match.</summary>
    public static void LoadZavoMainScene(Action? postLoadSuccess = null)
    {
        if (Scenes.Active?.Name == Known.Vexlane && !MatchLoadingController.IsShown)
            postLoadSuccess?.Invoke();
        else
            Load(Known.Vexlane, onTop: false, _ => postLoadSuccess?.Invoke());
    }

    public static void LoadMainScenePostMatch() => LoadZavoMainScene(static () =>
    {
        RestoreMenus();
        CompleteFlowStep();
    });

    public static void PostTutorialGamestageLoad()
    {
        if (Scenes.Active?.Name == Known.Vexlane)
            CompleteFlowStep();
        else
            LoadZavoMainScene(static () =>
            {
                ZavoController.Instance.OnMenuSceneLoaded();
                // The launch flow opens a page only if a step of it has waited for the match.
                if (UIController.CurrentScreen == UIConstants.Screen.None)
                    UIController.Instance.ChangeScreen(UIConstants.Screen.Landing);
            });
    }

    /// <summary>Its match has controls and pages of its own.</summary>
    public static void LoadTutorialScene()
    {
        if (Scenes.Active?.Name == Known.Vexlane)
            LeaveMenus();
        Load(Known.TestTutorial, onTop: false, static _ =>
        {
            Util.ForceGarbageCollection();
            ReAssignCanvasWithNextScene();
        });
    }

    /// <summary>Goes through a scene of its own that shows nothing but that something loads.</summary>
    public static void LoadLoadingScene(string sceneToLoad, Action? postLoadSuccess = null) =>
        Load(Known.LoadingScene, onTop: false, scene =>
            scene.Root.FindAnywhere("LoadingController")!.Get<LoadingSceneController>()!.LoadScene(sceneToLoad, postLoadSuccess));

    /// <summary>The scene is named after what became of the club in its division.</summary>
    public static void LoadPostMatchScene(PostMatchCutsceneData postMatchCutsceneData)
    {
        if (Scenes.Active?.Name == Known.Vexlane)
            LeaveMenus();
        Load(postMatchCutsceneData.PromotionType + "Scene", onTop: false,
            scene => scene.Root.GetInChildren<PostMatchCutscene>()!.Init(postMatchCutsceneData));
    }

    /// <summary>The menus are shown, answer the pointer, and have their camera.</summary>
    internal static void RestoreMenus()
    {
        SceneController.Instance.SetEventsEnabled(true);
        UIController.Instance.CutScenePlaying = false;
        UIController.Instance.MainScreenEnabled(true, true);
        SceneController.Instance.ToggleSceneCamera(true);
    }

    internal static void CompleteFlowStep() =>
        ZavoController.Instance.Events.Emit(new OnCompletedFlowStep(new FlowStepCompletedDebug()));

    /// <summary>Whoever listens on the bus is about to go; the launch flow stays and listens again.</summary>
    internal static void LeaveMenus()
    {
        ZavoController.Instance.Events.RemoveAllListeners();
        UIController.CurrentScreen = UIConstants.Screen.None;
        ZavoController.Instance.MainSceneLaunchFlow?.ResubscribeEventsAfterSceneLoad();
    }

    /// <summary>Later, since the scene that opens just now is still to be announced.</summary>
    private static void ReAssignCanvasWithNextScene() =>
        MainThread.Run(static () => Scenes.SceneLoaded += ZavoController.Instance.ReAssignModalControllerCanvas);

    /// <summary>A scene that doesn't exist leaves everything as it is, with a word to the user.</summary>
    private static void Load(string name, bool onTop, Action<Scene> loaded)
    {
        if (Scenes.Load(name, onTop) is { } load)
            load.Completed += loaded;
        else if (UIController.Instance.Exists())
            UIController.Instance.ShowToast(Translation.GetText("page-failed"));
    }
}
