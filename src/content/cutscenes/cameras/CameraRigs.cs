using System.Numerics;
using ME;
using Platform;
using static Content.PitchMeasures;

namespace Content;

/// <summary>Where every camera of a match stands. The main stand lies at negative z, and the cameras look away from it.</summary>
internal sealed class CameraRigs
{
    public const float Far = 320;

    private readonly SceneObject root = new();
    private readonly Camera overlay;

    private CameraRigs() => overlay = OverlayCamera("OverlayCamera");

    public static SceneObject Make() => new CameraRigs().Build();

    private SceneObject Build()
    {
        root.Add(new MatchCameraController
        {
            overlayCamera = overlay,
            UI3DCamera = OverlayCamera("UI3DCamera"),

            Vorn_CAM = Play("Vorn_CAM", PlayRig.Panoramic),
            Vorn_CAM_TV = Play("Vorn_CAM_TV", PlayRig.Television),
            Vorn_CAM_LOW = Play("Vorn_CAM_LOW", PlayRig.Low),
            Vorn_CAM_SIDELINE = Play("Vorn_CAM_SIDELINE", PlayRig.Sideline),
            Vorn_REPLAY_CAM = FlyingReplay(),
            REPLAY_FOLLOW_BALL = RidingReplay(),
            GOAL_CUTSCENE = Celebration(),
            MATCH_EDITOR = Editor(),

            #pragma warning disable format // aligned by hand
            CUSTOM_CAM =          Still("CustomCamera",      new(  0, 30, -45), new(  0, 0,   0), 45),
            OVERVIEW =            Still("Overview",          new(  0, 70, -36), new(  0, 0,  -5), 48),
            MODE_2D =             Still("Mode2D",            new(  0, 95,  -1), new(  0, 0,   0), 42),
            QUICK_MATCH =         Still("QuickMatch",        new(-48, 24, -36), new(  0, 0,   0), 48),
            TV_CAM =     Directed(Still("TVCamera",          new(  0, 17, -42), new(  0, 0,   0), 30)),
            STAND_CAM =  Directed(Still("StandCamera",       new(  0, 10, -40), new(  0, 0,   0), 50)),
            PANORAMIC_CAM = Directed(Still("PanoramicCamera", new( 0, 30, -40), new(  0, 0,  -4), 48)),
            PENALTY_LEFT =        Still("PenaltyLeft",       new(-22,  4,   0), new(-45, 1,   0), 28),
            PENALTY_RIGHT =       Still("PenaltyRight",      new( 22,  4,   0), new( 45, 1,   0), 28),
            PENALTY_LEFT_STAND =  Still("PenaltyLeftStand",  new(-30, 12, -38), new(-39, 0,   0), 22),
            PENALTY_RIGHT_STAND = Still("PenaltyRightStand", new( 30, 12, -38), new( 39, 0,   0), 22),

            FAST_FORWARD_CLOSE_TO_GOAL =             Still("CloseToGoal",    new( 49, 2,  -7), new(0, 1, 4), 45),
            FAST_FORWARD_NEAR_CORNER_FLAG =          Still("NearCornerFlag", new(-48, 2, -35), new(0, 3, 0), 45),
            FAST_FORWARD_NEAR_CORNER_FLAG_OPPOSITE = Still("FarCornerFlag",  new( 48, 2,  35), new(0, 3, 0), 45),
            FAST_FORWARD_DUGOUT =                    Still("Dugout",         new( -8, 2, -35), new(6, 2, 0), 50),

            // For a goal at positive x; the director mirrors them for the other end.
            REPLAY_CROWD =        Zooming("ReplayCrowd",       new( 30, 9, -39), -70,  40),
            REPLAY_CROWD_BEHIND = Zooming("ReplayCrowdBehind", new( 53, 9, -16), -130, -10),
            REPLAY_BEHIND_GOAL =  Zooming("ReplayBehindGoal",  new( 51, 5,   0), -160, -20),
            REPLAY_OPPOSITE_END = Zooming("ReplayOppositeEnd", new(-20, 12,  0),  45, 135),
            REPLAY_FAR_WIDE =     Zooming("ReplayFarWide",     new( -5, 20, -38),   0,  85),
            REPLAY_CORNER_CLOSE = Zooming("ReplayCornerClose", new( 48, 4,  35), -179, -95),
            REPLAY_CORNER_FAR =   Zooming("ReplayCornerFar",   new( 48, 4, -35),  -85,   0),
            REPLAY_GOAL_LINE =          Still("ReplayGoalLine",  new( 45,  3, -22), new(43, 1, 0), 26),
            REPLAY_AREA_LINE =          Still("ReplayAreaLine",  new( 29,  8, -36), new(33, 0, 0), 30),
            REPLAY_ABOVE_GOAL =         Still("ReplayAboveGoal", new( 52, 10,   0), new(36, 0, 0), 50),
            REPLAY_PENALTY_FAR_CENTER = Still("ReplayPenalty",   new(-10,  8,   0), new(45, 1, 0), 12),
            #pragma warning restore format
        });
        AddSetPiecePlaces(root.AddChild(new SceneObject("CameraPositions")));
        AddSettingTree(root.AddChild(new SceneObject("CameraSettings")));
        AddTargetPicker(root.AddChild(new SceneObject("TVTargets")));
        Place(root, "Goal1ReplayAim", new Vector3(-HalfLength - 8, 0, 0));
        Place(root, "Goal2ReplayAim", new Vector3(HalfLength + 8, 0, 0));
        return root;
    }

