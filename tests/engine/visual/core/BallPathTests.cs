/*
 * Checks where the ball is at any time: along its flights, after a touch is moved in time or
 * place, and while a contact blend draws it aside. Most tests lay flights first, set Shown to the
 * time already on screen where that matters, change the path, and then read positions just before
 * and exactly at a touch to find jumps. A resting ball added for second t lies at x = t, so a
 * position tells which flight it came from. The last tests cover the blend between two movements
 * and the crossing of lines.
 */
using VisualEngine;

namespace Engine.Tests.Playback;

public class BallPathTests : PlaybackTest
{
    private static readonly Vector3 Gravity = new(0, -9.81f, 0), OnGrass = new(0, 0.11f, 0);

    [Fact]
    public void Friction_slows_a_flight_along_the_ground_only()
    {
        // Without friction the ball would be at (10, 4.095, 0.5) one second later: 1 + 8 - 4.905
        // upwards and half a metre sideways. The expected height is just that, while x and z fall
        // short, so friction leaves the vertical part alone.
        AddFlight(Piece(1, Vector3.UnitY, new Vector3(10, 8, 0), Gravity + Vector3.UnitZ));
        Near(new Vector3(8.848f, 4.095f, 0.391f), Path.Position(2));
        Near(OnGrass, Path.Position(9) with { X = 0, Z = 0 });
        // The slope over 0.02 s around the time checks that the velocity belongs to the same curve
        // as the position.
        Near((Path.Position(2.01f) - Path.Position(1.99f)) / 0.02f, Path.Velocity(2), 0.01f);
    }

    [Fact]
    public void A_rolling_ball_turns_forwards_and_keeps_its_turn_at_a_kick()
    {
        AddFlight(Piece(1, OnGrass, X(1)));
        // After 0.1 s at 1 m/s a ball of radius 0.11 m has turned by about 0.9 radians, which
        // takes its top to roughly 0.79 along x.
        Assert.True(Vector3.Transform(Vector3.UnitY, Path.Rotation(1.1f)).X > 0.7f);
        // Read before the next flight is added, since that flight answers for second 2 from then
        // on.
        Quaternion arriving = Path.Rotation(2);
        AddFlight(Piece(2, Path.Position(2), Vector3.UnitZ));
        Near(Vector3.Transform(Vector3.One, arriving), Vector3.Transform(Vector3.One, Path.Rotation(2)));
    }

    [Fact]
    public void The_time_of_a_kick_belongs_to_the_flight_that_leaves_it()
    {
        AddRestingBalls(1, 3);
        // At the very time of a kick the index is already that of the new flight, but the last and
        // next kick times skip the kick itself and give its neighbours.
        Assert.Equal((1, 0f, 3f), (Path.TravelIndexAtTime(1), Path.GetLastKickTime(1), Path.GetNextKickTime(1)));
    }

    [Fact]
    public void A_new_flight_replaces_the_unseen_ones_but_never_what_was_shown()
    {
        AddRestingBalls(1, 2, 3, 4);
        Shown = 2.2f;
        AddRestingBalls(2.5f, 1.5f, 2.6f);
        // The flights at 1 and 2 had begun by 2.2 and stay, while those at 3 and 4 go. The one for
        // 1.5 would change what was seen, so it is not taken.
        Assert.Equal([0, 1, 2, 2.6f], Starts());
        Path.ChopStart(2.1f);
        // The flight that began at 2 is still under way at 2.1, so only the one at 1 is cut.
        Assert.Equal([0, 2, 2.6f], Starts());
    }

    [Fact]
    public void A_moved_touch_bends_both_flights_to_it_and_leaves_their_far_ends()
    {
        AddFlight(Piece(1, OnGrass, new Vector3(10, 5, 0), Gravity), Piece(2, X(9), new Vector3(7, 5, 0), Gravity));
        AddFlight(Piece(3, Path.Position(3), new Vector3(0, 1, 10), Gravity));
        AddRestingBalls(3.05f, 4);
        Vector3 touch = Path.Position(3) + new Vector3(0, 1, 2);

        Path.AdjustWithNewPositionAtTime(3, 3.1f, touch, -1);
        // The touch has moved from 3 to 3.1 and has swallowed the flight at 3.05 that lay in
        // between.
        Assert.Equal([0, 1, 3.1f, 4], Starts());
        Near(OnGrass, Path.Position(1));
        // Second 2.05 is halfway between 1 and 3.1, so the flight is bent by half of the 2 m
        // there: the bend grows evenly with time.
        Assert.Equal(1, Path.Position(2.05f).Z, 0.002f);
        Near(touch, Path.Position(3.0999f), 0.005f);
        Near(touch, Path.Position(3.1f));
        Near(X(4) + OnGrass, Path.Position(3.9999f), 0.005f);
    }

    [Fact]
    public void A_touch_on_the_last_flight_leaves_that_flight_until_the_next_is_known()
    {
        AddRestingBalls(1, 2);
        Path.AdjustWithNewHeightAtTime(2, 2.1f, 1, -1);
        Path.AdjustWithNewPositionAtTime(2, 2.1f, X(7), -1);
        // No later flight exists yet to bend towards, so the ball still lies where it lay.
        Near(X(2) + OnGrass, Path.Position(2.5f));

        AddRestingBalls(3);
        Path.FixBlends();
        TravelSection joined = Path.TravelSectionAtTime(2);
        Near(Path.Position(1.9999f), joined.StartPosition, 0.005f);
        Path.FixBlends();
        // The second call finds nothing left to join and must keep the very same section object.
        Assert.Same(joined, Path.TravelSectionAtTime(2));
    }

