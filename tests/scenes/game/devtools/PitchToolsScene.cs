using System.Numerics;
using Desktop;
using ME;
using Platform;

namespace Zavo;

/// <summary>Tagged players, paths and stored states of a running match.</summary>
public sealed class PitchToolsScene : TestScene
{
    private readonly SceneObject tools = new("Tools");
    private MatchStateViewer states = null!;

    private static SeController Scene => SeController.instance;

    public override string Name => "pitch-tools";

    public PitchToolsScene()
    {
        Step("reach open play", driver =>
        {
            driver.ReachKickOff();
            driver.SkipUntil("open play", static () => Scene.match.engineStateVal == engineStates.PLAYER_IN_CONTROL);
        });
        Step("see the states that are kept", driver =>
        {
            states = new MatchStateViewer();
            Scenes.Active!.Add(new Widget { Content = [states.Layout()] });
            driver.Wait(2);
            driver.Expect(states.Count == Scene.match.stateHistory.Count, "there is a bar for each");
        });
        Step("tag the player in the middle of the picture", driver =>
        {
            tools.Add<EngineDebugTools>();
            Scenes.Active!.Add(tools);
            cPlayer player = Scene.match.HomeTeam.players[9];
            Vector3 at = MatchCameraController.instance!.getDebugCam()!.ToScreen(
                cDebugMatch.toDrawCoords(player.getPosition(Scene.time - ME.Match.SimTime)), 16 / 9f);
            ShiftClick(driver, new Vector2(at.X, at.Y));
            driver.Expect(cDebugMatch.taggedPlayer != null, $"{cDebugMatch.taggedPlayer?.playerNum} is tagged");
        });
        Step("draw the ball's path and his", driver =>
        {
            tools.Add<BallPathDrawrer>();
            tools.Add(new PlayerPathDrawrer { playerToDraw = cDebugMatch.taggedPlayer!.playerNum });
            driver.Wait(0.5);
            driver.Expect(DebugLineView.Open().Count > 400, "the lines are there");
        });
        Step("put the tools away", driver =>
        {
            tools.Destroy();
            DebugLineView.Open().Object.Destroy();
            driver.Wait(0.2);
            driver.Expect(ME.Debug.LineDrawn == null, "nobody asks for lines");
        });
    }

    public override void Build(Scene scene) => MatchDriving.BuildFriendly(scene, seed: 4);

    private static void ShiftClick(Driver driver, Vector2 share)
    {
        Vector2 at = share * new Vector2(InterfaceHost.Width, InterfaceHost.Height);
        Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)Key.LeftShift));
        foreach (InputKind kind in (InputKind[])[InputKind.PointerMove, InputKind.PointerDown, InputKind.PointerUp])
        {
            Input.Feed(new InputEvent(kind, at));
            driver.Step();
        }
        Input.Feed(new InputEvent(InputKind.KeyUp, Code: (int)Key.LeftShift));
    }
}
