/*
 * Checks how planned runs and facings override a player's natural ones, and that he never leaps
 * between them. A test plants overrides either directly, through Run, or as an event's plan whose
 * blends AddRunOverrideBlendTimed works out, then samples the node over time. Natural movement
 * mostly stands at the origin, so an x above zero comes from an override. Shown matters where a
 * plan changes what is already on screen: the seen position is then preserved and worked off.
 */
using System.Globalization;
using VisualEngine;
using static System.FormattableString;

namespace Engine.Tests.Playback;

public class OverrideTests : PlaybackTest
{
    private readonly Somebody player;

    public OverrideTests() => player = AddPlayer();

    private AnimationPlayerNode Node => player.Node;

    // The curves are smooth steps: the blend-in is at 0.5 half way, the blend-out a quarter of the way.
    [Theory]
    [InlineData(0.5f, 0)]
    [InlineData(1.5f, 8 * 0.5f * 0.5f)]
    [InlineData(2.5f, 8)]
    [InlineData(3.25f, 8 * 0.5f * 0.75f * 0.75f)]
    [InlineData(4.5f, 0)]
    public void A_run_takes_over_and_hands_back(float time, float x)
    {
        // The blends run from 1 to 2 and from 3 to 4, so 0.5 and 4.5 lie outside and give the
        // natural place.
        Run(2, 3, 8);
        Near(X(x), Node.GetRunPosition(time));
        Near(Vector3.Zero, Node.GetRunPosition(time, allowOverride: false));
    }

    /// <summary>
    /// The second run blends in during the second before its start. Starting at 3.5 it is already
    /// blending at 2.7, yet the first is still in force and gives 8. Starting at 4 it is half in at
    /// 3.5 and gives 14, midway from 8 to 20, with no dip towards the origin in the gap.
    /// </summary>
    [Theory]
    [InlineData(2.5f, 2.7f, 20)]
    [InlineData(3.5f, 2.7f, 8)]
    [InlineData(4, 3.5f, 14)]
    public void Of_two_runs_the_later_wins_once_in_force_and_a_gap_is_bridged(float secondStart, float time, float x)
    {
        Run(2, 3, 8);
        Run(secondStart, 5, 20);
        Near(X(x), Node.GetRunPosition(time));
    }

    [Fact]
    public void A_run_that_is_planned_while_the_last_one_fades_leads_on_from_where_he_is_seen()
    {
        Run(2, 3, 8);
        Show(3.6f);
        Run(4.6f, 5, 20);
        Near(Vector3.Zero, Node.GetRunPosition(3.6f));
        // Half way through the blend from 3.6 to 4.6 he is midway between 0, where he was seen,
        // and 20. Bridging from the old run's 8 would give 14.
        Near(X(10), Node.GetRunPosition(4.1f));
    }

    /// <summary>
    /// Time 4 is a full second before the run, but only 0.75 of it counts: 10 - 0.75 * 4 = 7, not
    /// 6.
    /// </summary>
    [Fact]
    public void A_clips_path_is_drawn_out_backwards_by_three_quarters_of_a_second_at_most()
    {
        OverrideRunTimeline.Run run = Node.OverrideRunTimeline.AddRun(5, 6, 5, PlayerMovementLogicSourceType.ApplyRootMotionData);
        run.AddSection(Test, 5, X(10), X(4), default);
        run.AddSection(Test, 5.5f, X(12), X(4), default);
        Near(X(7), OverrideRunTimeline.RunBlend.GetProjectedPosition(4, run));
    }

    /// <summary>
    /// The override faces 0. The shorter way to 170 goes up and the shorter way to 190 goes down,
    /// so choosing it afresh in each frame would swing him round when the natural facing changes at
    /// 10, in the middle of the fade.
    /// </summary>
    [Fact]
    public void A_facing_that_fades_keeps_its_way_round_when_the_natural_one_passes_its_opposite()
    {
        foreach ((float from, float degrees) in new[] { (0f, 170f), (10f, 190f) })
        {
            Vector3 velocity = 5 * Vector3.Transform(Vector3.UnitZ, Headings.Facing(degrees));
            Node.RunTimeline.AddSection(Test, null, new RunEntry(from, default, velocity, default));
        }
        OverrideRotationTimeline.Rotation turn = Node.OverrideRotationTimeline.AddRotation(8, 9.95f, 9, Test);
        turn.AddSection(8, 0, 0, 0, Test);
        turn.AddBlendOut(9.95f, 10.25f, Curve.Line);
        for (float time = 9.9f; time < 10.3f; time += 1 / 60f)
            Faces(Headings.Of(Node.GetRotation(time)), Node.GetRotation(time + 1 / 60f), within: 20);
        Faces(190, Node.GetRotation(10.25f));
    }

