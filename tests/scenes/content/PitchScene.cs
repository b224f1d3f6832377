using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>
/// A player runs a round on a finished ground and kicks a ball. The camera walks
/// round him; drag to walk it yourself.
/// </summary>
public sealed class PitchScene : TestScene
{
    public override void Build(Scene scene)
    {
        StadiumScene.PutUp(scene, level: 5);
        SceneObject ball = scene.Add(Ball.Make());
        ball.Add(new BallFlight());
        SceneObject player =
            scene.Add(Figure.Make(new PersonLook(), new KitLook { Name = "Lindqvist", Number = 9 }, isNear: true));
        player.LocalPosition = new Vector3(27, 0, -1);
        player.Add(new Mover());
        player.Add(new Training { Ball = ball.Get<BallFlight>()! });

        SceneObject eye = scene.Add(new SceneObject("Camera"));
        eye.Add(new Camera { FieldOfViewDegrees = 36, Near = 0.2f });
        eye.Add(new WalkRound { Target = player });
        Daylight.Current.ShadowReach = 16;
        scene.Add(new FrameTimeText());
    }
}
