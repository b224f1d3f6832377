using Content;
using ME;
using ME.Data;
using Platform;
using VelderSpace;
using Zavo;
using Quality = Zavo.GraphicsQualitySettings;

namespace Desktop;

/// <summary>Puts a match on a finished ground and a camera before it.</summary>
internal static class MatchBuilder
{
    /// <summary>The match that the menus have prepared for the user's club. He steers it from the first moment.</summary>
    public static void BuildLeague(Scene scene)
    {
        OfflineMatchLoader league = OfflineMatchLoader.instance;
        Begin(scene, Build(scene, league.fixInfo, league.Minutes, league.LoadBackToMenu, league));
    }

    public static void BuildFriendly(Scene scene, int seed)
    {
        GameData.Register();
        Begin(scene, Build(scene, FixtureMaker.Make(seed), OfflineMatchLoader.UsualMinutes, Application.Quit));
    }

    private static void Begin(Scene scene, IEnumerable<Wait> building) =>
        scene.Add(new SceneObject("Light")).Add(new Daylight { ShadowReach = ShadowReach }).StartRoutine(building);

    /// <summary>One piece in each frame, behind the ground of the menus.</summary>
    private static IEnumerable<Wait> Build(Scene scene, FixtureInformation fixture, float minutes,
        Action leave, OfflineMatchLoader? league = null)
    {
        Ground cover = scene.Add(new Ground { Order = 1, Content = [new Spinner { Anchor = Anchor.Centre }] });
        yield return Wait.NextFrame;
        scene.Add(Stadium.Make(10_000, Colours(fixture.Data.home), Colours(fixture.Data.away)));
        yield return Wait.NextFrame;
        var game = new HeadlessMatch(fixture, minutes);
        yield return Wait.NextFrame;
        SceneObject match = scene.Add(new SceneObject("Match"));
        WatchedMatch watched = match.Add(new WatchedMatch(fixture, game) { IsPaused = true });
        yield return Wait.NextFrame;
        MatchPicture picture = match.Add(new MatchPicture(watched));
        yield return Wait.NextFrame;
        WatchingCamera camera = scene.Add(new SceneObject("Camera")).Add(new WatchingCamera(watched));
        yield return Wait.Until(static () => Camera.Main!.IsReady);

        watched.IsPaused = false;
        match.Add(new MatchSounds(watched));
        MatchPage page =
            scene.Add(new MatchPage(watched, isAbove => camera.IsAbove = picture.IsFromAbove = isAbove, leave, league));
        if (league != null)
            page.ChangePlayer();
        cover.Destroy();
    }

    /// <summary>Shadows cost the most, so the user's choice of quality is about them.</summary>
    private static float ShadowReach => Quality.Stored switch
    {
        Quality.GraphicsQualitySetting.Low => 0,
        Quality.GraphicsQualitySetting.Medium => 22,
        _ => 38,
    };

    private static Colour[] Colours(FixtureInformation.TeamData team) =>
        [Colour.Hex("#" + team.colour), Colour.Hex("#" + team.colourAway)];
}
