using System.Numerics;
using ME;
using Platform;

namespace Content;

/// <summary>The values of one of the four cameras that the user can play with. Metres, degrees and seconds.</summary>
internal sealed record PlayRig
{
    /// <summary>The usual view.</summary>
    public static readonly PlayRig Sideline = new() { Distance = 46, Tilt = 25, Degrees = 19.5f };

    public static readonly PlayRig Television = new()
    {
        Distance = 54, Tilt = 22, Degrees = 21, Turn = 22, FollowAcross = 0.7f, Near = -19, Far = 10, Farthest = 33,
    };

    public static readonly PlayRig Low = new()
    {
        Distance = 34, Tilt = 17, Degrees = 27, Turn = 18, FollowAcross = 0.95f, Near = -25, Far = 18,
    };

    public static readonly PlayRig Panoramic = new()
    {
        Distance = 56, Tilt = 38, Degrees = 31, Turn = 0, FollowAcross = 0.65f, Near = -17, Far = 14, Farthest = 27,
    };

    /// <summary>From the point on the grass that it looks at.</summary>
    public required float Distance { get; init; }

    public required float Tilt { get; init; }
    public required float Degrees { get; init; }

    /// <summary>How far it turns towards a goal that is near.</summary>
    public float Turn { get; init; } = 12;

    /// <summary>How far it looks ahead of play.</summary>
    public float Lead { get; init; } = 1.5f;

    public float FollowAcross { get; init; } = 0.9f;

    /// <summary>The limits of the point that it looks at: across the pitch, and along it.</summary>
    public float Near { get; init; } = -25;

    public float Far { get; init; } = 21;
    public float Farthest { get; init; } = 37;

    /// <summary>How long it takes to follow when it is nearly there, and when it is far behind.</summary>
    public float CalmSeconds { get; init; } = 0.45f;

    public float HurriedSeconds { get; init; } = 0.45f;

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
            BallZFollowScale = FollowAcross, BallZFollowLimit = PitchMeasures.HalfWidth,
            BallZOffsetLimits = true, BallZOffsetNegativeLimit = Near, BallZOffsetPositiveLimit = Far,

            RotationXSymmetry = true, RotationXScale = 1, RotationXStart = 10, RotationXLimit = 42,
            RotationMaxAngle = -Turn, GoalkeeperRotation = -Turn / 2,
            FOVSymmetry = true, FOVXScale = 1, FOVXStart = 20, FOVXLimit = 42, FOVMax = Degrees, FOVMin = Degrees,

            GoalkeeperXOffset = 2, GoalkeeperFOV = Degrees + 3, PenaltyCameraFOV = 19, CornerKickZoom = 6,
            UseFreeKickSettings = true,
            SmoothingDistanceMin = 3, SmoothingDistanceMax = 12,
        });
        rig.Add(new EveryFrame(() => KeepPace(follower)));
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

    /// <summary>The camera counts its smoothing in frames; set from seconds, it moves alike at every frame rate.</summary>
    private void KeepPace(VornCameraController2 follower)
    {
        if (Clock.Delta <= 0)
            return;
        follower.PositionSmoothingMin = follower.RotationSmoothingMin = CalmSeconds / Clock.Delta;
        follower.PositionSmoothingMax = follower.RotationSmoothingMax = HurriedSeconds / Clock.Delta;
        follower.FOVSmoothingMin = follower.FOVSmoothingMax = 0.8f / Clock.Delta;
    }
}
