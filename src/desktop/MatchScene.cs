using Content;
using ME;
using ME.Data;
using Platform;
using VelderSpace;
using Zavo;
using Quality = Zavo.GraphicsQualitySettings;

namespace Desktop;

/// <summary>Puts a match on a finished ground and a camera before it.</summary>
internal static class MatchScene
{
    /// <summary>The match that the menus have prepared for the user's club. He steers it from the first moment.</summary>
    public static void BuildLeague(Scene scene)
    {
        OfflineMatchLoader league = OfflineMatchLoader.instance;
        Build(scene, new WatchedMatch(league.fixInfo, league.Minutes), league.LoadBackToMenu, league).ChangePlayer();
    }

    public static void BuildFriendly(Scene scene, int seed)
    {
        GameData.Register();
        Build(scene, new WatchedMatch(FixtureMaker.Make(seed)), Application.Quit);
    }

    private static MatchPage Build(Scene scene, WatchedMatch watched, Action leave, OfflineMatchLoader? league = null)
    {
        FixtureInformation.FixtureData data = watched.Fixture.Data;
        scene.Add(Stadium.Make(10_000, Colours(data.home), Colours(data.away)));
        SceneObject match = scene.Add(new SceneObject("Match"));
        match.Add(watched);
        MatchPicture picture = match.Add(new MatchPicture(watched));
        match.Add(new MatchSounds(watched));
        SceneObject eye = scene.Add(new SceneObject("Camera"));
        MatchCamera camera = eye.Add(new MatchCamera(watched));
        scene.Add(new SceneObject("Light")).Add(new Daylight { ShadowReach = ShadowReach });
        return scene.Add(new MatchPage(watched, isAbove => camera.IsAbove = picture.IsFromAbove = isAbove, leave, league));
    }

    /// <summary>Shadows cost the most, so the user's choice of quality is about them.</summary>
    private static float ShadowReach => Quality.Stored switch
    {
        Quality.GraphicsQualitySetting.Low => 0,
        Quality.GraphicsQualitySetting.Medium => 22,
        _ => 38,
    };

    private static Colour[] Colours(FixtureInformation.TeamData team) => [Colour.Hex("#" + team.colour), Colour.Hex("#" + team.colourAway)];
}
