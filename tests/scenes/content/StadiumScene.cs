/*
 * Puts up a stadium from its resources and regenerates it at other levels, attendances and states
 * of building. PutUp is static and sets no camera, so other scenes can use it for their ground. It
 * must run before Grow or Generate, which reach the generator through its static Instance. Each
 * step calls Grow, which generates, runs two frames and checks the backdrop.
 */
using System.Numerics;
using ME;
using Platform;

namespace Content;

/// <summary>The ground from its first rows to its second tier.</summary>
public sealed class StadiumScene : TestScene
{
    private SceneObject eye = null!;

    public StadiumScene()
    {
        Step("a village ground, a third full, with the town behind it", driver => Grow(driver, level: 1, attendance: 35));
        Step("level 3, with an end being built", driver => Grow(driver, level: 3, attendance: 70, building: 6));
        Step("level 8 has a second tier", driver => Grow(driver, level: 8, attendance: 100));
    }

    private static StadiumGenerator Generator => StadiumGenerator.Instance!;

    public override void Build(Scene scene)
    {
        PutUp(scene, level: 5);
        eye = scene.Add(new SceneObject("Camera") { LocalPosition = new Vector3(-26, 9, -24) });
        eye.Add(new Camera { FieldOfViewDegrees = 44 });
        eye.LookAt(new Vector3(30, 7, 25), Vector3.UnitY);
    }

    /// <summary>A full ground without a match in it.</summary>
    public static void PutUp(Scene scene, int level)
    {
        MatchContent.Register();
        Resources.Instantiate("Stadium", scene.Root);
        Resources.Instantiate("PitchExtras", scene.Root);
        // The slots are created after the stadium has been instantiated and before Generate builds
        // the pieces.
        StadiumSlots.CreateObjects();
        Generate(level, 100, -1);
    }

    private static void Grow(Driver driver, int level, int attendance, int building = -1)
    {
        Daylight.Current.RoofOpening = default;
        Generate(level, attendance, building);
        driver.Step(2);
        // The comparison with 3 binds tighter than ==, so this reads as IsActive == (level < 3):
        // the town must show at level 1 and be hidden at 3 and 8.
        driver.Expect(Scenes.Find("BackgroundS")!.IsActive == level < 3, "the town shows behind low stands only");
    }

    private static void Generate(int level, int attendance, int building)
    {
        // Makes one piece for each stadium position, all of the same level. A piece is under
        // construction when its enum value equals building, as with 6 in the second step; roofs
        // start at level 2.
        StadiumPiece[] pieces = [.. Enum.GetValues<StadiumGenerator.StadiumPos>().Select(at =>
            new StadiumPiece(at, level) { roofType = level > 1 ? 1 : 0, underConstruction = (int)at == building })];
        // Capacity is 100, so attendance reads as a percentage.
        Generator.Crowd.SetCrowdCapacity(100, attendance);
        Generator.GenerateStadium(pieces, level % 3, Colour.Hex("#B3202C"), Colour.White, Colour.Hex("#1F5FBF"),
            Colour.Hex("#FFC857"), true, true);
        Generator.SetSubBenchAppearance(Colour.Hex("#B3202C"), false);
        Generator.CreateBackdrop();
        Generator.Crowd.SetCrowdState(StadiumCrowd.Team.HOME, StadiumCrowd.Action.SITTING);
    }
}
