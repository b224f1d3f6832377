/*
 * Checks how one man's animation graph mixes planned clip pieces with his run. The constructor
 * adds a man who runs along z at 3 m/s, and xUnit builds the class anew for each case, so no piece
 * passes from one case to another. A test plans pieces through Piece, moves the animation player
 * with PoseAt, and only then reads the pose or LocomotionWeight, which belongs to the time last
 * set. The last two tests leave the graph for the turn of a head towards the ball and the meeting
 * of two runs.
 */
using VisualEngine;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Engine.Tests.Visual.Animation;

public class BlendGraphTests : Rehearsal
{
    private readonly Man man;

    public BlendGraphTests() => man = AddMan(velocity: new(0, 0, 3));

    /// <summary>
    /// The later piece is added first, so the order of adding must not count. At 1.5 s the piece
    /// begun at 1 s is half faded in and half a second into its clip: 0.5 * 0.5 = 0.25. At 2 s one
    /// piece ends where the next begins, and the hips must read 1 and not the sum of both.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 0, 0)]
    [InlineData(1.5f, 0.5f, 0.25f)]
    [InlineData(2, 1, 1)]
    [InlineData(3, 1, 2)]
    [InlineData(3.1f, 0, 0)]
    public void A_clip_fades_in_and_only_the_last_piece_holds_its_final_frame(float time, float weight, float sideways)
    {
        AnimationMetaData clip = Sliding();
        man.Graph.AddClipInstruction(Piece(clip, start: 2, clipTime: 1, 1, 1));
        man.Graph.AddClipInstruction(Piece(clip, start: 1, clipTime: 0, 0, 1));
        Assert.Equal(sideways, PoseAt(time).Hips.X, 3);
        Assert.Equal(1 - weight, man.Graph.LocomotionWeight, 3);
    }

    /// <summary>
    /// At 1.5 s the pieces show clip times 0.5 and 1.5. Weights of 0.8 add up to 1.6 and are scaled
    /// to a half each, 0.25 + 0.75 = 1, which leaves the run nothing. Weights of 0.35 stay as they
    /// are: 0.175 + 0.525 = 0.7.
    /// </summary>
    [Theory]
    [InlineData(0.8f, 0, 1)]
    [InlineData(0.35f, 0.3f, 0.7f)]
    public void Two_pieces_of_one_clip_keep_their_own_times_and_never_outweigh_the_body(float each, float running, float sideways)
    {
        AnimationMetaData clip = Sliding();
        man.Graph.AddClipInstruction(Piece(clip, 1, 0, each, each));
        man.Graph.AddClipInstruction(Piece(clip, 1, 1, each, each));
        Assert.Equal(sideways, PoseAt(1.5f).Hips.X, 3);
        Assert.Equal(running, man.Graph.LocomotionWeight, 3);
    }

    [Fact]
    public void A_fade_without_a_curve_takes_the_standard_one_and_a_late_piece_is_not_skipped()
    {
        man.Graph.AddClipInstruction(Piece(Sliding(), 0, 0, 1, 1));
        man.Graph.AddClipInstruction(Piece(Sliding(), 5, 0, 0, 0));
        PoseAt(5.1f);
        // Planned after the graph has reached 5.1 s, but begun before the other pieces. At 5.2 s
        // it is 5.7 of its 10 seconds in, where a straight line from 1 to 0 would leave the run
        // 0.57 instead of the expected 0.
        man.Graph.AddClipInstruction(Piece(Sliding(), -0.5f, 0, 1, 0) with { WeightCurve = null, Duration = 10 });
        PoseAt(5.2f);
        Assert.Equal(0, man.Graph.LocomotionWeight);
    }

    [Fact]
    public void A_gesture_plays_over_legs_that_have_finished_their_kick_although_it_is_planned_again_later()
    {
        Quaternion raised = Rotations.FromEulerDegrees(new(0, 0, 90));
        // The wave turns a foot as well as an arm, so that the test can see the torso layer keep
        // off the legs.
        var wave = new AnimationMetaData
        {
            Clip = Clip.Make("wave", 1, false, (pose, _) => pose[Bone.RightUpperArm] = pose[Bone.LeftFoot] = raised)
        };
        man.Graph.AddClipInstruction(Piece(Sliding(), 1, 0, 1, 1));
        man.Graph.AddTorsoClipInstruction(Piece(wave, 1.6f, 0, 1, 1));
        man.Graph.AddTorsoClipInstruction(Piece(wave, 8, 0, 1, 1));
        PoseAt(1.5f);
        Pose pose = PoseAt(2.3f);
        Assert.Equal(1, Quaternion.Dot(raised, pose[Bone.RightUpperArm]), 3);
        Assert.Equal((Quaternion.Identity, 0), (pose[Bone.LeftFoot], pose.Hips.X));
    }

    [Theory]
    [InlineData(1, 1.3f, 60)]
    [InlineData(1.3f, 1, 30)]
    public void Of_two_gestures_at_once_the_one_begun_later_is_seen(float first, float second, float degrees)
    {
        man.Graph.AddTorsoClipInstruction(Piece(Raising(30), first, 0, 1, 1));
        man.Graph.AddTorsoClipInstruction(Piece(Raising(60), second, 0, 1, 1));
        // Both gestures are active at 1.8 s. The absolute value is taken because a quaternion and
        // its negative are the same rotation.
        Assert.Equal(1, MathF.Abs(Quaternion.Dot(Raised(degrees), PoseAt(1.8f)[Bone.RightUpperArm])), 4);

        static Quaternion Raised(float degrees) => Rotations.FromEulerDegrees(new(0, 0, degrees));

        static AnimationMetaData Raising(float degrees) => new()
        {
            Clip = Clip.Make($"raise {degrees}", 1, false, (pose, _) => pose[Bone.RightUpperArm] = Raised(degrees)),
        };
    }

