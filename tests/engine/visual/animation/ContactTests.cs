/*
 * Checks the geometry that brings a figure to the ball: the root motion path of a clip, the
 * contact on which the path is hung, and the run that a scheduled clip writes into a man's
 * timeline. Most cases call these pieces directly with small hand-made paths and contacts, so that
 * each expected place can be worked out by hand. The tests of scheduled clips go through
 * ApplyAsRunTimelineOverride and read the result from the man's node or from the action's
 * animation data.
 */
using VisualEngine;
using FixedDirection = VisualEngine.QueryInformation.FixedDirection;
using Foot = VisualEngine.Foot;
using Sample = VisualEngine.RootMotionMovementSection.RootMotionMovement;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Engine.Tests.Visual.Animation;

/// <summary>Where a clip meets the ball, and the path that takes the figure there.</summary>
public class ContactTests : Rehearsal
{
    [Theory]
    [InlineData(0.25f, false, 0.5f, 0.5f, 0.25f)]
    [InlineData(1, true, -2, 2, 1)]
    [InlineData(1.5f, false, 3, 3, 1.5f)]
    [InlineData(2.5f, true, -4, 4.5f, 2.5f)]
    [InlineData(4, false, 4, 6, 4)]
    [InlineData(-1, false, 0, 0, 0)]
    public void A_path_keeps_its_velocity_between_and_after_its_sections(float time, bool isMirrored,
        float x, float z, float covered)
    {
        // The sections are given in the wrong order on purpose of the check, and sample times
        // count from the start of their section. The first ends at (2, 2) with a velocity of (2,
        // 2), so the gap carries the figure to (4, 4) at 2 s. Half of the second section adds 0.5
        // to z, and mirroring negates x: (-4, 4.5).
        var path = new RootMotionMovementSO(
            new RootMotionMovementSection(2, 3, [At(1, 0, 1)]),
            new RootMotionMovementSection(0, 1, [At(0.5f, 1, 1), At(1, 2, 2)]));
        Assert.Equal(covered > 0, path.TryGetOffsetForTime(time, out Vector3 way, out _, out float seconds, isMirrored));
        Near(new Vector3(x, 0, z), way);
        Assert.Equal(covered, seconds, 3);
    }

    [Fact]
    public void Without_a_path_the_figure_runs_straight_on_or_starts_where_it_must_be()
    {
        RootMotionMovementSO none = new(), some = new(new RootMotionMovementSection(0, 1, [At(0.8f, 0, 2)]));
        Near(new Vector3(1, 0, 3), none.GetRelativeOffsetAtTime(0, 0.5f, false, Vector3.UnitX, 90).Position);
        Assert.False(
            none.TryGetRootMotionStartPositionToReachGivenPositionAtTime(1, Heading(90), Vector3.One, out Vector3 start, out _));
        Assert.Equal(Vector3.One, start);
        // After 0.4 of 0.8 s the path has covered 1 m of its 2 m along z. A heading of 90 degrees
        // turns that to +x, so he must start at -x to be at the origin in time.
        Assert.True(some.TryGetRootMotionStartPositionToReachGivenPositionAtTime(0.4f, Heading(90), default, out start, out _));
        Near(-Vector3.UnitX, start);
        // A section on its own does not carry on after its last sample, here at 0.8 s, but gives
        // no offset.
        Assert.Equal(Vector3.Zero, new RootMotionMovementSection(0, 1, [At(0.8f, 0, 2)]).GetOffset(0.9f).Position);
    }

    /// <summary>
    /// Seconds count from the contact, and the 2 scales the contact's offset: -0.5 * 2 puts him at
    /// z = -1. One second earlier the path is taken back unscaled, from (10, -1) to (9, -3), and
    /// its turn of 90 degrees with it. Measured from the outgoing ball, the exit angle of 90 is
    /// taken off first, which swings the offset round to x = 11 and the heading to 0.
    /// </summary>
    [Theory]
    [InlineData(false, FixedDirection.BallIn, 0, 10, -1, 90)]
    [InlineData(false, FixedDirection.BallIn, -1, 9, -3, 0)]
    [InlineData(true, FixedDirection.BallIn, -1, 11, -3, 0)]
    [InlineData(false, FixedDirection.BallOut, 0, 11, 0, 0)]
    public void A_turning_path_is_hung_on_its_contact(bool isMirrored, FixedDirection direction,
        float seconds, float x, float z, float heading)
    {
        var contact = new BallContactData
        {
            m_CharacterRelativePosition = new(0, 0, -0.5f), m_CharacterRelativeRotation = 90, BallExitDirection = new(0, 90, 0),
        };
        AnimationMetaData record = Add("turn", Tag.None, 1, contact) with
        {
            RootMotionMovement = new(new RootMotionMovementSection(0, 1, [new Sample(1, new(1, 0, 2), Heading(90))])),
        };
        (Vector3 place, Quaternion facing) =
            BallContactData.GetWorldRootMotionPositionAtTime(1, seconds, isMirrored, new(10, 0, 0), 0, record, 2, direction);
        Near(new Vector3(x, 0, z), place);
        Near(Vector3.Transform(Vector3.UnitZ, Heading(heading)), Vector3.Transform(Vector3.UnitZ, facing));
    }

