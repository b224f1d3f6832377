/*
 * Checks that figures who come too close are drawn apart, and who of them has to give way. The run
 * timelines hold the planned places, and Drawn reads where the figure ends up after it has been
 * moved aside. That shift builds up from frame to frame, so the tests step through time with Show
 * instead of jumping to the moment they check. Lying bodies are tested bone by bone, since they
 * take up more ground than a standing one.
 */
using VisualEngine;

namespace Engine.Tests.Playback;

public class ElbowRoomTests : PlaybackTest
{
    private const float Frame = 1 / 60f;

    /// <summary>
    /// A quarter turn about z takes the upright body to +x, so the head lies on the positive side
    /// of the hips and the feet on the negative.
    /// </summary>
    private static readonly Clip lying = Clip.Make("Lying", 1, isLooping: true, static (pose, _) =>
    {
        pose.Hips = new Vector3(0, 0.15f, 0);
        pose[Bone.Hips] = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -MathF.PI / 2);
    });

    /// <summary>Where and how fast the other comes; the first runs to the right through the middle at a second.</summary>
    [Theory]
    [InlineData(5, 0, -5, 0)]
    [InlineData(0, 4, 0, -4)]
    [InlineData(-4.9f, 0.05f, 5, 0)]
    [InlineData(1, 0.1f, 0, 0)]
    public void Nobody_is_drawn_inside_somebody_else_and_nobody_leaps(float x, float z, float speedX, float speedZ)
    {
        // The rows are a head-on meeting, a crossing at the origin, two running side by side, and
        // one who stands next to the runner's way.
        Somebody one = AddPlayer(X(-5), X(5));
        Somebody other = AddPlayer(new Vector3(x, 0, z), new Vector3(speedX, 0, speedZ));
        float least = 9;
        for (float time = 0.5f; time < 2; time += Frame)
        {
            Vector3 before = one.Node.Aside;
            Show(time);
            least = MathF.Min(least, Vector3.Distance(Drawn(one), Drawn(other)));
            // The shift may change by at most 4 cm a frame, about 2.4 m/s. In the first frame
            // there is no earlier one to compare with, so a sudden shift is allowed.
            if (time > 0.5f)
                Near(before, one.Node.Aside, metres: 0.04f);
        }
        Assert.True(least > 0.3f, $"They came within {least} m.");
    }

    [Fact]
    public void Who_meets_the_ball_keeps_his_place_and_the_other_makes_all_the_room()
    {
        Somebody busy = AddPlayer(), idle = AddPlayer(X(0.1f));
        // The planned clip for a ball event is what makes this man the busy one; the other has
        // nothing to do.
        Plan(new BallActionEvent(1), busy, 0, 3, default);
        for (float time = 0.2f; time < 1; time += Frame)
            Show(time);
        Near(default, Drawn(busy));
        // They started 0.1 m apart and end at 0.7 m, and as the busy one is still at the origin,
        // the idle one has made the whole 0.6 m.
        Near(X(0.7f), Drawn(idle), metres: 0.03f);

        // His run now puts him 9 m away, where nobody is near, so by second 4 the shift must have
        // faded completely.
        idle.Node.RunTimeline.AddSection(Test, null, new RunEntry(2, X(9), default, default));
        Show(4);
        Near(X(9), Drawn(idle));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Of_two_in_a_tackle_he_who_gets_the_ball_keeps_his_place(bool isTackleLost)
    {
        Somebody tackler = AddPlayer(), dribbler = AddPlayer(X(0.1f));
        var tackle = new TackleActionEvent(1, tackler.Subject, null) { Dribbler = dribbler.Subject, TackleLoss = isTackleLost };
        // Both get a clip for the same tackle, so having one cannot decide who stays; only
        // TackleLoss differs between the two cases.
        Plan(tackle, tackler, 0, 3, default).AssociatedActionEvent = tackle;
        Plan(tackle, dribbler, 0, 3, X(0.1f)).AssociatedActionEvent = tackle;
        for (float time = 0.2f; time < 1; time += Frame)
            Show(time);
        // The gap is 0.7 m either way: from 0 to 0.7 if the tackler wins the ball, from -0.6 to
        // 0.1 if he loses it.
        Near(X(isTackleLost ? -0.6f : 0), Drawn(tackler), metres: 0.03f);
        Near(X(isTackleLost ? 0.1f : 0.7f), Drawn(dribbler), metres: 0.03f);
    }

    /// <summary>He lies along x, from his feet to his head, and the other runs across at that place.</summary>
    [Theory]
    [InlineData(-0.9f)]
    [InlineData(0.7f)]
    public void Nobody_runs_through_the_legs_or_the_head_of_somebody_who_lies_there(float x)
    {
        Skeleton body = AddPlayer(pose: lying).Visuals.playerAnimator;
        Somebody runner = AddPlayer(new Vector3(x, 0, -5), new Vector3(0, 0, 5));
        for (float time = 0.1f; time < 2; time += Frame)
        {
            Show(time);
            foreach (Bone bone in new[] { Bone.Head, Bone.Hips, Bone.LeftLowerLeg, Bone.LeftFoot })
            {
                // The bone's height is dropped so that the distance is measured on the ground.
                float metres = Vector3.Distance(Drawn(runner), body.WorldPosition(bone) with { Y = 0 });
                Assert.True(metres > 0.4f, $"{bone} at {time} s");
            }
        }
    }

    /// <summary>He stands until he lies along x, and the other is where his head or his legs will be.</summary>
    [Theory]
    [InlineData(0.9f)]
    [InlineData(-0.9f)]
    public void Who_stands_where_somebody_will_lie_is_away_in_time(float x)
    {
        Somebody falling = AddPlayer(), other = AddPlayer(X(x));
        // The lying clip takes over at second 1, and until then the man stands at the origin.
        falling.Node.AddAnimationToPlay(new PlayableGraphClipInstruction(
            0, new AnimationMetaData { Clip = lying }, 1, 0, 1, 1, 1, null, false, 1, null));
        for (float time = 0.1f; time < 1.9f; time += Frame)
        {
            Show(time);
            foreach (Bone bone in new[] { Bone.Head, Bone.Hips, Bone.LeftLowerLeg, Bone.LeftFoot })
            {
                float metres = Vector3.Distance(Drawn(other), falling.Visuals.playerAnimator.WorldPosition(bone) with { Y = 0 });
                // Nothing is asked before second 1, but from the first frame after it the place
                // must be free. With shifts that take several frames, the other has to start
                // moving before the fall.
                Assert.True(time < 1 || metres > 0.4f, $"{bone} at {time} s: {metres} m");
            }
        }
    }

    [Fact]
    public void The_referee_keeps_away_from_whoever_stands_at_his_place()
    {
        Somebody referee = AddPlayer(X(0.5f)), player = AddPlayer();
        referee.Node.OverrideRunTimeline.isReferee = true;
        for (float time = 0.1f; time < 2; time += Frame)
            Show(time);
        // A referee keeps 1.5 m away, more than the 0.7 m between players, and makes nearly all of
        // that room himself.
        Near(X(1.5f), Drawn(referee) - Drawn(player), metres: 0.05f);
        Near(default, Drawn(player), metres: 0.1f);
    }

    /// <summary>
    /// The first child under the player's transform is the object whose place is compared.
    /// </summary>
    private static Vector3 Drawn(Somebody person) => person.Node.PlayerTransform.Children[0].Position;
}
