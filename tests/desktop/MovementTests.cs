/*
 * Loads the movement library afresh for each test and checks its clips, contacts, paths, running
 * cycles and ball flights by measuring sampled poses. Most tests are queries that yield a text for
 * each offender and hand them to NoneOf, which fails with a list of them. At samples a clip into a
 * new Pose, Named finds a clip by name, and ClipFaults does the measuring for whole clips and for
 * contacts with the ball. Lengths are in metres, so the limits are a few millimetres or
 * centimetres.
 */
using System.Numerics;
using Content;
using Platform;
using VisualEngine;
using Tag = VisualEngine.AnimationLibraryTag;

/// <summary>Every clip of the library, judged from what a match gets of it.</summary>
public class MovementTests
{
    /// <summary>These come too late, are robbed, or have a contact only to fade in by.</summary>
    private const Tag WithoutTouch = Tag.Contest | Tag.Fouled | Tag.Injured | Tag.Reaction | Tag.Referee | Tag.Linesman | Tag.Wall
        | Tag.Feint | Tag.Physio | Tag.Signal;

    private readonly MovementAssets assets;

    public MovementTests()
    {
        // The library has to be registered before Load can find it. The test class is built anew
        // for each test case, so a test that changes the lists doesn't disturb the others.
        MovementLibrary.Register();
        assets = MovementAssets.Load()!;
    }

    private List<AnimationMetaData> Records => assets.Catalogue.AnimationMetaDataList;

    /// <summary>
    /// Built anew at each use. Union drops a motion that serves both as a cycle and as an idle
    /// animation, so it is judged once.
    /// </summary>
    private Clip[] Clips =>
    [
        .. Records.Select(record => record.Clip!), .. assets.Turns.Select(turn => turn.TurnMetadata.AnimationMetaData.Clip!),
        .. assets.Cycles.Select(cycle => cycle.motion).Union(assets.IdleAnimations), assets.LeftLean, assets.RightLean,
    ];

    [Fact]
    public void No_foot_slides_nothing_sinks_no_joint_passes_its_limit_and_every_loop_closes() =>
        NoneOf(Clips.AsParallel().SelectMany(ClipFaults.Of));

    /// <summary>
    /// Proves that the check above can fail at all: one clip moves the body forward while the feet
    /// keep their pose, the other bends the knee by 20 degrees the wrong way.
    /// </summary>
    [Fact]
    public void The_check_finds_a_foot_that_slides_and_a_knee_that_bends_backwards()
    {
        Clip skating = Clip.Make("skating", 1, false, (pose, share) => pose.Travel.Z = share);
        Clip broken = Clip.Make("broken", 1, false, (pose, _) => pose[Bone.LeftLowerLeg] = Shaping.Euler(-20, 0, 0));
        Assert.Contains(ClipFaults.Of(skating), fault => fault.Contains("slides"));
        Assert.Contains(ClipFaults.Of(broken), fault => fault.Contains("left knee"));
    }

    /// <summary>
    /// Tried mirrored and not, and for smaller and larger figures. The condition is a negated "at
    /// most 0.02" so that a gap that is not a number also counts as a fault: 0.015 passes, -0.03
    /// and NaN do not.
    /// </summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 1)]
    [InlineData(false, 0.9f)]
    [InlineData(true, 1.13f)]
    public void Placed_by_its_record_each_clip_meets_the_ball(bool isMirrored, float size) => NoneOf(
        from record in Records
        where record.InputContact != null && !record.TagContainer.IsPartialMatch(WithoutTouch)
            && (!isMirrored || record.MirroredClip != null)
        let gap = ClipFaults.GapToBall(record, isMirrored, size)
        where !(MathF.Abs(gap) <= 0.02f)
        select $"{record.Clip}: {gap:0.000} m");

    /// <summary>
    /// Each line joined by "or" is a fault of its own, and a record with a path but no contact is
    /// one too. With a clip of 2 s, a blend in of 0.2 and a blend out of 0.3, the contact must come
    /// after 0.2 s and no later than 1.7 s. The path's end may differ from the clip's own travel by
    /// a millimetre.
    /// </summary>
    [Fact]
    public void Every_path_reaches_its_clips_end_and_leaves_room_for_both_blends() => NoneOf(
        from record in Records
        let path = record.RootMotionMovement
        where path != null
        let length = record.Clip!.Length
        where record.MirroredClip == null || record.InputContact?.contactData is not { UseRootmotionPath: true }
            || path.BlendIn >= record.InputContactTime || record.InputContactTime > length - path.BlendOut
            || !path.TryGetOffsetForTime(length, out Vector3 way, out _, out _, false)
            || Vector3.Distance(way, record.Clip!.TravelAt(length).Position) > 0.001f
        select record.Clip!.Name);

    [Fact]
    public void Names_are_unique_and_each_match_gets_its_own_lists_over_the_same_clips()
    {
        // Two clips of one name lower this count, and a new clip raises it, so the number has to
        // be changed along with the library.
        Assert.Equal(428, Clips.DistinctBy(clip => clip.Name).Count());
        Clip first = Records[0].Clip!;
        // Emptying this list must not reach the next Load, which still has to give the same clip
        // object rather than a copy.
        Records.Clear();
        Assert.Same(first, MovementAssets.Load()!.Catalogue.AnimationMetaDataList[0].Clip);
    }

