using System.Numerics;
using ME;
using Platform;

namespace Content;

/// <summary>The values of one of the four cameras that the user can play with. Metres, degrees and seconds.</summary>
internal sealed record PlayRig
{
    /// <summary>The usual view. It stops short of the far side and the ends, to keep the stands within a sixth.</summary>
    public static readonly PlayRig Sideline = new()
    {
        Distance = 54, Beyond = 6.5f, Tilt = 22, Degrees = 18, Turn = 7, FollowAcross = 1, Near = -20.5f, Far = 16, Farthest = 31,
        WiderAtGoal = 1, WiderForKeeper = 2.5f, FurtherAtGoal = 3, CentresFreeKicks = false,
    };

    public static readonly PlayRig Television = new()
    {
        Distance = 56, Tilt = 23, Degrees = 20, Turn = 24, FollowAcross = 0.8f, Near = -22, Far = 18, Farthest = 38,
    };

    public static readonly PlayRig Low = new()
    {
        Distance = 34, Tilt = 20, Degrees = 26, Turn = 18, FollowAcross = 0.9f, Near = -22, Far = 20, Farthest = 41,
    };

    public static readonly PlayRig Panoramic = new()
    {
        Distance = 56, Tilt = 36, Degrees = 28, Turn = 0, FollowAcross = 0.7f, Near = -17, Far = 16, Farthest = 29,
    };

    /// <summary>How far it looks ahead of play.</summary>
    private const float Lead = 4;

    /// <summary>From the point on the grass that it looks at.</summary>
    public required float Distance { get; init; }

    /// <summary>How far it looks beyond the ball, which leaves room above for a high one.</summary>
    public float Beyond { get; init; } = 3.5f;

    public required float Tilt { get; init; }
    public required float Degrees { get; init; }

    /// <summary>Added to its angle of view near a goal, and while a keeper has the ball.</summary>
    public float WiderAtGoal { get; init; } = 2;

    public float WiderForKeeper { get; init; } = 6;

    /// <summary>Then it goes to a free kick that is no chance to shoot without heeding its limits.</summary>
    public bool CentresFreeKicks { get; init; } = true;

    /// <summary>How far it turns towards a goal that is near.</summary>
    public required float Turn { get; init; }

    /// <summary>The share of the ball's way across the pitch that it goes along with.</summary>
    public required float FollowAcross { get; init; }

    /// <summary>The limits of the point that it looks at: across the pitch, and along it.</summary>
    public required float Near { get; init; }

    public required float Far { get; init; }
    public required float Farthest { get; init; }

    /// <summary>How much further along it may look while that goal is under attack.</summary>
    public float FurtherAtGoal { get; init; }

    public void Fit(SceneObject rig, Camera camera)
    {
        SceneObject target = rig.AddChild(new SceneObject("TargetPosition")), pivot = target.AddChild(new SceneObject("Pivot"));
        SceneObject mount = Mount(pivot, "Target1", Tilt);
        (camera.Object.Position, camera.Object.Rotation) = (mount.Position, mount.Rotation);
        var follower = rig.Add(new VornCameraController2
        {
            Enabled = false,
            VornCamera = camera, TransformTargetPosition = target, TransformTargetPivot = pivot,
            TransformTarget1 = mount, TransformTarget2 = Mount(pivot, "Target2", Tilt + 10),

            // Both ends of the lead's ramp lie behind a goal, so that the lead is whole all over the pitch.
            BallXFollowScale = 1, BallXFollowLimit = Farthest, BallXOffset = Lead, BallXOffsetStart = -10, BallXOffsetEnd = -20,
            BallXSymmetry = true,
            BallZFollowScale = FollowAcross, BallZFollowLimit = PitchMeasures.HalfWidth, BallZOffset = -Beyond,
            BallZOffsetLimits = true, BallZOffsetNegativeLimit = Near, BallZOffsetPositiveLimit = Far,

            RotationXSymmetry = true, RotationXScale = 1, RotationXStart = 10, RotationXLimit = 42,
            RotationMaxAngle = -Turn, GoalkeeperRotation = -Turn / 2,
            FOVSymmetry = true, FOVXScale = 1, FOVXStart = 20, FOVXLimit = 42, FOVMax = Degrees, FOVMin = Degrees + WiderAtGoal,

            GoalkeeperXOffset = 2, GoalkeeperFOV = Degrees + WiderForKeeper, PenaltyCameraFOV = 19, FreeKickShotCameraFOV = 24,
            CornerKickZoom = 3,
            UseFreeKickSettings = CentresFreeKicks,
            SmoothingDistanceMin = 1, SmoothingDistanceMax = 6,
        });
        // Up to the middle of the picture's upper half.
        (float sine, float cosine) = MathF.SinCos(float.DegreesToRadians(Tilt));
        float seenAbove = Distance * MathF.Tan(float.DegreesToRadians(Degrees / 2)) / 2;
        float widest = 2 * float.RadiansToDegrees(MathF.Atan((Distance / camera.Near - 1) * sine / cosine)) - 1;
        rig.Add(new CameraPace(follower, (seenAbove + Beyond * sine) / cosine, cosine / sine, widest, FurtherAtGoal));
    }

    private SceneObject Mount(SceneObject pivot, string name, float tilt)
    {
        Quaternion turn = Rotations.FromEulerDegrees(new Vector3(tilt, 0, 0));
        return pivot.AddChild(new SceneObject(name)
        {
            LocalRotation = turn,
            LocalPosition = Vector3.Transform(new Vector3(0, 0, -Distance), turn),
        });
    }
}
