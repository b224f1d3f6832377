/*
 * Opens the tools that draw over a running match one after another: stored states, weighed
 * decisions, tags and paths. The first step brings the match to open play, and each later step
 * closes what the one before opened. The last checks that no receiver of debug lines is left.
 * NearMiddle and ShiftClick together tag a player as a real pointer would, by a place in the
 * picture.
 */
using System.Numerics;
using Desktop;
using ME;
using Platform;

namespace Zavo;

/// <summary>Stored states, decisions, tagged players and paths of a running match.</summary>
public sealed class PitchToolsScene : TestScene
{
    private static SeController Scene => SeController.instance;

    public override string Name => "pitch-tools";

    public PitchToolsScene()
    {
        Step("see the states that are kept", driver =>
        {
            driver.ReachKickOff();
            driver.SkipUntil("open play", static () => Scene.match.engineStateVal == engineStates.PLAYER_IN_CONTROL);
            driver.Press("Open States");
            driver.Wait(1);
            // Both counts are read in the same frame, since the match goes on storing states.
            driver.Expect(Scenes.FindFirst<MatchStateViewer>()!.Count == Scene.match.stateHistory.Count,
                "there is a bar for each");
        });
        Step("see what the player on the ball weighs", driver =>
        {
            driver.Press("Open States");
            driver.Press("Open Choices");
            // The option is listed only when the player on the ball has such a pass, so the match
            // runs on until one turns up.
            driver.SkipUntil("a pass to weigh", () => driver.Sees("Forward Pass"));
            driver.Press("Forward Pass");
            // The terms appear once a pass has been weighed with explaining on, which may take
            // some more of the match.
            driver.SkipUntil("an explained pass", () => driver.Read("Terms").Contains("Distance Score"));
            driver.Wait(0.3);
            Rect panel = driver.Find("DecisionViewer").AreaOnCanvas;
            // The panel's right edge must meet the canvas's: on a canvas 1920 wide, a panel 400
            // wide has to stand at 1520, give or take less than 1.
            driver.Expect(MathF.Abs(panel.X + panel.Width - InterfaceHost.CanvasSize.X) < 1, "the panel has slid in");
        });
        Step("tag a player, and draw paths", driver =>
        {
            driver.Press("Open Choices");
            // Explaining is a static switch, so closing the panel has to turn it off for the whole
            // match.
            driver.Expect(!cDecisionData.Explains, "nothing is explained any more");
            driver.Press("Open Tags");
            driver.Press("Open Paths");
            ShiftClick(driver, NearMiddle());
            driver.Expect(cDebugMatch.taggedPlayer != null, "somebody is tagged");
            driver.Expect(DebugLineView.Open().Count > 400, "the paths are drawn");
        });
        Step("put the tools away", driver =>
        {
            driver.Press("Open Tags");
            driver.Press("Open Paths");
            driver.Wait(1.5);
            driver.Expect(ME.Debug.LineDrawn == null, "nobody waits for lines any more");
        });
    }

    public override void Build(Scene scene)
    {
        DeveloperTools.AreOnWithoutAccount = true;
        MatchDriving.BuildFriendly(scene, seed: 4);
    }

    /// <summary>Where the picture has the player who is nearest to its middle, in pixels.</summary>
    private static Vector2 NearMiddle()
    {
        var size = new Vector2(InterfaceHost.Width, InterfaceHost.Height);
        Camera camera = MatchCameraController.instance!.getDebugCam()!;
        // Players are taken one simulation step behind the match's time. The camera gives
        // fractions of the picture, which the size turns into pixels: (0.5, 0.25) of 1600 by 900
        // is (800, 225). MinBy throws if there are no players.
        return Scene.match.teams.SelectMany(static team => team.teamPos.Select(static entry => entry.Value))
            .Select(player => camera.ToScreen(
                cDebugMatch.toDrawCoords(player.getPosition(Scene.time - ME.Match.SimTime)), size.X / size.Y))
            .Select(at => new Vector2(at.X, at.Y) * size).MinBy(at => Vector2.Distance(at, size / 2));
    }

    private static void ShiftClick(Driver driver, Vector2 at)
    {
        // Shift goes down before the pointer moves and comes up after its release, so it is held
        // for the whole click. Each pointer event gets a step of its own, so that they aren't all
        // handled in one frame.
        Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)Key.LeftShift));
        foreach (InputKind kind in (InputKind[])[InputKind.PointerMove, InputKind.PointerDown, InputKind.PointerUp])
        {
            Input.Feed(new InputEvent(kind, at));
            driver.Step();
        }
        Input.Feed(new InputEvent(InputKind.KeyUp, Code: (int)Key.LeftShift));
    }
}