    /// <summary>
    /// Cycles at position zero are skipped, as they go nowhere. The feet must also fall half a
    /// cycle apart, within 0.04 s: in a cycle of 0.8 s the right one comes 0.36 to 0.44 s after the
    /// left.
    /// </summary>
    [Fact]
    public void All_cycles_have_the_left_foot_down_and_the_right_one_up_at_one_phase() => NoneOf(
        from cycle in assets.Cycles
        where cycle.position != Vector2.Zero
        let pose = At(cycle.motion, Running.LeftMidStance * cycle.motion.Length)
        let falls = cycle.locomotionMetaData
        where pose.PlaceOf(Bone.LeftToes).Position.Y > 0.026f || pose.PlaceOf(Bone.RightToes).Position.Y < 0.04f
            || MathF.Abs(falls.RightFootFallTime - falls.LeftFootFallTime - cycle.motion.Length / 2) > 0.04f
        select cycle.motion.Name);

    /// <summary>
    /// Takes the smallest of the 36 distances between six points on each boot, for each frame but
    /// the last.
    /// </summary>
    [Fact]
    public void The_feet_of_a_cycle_never_collide() => NoneOf(
        from cycle in assets.Cycles
        from frame in Enumerable.Range(0, cycle.motion.LastFrame)
        let pose = At(cycle.motion, cycle.motion.TimeOf(frame))
        let gap = (from left in Boot(pose, -1) from right in Boot(pose, 1) select Vector3.Distance(left, right)).Min()
        where gap < 0.08f
        select $"{cycle.motion} at frame {frame}: {gap:0.000} m");

    [Fact]
    public void The_physio_stands_up_from_exactly_where_he_crouched()
    {
        Clip crouch = Named("Physio_Crouch");
        (Pose end, Pose start) = (At(crouch, crouch.Length), At(Named("Physio_Stand"), 0));
        // Compares the places of all bones but not their turns, with 3 mm to spare.
        NoneOf(Enum.GetValues<Bone>()
            .Where(bone => Vector3.Distance(end.PlaceOf(bone).Position, start.PlaceOf(bone).Position) > 0.003f)
            .Select(bone => $"{bone}"));
    }

    [Fact]
    public void A_juggled_ball_goes_up_from_the_boot_and_comes_back_to_it()
    {
        AnimatedBallPathData path = Assert.Single(assets.BallPaths).ToData();
        Assert.All(path.AllPoints, flight =>
        {
            // The ball has to end each flight near the toes, and halfway through the flight it
            // must be more than 0.4 m higher than at that end.
            Vector3 toes = At(Named("Kick Ups"), flight.EndTime).PlaceOf(Bone.RightToes).Position;
            Assert.InRange(Vector3.Distance(flight.GetEnd(), toes), 0.11f, 0.18f);
            Assert.True(path.SamplePath((flight.StartTime + flight.EndTime) / 2).Y > flight.GetEnd().Y + 0.4f);
        });
    }

    [Fact]
    public void A_gesture_comes_over_running_legs_and_leaves_them_without_a_jump()
    {
        Clip gesture = Named("Celebrate_Aeroplane");
        (ClipPlayer player, Mixer gestures, LayerMixer layers) = (new(gesture), new(), new());
        gestures.AddInput(player, 1);
        layers.AddInput(new ClipPlayer(Movements.Sprint), 1);
        // The run goes in first and the gesture over it. AddInput returns the index that the mask
        // is set for, which keeps the gesture to the upper body.
        layers.SetMask(layers.AddInput(gestures, 1), BodyMask.UpperBody);
        Skeleton skeleton = new SceneObject("Rig").Add<Skeleton>();
        var graph = new PoseGraph("Graph");
        graph.AddOutput("Figure", skeleton).Source = layers;
        // The sprint is never moved on, so its pose at 0 is the measure. The right hand may leave
        // it only in the middle, at 2 s, and must be back at the gesture's start and end.
        Assert.Equal([false, true, false], new[] { 0, 2, gesture.Length }.Select(time =>
        {
            player.SetTime(time);
            graph.Evaluate();
            return Vector3.Distance(skeleton.Pose.PlaceOf(Bone.RightHand).Position,
                At(Movements.Sprint, 0).PlaceOf(Bone.RightHand).Position) > 0.001f;
        }));
    }

    /// <summary>
    /// Runs the query once and shows at most 30 of the faults, though the count is of all.
    /// </summary>
    private static void NoneOf(IEnumerable<string> faults)
    {
        string[] found = [.. faults];
        Assert.True(found.Length == 0, $"{found.Length} faults:\n{string.Join('\n', found.Take(30))}");
    }

    /// <summary>
    /// Six points in a line along the sole, 4.5 cm below the ankle and from 4.2 cm behind it to
    /// 16.8 cm in front, turned with the foot.
    /// </summary>
    private static IEnumerable<Vector3> Boot(Pose pose, int side)
    {
        (Vector3 ankle, Quaternion turn) = pose.PlaceOf(Bone.RightFoot.OnSide(side));
        return Enumerable.Range(-1, 6).Select(i => ankle + Vector3.Transform(new Vector3(0, -0.045f, i * 0.042f), turn));
    }

    private static Pose At(Clip clip, float time)
    {
        var pose = new Pose();
        clip.Sample(time, pose);
        return pose;
    }

    private Clip Named(string name) => Array.Find(Clips, clip => clip.Name == name)!;
}
