/*
 * Checks which camera has the picture and how the views are placed, framed and timed. The
 * constructor starts a match and builds a small world with a controller on bare rigs, and only
 * then calls InitCamera. Tests change the match state, the controller or objects in that world,
 * let time pass in tenths of a second with Step, and read the cameras. Scenes, Camera.Shown and
 * the clock are static and shared, so GameLoop.Reset runs before and after each test.
 */
using static ME.VornCameraController2;

public sealed class CameraTests : IDisposable
{
    private readonly cMatch match;
    private readonly SceneObject world;
    private readonly MatchCameraController cameras;

    public CameraTests()
    {
        GameLoop.Reset();
        match = new HeadlessMatch(FixtureMaker.Make(1)).Match;
        world = Scenes.Persistent.Add(new SceneObject("World"));
        cameras = world.AddChild(new SceneObject()).Add(new MatchCameraController
        {
            CUSTOM_CAM = Rig(), MATCH_EDITOR = Rig(), PANORAMIC_CAM = Rig(), GOAL_CUTSCENE = Rig(), REPLAY_FAR_WIDE = Rig(),
            Vorn_CAM = Rig(), Vorn_CAM_TV = Rig(), Vorn_CAM_LOW = Rig(), Vorn_CAM_SIDELINE = Rig(),
        });
        cameras.InitCamera();
    }

    public void Dispose() => GameLoop.Reset();

    /// <summary>
    /// Choice 9 is none of the four cameras and falls back to Vorn_CAM.
    /// </summary>
    [Theory]
    [InlineData(0, CameraTypes.Vorn_CAM)]
    [InlineData(1, CameraTypes.Vorn_CAM_TV)]
    [InlineData(2, CameraTypes.Vorn_CAM_LOW)]
    [InlineData(3, CameraTypes.Vorn_CAM_SIDELINE)]
    [InlineData(9, CameraTypes.Vorn_CAM)]
    public void The_users_choice_leaves_exactly_its_camera_on(int choice, CameraTypes type)
    {
        cameras.SelectedCameraMode = (MatchdayConstants.CameraMode)choice;

        // The whole list of shown cameras is compared, so a second one left on fails the test as
        // well.
        Assert.Equal([cameras.GetCameraFromType(type)!.camera!], Camera.Shown);
    }

    [Fact]
    public void Neither_a_request_without_a_target_nor_one_in_the_editor_cuts_away()
    {
        cameras.SelectedCameraMode = MatchdayConstants.CameraMode.TV;

        cameras.SetCameraBehaviour(CameraTypes.PANORAMIC_CAM, CameraBehaviour.PANORAMIC, null, snapTo: true);
        // The first request is refused for its missing target, before editor mode is on; the
        // second has nothing but editor mode against it.
        cameras.inEditorMode = true;
        cameras.SwitchToCamera(CameraTypes.Vorn_CAM);

        Assert.Equal((CameraTypes.Vorn_CAM_TV, cameras.Vorn_CAM_TV!.camera), (cameras.currentCamType, Camera.Shown.Single()));
    }

    [Fact]
    public void The_same_request_snaps_only_once()
    {
        cameras.AwakenCameras(CameraMode.Vorn);
        SceneObject target = Place(new Vector3(5, 0, 0));

        cameras.SetCameraBehaviour(CameraTypes.PANORAMIC_CAM, CameraBehaviour.PANORAMIC, target, snapTo: true);
        // The target moves between two equal requests. The camera staying at 5 shows that the
        // second did not snap, as no time passes in which it could follow.
        target.Position = new Vector3(20, 0, 0);
        cameras.SetCameraBehaviour(CameraTypes.PANORAMIC_CAM, CameraBehaviour.PANORAMIC, target, snapTo: true);

        Assert.Equal(5, cameras.PANORAMIC_CAM!.Object.Position.X);
    }

    [Fact]
    public void The_debug_camera_gives_the_picture_back()
    {
        cameras.SelectedCameraMode = MatchdayConstants.CameraMode.Stadium;

        // The first call shows the custom camera and the second goes back to the user's choice,
        // which for Stadium is Vorn_CAM_LOW.
        cameras.NextDebugCamera();
        Assert.Equal(cameras.CUSTOM_CAM!.camera, Camera.Shown.Single());
        cameras.NextDebugCamera();

        Assert.Equal(cameras.Vorn_CAM_LOW!.camera, Camera.Shown.Single());
    }

