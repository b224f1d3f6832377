/*
 * Checks a player's natural path and the facing that follows from it. The path tests share
 * ThreeSections, whose sections are added out of order and partly replaced. The facing tests ask a
 * node for its rotation, where heading 0 looks along +Z and 90 along +X. Facings are built up from
 * targets over time, so what was asked before can matter to a later answer.
 */
using VisualEngine;

namespace Engine.Tests.Playback;

public class RunTimelineTests : PlaybackTest
{
    /// <summary>
    /// At 3 the first section still answers: two seconds at speed 1 and acceleration 2 give 2 + 4 =
    /// 6, not the 20 of the next one. After the stop at 8 the place stays 40 + 2 = 42.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 2)]
    [InlineData(3, 6)]
    [InlineData(3.5f, 20.5f)]
    [InlineData(4.5f, 30)]
    [InlineData(6.5f, 40.5f)]
    [InlineData(99, 42)]
    public void A_path_holds_at_its_ends_and_the_earlier_section_answers_at_a_boundary(float time, float x) =>
        Near(X(x), ThreeSections().GetPositionAtTime(time));

    [Fact]
    public void Only_the_referee_stands_still_after_his_path()
    {
        RunTimeline run = ThreeSections();
        Near(X(1), run.GetVelocityAtTime(9));
        run.isReferee = true;
        Near(Vector3.Zero, run.GetVelocityAtTime(9));
    }

    [Fact]
    public void Chopping_keeps_the_section_in_force()
    {
        RunTimeline run = ThreeSections();
        run.ChopStart(7);
        Near(X(41), run.GetPositionAtTime(7));
        Assert.Single(run.GetSections());

        run = ThreeSections();
        run.ChopEnd(2);
        Assert.Equal((1, 2f), (run.GetSections().Count, run.Stop));
    }

    [Theory]
    [InlineData(5, true, 90)]
    [InlineData(3, true, 0)]
    [InlineData(3, false, 90)]
    public void The_fast_face_their_run_and_the_slow_the_ball(float speed, bool caresAboutBall, float heading)
    {
        VisualEngineManager.DoWeCareAboutFacingBall = _ => caresAboutBall;
        // The ball lies so far along +Z that his own few metres do not change its bearing of 0.
        AddFlight(Piece(0.1f, new Vector3(0, 0, 10000), default));
        Faces(heading, AddPlayer(velocity: X(speed)).Node.GetRotation(2));
    }

    /// <summary>
    /// Near an edge he faces square to it, and elsewhere towards the centre: from (48, 10) the
    /// heading is 270, though the centre itself lies at about 258.
    /// </summary>
    [Theory]
    [InlineData(48, 10, 270)]
    [InlineData(10, -33, 0)]
    [InlineData(20, 20, 225)]
    public void He_who_holds_the_ball_faces_into_the_pitch(float x, float z, float heading)
    {
        Somebody holder = AddPlayer(new Vector3(x, 0, z));
        _ = new PickUpActionEvent(0, holder.Subject, null);
        Faces(heading, holder.Node.GetRotation(2));
    }

    [Fact]
    public void A_sudden_turn_is_spread_over_several_targets()
    {
        AnimationPlayerNode node = AddPlayer(velocity: new Vector3(0, 0, 5)).Node;
        // The tiny x keeps the reversal from being exactly 180 degrees, which settles the side he
        // turns to.
        node.RunTimeline.AddSection(Test, null, new RunEntry(0.5f, default, new Vector3(0.01f, 0, -5), default));
        Faces(0, node.GetRotation(0.33f));
        Faces(68, node.GetRotation(0.66f), within: 0.5f);
        Faces(180, node.GetRotation(1.4f), within: 0.5f);
    }

    [Fact]
    public void A_turn_on_screen_goes_on_from_where_it_is_seen_when_its_target_changes()
    {
        AnimationPlayerNode node = AddPlayer(velocity: new Vector3(0, 0, 5)).Node;
        node.RunTimeline.AddSection(Test, null, new RunEntry(0.5f, default, X(5), default));
        Shown = 0.6f;
        float seen = Headings.Of(node.GetRotation(0.6f));
        Assert.InRange(seen, 40, 70);
        node.RunTimeline.AddSection(Test, null, new RunEntry(0.5f, default, new Vector3(0, 0, 5), default));
        // The updates reach to just after and to before the shown time; neither may move the
        // facing that is on screen.
        Manager.BallTimelineUpdated(0.62f);
        Manager.BallTimelineUpdated(0.4f);
        Faces(seen, node.GetRotation(0.6f));
        Faces(0, node.GetRotation(0.95f));
    }

    [Fact]
    public void Facings_catch_up_over_thirty_seconds_at_most_and_survive_an_endless_time()
    {
        AnimationPlayerNode node = AddPlayer().Node;
        node.GetRotation(100);
        // Catching up target by target would never end here, so the call must return and leave the
        // targets as they were.
        node.GetRotation(float.PositiveInfinity);
        Assert.Equal(70.33f, node.RotationTimeline.rotationTargets[0].Time);
        Assert.Equal(91, node.RotationTimeline.rotationTargets.Count);
    }

    private static RunTimeline ThreeSections()
    {
        var run = new RunTimeline { Stop = 8 };
        run.AddSection(Test, null, new RunEntry(1, X(0), X(1), X(2)));
        run.AddSection(Test, null, new RunEntry(6, X(-1), default, default));
        // Starts at the same time as the section before it and replaces it, so the -1 never shows.
        run.AddSection(Test, null, new RunEntry(6, X(40), X(1), default));
        // Added last but earlier in time, it must be sorted in between, and its second entry takes
        // over at 4.
        run.AddSection(Test, [new(3, X(20), X(1), default), new(4, X(30), default, default)], default);
        return run;
    }
}
