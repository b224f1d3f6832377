using ME;
using ME.Data;
using Platform;

namespace Content;

/// <summary>The cameras, staged scenes and captions of a match, by the names under which the engine asks for them.</summary>
public static class Broadcast
{
    public static void Register()
    {
        Resources.Register("MatchCameras", CameraRigs.Make);
        Resources.Register("Match3DUI", static () => new BroadcastOverlay());
        ClubWipe.RegisterPictures();
        Resources.Register("Cutscenes/CutscenesController", MakeController);
        Resources.Register("Cutscenes/Cutscenes", MakeController);
        Resources.Register(CutScenesController.PREFAB_NAME_PREMATCH_LINEUP, Lineup.Make);
        Resources.Register(CutScenesController.PREFAB_NAME_GOAL, Celebrations.Make);
        Resources.Register(CutScenesController.PREFAB_NAME_HALF_TIME, HalfTime.Make);
        Resources.Register(CutScenesController.PREFAB_NAME_POST_MATCH_WIN, FinalWhistle.Make);
        Resources.Register(CutScenesController.PREFAB_NAME_TROPHY_CELEBRATION, TrophyLift.Make);
        Resources.Register("Cutscenes/Champions", SeasonEnd.Champions);
        Resources.Register("Cutscenes/Relegation", SeasonEnd.Relegation);
    }

    internal static FixtureInformation.TeamData Side(TeamID side) =>
        MatchdayData.matchFixture!.CurrentFixture!.GetTeamData(side);

    internal static (Colour First, Colour Second) ColoursOf(TeamID side) =>
        (Colour.Hex("#" + Side(side).colour), Colour.Hex("#" + Side(side).colourAway));

    internal static string Words(string key) => MatchdayData.instance.GetTranslation.Execute(key);

    private static SceneObject MakeController()
    {
        var cutscenes = new SceneObject();
        SceneObject lens = cutscenes.AddChild(new SceneObject("CutsceneCamera").Hidden());
        lens.Add<CameraBrain>();
        cutscenes.Add(new CutScenesController { Camera = lens.Add(new Camera { Far = CameraRigs.Far }) });
        return cutscenes;
    }
}