    private static SceneObject Place(SceneObject parent, string name, Vector3 at, Vector3? lookAt = null) =>
        parent.AddChild(new SceneObject(name)
        {
            LocalPosition = at,
            LocalRotation = lookAt is { } aim ? Rotations.Look(aim - at, Vector3.UnitY) : Quaternion.Identity,
        });

    /// <summary>The interface draws itself over every picture, so these two see nothing.</summary>
    private Camera OverlayCamera(string name) =>
        Place(root, name, Vector3.Zero)
            .Add(new Camera { Enabled = false, Order = 1, Ground = CameraGround.KeepPicture, Layers = [] });

    private Camera Lens(SceneObject parent, float degrees, float near = 0.5f) => Place(parent, "Camera", Vector3.Zero)
        .Add(new Camera { Enabled = false, FieldOfViewDegrees = degrees, Near = near, Far = Far, ReadyWith = overlay });

    private MatchCamera Still(string name, Vector3 at, Vector3 lookAt, float degrees)
    {
        SceneObject rig = Place(root, name, at, lookAt);
        Lens(Place(rig, "Gimbal", Vector3.Zero), degrees);
        return rig.Add<MatchCamera>();
    }

    /// <summary>Its direction target must not move with it, so both go below an object of the camera's name.</summary>
    private MatchCamera Directed(MatchCamera camera)
    {
        SceneObject rig = camera.Object, group = Place(root, rig.Name, Vector3.Zero);
        rig.Name = "Rig";
        rig.SetParent(group);
        Place(group, "DirectionTarget", rig.LocalPosition).LocalRotation = rig.LocalRotation;
        return camera;
    }

    private MatchCamera Zooming(string name, Vector3 at, float leastYaw, float mostYaw)
    {
        SceneObject rig = Place(root, name, at);
        rig.Add(new BallFocus(Lens(rig, 30)));
        return rig.Add(new MatchCamera
        {
            closeZoomFOV = 40, farZoomFOV = 14, closeObjectDistance = 12, farObjectDistance = 65,
            preventRotationDuringGoal = true,
            limits =
            {
                minHorizontalTilt = leastYaw, maxHorizontalTilt = mostYaw,
                defaultVerticalTilt = 13, minVerticalTilt = 4, maxVerticalTilt = 30,
            },
        });
    }

    private MatchCamera Play(string name, PlayRig values)
    {
        SceneObject rig = Place(root, name, Vector3.Zero);
        // Behind a free kick the camera may stand among the spectators. So far a near plane leaves them out, but no grass.
        values.Fit(rig, Lens(rig, values.Degrees, near: MathF.Min(values.Distance / 2, 20)));
        return rig.Add<MatchCamera>();
    }

    private MatchCamera FlyingReplay()
    {
        SceneObject rig = Place(root, "Vorn_REPLAY_CAM", Vector3.Zero);
        Camera camera = Lens(rig, 42);
        camera.Object.LocalPosition = new Vector3(0, 9, -14);
        rig.Add(new BallFocus(camera));
        var flight = rig.Add(new VornReplayCameraController { Camera = camera });
        // After the shot it only rises a little, so that the ball is seen to go in.
        flight.CameraPath =
            [new(new Vector3(-12, 4, 0), 0, 5), new(new Vector3(-7, 2, 0), 5, 4), new(new Vector3(-16, 5, 0), 8, 14)];
        return rig.Add<MatchCamera>();
    }