    [Fact]
    public void A_ball_on_screen_rises_evenly_to_a_higher_touch()
    {
        AddFlight(Piece(1, Vector3.UnitY, X(5)));
        AddRestingBalls(3, 4);
        Shown = 2;
        Path.AdjustWithNewHeightAtTime(3, 3, 1.8f, -1);
        // The rise is spread from the shown second 2 to the touch at 3. Spread from the start of
        // the flight at 1, it would already be 0.4 m at second 2 and the ball would jump on
        // screen.
        Assert.Equal([1, 1.4f, 1.8f], new[] { 2, 2.5f, 3 }.Select(time => MathF.Round(Path.Position(time).Y, 3)));
    }

    [Fact]
    public void A_preserved_ball_stays_where_it_was_seen_and_still_meets_its_new_touch()
    {
        AddFlight(Piece(1, OnGrass, X(5)));
        AddRestingBalls(3, 4);
        // Sets Shown and reads the position in one go, before the path is changed.
        Vector3 seen = Path.Position(Shown = 2), touch = new(8, 0.11f, 2);
        Path.AddPreservedPosition(2);
        Path.AdjustWithNewPositionAtTime(3, 3, touch, -1);
        Near(seen, Path.Position(2));
        Near(touch, Path.Position(2.9999f));
    }

    [Theory]
    [InlineData(ContactBlendSegment.blendType.both, 1.5f, 1)]
    [InlineData(ContactBlendSegment.blendType.both, 2, 2)]
    [InlineData(ContactBlendSegment.blendType.both, 2.75f, 0.5f)]
    [InlineData(ContactBlendSegment.blendType.into, 1.25f, 0.5f)]
    [InlineData(ContactBlendSegment.blendType.outof, 1.5f, 0)]
    public void A_blend_leads_the_ball_to_a_contact_and_back(ContactBlendSegment.blendType type, float time, float x)
    {
        // The blend runs from 1 to 3 with its contact at 2, and the offset grows and fades evenly:
        // a quarter of the way in gives 0.5 of the 2 m. Type outof has no effect before the
        // contact.
        ContactBlendSegment blend = AddBlend(1, 3);
        (blend.m_blendType, blend.m_contactTime, blend.m_intoOffset) = (type, 2, X(2));
        Near(X(x) + OnGrass, Ball.GetPosition(time));
        Near(OnGrass, Ball.GetPosition(time, considerBlending: false));
    }

    [Fact]
    public void Blends_go_with_a_rollback_or_an_input_unless_an_event_owns_them()
    {
        ContactBallTimeline contacts = Ball.ContactBallPathTimeline;
        foreach (float start in new float[] { 1, 5, 6, 9 })
            AddBlend(start, start + 0.5f);
        Manager.ActionEventTimeline.AddEvent(new DeadballActionEvent(7));
        Events.GetEvent(0)!.AnimationData.AddBallContactBlend(AddBlend(8, 8.5f));
        Manager.RollbackVisualEngine(7.5f);
        // The blend at 8 outlives a rollback to 7.5 because the event at 7 that owns it does; the
        // one at 9 has no owner and goes. The rollback to 7 then removes that event and its blend
        // with it.
        Assert.Equal([1, 5, 6, 8], contacts.m_segments.Select(blend => blend.m_startTime));
        Manager.RollbackVisualEngine(7);
        Assert.Equal(3, contacts.m_segments.Count);

        ContactBallTimeline.AnnounceInput(7);
        Assert.Single(contacts.m_segments);
        Manager.OnMatchCleanup();
        // The list of listeners is static, so the cleanup must empty it or it would carry over
        // into the next match.
        Assert.Empty(ContactBallTimeline.s_OnInputReceived);
    }

    [Fact]
    public void A_blend_between_movements_carries_on_and_bends_to_the_next()
    {
        var blend = new BallMovementBlend(new(0, 1, X(0), X(1)), new(3, 4, new Vector3(1, 0, 4), default));
        // Carried on at 1 m/s, the first movement would reach x = 2 at second 2, and x is still
        // there; z has by then gone half of the 4 m to the start of the next movement.
        Near(new Vector3(2, 0, 2), blend.GetPosInMovement(2));
        Near(new Vector3(1, 0, 4), blend.GetPosInMovement(3));
    }

    /// <summary>
    /// The fixed line runs from 0 to 4 on the x axis. In the second row the overlap reaches from 2
    /// to 4 and its middle, 3, is the answer; without a meeting the point must be zero.
    /// </summary>
    [Theory]
    [InlineData(1, -1, 1, 1, 1f)]
    [InlineData(6, 0, 2, 0, 3f)]
    [InlineData(0, 1, 4, 1, null)]
    [InlineData(5, -1, 5, 1, null)]
    public void Lines_meet_where_they_cross_or_overlap(float x1, float y1, float x2, float y2, float? x)
    {
        bool meets = LineUtil.IntersectLineSegments2D(default, new(4, 0), new(x1, y1), new(x2, y2), out Vector2 at);
        Assert.Equal((x != null, new Vector2(x ?? 0, 0)), (meets, at));
    }

    private ContactBlendSegment AddBlend(float start, float end)
    {
        var blend = new ContactBlendSegment(start, end, null, null, Quaternion.Identity, Quaternion.Identity, Ball);
        Ball.ContactBallPathTimeline.AddSegment(blend);
        return blend;
    }

    private IEnumerable<float> Starts() => Path.GetBallTravelPath().Select(flight => flight.StartTime);
}
