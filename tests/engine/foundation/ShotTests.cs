/*
 * Checks how a swipe becomes a shot: the accuracy left after power and finishing, the spot chosen
 * inside or outside the goal, and the store for free kick input. ShotTargetZone first makes a zone
 * for a target, then draws a random spot in it. The random checks use a fixed seed and many draws,
 * since one draw could land well by luck.
 */
using static ME.SwipeKickShoot;

namespace Engine.Tests.Foundation;

public class ShotTests
{
    /// <summary>
    /// Full power costs even the best finisher most of his accuracy, while at half power he keeps
    /// 0.95. A strongly negative boost stops at 0 and does not go below.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0.95f)]
    [InlineData(1, 1, 0, 0.1f)]
    [InlineData(0.5f, 1, 0, 0.95f)]
    [InlineData(0.5f, 0, -11, 0)]
    public void Power_costs_accuracy(float power, float finishing, float boost, float expected) =>
        Assert.Equal(expected, Accuracy(power, finishing, boost), 5);

    /// <summary>
    /// Bottom and top corners meet at a height of 1.75; a plain side target covers both, from 0 to
    /// 2.4. Left and right mirror each other in x.
    /// </summary>
    [Theory]
    [InlineData(eShotTarget.BottomLeft, -3.54f, -2, 0, 1.75f)]
    [InlineData(eShotTarget.TopRight, 2, 3.54f, 1.75f, 2.4f)]
    [InlineData(eShotTarget.Left, -3.54f, -2, 0, 2.4f)]
    public void A_good_finisher_stays_in_the_corner(eShotTarget target, float left, float right, float low, float high)
    {
        DeterministicRandom chance = new(7);
        for (int i = 0; i < 500; i++)
        {
            Vector2 place = ShotTargetZone.OnTarget(target, 1).GetRandomPosition(target, false, 1, 0.5f, chance);
            Assert.InRange(place.X, left, right);
            Assert.InRange(place.Y, low, high);
        }
    }

    [Fact]
    public void Misses_miss_the_goal()
    {
        DeterministicRandom chance = new(7);
        foreach (eShotTarget target in (eShotTarget[])[eShotTarget.Left, eShotTarget.TopLeft,
            eShotTarget.TopMiddle, eShotTarget.TopRight, eShotTarget.Right])
        {
            for (int i = 0; i < 200; i++)
            {
                // Every other draw asks for a wide miss, so each target gets 100 of both kinds.
                Vector2 place = ShotTargetZone.Missing(target, wide: i % 2 == 0)
                    .GetRandomPosition(target, false, 0.5f, 0.5f, chance);
                // Passing a post or clearing the bar is enough, so a wide miss may stay low.
                Assert.True(MathF.Abs(place.X) > 3.6f || place.Y > 2.44f, $"{target} at {place}");
            }
        }
    }

    /// <summary>
    /// The flag for a low shot outranks the target: even the top corner gives height 0.
    /// </summary>
    [Fact]
    public void A_forced_low_shot_stays_on_the_ground() =>
        Assert.Equal(0, ShotTargetZone.OnTarget(eShotTarget.TopLeft, 0.5f)
            .GetRandomPosition(eShotTarget.TopLeft, true, 0.5f, 0.5f, new(3)).Y);

    [Fact]
    public void A_restart_answers_only_the_side_that_asked()
    {
        SetPieceInputStore store = new();
        store.FreeKickPassData.SetTarget(new InputKickActions.PassSettings(), TeamID.AWAY);
        Assert.Null(store.GetFreeKickData(TeamID.HOME));
        // With both a pass and a shot set for the same side, the shot is the one returned.
        store.FreeKickShootData.SetTarget(default, TeamID.AWAY);
        Assert.Same(store.FreeKickShootData, store.GetFreeKickData(TeamID.AWAY));
        store.CleanupFreeKick();
        // Nothing may be left after the cleanup; a remaining pass target would be returned here.
        Assert.Null(store.GetFreeKickData(TeamID.AWAY));
    }
}
