/*
 * Ties names to the functions that build scenes and pages, so that other code can load them by
 * name alone. Nothing is built here; a function runs when its name is asked for, so Register has
 * to come before the first such load. Several names share a builder and differ only in name.
 */
namespace Zavo;

/// <summary>Makes the scenes of the menus, and the pages that belong to the start, known by their names.</summary>
public static class GameScenes
{
    public static void Register()
    {
        Scenes.Register(SceneController.Scenes.Splash, SplashScene.Build);
        Scenes.Register(SceneController.Scenes.Vexlane, static scene => UIController.AddTo(scene));
        Scenes.Register(SceneController.Scenes.Marketing, MarketingSceneInit.Build);
        // The same builder serves MatchIntermediary below, so a change to it shows in both scenes.
        Scenes.Register(SceneController.Scenes.LoadingScene, LoadingSceneController.Build);
        Scenes.Register(SceneController.Scenes.PackOpening, PackOpeningSceneController.Build);
        Scenes.Register(SceneController.Scenes.GeneratedMenu, static scene => UIController.AddTo(scene));
        Scenes.Register(SceneController.Scenes.MatchIntermediary, LoadingSceneController.Build);
        Scenes.Register(SceneController.Scenes.TestTutorial, MatchSceneBuilder.BuildTutorial);
        // Every match is an evening match, so both look alike.
        Scenes.Register(MatchdayConstants.MATCH_SCENE, MatchSceneBuilder.BuildLeague);
        Scenes.Register(MatchdayConstants.MATCH_NIGHT_SCENE, MatchSceneBuilder.BuildLeague);
        // The cutscene is created inside the function, so each build of the scene starts with a
        // fresh one instead of sharing its state.
        Scenes.Register("ChampionsScene",
            static scene => PostMatchCutscene.Build(scene, "Champions", new ChampionshipCutscene()));
        // Going up without the title is the same joy without a cup.
        Scenes.Register("PromotionScene",
            static scene => PostMatchCutscene.Build(scene, "Champions", new ChampionshipCutscene { useTestDiv = true }));
        Scenes.Register("RelegationScene",
            static scene => PostMatchCutscene.Build(scene, "Relegation", new RelegationCutscene()));
        Scenes.Register(GameModeSelect.Scene, GameModeSelect.Build);
        // Adds nothing, but the name still has to be registered to be loadable.
        Scenes.Register(SceneController.Scenes.Empty, static _ => { });
        // From here on the keys are resource paths and the functions return a page, rather than
        // filling a scene that they are given.
        Resources.Register("Screens/LaunchLoadingScreen", LaunchLoadingScreen.Make);
        Resources.Register("Screens/MaintenanceModeScreen", MaintenanceModeScreen.Make);
        Resources.Register("Screens/TemporaryOnboardingScreen", TemporaryOnboardingScreen.Make);
        Resources.Register("Screens/ClubCreationScreen", ClubCreationScreen.Make);
        Resources.Register(ResourceController.LoadSpinnerPath, static () => new Spinner());
    }
}