    /// <summary>
    /// From 10 on the natural heading moves towards about 59 degrees while the preserved facing of
    /// 0 is released, so both changes fall into the same few frames.
    /// </summary>
    [Fact]
    public void A_preserved_facing_is_let_go_without_a_jerk_while_he_turns()
    {
        Node.RunTimeline.AddSection(Test, null, new RunEntry(0, default, new Vector3(0, 0, 5), default));
        Node.RunTimeline.AddSection(Test, null, new RunEntry(10, default, new Vector3(5, 0, 3), default));
        Node.OverrideRotationTimeline.AddPreservedRotation(Headings.Facing(0), 10);
        Faces(0, Node.GetRotation(10));
        for (float time = 10; time < 10.2f; time += 1 / 60f)
            Faces(Headings.Of(Node.GetRotation(time)), Node.GetRotation(time + 1 / 60f), within: 10);
    }

    /// <summary>
    /// Half way between 170 and -170 lies 180, across the 20 degree gap, and not 0, which a plain
    /// average would give.
    /// </summary>
    [Theory]
    [InlineData(1.5f, 180)]
    [InlineData(2.5f, -170)]
    [InlineData(3.5f, 180)]
    [InlineData(4.5f, 170)]
    public void A_facing_blends_by_the_shorter_turn(float time, float heading)
    {
        OverrideRotationTimeline facings = Node.OverrideRotationTimeline;
        OverrideRotationTimeline.Rotation turn = facings.AddRotation(2, 3, 2.5f, Test);
        turn.AddSection(2, float.DegreesToRadians(-170), 0, 0, Test);
        turn.AddBlendIn(1, 2, Curve.Line);
        turn.AddBlendOut(3, 4, Curve.Line);
        // This turn covers all the sampled times and is added last, but has no section; it must be
        // passed over and not hide the other.
        facings.AddRotation(0, 9, 2.5f, Test);
        Faces(heading, facings.GetRotationAtTime(time, Headings.Facing(170)));
    }

