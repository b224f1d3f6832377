using Assets.Character;
using VisualEngine;
using Quality = Zavo.GraphicsQualitySettings;

namespace Zavo;

/// <summary>Puts up the objects of the match scene. The controller, which comes last, tells the loader that all stands.</summary>
public sealed class MatchSceneBuilder : Component
{
    public const string ResultPageName = "PostMatchScreen";

    private const float PieceShare = 0.09f, WaitSeconds = 4;
    private const int TutorialSeed = 5;

    /// <summary>1 when all stands.</summary>
    public float Progress { get; private set; }

    private static RenderPreset Preset =>
        SceneController.PresetFor(Quality.ModeOf(Quality.Stored), SceneController.QualitySetting.MATCH);

    /// <summary>For the match that a loader has prepared for the user's club.</summary>
    public static void BuildLeague(Scene scene)
    {
        scene.Add(PostMatchScreen.Create().Named(ResultPageName).Hidden());
        scene.Add(new SceneObject("Loading")).Add<MatchSceneBuilder>();
    }

    /// <summary>A match that stops for each lesson. It counts for nothing, and leads back to the menus.</summary>
    public static void BuildTutorial(Scene scene)
    {
        BuildFriendly(scene, TutorialSeed, leave: ResourceController.PostTutorialGamestageLoad);
        MatchdayData.instance.SetIsTutorialMatch(true);
    }

    /// <summary>Two computer sides, of which the viewer may take over the home one.</summary>
    /// <param name="leave">The way out; without one the program ends.</param>
    public static void BuildFriendly(
        Scene scene, int seed, float minutes = OfflineMatchLoader.UsualMinutes, Action? leave = null)
    {
        MatchStatics.Reset();
        // A club match that was called off leaves its opponent's strength behind.
        MatchBotAI.UseOverrideProfile = false;
        _ = new ExhibitionLoader(FixtureMaker.Make(seed), minutes, leave ?? Application.Quit);
        MatchLoadingScreen.Show();
        var builder = scene.Add(new SceneObject("Loading")).Add<MatchSceneBuilder>();
        builder.StartRoutine(MatchDayLoaderZavo.WarmUp(builder));
    }

    protected override void OnStart() => StartRoutine(Build());

    /// <summary>One piece in each frame, so that the loading screen keeps moving.</summary>
    private IEnumerable<Wait> Build()
    {
        foreach (SceneObject? piece in Pieces(Object.Scene!))
        {
            float left = 1 - PieceShare - Progress;
            // How long the figures take depends on the machine, so there the bar moves on ever more slowly.
            Progress += piece == null ? left * Clock.RealDelta / WaitSeconds : MathF.Min(PieceShare, left);
            yield return Wait.NextFrame;
        }
        Progress = 1;
    }

    private static IEnumerable<SceneObject?> Pieces(Scene scene)
    {
        Task<MovementAssets?> movements = Task.Run(MovementAssets.Load);
        Task figures = Task.Run(static () => Resources.Load<IReadOnlyList<Mesh>>(PlayerModelStaticData.CharacterMeshes));
        scene.Add(LoadingHider.Make());
        yield return Place("Stadium");
        SceneObject? extras = Place("PitchExtras");
        if (extras?.GetInChildren<Daylight>() is { } light)
            (light.ShadowReach, light.SmoothsEdges) = (Preset.AllowedShadowReach, Preset.SmoothsEdges);
        yield return extras;
        yield return Place("CharacterTools");
        SceneObject? rigs = Place("MatchCameras");
        List<Camera> cameras = [];
        rigs?.CollectInChildren(cameras);
        cameras.ForEach(static camera => camera.UsesPostProcessing = Preset.HasEffects);
        yield return rigs;
        yield return scene.Add(new Widget { Name = "OverlayCanvasMatch" });
        yield return Place("Match3DUI");
        while (!movements.IsCompleted || !figures.IsCompleted)
            yield return null;
        yield return AnimationLibraryService.Create(scene.Root, movements.Result!).Object;
        yield return Place("MatchAudio");
        scene.Add(new SceneObject(nameof(AsyncImageController))).Add<AsyncImageController>();
        yield return scene.Add(new SceneObject("MatchEngineBridge")).Add<MatchEngineBridge>().Object;
        scene.Add(new SceneObject(nameof(FormationParameters))).Add<FormationParameters>();
        scene.Add(new SceneObject(nameof(PlayerMovementModelProvider))).Add<PlayerMovementModelProvider>();
        yield return scene.Add(new SceneObject("SeController")).Add<SeControllerDriver>().Object;

        SceneObject? Place(string template)
        {
            SceneObject? made = Resources.Load<SceneObject>(template);
            made?.Name = template;
            made?.SetParent(scene.Root);
            return made;
        }
    }
}