    [Theory]
    [InlineData(true, -5)]
    [InlineData(false, 5)]
    public void A_replay_angle_is_mirrored_for_the_goals_end_and_zooms_by_distance(bool atPositiveEnd, float x)
    {
        MatchCamera rig = cameras.REPLAY_FAR_WIDE!;
        // The rig stands at x 5 and goes to -5 for a goal at the positive end. The ball is put at
        // the x expected of the rig, so they are exactly 30 m apart. That is halfway between 10
        // and 50, and the field of view is halfway between 40 and 20, which is 30.
        rig.Object.Position = new Vector3(5, 0, -30);
        (rig.closeObjectDistance, rig.farObjectDistance, rig.closeZoomFOV, rig.farZoomFOV) = (10, 50, 40, 20);
        cameras.AwakenCameras(CameraMode.Vorn);
        (SeController.instance.ballVisual, SeController.instance.replayGoalLocation) =
            (Place(new Vector3(x, 0, 0)), atPositiveEnd);

        cameras.CameraBackend!.SwitchToReplayCamera(eReplayCameraID.REPLAY_FAR_WIDE);

        Assert.Equal((x, 30f, rig), (rig.Object.Position.X, rig.FOV, cameras.currentCam));
    }

    /// <summary>
    /// The edges lie at 57.8 and 45. From (50, 10) the x edge is 7.8 away and the z edge 35, so
    /// only x moves. A point beyond both edges, such as (-90, 60), ends in the corner.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 45)]
    [InlineData(50, 10, 57.8f, 10)]
    [InlineData(-10, -40, -10, -45)]
    [InlineData(-90, 60, -57.8f, 45)]
    [InlineData(20, 70, 20, 45)]
    public void The_celebration_camera_stands_on_the_nearest_edge(float x, float z, float edgeX, float edgeZ)
    {
        // Scene z is the pitch's y with its sign turned, so z is negated on the way in.
        var point = new v3d(x, -z, 0);

        Assert.Equal(new Vector3(edgeX, 0, edgeZ), cameras.CameraBackend!.SetGoalCutsceneCamPosition(point, point, null));
    }

    [Theory]
    [InlineData(29, 2.8f)]
    [InlineData(70.4286f, 3.4f)]
    [InlineData(200, 4)]
    public void A_canvas_grows_and_rises_as_the_camera_draws_back(float metres, float height)
    {
        cameras.SelectedCameraMode = MatchdayConstants.CameraMode.Panoramic;
        Camera view = cameras.ActiveCamera!;
        (view.Object.Position, view.FieldOfViewDegrees) = (new Vector3(0, height, -metres), 20);
        // The canvas is level with the camera, so the distance between them is exactly the metres
        // given. It also starts at the height expected of it, so the steps must leave it there.
        SceneObject canvas = Place(new Vector3(0, height, 0));
        canvas.Add(new MatchCanvasScaler(fixedSize: 0.001f));

        Step(2);

        Assert.Equal(height, canvas.Position.Y, 3);
        Assert.Equal(metres * 0.02f, canvas.LocalScale.X, 3);
    }

    [Fact]
    public void A_fading_cover_goes_behind_a_wipe_also_in_a_pause()
    {
        int wipes = 0;
        (PageSlots.Instance.DisplaySwipe, Clock.Scale) = (() => wipes++, 0);
        TempFadeout cover = Place().Add<TempFadeout>();

        // The clock's scale is 0, so the cover has to count real time. After 1.4 s nothing has
        // happened; by 1.8 s the wipe has been shown once and the cover is gone.
        Step(14);
        Assert.Equal((0, true), (wipes, cover.IsAlive));
        Step(4);

        Assert.Equal((1, false), (wipes, cover.IsAlive));
    }

