using System.Numerics;
using ME;
using Platform;

namespace Content;

/// <summary>Kick the ball, watch where it goes, turn time back and kick again.</summary>
public sealed class BallScene : TestScene
{
    private BallField field = null!;

    public BallScene()
    {
        Step("kick it low along the pitch", driver =>
        {
            driver.Drag("Field", new Vector2(500, 0));
            driver.Expect(driver.Read("Outcome") == "Goal!", "a straight kick from the middle is a goal");
            driver.Wait(3);
            driver.Expect(field.Place.vx > 20, "the ball is on its way to the right");
        });
        Step("go back in time and kick it the other way", driver =>
        {
            driver.Drag("Time", new Vector2(-900, 0));
            driver.Expect(field.Place.vx < 1, "the ball is back in the middle");
            driver.Drag("Field", new Vector2(0, -400));
            driver.Expect(driver.Read("Outcome") == "Over the touchline", "the new kick has replaced the old one");
        });
    }

    public override void Build(Scene scene)
    {
        SceneObject pitch = scene.Add(Pitch.Make());
        field = pitch.Add(new BallField());
        SceneObject eye = scene.Add(new SceneObject("Camera") { LocalPosition = new Vector3(0, 50, -82) });
        eye.LookAt(new Vector3(0, 0, -12), Vector3.UnitY);
        Camera camera = eye.Add(new Camera { FieldOfViewDegrees = 38 });
        scene.Add(new BallPage(field, camera));
    }

    private sealed class BallPage : Widget
    {
        private readonly BallField field;
        private readonly Camera camera;
        private readonly Text outcome;
        private readonly Slider lift, curl, time;
        private Vector3 pressed;

        public BallPage(BallField field, Camera camera)
        {
            (this.field, this.camera) = (field, camera);
            Content =
            [
                new Widget { Name = "Field", DragStarted = at => pressed = OnGrass(at), DragEnded = Kick },
                new Card
                {
                    Anchor = Anchor.BottomEdge, Margin = Look.PageMargin,
                    Content =
                    [
                        new Text(field.Outcome, Look.Section) { Name = "Outcome" }.As(out outcome),
                        new Row
                        {
                            ContentAnchor = Anchor.MiddleAcross,
                            Content =
                            [
                                new Text("Lift"), new Slider(0, 15) { Name = "Lift", Grow = 1 }.As(out lift),
                                new Text("Curl"), new Slider(-8, 8) { Name = "Curl", Grow = 1 }.As(out curl),
                                new Text("Time"), new Slider(0, 1, 0, field.GoTo) { Name = "Time", Grow = 2 }.As(out time),
                                new Button("Go on", clicked: () => field.IsPaused = false),
                            ],
                        },
                    ],
                },
            ];
            Add(new EveryFrame(Show));
        }

        private void Kick(Vector2 at)
        {
            Vector3 way = (OnGrass(at) - pressed) * 0.9f;
            var speed = new v3d(way.X, -way.Z, 0);
            field.Kick(v3d.normScale(speed, MathF.Min(v3d.length(speed), 34)) + new v3d(0, 0, lift.Value), curl.Value);
        }

        private Vector3 OnGrass(Vector2 onCanvas)
        {
            Vector2 canvas = InterfaceHost.CanvasSize;
            (Vector3 origin, Vector3 direction) = camera.RayThrough(onCanvas / canvas, canvas.X / canvas.Y);
            return origin - direction * (origin.Y / direction.Y);
        }

        private void Show()
        {
            outcome.Value = field.Outcome;
            time.Max = MathF.Max(1, field.Latest);
            time.SetQuietly(field.Time);
        }
    }
}
