/*
 * Checks the blend tree that moves a player: how cycles are weighted by velocity, how their common
 * phase follows time, and how leaning is layered on top. The constructor builds one tree with ten
 * clips and keeps its root mixer and the mixer of the cycles. Changes made through UpdateWeights,
 * SetLean or Time are read from these mixers only after FlushChanges, which PhaseAt and Lean call.
 */
using VisualEngine;

namespace Engine.Tests.Visual.Animation;

public class LocomotionTests : Rehearsal
{
    /// <summary>
    /// Cycle is the length of a cycle in seconds, while LeftFall is a share of it: the left foot
    /// falls at 0.25 * 0.8 = 0.2 seconds.
    /// </summary>
    private const float Cycle = 0.8f, LeftFall = 0.25f;

    private readonly LocomotionBlendTree tree;
    private readonly LayerMixer root;
    private readonly Mixer cycles;

    public LocomotionTests()
    {
        // The tests read the first four points. The six points far behind only fill up the slots.
        Vector2[] points =
            [new(0, 0), new(0, 3), new(0, 6), new(2, 3), .. Enumerable.Range(1, 6).Select(i => new Vector2(0, -20 * i))];
        SceneObject rig = Scenes.Persistent.Add(new SceneObject("Rig"));
        rig.Add(new TurnLeanConfiguration
        {
            LeftLeanClip = Still("Left", 1), RightLeanClip = Still("Right", 1), LeanMask = BodyMask.Trunk,
            LeanLimitBySpeed = new Curve(new CurveKey(0, 0), new CurveKey(6, 1)),
        });
        tree = rig.Add(new LocomotionBlendTree
        {
            Clips = [.. points.Select(point => new BlendTreeClip
            {
                motion = Still("Cycle", Cycle, isLooping: true), position = point,
                locomotionMetaData = new(LeftFall * Cycle, 0.6f),
                timeScale = point.X > 0 ? -1 : 1, cycleOffset = point.X > 0 ? 0.25f : 0,
            })],
        });
        root = tree.GetOrCreatePlayable(new PoseGraph("Graph"))!;
        cycles = (Mixer)root.GetInput(0)!;
        tree.UpdateWeights(new Vector2(0, 3));
    }

    /// <summary>
    /// Halfway between two points each gets half. A speed of 50 lies beyond the fastest point, (0,
    /// 6), which then takes all the weight.
    /// </summary>
    [Theory]
    [InlineData(0, 3, 0, 1, 0, 0)]
    [InlineData(0, 4.5f, 0, 0.5f, 0.5f, 0)]
    [InlineData(0, 50, 0, 0, 1, 0)]
    [InlineData(1, 3, 0, 0.5f, 0, 0.5f)]
    public void The_nearest_cycles_share_the_weight(float sideways, float forwards, float a, float b, float c, float d)
    {
        tree.UpdateWeights(new Vector2(sideways, forwards));
        PhaseAt(10);
        Assert.Equal([a, b, c, d], Enumerable.Range(0, 4).Select(i => MathF.Round(cycles.GetInputWeight(i), 3)));
    }

    /// <summary>
    /// The phase at 10 is 10 / 0.8 = 12.5, so 0.5. The offset raises it to 0.75, and counted from
    /// the end that leaves 0.25.
    /// </summary>
    [Fact]
    public void A_cycle_played_backwards_counts_from_its_end()
    {
        tree.UpdateWeights(new Vector2(2, 3));
        PhaseAt(10);
        Assert.Equal(0.25 * Cycle, ((ClipPlayer)cycles.GetInput(3)!).Time, 3);
    }