    [Fact]
    public void A_penalty_has_its_view_from_the_wipe_on_and_keeps_it_for_a_second_afterwards()
    {
        VornCameraController2 play = PlayCamera();

        match.engineStateVal = engineStates.PENALTY_PREPARE;
        Step(1);
        Assert.NotEqual(eMode.Penalty, play.CurrentCameraMode);
        // The penalty state alone does not change the view. It waits for this stage of the wipe,
        // so that the cut is hidden behind it.
        SeController.instance.swipeShownStage = 2;
        Step(1);
        Assert.Equal(eMode.Penalty, play.CurrentCameraMode);
        match.engineStateVal = engineStates.PENALTY;
        // 0.8 s after the preparation has ended the view still holds; the three steps that follow
        // make it 1.1 s, and it is given up.
        Step(8);
        Assert.Equal(eMode.Penalty, play.CurrentCameraMode);
        Step(3);

        Assert.Equal(eMode.GeneralPlay, play.CurrentCameraMode);
    }

    [Fact]
    public void The_users_framing_of_a_free_kick_holds_for_that_kick_only()
    {
        VornCameraController2 play = PlayCamera();
        play.UseFreeKickSettings = true;
        List<eMode> modes = [];
        void Reach(int state)
        {
            match.engineStateVal = state;
            // 1.2 s is enough for a mode that is held for a while to give way before it is noted
            // down.
            Step(12);
            modes.Add(play.CurrentCameraMode);
        }

        Reach(engineStates.FREE_KICK_PREPARE);
        // The switch is made during the first kick and shows in the second reading. After open
        // play the next kick starts with the plain free kick view again.
        play.SwitchFreeKickMode();
        Reach(engineStates.FREE_KICK_PREPARE);
        Reach(engineStates.PLAYER_IN_CONTROL);
        Reach(engineStates.FREE_KICK_PREPARE);

        Assert.Equal([eMode.FreeKick, eMode.FreeKickShot, eMode.GeneralPlay, eMode.FreeKick], modes);
    }

    [Fact]
    public void Whoever_the_physio_is_called_for_is_seen_from_near_until_play_goes_on()
    {
        VornCameraController2 play = PlayCamera();
        play.TransformTarget1.Position = new Vector3(0, 20, -50);
        SceneObject injured = Place(new Vector3(12, 0, -7));
        // Whatever player is asked for, the bridge returns this object, so the camera can only
        // find the injured man here.
        SeController.instance.PlayerObjectBridge.GetPlayerObjectFromID = _ => injured;
        match.engineStateInfo.Set("team", TeamID.HOME);
        match.engineStateInfo.Set("playerNum", match.HomeTeam.playerCache.Keys.First());
        Camera seen = Place().Add<Camera>();

        (match.engineStateVal, match.nextEngineStateVal) = (engineStates.INJURY_ASSESS, engineStates.INJURY_PHYSIO_RUN_ON);
        Assert.InRange(MetresOffCentre(), 0, 0.1f);
        // MetresOffCentre on the line before has stepped the loop and set this camera, so its
        // picture is up to date here. The view must be 5 to 15 m high where he stands.
        Assert.InRange(seen.SeenHeightAt(injured.Position), 5, 15);
        (match.engineStateVal, match.nextEngineStateVal) = (engineStates.FREE_KICK, engineStates.PLAYER_IN_CONTROL);
        Assert.InRange(MetresOffCentre(), 5, 50);

        float MetresOffCentre()
        {
            Step(1);
            play.ShowTarget(seen);
            (Vector3 eye, Vector3 way) = seen.RayThrough(new Vector2(0.5f), 1);
            // The cross product with a unit vector is the distance from the player to the line
            // through the middle of the picture, so 0 means that he is exactly centred.
            return Vector3.Cross(injured.Position - eye, Vector3.Normalize(way)).Length();
        }
    }

    [Fact]
    public void A_play_camera_whose_values_were_left_unset_still_has_a_picture()
    {
        VornCameraController2 play = PlayCamera();
        play.UseRotationYScale = true;

        Step(5);

        // A value that is not finite spreads through the determinant and the sum, so one check
        // covers the whole view and the field of view.
        Assert.True(float.IsFinite(play.VornCamera.View.GetDeterminant() + play.VornCamera.FieldOfViewDegrees));
    }

