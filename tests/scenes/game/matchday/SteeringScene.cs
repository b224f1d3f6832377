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
            driver.ReachKickOff();
            driver.Press("Play");
            GetBall(driver);
        });
        Step("sprint until the bar shows", driver =>
        {
            Until(driver, "the sprint bar", () => Steering.Steered is { IsSprinting: true } sprinter && HasBar(sprinter), () =>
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

    private static SideSteering Steering => MatchDriving.Page.Steering;

    private static cTeam Team => cMatch.instance.HomeTeam;

    public override void Build(Scene scene) => MatchDriving.BuildFriendly(scene, seed: 5);

    private static bool HasBar(cPlayer player) =>
        VisualEngine.PlayerVisualStore.GetPlayerVisuals(player.Id)?.playerCircle
            is Assets.Character.MatchPlayerCircle { EnergyFill.Object.IsActive: true };

    private static void GetBall(Driver driver)
    {
        Until(driver, "the ball",
            () => Steering.HasBall && cMatch.instance.currentState is { action: actions.DRIBBLE, teamInPlay: TeamID.HOME },
            () =>
        {
            Hold(Key.L, true);
            PlayOn(driver);
        });
        Hold(Key.L, false);
    }

    private static void PlayOn(Driver driver)
    {
        driver.ReachKickOff();
        if (Steering.Restart != null)
            driver.Hold(Key.J, 0.1);
        driver.Step();
    }

    private static void Until(Driver driver, string awaited, Func<bool> hasCome, Action go)
    {
        for (int tries = 0; !hasCome(); tries++)
        {
            driver.Expect(tries < LongestWaitFrames && cMatch.instance.finished == 0, $"{awaited} comes");
            go();
        }
    }

    private static void Hold(Key key, bool isHeld)
    {
        if (Input.IsHeld(key) != isHeld)
            Input.Feed(new InputEvent(isHeld ? InputKind.KeyDown : InputKind.KeyUp, Code: (int)key));
    }
}
