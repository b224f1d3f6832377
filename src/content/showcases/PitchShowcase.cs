using System.Numerics;
using Platform;

namespace Content;

/// <summary>A player runs a round on a finished ground, stops, turns and kicks a ball. The camera walks round him; drag to walk it yourself.</summary>
public sealed class PitchShowcase : Showcase
{
    public override void Build(Scene scene)
    {
        scene.Add(Stadium.Make(10_000, [Colour.Hex("#B3202C"), Colour.White], [Colour.Hex("#1F5FBF"), Colour.Hex("#FFC857")]));
        SceneObject ball = scene.Add(Ball.Make());
        ball.Add(new BallFlight());
        SceneObject player = scene.Add(Figure.Make(new PersonLook(), new KitLook { Name = "Lindqvist", Number = 9 }, isNear: true));
        player.LocalPosition = new Vector3(27, 0, -1);
        player.Add(new Mover());
        player.Add(new Training { Ball = ball.Get<BallFlight>()! });

        SceneObject eye = scene.Add(new SceneObject("Camera"));
        eye.Add(new Camera { FieldOfViewDegrees = 36, Near = 0.2f });
        eye.Add(new WalkRound { Target = player });
        scene.Add(new SceneObject("Light")).Add(new Daylight { ShadowReach = 16 });
        scene.Add(new FrameTimeText());
    }
}

/// <summary>One round after another, each begun a quarter turn further.</summary>
public sealed class Training : Component
{
    private const int PacesInRound = 14;

    public required BallFlight Ball { get; init; }

    protected override void OnStart() => StartRoutine(Train());

    private IEnumerable<Wait> Train()
    {
        var mover = Get<Mover>()!;
        while (true)
        {
            Vector3 kickFrom = Object.Position + Turned(new Vector3(0, 0, Movements.Stop.TravelAt(9).Position.Z), mover.Heading);
            Ball.Put(kickFrom + Turned(KickMovement.BallPlace, mover.Heading + MathF.PI / 2));

            // As many paces as lead once round, so that the stop begins on the left foot.
            float roundSeconds = PacesInRound * Movements.Jog.Length;
            mover.Steering = MathF.Tau / roundSeconds;
            mover.Play(Movements.Jog);
            yield return Wait.Until(() => mover.Seconds >= roundSeconds);
            mover.Steering = 0;
            foreach (Clip clip in new[] { Movements.Stop, Movements.TurnRight })
            {
                mover.Play(clip);
                yield return Wait.Until(() => mover.Seconds >= clip.Length);
            }
            mover.Play(Movements.Kick);
            yield return Wait.Until(() => mover.Seconds >= KickMovement.ContactSeconds);
            Ball.Kick(Turned(new Vector3(0, 5.5f, 19), mover.Heading));
            yield return Wait.Until(() => mover.Seconds >= Movements.Kick.Length);
            mover.Play(Movements.Idle);
            yield return Wait.Seconds(1.6);
        }
    }

    private static Vector3 Turned(Vector3 way, float heading) => Vector3.Transform(way, Quaternion.CreateFromAxisAngle(Vector3.UnitY, heading));
}

/// <summary>A camera that goes slowly round someone, or as the pointer drags it.</summary>
public sealed class WalkRound : Component
{
    private float angle = 2.6f, height = 2.1f;
    private Vector2 pointer;

    public required SceneObject Target { get; init; }
    public float Distance { get; init; } = 7;

    protected override void OnLateUpdate()
    {
        Vector2 moved = Input.PointerPosition - pointer;
        pointer = Input.PointerPosition;
        if (Input.IsHeld(0))
        {
            angle += moved.X * 0.006f;
            height = Math.Clamp(height + moved.Y * 0.02f, 0.4f, 12);
        }
        else
        {
            angle += Clock.Delta * 0.16f;
        }
        Vector3 middle = Target.Position + new Vector3(0, 0.95f, 0);
        Object.Position = Target.Position + new Vector3(MathF.Sin(angle) * Distance, height, MathF.Cos(angle) * Distance);
        Object.LookAt(middle, Vector3.UnitY);
    }
}
