/*
 * Checks when a player's hold on the ball begins and ends, and what a rollback restores. Holds
 * come from constructing action events, or through ThrowAt, which calls the hold manager on behalf
 * of a throw. Held then reads the timeline back as pairs of grab and drop time. A hold without a
 * known end shows a guessed one, five seconds after the grab.
 */
using VisualEngine;

namespace Engine.Tests.Playback;

public class HandHoldTests : PlaybackTest
{
    private readonly Somebody holder;

    public HandHoldTests() => holder = AddPlayer(new Vector3(20, 0, 33));

    private PlayerHoldBallManager Holds => Manager.m_HoldBallManager;

    [Fact]
    public void A_ball_that_is_picked_up_stays_in_the_hand_until_it_is_placed()
    {
        // The events are not added to the timeline; constructing them is enough to record the
        // hold.
        _ = new PickUpActionEvent(10, holder.Subject, null);
        _ = new PlaceBallActionEvent(12, holder.Subject, null);
        Show(11);
        Near(holder.Visuals.playerAnimator.WorldPosition(Bone.RightHand), Ball.GetPosition(11), 0.25f);
        // Without overrides the ball is still on its physical path, so the hold only covers that
        // path and does not alter it.
        Near(Path.Position(11), Ball.GetPosition(11, skipOverrides: true));
        Assert.Equal([(10, 12)], Held());
    }

    /// <summary>
    /// Events at or after the rollback time are undone. Going back to 12 removes the corner, so the
    /// end returns to the guess of 10 + 5 = 15; going back to 10 removes the pick-up too.
    /// </summary>
    [Theory]
    [InlineData(12.1f, 12)]
    [InlineData(12, 15)]
    [InlineData(10, null)]
    public void A_rollback_undoes_what_its_events_did_to_a_hold(float time, int? end)
    {
        _ = new PickUpActionEvent(10, holder.Subject, null);
        _ = new CornerActionEvent(12, holder.Subject, null);
        Manager.RollbackVisualEngine(time);
        Assert.Equal(end == null ? [] : [(10, end.Value)], Held());
    }

    [Fact]
    public void A_throwers_hold_begins_when_the_ball_is_dead_and_goes_with_his_throw()
    {
        Events.AddEvent(new DeadballActionEvent(45));
        AddRestingBalls(46, 47);
        Show(44);
        // ThrowAt asks for a hold from 50 - 32 = 18, but the record starts at 45, when the ball
        // went dead.
        ThrowAt(50);
        Assert.Equal([(45, 50)], Held());
        Manager.RollbackVisualEngine(49);
        Assert.Empty(Held());
    }

    [Fact]
    public void A_throwers_hold_carries_on_from_his_picking_up()
    {
        _ = new PickUpActionEvent(43, holder.Subject, null);
        ThrowAt(50);
        Assert.Equal([(43, 50)], Held());
        Manager.RollbackVisualEngine(49);
        // Only the throw's end is undone: the pick-up at 43 stays, with its guess of 48.
        Assert.Equal([(43, 48)], Held());
    }

    [Fact]
    public void A_guessed_hold_ends_when_another_man_picks_the_ball_up_and_returns_with_a_rollback()
    {
        _ = new PickUpActionEvent(10, holder.Subject, null);
        _ = new PickUpActionEvent(12, AddPlayer().Subject, null);
        Assert.Equal([(10, 12), (12, 17)], Held());
        Manager.RollbackVisualEngine(11);
        Assert.Equal([(10, 15)], Held());
    }

    [Fact]
    public void A_ball_that_is_placed_as_it_is_picked_up_does_not_stay_in_the_hand()
    {
        _ = new PickUpActionEvent(10, holder.Subject, null);
        _ = new PlaceBallActionEvent(10, holder.Subject, null);
        Assert.False(Holds.IsAnyoneHoldingBall(10.1f));
    }

    /// <summary>
    /// The placing at 12 is reported after the pick-up at 14. Undoing the later event must not
    /// bring back the guess while the earlier end stands; only the rollback to 11 does.
    /// </summary>
    [Fact]
    public void An_end_that_is_found_late_outlives_the_rollback_of_a_later_one()
    {
        _ = new PickUpActionEvent(10, holder.Subject, null);
        _ = new PickUpActionEvent(14, AddPlayer().Subject, null);
        _ = new PlaceBallActionEvent(12, holder.Subject, null);
        Manager.RollbackVisualEngine(13);
        Assert.Equal([(10, 12)], Held());
        Manager.RollbackVisualEngine(11);
        Assert.Equal([(10, 15)], Held());
    }

    [Fact]
    public void A_hold_that_somebody_else_ends_leaves_no_record()
    {
        Holds.SetPlayerStartingHold(1, Bone.RightHand, holder.Visuals, isKeeper: true);
        Holds.SetPlayerEndingHold(2, Bone.RightHand, AddPlayer().Visuals, 2, isGuess: false);
        Assert.Empty(Held());
        Assert.False(Holds.IsPlayerCurrentlyHoldingBall(holder.Visuals));
    }

    /// <summary>
    /// Whatever is set while the cause is open belongs to the throw-in, which is how a rollback to
    /// before the throw finds it.
    /// </summary>
    private void ThrowAt(float time)
    {
        using PlayerHoldBallManager.Cause cause = Holds.OnBehalfOf(new ThrowinActionEvent(time, holder.Subject, null));
        Holds.SetPlayerStartingHold(time - 32, Bone.RightHand, holder.Visuals, isKeeper: false);
        Holds.SetPlayerEndingHold(time, Bone.RightHand, holder.Visuals, time, isGuess: false);
    }

    private (float, float)[] Held() => [.. Holds.HoldBallTimeline.Select(hold => (hold.m_GrabTime, hold.m_DropTime))];
}
