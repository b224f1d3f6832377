/*
 * Builds a fixed match picture from a stadium, two teams with three referees, a ball, a panning
 * camera and an interface page. Build puts everything in place once; after that the components on
 * the people and the camera move it frame by frame. The looks, places and headings set here come
 * from one random source with a fixed seed, so they depend on the order of the draws.
 */
using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>
/// A full ground as a match shows it: 25 people in movement, 10,000 spectators, and a page of the interface over them.
/// </summary>
public sealed class CrowdScene : TestScene
{
    private static readonly KitLook home = new() { Pattern = KitPattern.Stripes };
    private static readonly KitLook away = new()
    {
        Shirt = Colour.Hex("#1F5FBF"), SecondShirt = Colour.Hex("#FFC857"), Pattern = KitPattern.Sash,
        Shorts = Colour.Hex("#12397A"),
        Socks = Colour.Hex("#FFC857"), Trim = Colour.Hex("#FFC857"),
    };
    private static readonly KitLook referee = new()
    {
        Shirt = Colour.Hex("#1A1D24"), Shorts = Colour.Hex("#1A1D24"), Socks = Colour.Hex("#1A1D24"), Trim = Colour.Hex("#E8EA4A")
    };


    public override void Build(Scene scene)
    {
        StadiumScene.PutUp(scene, level: 5);
        // An added, removed or moved draw changes the people that follow, and with them the
        // picture.
        var random = new Random(4);
        SceneObject people = scene.Add(new SceneObject("People"));
        for (int i = 0; i < 25; i++)
        {
            // Indices 0 to 10 are home and 11 to 21 away, both numbered 1 to 11: index 11 gives 11
            // % 11 + 1 = 1. The last three are referees with number 0.
            KitLook kit = (i < 11 ? home : i < 22 ? away : referee) with { Number = i < 22 ? i % 11 + 1 : 0 };
            SceneObject person = people.AddChild(Figure.Make(Someone(random), kit));
            // Upper bounds are exclusive, so x runs from -30 to 29 and z from -20 to 23. Nothing
            // keeps two people from the same spot.
            person.LocalPosition = new Vector3(random.Next(-30, 30), 0, random.Next(-20, 24));
            person.Add(new Mover { Heading = random.NextSingle() * MathF.Tau });
            person.Add(new Wanderer());
        }
        SceneObject ball = scene.Add(Ball.Make());
        ball.LocalPosition = new Vector3(2, 0, 1);

        SceneObject eye = scene.Add(new SceneObject("Camera") { LocalPosition = new Vector3(0, 17, -46) });
        eye.Add(new Camera { FieldOfViewDegrees = 33 });
        eye.Add(new SlowPan());
        scene.Add(new MatchPage());
    }

    /// <summary>
    /// Heights run from 1.68 m to just under 1.96 m. The hair and beard styles are drawn from 1 up,
    /// so the style with value 0 does not occur.
    /// </summary>
    private static PersonLook Someone(Random random) => new()
    {
        HeightMetres = 1.68f + random.NextSingle() * 0.28f,
        SkinColour = random.Next(1, 7),
        HairColour = random.Next(1, 9),
        HairStyle = (HairStyle)random.Next(1, 11),
        Beard = (BeardStyle)random.Next(1, 6),
        Face = random.Next(100),
    };

    private sealed class SlowPan : Component
    {
        /// <summary>
        /// The point looked at swings 14 m to either side, and one full swing takes 2π / 0.25,
        /// about 25 s. It follows the clock and not a sum of frames, so the frame rate does not
        /// change its speed.
        /// </summary>
        protected override void OnUpdate() =>
            Object.LookAt(new Vector3(MathF.Sin((float)Clock.Time * 0.25f) * 14, 0, 1), Vector3.UnitY);
    }

    private sealed class MatchPage : Widget
    {
        public MatchPage()
        {
            AddChild(new Card
            {
                Anchor = Anchor.TopLeft, Margin = 48, Padding = (32, 16), Gap = 4,
                Content =
                [
                    new Text("Harrow Vale  <color=#B9F24AFF>2 : 1</color>  Port Calder", Look.Section),
                    new FrameTimeText { Anchor = null, Margin = 0, Style = Look.Small }
                ],
            });
            AddChild(new Row
            {
                Anchor = Anchor.BottomCentre, Margin = (0, 0, 0, 48),
                Content = [new Button("Tactics"), new Button("Substitutes"), new Button("Speed up", ButtonKind.Main)],
            });
        }
    }
}