    private MatchCamera RidingReplay()
    {
        SceneObject rig = Place(root, "ReplayFollowBall", Vector3.Zero), arm = Place(rig, "Arm", Vector3.Zero);
        SceneObject head = Place(arm, "Head", new Vector3(0, 4, -14));
        MatchCamera camera = rig.Add<MatchCamera>();
        Camera lens = Lens(head, 34);
        lens.Object.Add(new SteadyHead(camera));
        rig.Add(new BallFocus(lens));
        arm.Add(new StateAnimator()
            .With("Idle", new ObjectClip("Idle", 1))
            .With("Move", new ObjectClip("Move", 9).Keys(
                share => head.LocalPosition = Vector3.Lerp(new(-8, 5, -14), new(-3, 2.4f, -10), share), (0, 0), (9, 1)))
            .On("Move", "Move"));
        return camera;
    }

    private MatchCamera Celebration()
    {
        SceneObject rig = Place(root, "GoalCutscene", Vector3.Zero), crane = Place(rig, "Animated", new Vector3(0, 5, 8));
        Lens(crane, 36);
        crane.Add(new StateAnimator()
            .With("Sink",
                new ObjectClip("Sink", 5).Keys(height => crane.LocalPosition = new Vector3(0, height, 8), (0, 5), (5, 2)))
            .On("Reset", "Sink"));
        return rig.Add<MatchCamera>();
    }

    private MatchCamera Editor()
    {
        SceneObject rig = Place(root, "MatchEditor", new Vector3(0, 0, -4));
        SceneObject boom = Place(rig, "Boom", new Vector3(0, 55, -40), Vector3.Zero);
        Lens(boom, 45);
        return rig.Add(new MatchCamera { behaviour = CameraBehaviour.EDITOR });
    }

    private static void AddSetPiecePlaces(SceneObject places)
    {
        SceneObject goalKicks = Place(places, "Goalkicks", Vector3.Zero);
        foreach ((string end, int x) in (ReadOnlySpan<(string, int)>)[("E", 1), ("W", -1)])
        {
            var goal = new Vector3(x * HalfLength, 1, 0);
            Place(places, "PenTaker" + end, new Vector3(x * 26, 3, 0), goal);
            Place(places, "PenGK" + end, new Vector3(x * 50, 3.5f, 0), new Vector3(x * 34, 0, 0));
            Place(Place(places, "Shot" + end, new Vector3(x * 20, 6, 0), goal), "CameraTarget", Vector3.Zero);
            Place(goalKicks, "GK" + end, new Vector3(0, 10, 0), goal);
            foreach ((string side, int z) in (ReadOnlySpan<(string, int)>)[("N", 1), ("S", -1)])
            {
                Place(places, $"Corner{side}{end}", new Vector3(x * 47, 5, z * 36), new Vector3(x * 38, 0, 0));
                Place(goalKicks, $"GK{side}{end}", new Vector3(x * 49, 6, z * 6), Vector3.Zero);
            }
        }
        SceneObject freeKick = Place(places, "Freekick", Vector3.Zero), throwIn = Place(places, "ThrowIn", Vector3.Zero);
        Place(freeKick, "CameraPosR", new Vector3(2, 3, -8), new Vector3(0, 1, 12));
        Place(freeKick, "CameraPosL", new Vector3(-2, 3, -8), new Vector3(0, 1, 12));
        Place(freeKick, "CameraPosE", new Vector3(14, 8, 4), new Vector3(0, 0, 8));
        Place(freeKick, "CameraPosW", new Vector3(-14, 8, 4), new Vector3(0, 0, 8));
        Place(throwIn, "CameraPosN", new Vector3(0, 5, 5), new Vector3(0, 0, -10));
        Place(throwIn, "CameraPosS", new Vector3(0, 5, -5), new Vector3(0, 0, 10));
    }

    private static void AddSettingTree(SceneObject tree)
    {
        Place(tree, "Midfield", new Vector3(10, 0, 0)).Add(new MatchCameraSetting { cameraFOV = 22 });
        Place(tree, "Box", new Vector3(36, 0, 0)).Add(new MatchCameraSetting { cameraFOV = 17 });
        tree.Add<MatchCameraSettingTree>();
    }

    private static void AddTargetPicker(SceneObject group)
    {
        SceneObject Marker(string name, float x = 0) => Place(group, name, new Vector3(x, 0, 0));
        SceneObject[] lines = [Marker("HomeDefence"), Marker("HomeAttack"), Marker("AwayDefence"), Marker("AwayAttack")];
        SceneObject[] targets = [Marker("Ball"), Marker("PenaltySpotNeg", -34), Marker("PenaltySpotPos", 34), .. lines];
        SceneObject middle = Marker("Middle");
        middle.Add(new TargetGroup { Targets = [.. targets.Select(static target => new TargetGroup.Target(target, 1, 2))] });
        middle.Add(new TVTargetPicker { teamTransforms = lines });
    }
}
