namespace Zavo;

/// <summary>The changes between the menus and the scenes around them, each with all that must be switched for it.</summary>
public static partial class ResourceController
{
    public const string PlayerLevelUpSceneLoader = "PlayerLevelUpSceneLoader";
    public const string MatchTutorialSceneLoader = "MatchTutorialController";
    public const string LoadingSceneController = "LoadingController";
    public const string LoadSpinnerPath = "GameObjects/LoadSpin";

    public static void FirstLoadIntoGame(Action? postLoadSuccess = null) => throw new NotImplementedException();

    public static void LoadZavoMainScene(Action? postLoadSuccess = null) => throw new NotImplementedException();

    public static void LoadMainScenePostMatch() => throw new NotImplementedException();

    public static void PostTutorialGamestageLoad() => throw new NotImplementedException();

    public static void LoadTutorialScene() => throw new NotImplementedException();

    public static void LoadLoadingScene(string sceneToLoad, Action? postLoadSuccess = null) => throw new NotImplementedException();

    public static void LoadPostMatchScene(PostMatchCutsceneData postMatchCutsceneData) => throw new NotImplementedException();

    public static void LoadPackOpeningScene(RewardData openPackData, string packType, string packPlacement) =>
        throw new NotImplementedException();

    public static void LoadPackOpeningSceneWithPlayers(Dictionary<int, Player> playersDict, string packType, string packCategory) =>
        throw new NotImplementedException();

    public static void LoadPackOpeningForSpotlight(SpotlightPlayer spotlightPlayer) => throw new NotImplementedException();
}
