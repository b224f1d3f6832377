namespace Zavo;

// Back to the menus, and the menus made anew.
public sealed partial class ZavoController
{
    /// <summary>After a match and its pages.</summary>
    public void LoadMenuScene() => ResourceController.LoadZavoMainScene(OnMenuSceneLoaded);

    public void OnMenuSceneLoaded()
    {
        RestoreMenus();
        ResourceController.CompleteFlowStep();
    }

    /// <summary>For changes that every page must take up, such as other names for all footballers.</summary>
    public void ReloadCurrentScene()
    {
        ModalController.Instance.ShowSpinnerModal();
        StartRoutine(ReloadSceneAsync());
    }

    private static IEnumerable<Wait> ReloadSceneAsync()
    {
        if (Scenes.Load(SceneController.Scenes.Vexlane) is not { } load)
        {
            Debug.LogError(
                "Failed to start loading the scene. Check the scene name and ensure it is added to the build settings.");
            ModalController.Instance.HideSpinnerModal();
            yield break;
        }
        ResourceController.LeaveMenus();
        yield return Wait.Until(() => load.IsDone);
        RestoreMenus();
        UIController.Instance.ChangeScreen(UIConstants.Screen.Landing);
    }

    public bool IsMatchScene(string? currentSceneName = null) =>
        (currentSceneName ?? Scenes.Active?.Name) is SceneController.Scenes.Match or SceneController.Scenes.MatchNight;

    public void PostMatchScene()
    {
        MainSceneLaunchFlow?.ResubscribeEventsAfterSceneLoad();
        MainSceneLaunchFlow?.SetNewFlow(GameStatePending.PostMatch);
    }

    /// <summary>Once, when the next scene has opened: what lies over the pages then lies on its canvas.</summary>
    public void ReAssignModalControllerCanvas(Scene scene)
    {
        Scenes.SceneLoaded -= ReAssignModalControllerCanvas;
        // A scene in place of the menus has taken their dialogs with them.
        if (!UIController.Instance.Exists())
            return;
        UIController menus = UIController.Instance;
        if (IsMatchScene())
        {
            menus.OverlayCanvas = Scenes.Find("OverlayCanvasMatch") as Widget ?? menus.OverlayCanvas;
            menus.ModalPanel = Scenes.Active!.Root.FindAnywhere(UIConstants.ModalPanel) as Widget ?? menus.ModalPanel;
            Events.AddListener<PlayerPossessionEvent>(menus.ShowControledPlayerCard);
            return;
        }
        string canvas = Scenes.Active?.Name == SceneController.Scenes.TestTutorial
            ? "OverlayCanvasTut"
            : UIConstants.OverlayCanvas;
        menus.OverlayCanvas = Scenes.Find(canvas) as Widget ?? menus.OverlayCanvas;
        menus.ModalPanel = menus.ModalContainer.Find<Widget>(
            (menus.UltraThinDevice ? "ScreenScaler/" : "") + UIConstants.ModalPanel) ?? menus.ModalPanel;
    }

    internal static void RestoreMenus()
    {
        Util.ForceGarbageCollection();
        ResourceController.RestoreMenus();
        RuntimeErrorHandler.Instance?.ShowErrorModalOnLoadIfRequired();
        if (AudioController.Instance.Exists())
            AudioController.Instance.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
    }
}
