namespace Zavo;

/// <summary>The scenes by their names, the menus' cameras, and whether the menus answer to hands.</summary>
public sealed partial class SceneController : DontDestroySingleton<SceneController>
{
    public static class Scenes
    {
        public const string Splash = "Splash";
        public const string GeneratedMenu = "Generated_Scene";
        public const string Match = "Match";
        public const string MatchIntermediary = "MatchIntermediary";
        public const string MatchNight = "MatchNight";

        /// <summary>The menus.</summary>
        public const string Vexlane = "ZavoMainScene";

        public const string Marketing = "MarketingScene";
        public const string Empty = "EmptyScene";
        public const string PackOpening = "PackOpeningScene";
        public const string LoadingScene = "LoadingScene";
        public const string TestTutorial = "TestTutorial";
    }

    private const string GameCameraPath = "CameraAnchor/GameCamera", MapCameraPath = "CameraAnchor/Map_Camera";

    private bool eventsEnabled = true;

    /// <summary>In the menus their own camera, elsewhere the one that draws the scene.</summary>
    public Camera? MainCamera => Platform.Scenes.Active?.Name == Scenes.Vexlane ? GetMainCamera() : Camera.Main;

    public Camera? MapCamera => Platform.Scenes.Find(MapCameraPath)?.Get<Camera>() ?? Camera.Main;

    public Camera? GetMainCamera() => (Platform.Scenes.Find("GameCamera") ?? Platform.Scenes.Find("MainCamera"))?.Get<Camera>();

    /// <summary>While another scene lies over the menus, they don't answer.</summary>
    public void SetEventsEnabled(bool enabled)
    {
        if (enabled == eventsEnabled)
            return;
        eventsEnabled = enabled;
        foreach (string canvas in (ReadOnlySpan<string>)[UIConstants.GameCanvas, UIConstants.OverlayCanvas])
        {
            if (Platform.Scenes.Find(canvas) is Widget widget)
                widget.Interactable = enabled;
        }
    }

    /// <summary>With it go the ground and the pages, which would cover what another camera sees.</summary>
    public void ToggleSceneCamera(bool active)
    {
        foreach (string shown in (ReadOnlySpan<string>)[GameCameraPath, UIConstants.BackgroundCanvas, UIConstants.GameCanvas])
            Platform.Scenes.Find(shown)?.SetActive(active);
    }

    public void ResetCameraPosition()
    {
        if (MainCamera?.Object.Parent is { } anchor)
            anchor.LocalPosition = new Vector3(0, 0, anchor.LocalPosition.Z);
    }

    public void LoadMainScene()
    {
        ResourceController.LeaveMenus();
        LoadSceneAsync(Scenes.GeneratedMenu, static () =>
        {
            ZavoController.RestoreMenus();
            UIController.Instance.ChangeScreen(UIConstants.Screen.Landing);
        });
    }

    public void LoadMatchScene() => LoadSceneAsync(Scenes.Match);

    public void LoadMatchIntermediaryScene() => LoadSceneAsync(Scenes.MatchIntermediary);

    /// <summary>By way of an empty scene, so that the old one is gone before the new one comes.</summary>
    public void LoadSceneAsync(string scene, Action? loaded = null)
    {
        Debug.Log("Loading Scene - " + scene);
        if (Platform.Scenes.Load(Scenes.Empty) is { } empty)
            empty.Completed += _ =>
            {
                Util.ForceGarbageCollection();
                Platform.Scenes.Load(scene)?.Completed += _ => loaded?.Invoke();
            };
    }
}