    [Fact]
    public void A_time_that_was_shown_keeps_its_phase_until_a_gap_or_its_age_drops_it()
    {
        Assert.Equal(0.5, PhaseAt(10), 3);
        Assert.Equal(0.25, PhaseAt(9.8f), 3);
        // A planted phase shows whether the record answers, or the arithmetic.
        tree.SetNextLocomotionIntroFootDownTiming(10.5f, 10.5f + (LeftFall + 0.02f) * Cycle, isLeftFootDown: true);
        // The left foot is due 0.27 of a cycle later at phase 0.25, so the phase here is -0.02,
        // which wraps to 0.98.
        Assert.Equal(0.98, PhaseAt(10.5f), 3);
        Assert.Equal(0.03, PhaseAt(10.54f), 3);
        // This lies midway between the two times just shown, and their phases have to be blended
        // across the wrap: 0.98 and 1.03 give 1.005. A plain average would give 0.505.
        Assert.Equal(0.005, PhaseAt(10.52f), 3);
        Assert.Equal(0.5, PhaseAt(10), 3);

        // Negative times end the steering, so the phase is time / Cycle again. Once 10.2 has been
        // shown, the 0.98 recorded for 10.5 no longer answers, and 10.5 gives 0.125.
        tree.SetNextLocomotionIntroFootDownTiming(-1, -1, false);
        Assert.Equal(0.75, PhaseAt(10.2f), 3);
        Assert.Equal(0.125, PhaseAt(10.5f), 3);

        tree.SetNextLocomotionIntroFootDownTiming(11, 11, isLeftFootDown: true);
        PhaseAt(12);
        PhaseAt(50);
        // The foot planted at 11 has phase 0.25, and 10.6 is half a cycle earlier, so 0.75.
        // Unsteered time would give 0.25.
        Assert.Equal(0.75, PhaseAt(9.8f + 0.8f), 3);
    }

    [Theory]
    [InlineData(0.3f)]
    [InlineData(0.45f)]
    [InlineData(0.75f)]
    public void The_steps_are_steered_onto_a_foot_fall_without_going_back(float secondsLeft)
    {
        const int Frames = 60;
        float phase = PhaseAt(10);
        tree.SetNextLocomotionIntroFootDownTiming(10, 10 + secondsLeft, isLeftFootDown: true);
        for (int frame = 1; frame <= Frames; frame++)
        {
            float before = phase;
            phase = PhaseAt(10 + secondsLeft * frame / Frames);
            // Adding 1 before the remainder turns a wrap from 0.99 to 0.01 into a small step
            // forwards. The extra 0.001 forgives rounding, while a real step back would come out
            // near 1 and fail.
            Assert.InRange((phase - before + 1.001f) % 1, 0, 0.2f);
        }
        Assert.Equal(LeftFall, phase, 0.02f);
    }

    /// <summary>
    /// Input 1 of the root is the left lean, for negative values, and input 2 the right. At speed 3
    /// the limit is 0.5 and scales the lean instead of capping it: 0.6 becomes 0.3. Without the
    /// limit, 7 is held to 1.
    /// </summary>
    [Fact]
    public void The_lean_is_limited_by_speed_and_changes_sides()
    {
        Assert.Equal((0.3f, 0), Lean(-0.6f, true));
        Assert.Equal((0, 0.3f), Lean(0.6f, true));
        Assert.Equal((0, 1), Lean(7, false));
        Assert.Equal((0.5f, 0), Lean(-1, true));
        tree.UpdateWeights(new Vector2(0, 6));
        Assert.Equal((1, 0), Lean(-1, true));

        (float, float) Lean(float lean, bool isLimited)
        {
            tree.SetLean(lean, isLimited);
            tree.FlushChanges();
            return (MathF.Round(root.GetInputWeight(1), 3), MathF.Round(root.GetInputWeight(2), 3));
        }
    }

    [Fact]
    public void The_tree_is_built_once_with_a_way_of_standing_in_its_slot()
    {
        Assert.Same(assets.IdleAnimations[0], tree.Clips![LocomotionBlendTree.IdleSlot].motion);
        Assert.Same(root, tree.GetOrCreatePlayable(new PoseGraph("Other")));
        // While this flag is unset, asking with another graph returns the existing root; once it
        // is set, the tree is built anew.
        tree.ParentGraphWasDestroyed = true;
        Assert.NotSame(root, tree.GetOrCreatePlayable(new PoseGraph("Other")));
    }

    /// <summary>
    /// Shows the tree at a time and reads the phase from the cycle at (0, 3). The call is not a
    /// pure read: the time shown is recorded and can affect later answers, so the order of calls
    /// matters.
    /// </summary>
    private float PhaseAt(float time)
    {
        tree.Time = time;
        tree.FlushChanges();
        return (float)((ClipPlayer)cycles.GetInput(1)!).Time / Cycle;
    }
}
