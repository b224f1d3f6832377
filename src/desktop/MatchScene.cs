using Content;
using ME;
using ME.Data;
using Platform;
using VelderSpace;
using Quality = Zavo.GraphicsQualitySettings;

namespace Desktop;

/// <summary>Puts a match on a finished ground and a camera before it.</summary>
internal static class MatchScene
{
    /// <summary>Opens the match in place of the page that asks for it, or tells there why it can't be played.</summary>
    public static void Open(Scene page, FixtureInformation fixture, Action leave)
    {
        if (MatchStart.ProblemOf(fixture) is { } problem)
        {
            page.Add(new Toast(problem, ToastKind.Bad, seconds: 6));
            return;
        }
        Scenes.Register(MatchdayConstants.MATCH_SCENE, scene => Build(scene, fixture, leave).ChangePlayer());
        Scenes.Load(MatchdayConstants.MATCH_SCENE);
    }

    public static MatchPage Build(Scene scene, FixtureInformation fixture, Action leave)
    {
        var watched = new WatchedMatch(fixture);
        FixtureInformation.FixtureData data = fixture.Data;
        scene.Add(Stadium.Make(10_000, Colours(data.home), Colours(data.away)));
        SceneObject match = scene.Add(new SceneObject("Match"));
        match.Add(watched);
        MatchPicture picture = match.Add(new MatchPicture(watched));
        match.Add(new MatchSounds(watched));
        SceneObject eye = scene.Add(new SceneObject("Camera"));
        MatchCamera camera = eye.Add(new MatchCamera(watched));
        scene.Add(new SceneObject("Light")).Add(new Daylight { ShadowReach = ShadowReach });
        return scene.Add(new MatchPage(watched, isAbove => camera.IsAbove = picture.IsFromAbove = isAbove, leave));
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