    /// <summary>
    /// The blend before the run's start at 9.95 s lasts 0.25 s divided by the blend-in speed: 9.7
    /// at speed 1, and 9.95 - 0.125 = 9.825 at speed 2.
    /// </summary>
    [Theory]
    [InlineData(1, 9.7f)]
    [InlineData(2, 9.825f)]
    public void A_scheduled_path_becomes_the_figures_run(float blendInSpeed, float start)
    {
        Man man = AddMan();
        var action = new PassActionEvent(10, man.Subject, null);
        var clip = new VisualEngineScheduledClip
        {
            entityId = man.Subject.EntityID, animationMetaData = AddWithPath("pass", Tag.KickBall, 4 * Vector3.UnitZ),
            animationStartTime = 9.7f, EventOffset = 0.3f, BlendInSpeed = blendInSpeed, StartRotation = Heading(90),
            EventPosition = new Vector3(5, 0, 5),
        };
        clip.animationMetaData.RootMotionMovement!.ApplyAsRunTimelineOverride(action, man.Node, clip);
        OverrideRunTimeline.Run run = Assert.Single(man.Node.OverrideRunTimeline.Runs);
        Assert.Equal([start, 9.95f, 10.25f, 10.5f], [run.AnimStartTime, run.StartTime, run.EndTime, run.AnimEndTime],
            (a, b) => MathF.Abs(a - b) < 0.001f);
        // The faster blend is allowed a wider tolerance, 0.12 m instead of 0.01 m.
        Near(new Vector3(5.3f, 0, 5), man.Node.GetRunPosition(10.2f), 0.11f * (blendInSpeed - 1) + 0.01f);
    }

    [Fact]
    public void A_clip_begins_near_his_simulated_place_however_far_the_last_one_has_led_him()
    {
        Man man = AddMan();
        // This earlier run leads him far along x. The blend of the next clip is still expected to
        // begin no further out than 6 m.
        OverrideRunTimeline.Run last = man.Node.OverrideRunTimeline.AddRun(9, 11, 9, PlayerMovementLogicSourceType.UnitTest);
        last.AddSection(PlayerMovementLogicSourceType.UnitTest, 9, 20 * Vector3.UnitX, default, default);
        var action = new PassActionEvent(10, man.Subject, null);
        var clip = new VisualEngineScheduledClip
        {
            entityId = man.Subject.EntityID, animationMetaData = AddWithPath("pass", Tag.KickBall, 4 * Vector3.UnitZ),
            animationStartTime = 9.7f, EventOffset = 0.3f,
        };
        clip.animationMetaData.RootMotionMovement!.ApplyAsRunTimelineOverride(action, man.Node, clip);
        Near(6 * Vector3.UnitX, action.AnimationData.GetAnimationData(man.Subject.EntityID)!.BlendPosition);
    }

    [Fact]
    public void A_clip_without_its_contact_stays_at_the_ball() =>
        Assert.Equal(Vector3.One, BallContactData.GetWorldRootMotionPositionAtTime(
            1, 0, false, Vector3.One, 0, Add("bare", Tag.None), 1, FixedDirection.BallIn).Position);

