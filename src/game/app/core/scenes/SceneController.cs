namespace Zavo;

/// <summary>The menus' cameras, their picture quality, and changes to scenes outside the menus.</summary>
public sealed partial class SceneController : DontDestroySingleton<SceneController>
{
    public enum QualitySetting { MENU, MANAGER_SELECT, MANAGER_SCREEN, STADIUM_SCREEN, FACILITIES, MATCH, LOWEST }

    public enum QualityMode { LOW, MEDIUM, HIGH }

    public static class Scenes
    {
        public const string Splash = "Splash";
        public const string Networking = "Networking";
        public const string GeneratedMenu = "Generated_Scene";
        public const string Match = "Match";
        public const string ZavoMatch = "Match";
        public const string MatchNight = "MatchNight";
        public const string MatchIntermediary = "MatchIntermediary";
        public const string PostMatch = "PostMatch";
        public const string PreMatch = "PreMatch";
        public const string PlayerSpotlight = "PlayerSpotlightUnlock";
        public const string ModeSelect = "GameMode";
        public const string Vexlane = "ZavoMainScene";
        public const string PostMatchEvent = "PostMatchEvent";
        public const string Empty = "EmptyScene";
        public const string PackOpening = "PackOpeningScene";
        public const string TrainingCutscene = "ZavoTrainingCutscene";
        public const string LoadingScene = "LoadingScene";
        public const string TutorialMatchScene = "TutorialMatchScene";
        public const string PromotedScene = "PromotedScene";
        public const string ChampionshipScene = "ChampionshipScene";
        public const string RelegatedScene = "RelegationScene";
        public const string PlayerModelScene = "PlayerModelScene";
        public const string TestTutorial = "TestTutorial";
    }

    public QualitySetting currentQuality { get; private set; } = QualitySetting.MATCH;
    public QualityMode qualityMode { get; private set; }

    /// <summary>The quality was chosen by hand, so the start doesn't choose one by the machine's memory.</summary>
    public bool forcedQuality { get; set; }

    public Vector2 ScreenReferenceResolution { get; } = new(1920, 1080);

    public Camera? MainCamera => throw new NotImplementedException();

    public Camera? MapCamera => throw new NotImplementedException();

    public Camera? GetMainCamera() => throw new NotImplementedException();

    public void SetEventsEnabled(bool enabled) => throw new NotImplementedException();

    public void ChangeQualityMode(QualityMode mode, bool force = false) => throw new NotImplementedException();

    public void ChangeQuality(QualitySetting setting, bool force = false) => throw new NotImplementedException();

    public void ToggleSceneCamera(bool active) => throw new NotImplementedException();

    public void ResetCameraPosition() => throw new NotImplementedException();

    public Task LoadMainScene() => LoadSceneAsync(Scenes.GeneratedMenu);

    public Task LoadMatchScene() => LoadSceneAsync(Scenes.Match);

    public Task LoadMatchIntermediaryScene() => LoadSceneAsync(Scenes.MatchIntermediary);

    public Task LoadSceneAsync(string scene) => throw new NotImplementedException();
}
