using System.Numerics;
using Assets.Character;
using ME;
using ME.Data;
using Platform;
using Zavo;

namespace Desktop;

/// <summary>A person plays the home side by keys, gamepad and mouse.</summary>
public sealed class SteeringScene : TestScene
{
    public SteeringScene()
    {
        Step("take over and get the ball", driver =>
        {
            driver.TakeOver();
            driver.GetBall();
            driver.Expect(KeyOn(driver, "Pass") == "J" && driver.Sees("Minimap"), "keys and minimap show");
            PlateModel energy = Marker(Hands.Steered!).Object.Find<PlateModel>("EnergySprite")!;
            // The marks on the pitch follow what is decided in a frame.
            driver.Wait(0.1);
            driver.Expect(energy.Enabled, "his energy shows at his feet");
        });
        Step("sprint until the bar shows", driver => driver.PlayUntil("the sprint bar",
            () => Hands.Controls.CurrentPlayer is { IsSprinting: true } sprinter && Marker(sprinter).EnergyFill.Object.IsActive,
            () =>
        {
            Hands.Hold(Key.LeftShift);
            Hands.Hold(Key.L);
            Hands.Hold(Ahead > 0 ? Key.D : Key.A);
        }));
        Step("hold the pass key", driver =>
        {
            Input.Feed(new InputEvent(InputKind.FocusLost));
            driver.Step();
            driver.GetBall();
            Hands.Hold(Key.J);
            driver.Wait(0.35);
            driver.Expect(Marker(Hands.Steered!).PowerIndicator.IsActive, "the power bar shows");
        });
        Step("swipe from the man on the ball", driver =>
        {
            Hands.Hold(Key.J, false);
            driver.Wait(0.7);
            driver.GetBall();
            Vector3 from = Hands.Steered!.GetPositionAbs(SeController.instance.time).ToScreen();
            driver.Swipe(from, from + new Vector3(7 * Ahead, 0, 4));
            driver.Wait(0.2);
            driver.Expect(Scenes.FindFirst<SwipeLayer>()!.Widget.Points.Count > 3, "its line fades on the grass");
        });
        Step("lead him, tackle and slide with the mouse", driver =>
        {
            driver.GetBall();
            Vector3 aside = Place(Hands.Steered!) + new Vector3(0, 0, 12);
            driver.Swipe(aside, aside);
            driver.Expect(cMatch.instance.Inputs.HomeDribbleInput is MatchInputDribble, "a click on the grass leads him there");

            GoIn(driver, static _ => Vector3.Zero);
            driver.Expect(cMatch.instance.Inputs.HomeInput is MatchInputTackle, "a click on the defender tackles");
            // Else the first tackle could win the ball during the swipe.
            driver.Wait(1.5);
            GoIn(driver, static man =>
                cMatch.instance.ball.getPositionAbs(SeController.instance.time + 0.25f).ToScreen() - Place(man));
            driver.Expect(cMatch.instance.Inputs.HomeInput is MatchInputSlideTackle, "a swipe from him slides");
        });
        Step("go for the ball with a gamepad", driver =>
        {
            driver.LoseBall();
            Hands.Hold(Hands.Tackle);
            driver.Wait(0.1);
            driver.Expect(KeyOn(driver, "PressTackle") == "X", "the buttons name the gamepad's");
        });
        Step("aim a restart", driver =>
        {
            Hands.Hold(Hands.Tackle, false);
            _ = new ClumsyOpponent { Only = FixedRollbackType.ThrowIn };
            driver.PlayUntil("a throw-in of one's own", () => Hands.Restart == FixedRollbackType.ThrowIn);
            driver.Wait(1.2);
            driver.Hold(Key.S, 0.1);
            driver.Expect(SetPieceTargetUI.Instance!.HasUsedCursor(), "the circle follows the stick");
            driver.Expect(driver.Find<Text>("Seconds").Value is "9" or "8", "the seconds left are counted");
        });
        Step("lose the gamepad", static driver =>
        {
            Hands.Hold(Hands.Pass);
            driver.Step();
            Input.Feed(new InputEvent(InputKind.PadLost));
            driver.Wait(1);
            driver.Expect(SeController.instance.matchPaused && !Input.IsHeld(Hands.Pass), "the match waits, unplayed");
        });
    }

    private static int Ahead => cMatch.instance.HomeTeam.goalDirection;

    public override void Build(Scene scene) => MatchDriving.BuildFriendly(scene, seed: 5, minutes: 20);

    private static Vector3 Place(cPlayer man) => man.GetPositionAbs(SeController.instance.time).ToScreen();

    private static void GoIn(Driver driver, Func<cPlayer, Vector3> way)
    {
        driver.LoseBall();
        driver.PlayUntil("a defender near the ball", () => !Hands.HasBall && Hands.Steered is { } near
            && cMatch.instance is { action: actions.DRIBBLE, teamVal: TeamID.AWAY, ball: var ball }
            && v3d.dist(near.GetPositionAbs(SeController.instance.time), ball.getPositionAbs(SeController.instance.time)) < 7
            && Playing.KeepsBall(0.5f) && Playing.IsInTheOpen(Place(near)));
        cPlayer man = Hands.Steered!;
        driver.Swipe(Place(man), Place(man) + way(man));
    }

    private static string KeyOn(Driver driver, string button) => driver.Find(button).Find<Text>("KeyCap/KeybindText")!.Value;

    private static MatchPlayerCircle Marker(cPlayer player) =>
        (MatchPlayerCircle)VisualEngine.PlayerVisualStore.GetPlayerVisuals(player.Id)!.playerCircle!;
}