    [Theory]
    [InlineData(Bone.RightFoot, Foot.Left, true, Bone.LeftFoot)]
    [InlineData(Bone.RightToes, Foot.Right, false, Bone.LeftToes)]
    [InlineData(Bone.LeftFoot, Foot.Right, true, Bone.RightFoot)]
    [InlineData(Bone.RightFoot, Foot.Both, false, Bone.LeftFoot)]
    [InlineData(Bone.Head, Foot.Left, false, Bone.Head)]
    public void The_other_foot_gets_one_mirrored_copy(Bone bone, Foot foot, bool isReflected, Bone partner)
    {
        var contact = new BallContactData
        {
            m_ContactBone = bone, m_OffsetFromBone = Vector3.One, m_CharacterRelativeRotation = 30
        };
        // Set before the mirrored copy is first asked for, since the copy takes the limits over.
        // Mirroring swaps and negates the bounds, -10 to 40 becoming -40 to 10, and turns the
        // angle of 20 into 360 - 20 = 340.
        contact.m_MyLimits.XAxis = new AxisLimit(-10, 40, 20, Axis.X);
        BallContactData mirrored = contact.MirroredContactData;
        // Assert.Same demands the very same object, so a copy made anew on each call would fail.
        Assert.Same(isReflected ? mirrored : contact, contact.GetFootContact(foot));
        Assert.Same(isReflected ? contact : mirrored, contact.GetInverseOfFootContactData(foot));
        Assert.Equal((partner, new Vector3(-1, 1, 1), -30f, new AxisLimit(-40, 10, 340, Axis.X)),
            (mirrored.m_ContactBone, mirrored.m_OffsetFromBone, mirrored.m_CharacterRelativeRotation, mirrored.m_MyLimits.XAxis));
    }

    /// <summary>
    /// The limit holds the ideal speed and the distances below and above it at which the fit
    /// reaches zero: 10 - 5 = 5 and 10 + 20 = 30. At 15 the fit is 1 - 5 / 20 = 0.75, and the
    /// weight is that to the power of 1.5, about 0.65.
    /// </summary>
    [Theory]
    [InlineData(5, 0)]
    [InlineData(10, 1)]
    [InlineData(15, 0.75)]
    [InlineData(20, 0.5)]
    [InlineData(30, 0)]
    public void A_ball_speed_weighs_most_at_the_ideal(float speed, double fit)
    {
        Assert.Equal(Math.Pow(fit, 1.5), new VelocityLimit(10, 5, 20).GetWeight(speed), 4);
        // Limits that were left unset give the smallest positive weight and not zero.
        Assert.Equal(float.Epsilon, new BallContactLimits().VelocityLimit.GetWeight(speed));
    }

    [Fact]
    public void A_receiver_faces_the_ball_and_an_interceptor_stands_on_its_other_side()
    {
        FlyThroughOrigin(Vector3.UnitZ);
        var contact = new BallContactData { m_BoneWorldPosition = new Vector3(0.1f, 0.1f, 0.5f) };
        // The ball travels along +z, so the receiver looks back along -z. His place is the ball's
        // less the bone's offset, turned with him and without its height: half a turn makes (0.1,
        // 0.5) into (-0.1, -0.5), which leaves (0.1, 0.5). The interceptor is not turned and lands
        // on the opposite point.
        Near(-Vector3.UnitZ, Ahead(BallContactHelpers.CalculateRotationForInputBasedOnBallDirection(contact, Ball, 10)));
        Near(Vector3.UnitZ, Ahead(BallContactHelpers.CalculateRotationForInterceptInputBasedOnBallDirection(contact, Ball, 10)));
        Near(new(0.1f, 0, 0.5f), BallContactHelpers.CalculatePositionForInputBasedOnBallDirection(contact, Ball, 10));
        Near(new(-0.1f, 0, -0.5f), BallContactHelpers.CalculatePositionForInterceptInputBasedOnBallDirection(contact, Ball, 10));

        static Vector3 Ahead(Quaternion facing) => Vector3.Transform(Vector3.UnitZ, facing);
    }

    [Fact]
    public void A_clip_without_a_contact_is_reported_once_and_placed_at_the_ball()
    {
        AnimationMetaData record = Add("bare", Tag.KickBall);
        // Two calls at different times with one record must leave a single message in the log.
        for (int time = 0; time < 2; time++)
        {
            Near(Vector3.One, BallContactData.GetWorldRootMotionPositionAtTime(
                0, time, false, Vector3.One, 0, record, 1, FixedDirection.BallIn).Position);
        }
        Assert.Equal(["Missing Input Contact For Animation: bare"], logged.Errors);
    }

    private static Sample At(float time, float x, float z) => new(time, new Vector3(x, 0, z), Quaternion.Identity);

    /// <summary>
    /// Zero degrees looks along +z and 90 degrees along +x.
    /// </summary>
    private static Quaternion Heading(float degrees) => Rotations.FromEulerDegrees(new Vector3(0, degrees, 0));
}
