/*
 * Plays a friendly match and looks at its crowd, first through the match's own view and then
 * through an extra camera. Look switches that camera on and places it; steps that need the match's
 * view or wait for an event switch it off first. The steps run on one match and depend on their
 * order: the goal step skips ahead to a goal, and the later ones carry on from there.
 */
using System.Numerics;
using Desktop;
using ME;
using ME.Crowds;
using ME.Data;
using Platform;

namespace Content;

/// <summary>The stands of a real match from low and near, before and at a goal.</summary>
public sealed class SupportersScene : TestScene
{
    private SceneObject eye = null!;

    public SupportersScene()
    {
        Step("the broadcast view", static driver =>
        {
            driver.ReachKickOff();
            driver.Wait(3);
        });
        Step("benches and flags on the far side", driver =>
        {
            Look(driver, new(-14, 1.7f, 18), new(2, 4.5f, 40));
            driver.Expect(FlagPlacementController.Instance!.m_flagsInWorld.Count > 30, "flags hang in the stands");
        });
        Step("a worn goalmouth and the photographers", driver => Look(driver, new(24, 8, -16), new(45, 1, 2)));
        Step("the roofs shade one side", driver => Look(driver, new(6, 30, -52), new(-14, 0, -4)));
        Step("at a goal the net moves, one end erupts and lights its flares", driver =>
        {
            eye.SetActive(false);
            driver.SkipUntil("a goal", static () => SeController.instance.match.engineStateVal == engineStates.GOAL);
            // Runs frame by frame for up to 60 frames and stops as soon as the net is pushed out
            // by 0.2, so that the checks and the picture catch it stretched.
            for (int frame = 0; frame < 60 && Bulge() < 0.2f; frame++)
                driver.Step();
            driver.Expect(Bulge() >= 0.2f, "the ball pushes the net out");
            // The sign of the ball's speed along x tells which goal it went into: with a positive
            // speed the camera goes to x = 43 and looks at 46.5.
            float end = MathF.Sign(SeController.instance.ballPos.vx);
            Look(driver, new(end * 43, 1.6f, -10), new(end * 46.5f, 1.4f, 0));
            driver.Expect(ActionOf(Scorers) == StadiumCrowd.Action.CHEERING, "the scorers' supporters cheer");
            driver.Expect(ActionOf(cSoccerEngine.otherTeam(Scorers)) == StadiumCrowd.Action.DISAPPOINTED, "the others slump");
            CrowdPyroEffects pyro = CrowdPyroEffects.Instance!;
            // Each side's flares are compared with whether that side scored, so the check fails
            // both when the scorers light none and when the others light any.
            driver.Expect(pyro.homeFlares.Exists(static flare => flare.shouldPlay) == (Scorers == TeamID.HOME)
                && pyro.awayFlares.Exists(static flare => flare.shouldPlay) == (Scorers == TeamID.AWAY),
                "only they light flares");
        });
        Step("the guests' end and the corner beside it", driver =>
        {
            driver.Wait(4.2);
            Look(driver, new(-30, 1.8f, 14), new(-54, 5.5f, 29));
        });
        Step("before the kick-off the commentator's log has the goal", driver =>
        {
            eye.SetActive(false);
            driver.SkipUntil("the log", static () => Zavo.CommenteryParent.Instance!.Opacity > 0);
            driver.Wait(1.5);
        });
    }

    /// <summary>
    /// Can be read only once the match has a current state with a goal in it; the goal step skips
    /// to the GOAL state first.
    /// </summary>
    private static TeamID Scorers => SeController.instance.match.currentState!.goal!.side;

    public override void Build(Scene scene)
    {
        // The seed is chosen for a match with goals, which the step that waits for one needs.
        MatchDriving.BuildFriendly(scene, PlayedMatch.SeedWithGoals());
        eye = scene.Add(new SceneObject("Eye"));
        // Stays off until the first Look, so the opening step shows the broadcast view.
        eye.SetActive(false);
        eye.Add(new Camera { FieldOfViewDegrees = 36, Order = 9, Readiness = 1 });
    }

    private static StadiumCrowd.Action ActionOf(TeamID side) => (StadiumCrowd.Action)MatchStadiumDelegates.GetTeamAction!(side);

    /// <summary>
    /// Pairs the vertices of the moving net with those of the still one by index and returns the
    /// largest distance. This needs both meshes to list their vertices in the same order; a net at
    /// rest gives about zero.
    /// </summary>
    private static float Bulge()
    {
        SceneObject goal = SeController.instance.GetClosestGoalToBall()!;
        Vertex[] Corners(string net) => goal.Find<MeshModel>(net)!.Mesh.Vertices;
        return Corners("GoalNet_Dynam")
            .Zip(Corners("GoalNet_Static"), static (a, b) => Vector3.Distance(a.Position, b.Position)).Max();
    }

    private void Look(Driver driver, Vector3 from, Vector3 at)
    {
        eye.SetActive(true);
        eye.Position = from;
        eye.LookAt(at, Vector3.UnitY);
        // One step lets a frame pass with the camera in its new place before anything is checked.
        driver.Step();
    }
}
