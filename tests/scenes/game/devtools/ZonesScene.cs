using System.Numerics;
using ME;
using Platform;

namespace Zavo;

/// <summary>The editor of the roles' rooms.</summary>
public sealed class ZonesScene : TestScene
{
    private readonly FormationZoneCreator editor = new();

    public ZonesScene()
    {
        Step("go to the next role, and see where it defends", driver =>
        {
            string first = driver.Read("roleText");
            driver.Press(Key.Up);
            driver.Expect(driver.Read("roleText") != first, "it is another role");
            driver.Press(Key.Down);
            driver.Press(Key.Tab);
            driver.Expect(driver.Read("stateText") == "DEFENDING" && editor.Zone[0] == new Vector2(4.1f, 4.5f),
                "the room is smaller");
        });
        Step("drag a corner, and copy the room", driver =>
        {
            Vector2 from = OnScreen(new Vector3(4.1f, 0, 4.5f)), to = OnScreen(new Vector3(8, 0, 6));
            (InputKind, Vector2)[] drag =
            [
                (InputKind.PointerMove, from), (InputKind.PointerDown, from),
                (InputKind.PointerMove, to), (InputKind.PointerUp, to),
            ];
            foreach ((InputKind kind, Vector2 at) in drag)
            {
                Input.Feed(new InputEvent(kind, at));
                driver.Step();
            }
            driver.Press(Key.Space);
            driver.Expect(Clipboard.Text.StartsWith("new(8.0f, 6.0f)," + Environment.NewLine + "            new(4.1f, -4.3f),"),
                "the new corner is in the text");
        });
    }

    public override void Build(Scene scene)
    {
        var eye = scene.Add(new SceneObject("Eye") { LocalPosition = new Vector3(0, 40, -12) });
        eye.LookAt(Vector3.Zero, Vector3.UnitY);
        eye.Add(new Camera { Ground = CameraGround.Colour, GroundColour = Look.Hollow });
        // Below the room, or the two would flicker.
        scene.Add(Content.Pitch.Make()).LocalPosition = new Vector3(0, -0.1f, 0);
        scene.Add(new SceneObject("Zone")).Add(editor);
        scene.Add(new Column { Padding = Look.PageMargin, IgnoresPointer = true, Content = [editor.roleText, editor.stateText] });
    }

    private static Vector2 OnScreen(Vector3 place)
    {
        var size = new Vector2(InterfaceHost.Width, InterfaceHost.Height);
        Vector3 at = Camera.Main!.ToScreen(place, size.X / size.Y);
        return new Vector2(at.X, at.Y) * size;
    }
}