    [Theory]
    [InlineData(false, 0.25f)]
    [InlineData(true, 0.75f)]
    public void The_run_takes_over_on_the_foot_that_the_clip_puts_down_last(bool isMirrored, float phaseOfThatFoot)
    {
        AnimationMetaData clip = Add("kick", Tag.KickBall, 1) with { LocomotionEndMetaData = new(0.9f, 0.4f) };
        man.Graph.AddClipInstruction(Piece(clip, 1, 0, 1, 1) with { MirrorAnimation = isMirrored });
        // Leads the graph in sixtieths of a second from before the clip until after its end at 2
        // s, as playback would.
        for (int frame = 30; frame < 135; frame++)
            PoseAt(frame / 60f);
        // One whole cycle after the foot came down; the cycles tell their phase by the hips.
        Assert.Equal(phaseOfThatFoot, PoseAt(1.9f + 0.8f).Hips.Z, 0.02f);
    }

    [Fact]
    public void A_start_is_pushed_out_of_every_piece_that_it_falls_into()
    {
        AnimationMetaData clip = Sliding();
        man.Graph.AddClipInstruction(Piece(clip, 1, 0, 1, 1));
        man.Graph.AddClipInstruction(Piece(clip, 2.05f, 0, 1, 1));
        Assert.Equal(3.05f, man.Graph.GetAdjustedStartTimeForAnim(2.05f), 3);
    }

    [Fact]
    public void Weighing_the_clips_of_a_frame_makes_nothing()
    {
        man.Graph.AddClipInstruction(Piece(Sliding(), 1, 0, 0, 1));
        man.Graph.AddTorsoClipInstruction(Piece(Sliding(), 1, 0, 1, 1));
        // The first call stays outside the measurement, so that whatever is made once on first use
        // does not count.
        man.Graph.SetTime(1.1f, true);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int frame = 70; frame < 200; frame++)
            man.Graph.SetTime(frame / 60f, true);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void A_player_looks_to_the_side_of_the_ball_until_he_is_told_to_stop(float side)
    {
        Fly((1, new(10 * side, 1, 3)), (60, new(10 * side, 1, 3)));
        Man watcher = AddMan();
        watcher.Node.OverrideRotationTimeline.AddRotation(0, 60, 0, default).AddSection(0, 0, 0, 0, default, 60);
        RIKBoneController look = RIKBoneController.AddTo(watcher.Skeleton);
        // Seen from the origin the ball lies at about x = 0.96, so the upper bound demands that
        // the head stops short of it.
        Assert.InRange(HeadAfter(frames: 40).X * side, 0.6f, 0.9f);
        look.DisableRIK();
        Near(Vector3.UnitZ, HeadAfter(frames: 40));
        Assert.False(look.BlendingBack);

        Vector3 HeadAfter(int frames)
        {
            for (int frame = 0; frame < frames; frame++)
            {
                // The same 10 goes in on each frame; GameLoop.Step alone moves on, and 40 frames
                // make 1.33 s.
                manager.UpdateStep(10, 10, false);
                GameLoop.Step(1 / 30f);
            }
            return Vector3.Transform(Vector3.UnitZ, watcher.Skeleton.WorldRotation(Bone.Head));
        }
    }

    [Fact]
    public void Runs_meet_where_they_cross_or_come_close()
    {
        RunTimeline crossing = AddMan(velocity: new(8, 0, 0)).Node.RunTimeline, beside = AddMan(new(1, 0, 0), new(0, 0, 3))
            .Node.RunTimeline;
        // Both men pass the origin at 10 s. The expected keys fit samples half a second apart from
        // the start of the range: the paths cross between 9.75 and 10.25, and the later sample is
        // the key. The pair side by side is met at the midpoint between the men.
        Assert.Equal([10.25f], RunIntersectionHelpers.IntersectionCheck(man.Node.RunTimeline, crossing, 9.25f, 12).Keys);
        Dictionary<float, Vector3> near = RunIntersectionHelpers.IntersectionCheck(man.Node.RunTimeline, beside, 10, 11);
        Assert.Equal([10, 10.5f], near.Keys);
        Near(new(0.5f, 0, 1.5f), near[10.5f]);
    }

    /// <summary>Its hips go one metre to the side each second, so that a pose tells the clip's time and weight.</summary>
    private static AnimationMetaData Sliding() => new()
    {
        Clip = Clip.Make("slide", 2, false, (pose, share) => pose.Hips.X = 2 * share),
        LocomotionEndMetaData = LocomotionMetaData.None,
    };

    private static PlayableGraphClipInstruction Piece(AnimationMetaData clip, float start, float clipTime,
        float from, float to) =>
        new(0, clip, start, clipTime, 1, from, to, null, false, 1, Curve.Line);

    private Pose PoseAt(float time)
    {
        manager.AnimationPlayer.SetTime(time, time);
        return man.Skeleton.Pose;
    }
}