    /// <summary>
    /// With the contact at 7 the pace drops to 0.1 at that moment and rises again to either side.
    /// Contacts at 12 and 0 are out of reach, and the slowest moment is then at 5.5.
    /// </summary>
    [Theory]
    [InlineData(7, 6.5f, 0.7f)]
    [InlineData(7, 7, 0.1f)]
    [InlineData(7, 9.25f, 0.4f)]
    [InlineData(7, 20, 1)]
    [InlineData(12, 5.5f, 0.1f)]
    [InlineData(0, 5.5f, 0.1f)]
    public void A_replay_is_slowest_at_the_contact_or_by_default_when_that_is_out_of_reach(float contact, float time, float pace)
    {
        VornReplayCameraController replay = Place().Add(new VornReplayCameraController { Camera = Place().Add<Camera>() });

        // The contact is handed over as a time on the scene's clock, while GetTimeScale counts
        // from the start of the replay.
        replay.SetTarget(Place(), 1, SeController.instance.time + contact);

        Assert.Equal(pace, replay.GetTimeScale(time, out _), 3);
    }

    /// <summary>
    /// The one setting stands at x 30. At -30 its mirror image applies with the two offsets
    /// exchanged, and at 0 both are equally near, so each offset is (4 + 1) / 2 = 2.5.
    /// </summary>
    [Theory]
    [InlineData(30, 4, 1)]
    [InlineData(-30, 1, 4)]
    [InlineData(0, 2.5f, 2.5f)]
    public void Settings_are_mirrored_to_the_other_half_and_blended_by_distance(float x, float leftRight, float rightLeft)
    {
        SceneObject place = Place();
        place.AddChild(new SceneObject { LocalPosition = new Vector3(30, 0, 0) })
            .Add(new MatchCameraSetting { leftRightFOVOffset = 4, rightLeftFOVOffset = 1 });
        MatchCameraSettingTree tree = place.Add(new MatchCameraSettingTree { targetPos = new Vector2(x, 0) });

        // The setting must be in place below the tree before the weights are worked out, since the
        // blend is made from what is there.
        tree.UpdateWeights();

        MatchCameraSetting blend = tree.cameraData;
        Assert.Equal((15f, leftRight, rightLeft), (blend.cameraFOV, blend.leftRightFOVOffset, blend.rightLeftFOVOffset));
    }

    [Theory]
    [InlineData(5, 0, 0, 1, 1)]
    [InlineData(40, 0, 3, 0, 1)]
    [InlineData(-21.75f, 1.5f, 0, 1, 0.5f)]
    public void Television_weights_the_near_spot_and_the_near_defence(float x, float west, float east, float home, float away)
    {
        SceneObject ball = Place(new Vector3(x, 0, 0)), group = Place();
        // Seven equal targets are set up because the picker works by index; the test reads 1 and 2
        // for the two spots and 3 and 5 for the two defences.
        group.Add(new TargetGroup { Targets = [.. Enumerable.Repeat(new TargetGroup.Target(ball, 1, 1), 7)] });
        TVTargetPicker picker = group.Add<TVTargetPicker>();
        (picker.homeLines[0], picker.awayLines[0]) = (-25, 25);

        picker.SetAreaFocus();

        Assert.Equal([west, east, home, away], new[] { 1, 2, 3, 5 }.Select(index => picker.targets[index].Weight));
    }

    private static void Step(int tenths)
    {
        // Time passes in steps of 0.1 s and not in one leap, so whatever counts time sees the
        // moments in between.
        for (int i = 0; i < tenths; i++)
            GameLoop.Step(0.1f);
    }

    private SceneObject Place(Vector3 at = default) => world.AddChild(new SceneObject { LocalPosition = at });

    /// <summary>
    /// The rig's camera sits on a child object and is there before the MatchCamera is added.
    /// </summary>
    private MatchCamera Rig()
    {
        SceneObject rig = Place();
        rig.AddChild(new SceneObject()).Add<Camera>();
        return rig.Add<MatchCamera>();
    }

    /// <summary>
    /// Only the objects and two fields of view are set. Everything else keeps its default, which
    /// the test of unset values relies on.
    /// </summary>
    private VornCameraController2 PlayCamera() => Place().Add(new VornCameraController2
    {
        VornCamera = Place().Add<Camera>(), FOVMax = 20, PenaltyCameraFOV = 20,
        TransformTargetPosition = Place(), TransformTargetPivot = Place(), TransformTarget1 = Place(), TransformTarget2 = Place(),
    });
}