    /// <summary>
    /// The segment added last keeps its full span. Older ones are trimmed, split in two when it
    /// falls inside them, or dropped when it covers them. One that starts with it but ends later
    /// leaves an empty piece, as 2-2 shows, and segments that merely touch are left alone.
    /// </summary>
    [Theory]
    [InlineData("0-1 2-3", "2-4", "0-1 2-4")]
    [InlineData("0-1 2-3 3.5-5", "2-4", "0-1 2-4 4-5")]
    [InlineData("0-10", "2-4", "0-2 2-4 4-10")]
    [InlineData("2-10", "2-4", "2-2 2-4 4-10")]
    [InlineData("0-1 5-6", "0.5-5.5", "0-0.5 0.5-5.5 5.5-6")]
    [InlineData("1-2", "0-1", "0-1 1-2")]
    [InlineData("2-3 4-6", "1-5", "1-5 5-6")]
    [InlineData("2-3 4-5", "1-6", "1-6")]
    public void A_new_segment_cuts_the_older_ones_back(string held, string added, string result)
    {
        foreach (string[] span in $"{held} {added}".Split(' ').Select(static text => text.Split('-')))
            Node.OverrideRunSegment(Time(span[0]), Time(span[1]), Test);
        Assert.Equal(result, string.Join(' ',
            Node.OverrideSegments.Select(static span => Invariant($"{span.StartTime}-{span.EndTime}"))));

        static float Time(string text) => float.Parse(text, CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// The run starts at 10 and asks for a blend from 9.5. Shown at 9.6, the blend starts there. At
    /// 9.8 only 0.2 seconds are left, so it keeps a length of 0.3 and starts in the past at 9.7,
    /// which needs the seen position preserved. At 10 the run itself is in force and nothing has to
    /// be moved.
    /// </summary>
    [Theory]
    [InlineData(9, 9.5f, false)]
    [InlineData(9.6f, 9.6f, false)]
    [InlineData(9.8f, 9.7f, true)]
    [InlineData(10, 9.5f, false)]
    public void A_blend_does_not_start_in_what_was_already_shown(float shown, float start, bool isPreserved)
    {
        Shown = shown;
        OverrideRunTimeline.Run run = TimeBlends(blendIn: 0.5f);
        Assert.Equal(start, run.BlendStart, 0.001f);
        Assert.Equal(isPreserved, Node.OverrideRunTimeline.HasPreservedDataAtTime(shown));
    }

    [Fact]
    public void A_kick_that_is_planned_anew_leaves_him_on_his_way_to_it()
    {
        // PlanAndWalk returns a lazy query, so the spread is what reads the first path before the
        // rollback takes its plan away.
        Vector3[] way = [.. PlanAndWalk()];
        Shown = 9;
        Manager.RollbackVisualEngine(9.1f);
        Assert.All(way.Zip(PlanAndWalk()), place => Near(place.First, place.Second));

        IEnumerable<Vector3> PlanAndWalk()
        {
            var kick = new PassActionEvent(10.3f, player.Subject, null);
            Events.AddEvent(kick);
            Plan(kick, player, 10, 11, X(5));
            Node.AddRunOverrideBlendTimed(kick, 10.3f, Ball, new VisualEngineScheduledClip(), blendInLength: 2);
            return Enumerable.Range(0, 60).Select(frame => Node.GetRunPosition(9 + frame / 60f));
        }
    }

    /// <summary>
    /// The offset is closed evenly: 0.7 metres in 0.15 seconds, 7 metres in one second. A clip at
    /// 10.4 cuts that second to 0.4, however fast he must then run.
    /// </summary>
    [Theory]
    [InlineData(0.7f, 20, 0.15f)]
    [InlineData(7, 20, 1)]
    [InlineData(7, 10.4f, 0.4f)]
    public void Who_is_seen_far_from_his_new_way_runs_there_in_time_for_his_next_clip(float metres, float nextClip, float seconds)
    {
        Shown = 10;
        Run(nextClip, nextClip + 1, 0);
        Node.OverrideRunTimeline.AddPreservedPosition(X(metres), 10);
        foreach (float share in new[] { 0, 0.5f, 1 })
            Near(X(metres * (1 - share)), Node.GetRunPosition(10 + share * seconds));
    }

    /// <summary>
    /// He closes 0.6 metres at 4 metres a second, but stands still for 0.1 seconds from the kick at
    /// 10.05. The remaining 0.4 metres are made up between 10.15 and 10.25.
    /// </summary>
    [Fact]
    public void Who_has_kicked_the_ball_keeps_the_foot_on_which_he_stands()
    {
        Shown = 10;
        var pass = new PassActionEvent(10.05f, player.Subject, null);
        Plan(pass, player, 9.9f, 11, X(0)).AssociatedActionEvent = pass;
        Node.OverrideRunTimeline.AddPreservedPosition(X(0.6f), 10);
        foreach ((float time, float x) in new[] { (10, 0.6f), (10.05f, 0.4f), (10.15f, 0.4f), (10.2f, 0.2f), (10.25f, 0) })
            Near(X(x), Node.GetRunPosition(time));
    }

    /// <summary>
    /// The blend-in starts at the last kick, but between 1 and 0.3 seconds before the run's start
    /// at 10: kicks at 5 and 10.1 give 9 and 9.7. The blend-out ends at the next kick, but no
    /// sooner than 0.3 seconds after the run's end at 11.
    /// </summary>
    [Theory]
    [InlineData(5, 11.1f, 9, 11.3f)]
    [InlineData(9.4f, 13, 9.4f, 13)]
    [InlineData(9.9f, 10.8f, 9.7f, 11.3f)]
    [InlineData(10.1f, 13, 9.7f, 13)]
    public void Blends_reach_from_the_last_kick_to_the_next(float lastKick, float nextKick, float start, float end)
    {
        AddRestingBalls(lastKick, 10.3f, nextKick);
        OverrideRunTimeline.Run run = TimeBlends(blendIn: -1);
        Assert.Equal(start, run.BlendStart, 0.001f);
        Assert.Equal(end, run.BlendEnd, 0.001f);
    }

    /// <summary>
    /// The tackle's run ends before the pass's run begins, overlaps it, or outlasts it. In each
    /// case he must cover 2 metres by 10.05 with at most 0.15 metres a frame, which is 9 metres a
    /// second.
    /// </summary>
    [Theory]
    [InlineData(9.95f, false)]
    [InlineData(10.2f, false)]
    [InlineData(10.5f, false)]
    [InlineData(10.2f, true)]
    public void A_kick_straight_after_a_tackle_is_reached_without_a_leap(float tackleEnd, bool isTackleTakenBack)
    {
        var tackle = new TackleActionEvent(9.5f, player.Subject, null);
        var pass = new PassActionEvent(10.05f, player.Subject, null);
        Events.AddEvent(tackle);
        Events.AddEvent(pass);
        Plan(tackle, player, 9.45f, tackleEnd, X(0));
        Node.AddRunOverrideBlendTimed(tackle, 9.5f, Ball, new VisualEngineScheduledClip());
        if (isTackleTakenBack)
            tackle.RemoveAssociatedElementsForNode(player.Id);
        Plan(pass, player, 10, 10.3f, X(2));
        Node.AddRunOverrideBlendTimed(pass, 10.05f, Ball, new VisualEngineScheduledClip(), blendOutLength: 2);

        Vector3[] way = [.. Enumerable.Range(0, 90).Select(frame => Node.GetRunPosition(9.5f + frame / 60f))];
        Assert.All(way.Zip(way[1..], Vector3.Distance), step => Assert.InRange(step, 0, 0.15f));
        // With the tackle gone before the pass is planned, the approach may begin earlier, and at
        // 9.5 he is already half a metre on his way.
        Near(X(isTackleTakenBack ? 0.5f : 0), way[0]);
        Near(X(2), Node.GetRunPosition(10.05f));
    }

    /// <summary>
    /// A blend-in of 5 seconds reaches back far beyond the touch at 10, whose run lies 0.8 metres
    /// away and overlaps the block's by 0.03 seconds.
    /// </summary>
    [Fact]
    public void A_block_that_is_long_prepared_does_not_throw_him_about_at_the_touch_before_it()
    {
        var touch = new ControlActionEvent(10, player.Subject, null);
        var block = new BlockActionEvent(10.1f, ActionEventType.Block, player.Subject, null);
        Events.AddEvent(touch);
        Events.AddEvent(block);
        Plan(touch, player, 9.95f, 10.08f, X(0.2f));
        Node.AddRunOverrideBlendTimed(touch, 10, Ball, new VisualEngineScheduledClip());
        Plan(block, player, 10.05f, 10.3f, X(1));
        Node.AddRunOverrideBlendTimed(block, 10.1f, Ball, new VisualEngineScheduledClip(), blendInLength: 5, blendOutLength: 5);

        Vector3[] way = [.. Enumerable.Range(0, 360).Select(frame => Node.GetRunPosition(5 + frame / 60f))];
        Assert.All(way.Zip(way[1..], Vector3.Distance), step => Assert.InRange(step, 0, 0.3f));
        Near(X(1), Node.GetRunPosition(10.1f));
    }

    [Fact]
    public void A_developer_can_have_both_paths_drawn_where_they_part()
    {
        Run(2, 3, 8);
        Node.OverrideRunSegment(2.4f, 2.6f, Test);
        var renderer = new PlayerPathRenderer();
        renderer.Init(Node, "Paths");
        renderer.UpdateTime(1);
        renderer.UpdateTime(5);
        List<Vector3> drawn = [];
        // The hook is static and records only where each line ends; it is cleared below, as is the
        // category, so that other tests do not see them.
        ME.Debug.LineDrawn = (_, end, _, _, _) => drawn.Add(end);
        DebugLineDrawrer.OnUpdate();
        Assert.Empty(drawn);
        DebugLineDrawrer.lines["Paths"].SetLinesVisible(true);
        DebugLineDrawrer.OnUpdate();
        DebugLineDrawrer.RemoveCategory("Paths");
        ME.Debug.LineDrawn = null;
        // One line ends on the natural path at 0 and the other on the override at 8.
        Assert.Equal([X(0), X(8)], drawn);
    }

    /// <summary>
    /// A blendIn of -1 leaves the length to be found from the kicks around the pass.
    /// </summary>
    private OverrideRunTimeline.Run TimeBlends(float blendIn)
    {
        var pass = new PassActionEvent(10.3f, player.Subject, null);
        OverrideRunTimeline.Run run = Plan(pass, player, 10, 11, X(1));
        Node.AddRunOverrideBlendTimed(pass, 10.3f, Ball, new VisualEngineScheduledClip(), blendIn);
        return run;
    }

    /// <summary>
    /// Plants a run that stands at x, with a second of blend on either side and no event behind it.
    /// </summary>
    private void Run(float start, float end, float x)
    {
        OverrideRunTimeline.Run run = Node.OverrideRunTimeline.AddRun(start, end, start, Test);
        run.AddSection(Test, start, X(x), default, default);
        run.AddBlendIn(start - 1, start);
        run.AddBlendOut(end, end + 1);
    }
}
