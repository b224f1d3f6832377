/*
 * Builds one still scene with line, sprite and particle models around a standing player, plus a
 * second camera drawing from above into part of the screen. Build creates one RenderedPicture and
 * gives the same instance to the card's Image and to a Photographer added to the player. The card
 * is therefore in place before the picture has any content. Photographer fills it once, from a
 * routine started in OnStart, by rendering the player's own figure through a temporary camera.
 */
using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>
/// Lines, sprites and particles; a second camera in a corner; a portrait drawn off the screen and shown on a card.
/// </summary>
public sealed class EffectsScene : TestScene
{
    public override void Build(Scene scene)
    {
        scene.Add(Pitch.Make());
        SceneObject player = scene.Add(Figure.Make(new PersonLook { HairStyle = HairStyle.Afro, Beard = BeardStyle.Goatee },
            new KitLook { Name = "Sorel", Number = 10 }, isNear: true));
        player.Add(new Mover()).Play(Movements.Idle);
        player.Get<Mover>()!.Heading = MathF.PI;

        var circle = new LineModel
        {
            LiesFlat = true, IsClosed = true, StartColour = Look.Accent, EndColour = Look.Accent,
            StartWidth = 0.07f, EndWidth = 0.07f
        };
        // Forty points lie 9 degrees apart, the last at 351 degrees. IsClosed joins it back to the
        // first, so the start must not be repeated.
        for (int i = 0; i < 40; i++)
            circle.Points.Add(new Vector3(MathF.Sin(i * MathF.Tau / 40) * 0.7f, 0.02f, MathF.Cos(i * MathF.Tau / 40) * 0.7f));
        scene.Add(new SceneObject("Circle")).Add(circle);

        var flight = new LineModel
        {
            StartColour = Colour.White, EndColour = Look.Information.WithAlpha(0), StartWidth = 0.05f, EndWidth = 0.3f
        };
        // The product i * (24 - i) is zero at both ends and largest in the middle, which gives an
        // arc: height 0.1 at i = 0 and 24, and 0.1 + 144 * 0.016 = 2.4 at i = 12.
        for (int i = 0; i <= 24; i++)
            flight.Points.Add(new Vector3(1 + i * 0.35f, 0.1f + i * (24 - i) * 0.016f, 1 + i * 0.3f));
        scene.Add(new SceneObject("Flight")).Add(flight);

        var mark = new DrawnPicture(128, 128, static painter =>
        {
            painter.Oval(new Rect(4, 4, 120, 120), Look.Premium);
            // Scaling comes first, then the shift: icon point (12, 12) lands on (64, 63). Swapped,
            // the shift would be scaled by four as well.
            painter.Transform(Matrix3x2.CreateScale(4) * Matrix3x2.CreateTranslation(16, 15));
            painter.Draw(Icons.Star, Look.OnAccent);
        });
        scene.Add(new SceneObject("Mark") { LocalPosition = new Vector3(0, 2.25f, 0) })
            .Add(new SpriteModel(mark, new Vector2(0.3f)));
        scene.Add(new SceneObject("Confetti") { LocalPosition = new Vector3(-2, 0.2f, 1) }).Add(new ParticleModel
        {
            Velocity = new Vector3(0, 5.5f, 0), Spread = new Vector3(1.2f, 1, 1.2f), PerSecond = 90,
            Size = 0.07f, StartColours = [Look.Accent, Look.Premium, Look.Bad, Look.Information],
        });

        SceneObject eye = scene.Add(new SceneObject("Camera") { LocalPosition = new Vector3(0.4f, 1.7f, -6) });
        eye.LookAt(new Vector3(0.4f, 1.2f, 0), Vector3.UnitY);
        eye.Add(new Camera { Near = 0.1f });
        SceneObject above = scene.Add(new SceneObject("MapCamera") { LocalPosition = new Vector3(0, 60, 0) });
        // The view goes straight down, parallel to UnitY, so another axis has to say which way is
        // up.
        above.LookAt(Vector3.Zero, Vector3.UnitZ);
        above.Add(new Camera
        {
            Order = 1, FlatSize = 36, Area = new Vector4(0.70f, 0.04f, 0.27f, 0.34f),
            Ground = CameraGround.Colour, GroundColour = Look.GroundTop
        });

        var portrait = new RenderedPicture(256, 256);
        scene.Add(new Card
        {
            Anchor = Anchor.BottomLeft, Margin = 48,
            Content = [new Image(portrait) { Width = 256, Height = 256 }, new Text("Sorel", Look.BodyStrong) { Align = 0.5f }]
        });
        player.Add(new Photographer(portrait));
    }

    /// <summary>Takes one picture of the head, over a clear ground.</summary>
    private sealed class Photographer(RenderedPicture portrait) : Component
    {
        protected override void OnStart() => StartRoutine(Take());

        private IEnumerable<Wait> Take()
        {
            yield return Wait.EndOfFrame;
            SceneObject stand =
                Object.AddChild(new SceneObject("Photographer") { LocalPosition = new Vector3(0.25f, 1.72f, -1.5f) });
            stand.LookAt(new Vector3(0, 1.63f, 0), Vector3.UnitY);
            Camera camera = stand.Add(new Camera
            {
                FieldOfViewDegrees = 19, Near = 0.1f, Target = portrait,
                Ground = CameraGround.Colour, GroundColour = Colour.Clear, Layers = ["Person"]
            });
            // The camera draws the "Person" layer alone, so the figure is moved there just for
            // this shot. Nothing yields before the layer is set back, and the other cameras never
            // meet the change between frames. Restoring writes "Default" to the whole tree,
            // whatever layer a part had before.
            SetLayer(Object, "Person");
            portrait.Render(camera);
            SetLayer(Object, "Default");
            stand.Destroy();
        }

        /// <summary>
        /// Sets the item and then calls itself for each child; an item without children ends the
        /// descent.
        /// </summary>
        private static void SetLayer(SceneObject item, string layer)
        {
            item.Layer = layer;
            foreach (SceneObject child in item.Children)
                SetLayer(child, layer);
        }
    }
}
