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
        Step("go for the ball with a gamepad", driver =>
        {
            driver.LoseBall();
            Hands.Hold(Hands.Tackle);
            driver.Wait(0.8);
            driver.Expect(KeyOn(driver, "PressTackle") == "X", "the buttons name the gamepad's");
        });
        Step("aim a restart", driver =>
        {
            driver.PlayUntil("a restart of one's own", () => Hands.Restart is not (null or FixedRollbackType.KickOff), () =>
            {
                Hands.Hold(Hands.Tackle, false);
                if (Hands.HasBall)
                    Hands.Tap(Hands.Pass);
            }, takesRestarts: false);
            driver.Wait(1.2);
            driver.Hold(Key.S, 0.1);
            driver.Expect(SetPieceTargetUI.Instance!.HasUsedCursor(), "the circle follows the stick");
            driver.Expect(driver.Find<Text>("Seconds").Value is "9" or "8", "the seconds left are counted");
        });
    }

    private static int Ahead => cMatch.instance.HomeTeam.goalDirection;

    public override void Build(Scene scene) => MatchDriving.BuildFriendly(scene, seed: 5);

    private static string KeyOn(Driver driver, string button) => driver.Find(button).Find<Text>("KeyCap/KeybindText")!.Value;

    private static MatchPlayerCircle Marker(cPlayer player) =>
        (MatchPlayerCircle)VisualEngine.PlayerVisualStore.GetPlayerVisuals(player.Id)!.playerCircle!;
}
