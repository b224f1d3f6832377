using VisualEngine;
using Quality = Zavo.GraphicsQualitySettings;

namespace Zavo;

/// <summary>Puts up the objects of the match scene. The controller, which comes last, tells the loader that all stands.</summary>
public static class MatchSceneBuilder
{
    /// <summary>The match that the menus have prepared for the user's club. He steers it from the first moment.</summary>
    public static void BuildLeague(Scene scene)
    {
        OfflineMatchLoader league = OfflineMatchLoader.instance;
        Build(scene, MatchDayLoaderZavo.Create(league.fixInfo, league.Minutes, league.LoadBackToMenu, league));
    }

    /// <summary>Two computer sides, of which the viewer may take over the home one.</summary>
    public static void BuildFriendly(Scene scene, int seed, float minutes = OfflineMatchLoader.UsualMinutes) =>
        Build(scene, MatchDayLoaderZavo.Create(FixtureMaker.Make(seed), minutes, Application.Quit));

    private static void Build(Scene scene, MatchDayLoaderZavo loader)
    {
        if (MatchLoadingController.Instance == null)
            scene.Add(MatchLoadingScreen.Make());
        scene.Add(new SceneObject("Loading")).Add(new EveryFrame(static () => { })).StartRoutine(loader.Load(Pieces(scene)));
    }

    /// <summary>One in each frame, so that the loading screen keeps moving.</summary>
    private static IEnumerable<SceneObject?> Pieces(Scene scene)
    {
        Task<MovementAssets?> movements = Task.Run(MovementAssets.Load);
        yield return Place("Stadium");
        StadiumSlots.CreateObjects();
        SceneObject? extras = Place("PitchExtras");
        extras?.GetInChildren<Daylight>()?.ShadowReach = ShadowReach;
        yield return extras;
        yield return Place("CharacterTools");
        yield return Place("MatchCameras");
        yield return scene.Add(new Widget { Name = "OverlayCanvasMatch" });
        yield return Place("Match3DUI");
        while (!movements.IsCompleted)
            yield return null;
        yield return AnimationLibraryService.Create(scene.Root, movements.Result!).Object;
        yield return scene.Add(new SceneObject("MatchAudio")).Add<MatchAudio>().Object;
        yield return scene.Add(new SceneObject("MatchEngineBridge")).Add<MatchEngineBridge>().Object;
        yield return scene.Add(new SceneObject("SeController")).Add<SeControllerDriver>().Object;

        SceneObject? Place(string template)
        {
            SceneObject? made = Resources.Load<SceneObject>(template);
            made?.Name = template;
            made?.SetParent(scene.Root);
            return made;
        }
    }

    /// <summary>Shadows cost the most, so the user's choice of quality is about them.</summary>
    private static float ShadowReach => Quality.Stored switch
    {
        Quality.GraphicsQualitySetting.Low => 0,
        Quality.GraphicsQualitySetting.Medium => 22,
        _ => 38,
    };
}
