/*
 * Connects the match's stadium delegates to the generator and crowd in the scene. CreateObjects
 * puts both components on the container, and Fill assigns the delegates. Each delegate looks the
 * generator up when it is called, so Fill itself needs no scene, but a call without a generator
 * fails. GenerateForFixture is the full path: it loads materials, fills the crowd, completes the
 * pieces, builds, and then paints the benches.
 */
using static ME.MatchStadiumDelegates;
using CrowdAction = ME.StadiumCrowd.Action;

namespace ME;

/// <summary>What a host's loader does to let the match drive the scene's stadium.</summary>
public static class StadiumSlots
{
    /// <summary>
    /// Passed as both capacity and attendance, so only their ratio of 1 matters.
    /// </summary>
    private const int FullHouse = 9_999_999;

    private static StadiumGenerator Generator => StadiumGenerator.Instance!;
    private static StadiumCrowd Crowd => Generator.Crowd;

    public static void CreateObjects()
    {
        SceneObject container = Scenes.Find("StadiumContainer")!;
        // Both components must share one object, because the generator gets its crowd from its
        // own. Repeated calls add nothing.
        container.GetOrAdd<StadiumCrowd>();
        container.GetOrAdd<StadiumGenerator>();
    }

    public static void Fill()
    {
        LoadCrowdMaterials = static () => Crowd.LoadMaterials();
        // The attendance is dropped and the capacity given twice, so the ground is always full.
        SetCrowdCapacity = static (capacity, _) => Crowd.SetCrowdCapacity(capacity, capacity);
        ToggleCrowd = static active => Generator.ToggleCrowd(active);
        // The arguments are ignored, and the current fixture must be set before the call.
        GenerateStadium = static (_, _, _) => GenerateForFixture(MatchdayData.matchFixture!);
        GenerateStadiumInMatch = Generate;
        SetSubBenchAppearance = static (colour, hasSubs) => Generator.SetSubBenchAppearance(colour, hasSubs);
        ShowCameraStandRoof = static (showRoof, isQuickMatch) => Generator.ShowCameraStandRoof(showRoof, isQuickMatch);
        SetCrowdSpeed = static speed => Crowd.SetCrowdSpeed(speed);
        // The number is that of StadiumCrowd.Action, from 0 for DISAPPOINTED to 3 for CHEERING.
        GetTeamAction = static side => (int)(side == TeamID.HOME ? Crowd.HomeCurrentAction : Crowd.AwayCurrentAction);
        DisableAllStadiumSections = static () => Generator.DisableAllStadiumSections();
        (SetCrowdSitting, SetCrowdStanding) = (Doing(CrowdAction.SITTING), Doing(CrowdAction.STANDING));
        (SetCrowdDisappointed, SetCrowdCheering) = (Doing(CrowdAction.DISAPPOINTED), Doing(CrowdAction.CHEERING));
    }

    /// <summary>
    /// The side is cast by number, so TeamID must give home and away the values of
    /// StadiumCrowd.Team.
    /// </summary>
    private static Action<TeamID> Doing(CrowdAction action) => side => Crowd.SetCrowdState((StadiumCrowd.Team)side, action);

    private static void GenerateForFixture(MatchdayFixture fixture)
    {
        Crowd.LoadMaterials();
        // Comes before the build, since the blocks are filled as they are made.
        Crowd.SetCrowdCapacity(FullHouse, FullHouse);
        // A position the ground does not list, or a ground with no list, gets a default piece,
        // which is a corner if its number is odd.
        MatchdayStadium ground = fixture.homeTeam.stadium;
        // The generator needs all eight, in their order.
        MatchdayStadiumPiece[] pieces =
        [
            .. Enum.GetValues<MatchdayStadiumPos>().Select(at => ground.Pieces?.FirstOrDefault(piece => piece.location == at)
                ?? new MatchdayStadiumPiece(at, StadiumPiece.MatchLevel, (int)at % 2 == 1)),
        ];
        (Colour home1, Colour home2) = ColoursOf(fixture.homeTeam);
        (Colour away1, Colour away2) = ColoursOf(fixture.awayTeam);
        // The last argument forces a rebuild, so a new fixture replaces a stadium that already
        // stands.
        Generate(pieces, ground.PitchType, home1, home2, away1, away2, true, true);
        // Needs the finished build for the level of the north stand and the seat colour. That
        // colour is read from the material, so the benches match seats that were lightened.
        Generator.SetSubBenchAppearance(StadiumGenerator.seatsMaterial!.GetColour("_BaseColor"), false);
    }

    /// <summary>
    /// Each piece is converted anew, so what the generator changes on its pieces does not reach the
    /// caller's.
    /// </summary>
    private static void Generate(MatchdayStadiumPiece[] pieces, int pitchPattern, Colour c1, Colour c2, Colour c3, Colour c4,
        bool showCrowd, bool forceRegenerate) => Generator.GenerateStadium(
        [.. pieces.Select(static piece => new StadiumPiece(piece))], pitchPattern, c1, c2, c3, c4, showCrowd, forceRegenerate);

    /// <summary>
    /// Each colour falls back on its own, so a kit with only a first colour still takes the team's
    /// second.
    /// </summary>
    private static (Colour, Colour) ColoursOf(MatchdayTeam team) => (
        MatchdayHelpers.HexToColour(team.kit.HomeColour1 ?? team.primaryColour),
        MatchdayHelpers.HexToColour(team.kit.HomeColour2 ?? team.secondaryColour));
}
