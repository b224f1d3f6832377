using ME;
using ME.Data;
using Platform;

namespace Desktop;

/// <summary>A person plays the home side by keys and mouse.</summary>
public sealed class SteeringScene : TestScene
{
    private const int LongestWaitFrames = 60 * 120;

    public SteeringScene()
    {
        Step("take over and get the ball", driver =>
        {
            driver.Press("Play");
            GetBall(driver);
        });
        Step("sprint until the bar shows", driver =>
        {
            Until(driver, "the sprint bar", () => driver.Sees("Energy") && Steering.Steered!.IsSprinting, () =>
            {
                GetBall(driver);
                Hold(Key.LeftShift, true);
                driver.Hold(Team.goalDirection > 0 ? Key.D : Key.A, 0.4);
            });
            Hold(Key.LeftShift, false);
        });
        Step("hold the pass key", driver =>
        {
            Until(driver, "the power bar", () => driver.Sees("Power"), () =>
            {
                GetBall(driver);
                Hold(Key.J, true);
                driver.Wait(0.3);
            });
        });
        Step("let it go", driver =>
        {
            Hold(Key.J, false);
            driver.Wait(0.7);
            driver.Expect(!driver.Sees("Power"), "the power bar is gone");
        });
        Step("click on the grass", driver =>
        {
            GetBall(driver);
            driver.Press("Pitch");
            driver.Wait(0.7);
        });
        Step("go for the ball", driver =>
        {
            Until(driver, "the opponents' ball", () => !Steering.HasBall && Steering.Steered != null, () => PlayOn(driver));
            Hold(Key.L, true);
            driver.Wait(1.5);
            Hold(Key.L, false);
        });
    }

    private static WatchedMatch Watched => Scenes.FindFirst<WatchedMatch>()!;

    private static SideSteering Steering => Watched.Steering;

    private static cTeam Team => Watched.Game.Match.HomeTeam;

    public override void Build(Scene scene) => MatchBuilder.BuildFriendly(scene, seed: 5);

    private static void GetBall(Driver driver)
    {
        Until(driver, "the ball",
            () => Steering.HasBall && Watched.Game.Match.currentState is { action: actions.DRIBBLE, teamInPlay: TeamID.HOME },
            () =>
        {
            Hold(Key.L, true);
            PlayOn(driver);
        });
        Hold(Key.L, false);
    }

    private static void PlayOn(Driver driver)
    {
        if (Steering.Restart != null)
            driver.Hold(Key.J, 0.1);
        driver.Step();
    }

    private static void Until(Driver driver, string awaited, Func<bool> hasCome, Action go)
    {
        for (int tries = 0; !hasCome(); tries++)
        {
            driver.Expect(tries < LongestWaitFrames && !Watched.Game.IsOver, $"{awaited} comes");
            go();
        }
    }

    private static void Hold(Key key, bool isHeld)
    {
        if (Input.IsHeld(key) != isHeld)
            Input.Feed(new InputEvent(isHeld ? InputKind.KeyDown : InputKind.KeyUp, Code: (int)key));
    }
}
