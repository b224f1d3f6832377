using VisualEngine;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Engine.Tests.Visual.Animation;

public class BallActionTests : Rehearsal
{
    private static readonly Vector3 ahead = Vector3.UnitZ, behindBall = -0.5f * ahead;

    private PlayerHoldBallManager Holds => manager.m_HoldBallManager;

    [Theory]
    [InlineData(false, 0.11f, 2, "pass")]
    [InlineData(false, 0.11f, 7, "running pass")]
    [InlineData(false, 1.8f, 2, "header")]
    [InlineData(true, 0.11f, 2, "shot")]
    public void A_kick_takes_the_clip_for_its_ball_and_run_and_is_at_the_ball_on_time(bool isShot,
        float height, float speed, string name)
    {
        AddWithPath("keeper's kick", Tag.KickBall | Tag.GoalKeeper, 2 * ahead);
        AddWithPath("shot", Tag.KickBall | Tag.Shot, 2 * ahead);
        AddWithPath("pass", Tag.KickBall, 2 * ahead);
        AddWithPath("running pass", Tag.KickBall, 7 * ahead);
        AddWithPath("header", Tag.KickBall | Tag.Header, 2 * ahead, height: 1.7f);
        FlyThroughOrigin(20 * ahead, height);
        Man man = AddMan(new(0.4f, 0, -0.2f), speed * ahead);
        Interpret<ActionEvent>(isShot
            ? new ShotActionEvent(10, man.Subject, null, 20)
            : new PassActionEvent(10, man.Subject, null));

        Assert.StartsWith(name, Assert.Single(man.Plays));
        Assert.Equal(9.7f, man.Pieces[0].StartTime, 3);
        Near(behindBall, man.Node.GetRunPosition(10));
        Assert.Equal([0.55f, 0.55f], AudioManager.Instance!.GetAudioEvents().Select(sound => sound.Volume),
            (a, b) => MathF.Abs(a - b) < 0.01f);
    }

    [Fact]
    public void An_ability_brings_its_own_clip_the_ball_to_that_clips_height_and_its_effects()
    {
        AddWithPath("shot", Tag.KickBall | Tag.Shot, ahead);
        AnimationMetaData overhead = AddWithPath("overhead", Tag.Flourish, ahead, height: 1.5f);
        manager.OverrideAnimationCheck = (VESpecialAbilityAnimationOverride _, ref AnimationMetaData record, out bool found) =>
            (record, found) = (overhead, true);
        List<(float, int)> effects = [];
        MatchdayData.instance.VisualEventHandler.Register(effect => effects.Add((effect.Time, effect.SpecialAbility)));
        FlyThroughOrigin(20 * ahead);
        Man man = AddMan(behindBall, ahead);
        Interpret(new ShotActionEvent(10, man.Subject, null, 20) { SpecialAbilityIndex = 3 });

        Assert.StartsWith("overhead", Assert.Single(man.Plays));
        Assert.Equal(1.5f, Ball.GetPosition(10, true, false, false).Y, 0.02f);
        Assert.Equal([(10, 3)], effects);
    }

    [Fact]
    public void A_dribbler_changes_feet_and_each_fade_in_waits_for_the_touch_before()
    {
        AddWithPath("touch", Tag.Dribble, 4 * ahead);
        AddWithPath("turn", Tag.Dribble | Tag.Movement, 4 * ahead);
        Fly([.. Enumerable.Range(0, 9).Select(i => (9 + i / 2f, new Vector3(0, 0.11f, 2 * i - 4)))]);
        Man man = AddMan(behindBall, 4 * ahead);
        foreach (float time in new[] { 10, 10.5f, 11 })
            Interpret(new DribbleActionEvent(time, man.Subject, null));
        Interpret(new DribbleActionEvent(11.5f, man.Subject, null) { IsTurn = true });

        Assert.Equal(["touch", "touch mirrored", "touch", "turn mirrored"], man.Plays);
        PlayableGraphClipInstruction second = man.Pieces.Where(piece => piece.StartWeight == 0).ElementAt(1);
        Assert.Equal(10.4f, second.StartTime, 3);
        Assert.Equal(0.25f, second.EndAnimTime, 3);
        Assert.Equal(0.95f, second.EndWeight);
    }

    [Theory]
    [InlineData(4.5f, "long")]
    [InlineData(-1.5f, "short mirrored")]
    [InlineData(0, "standing")]
    public void A_parry_goes_to_the_side_and_as_far_as_the_keeper_does(float sideways, string name)
    {
        foreach ((string clip, float speed) in new[] { ("standing", 0), ("short", 2), ("long", 5) })
            AddWithPath(clip, Tag.GoalKeeper | Tag.Punch, new(speed, 0, 0));
        FlyThroughOrigin(-5 * ahead);
        Man keeper = AddMan(velocity: new(sideways, 0, 0));
        Interpret(new KeeperDeflectBallActionEvent(10, keeper.Subject, null, true));
        Assert.Equal([name], keeper.Plays);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(9.8f)]
    public void A_keeper_meets_a_hard_shot_also_when_he_is_told_of_it_on_its_way(float shownTime)
    {
        AddWithPath("parry", Tag.GoalKeeper | Tag.Punch, default);
        Fly((0, 15 * ahead), (9.5f, 15 * ahead), (10, default), (11, ahead), (60, ahead));
        MatchdayData.instance.GetSeControllerTimeHandler.Register(() => shownTime);
        Man keeper = AddMan();
        Interpret(new KeeperDeflectBallActionEvent(10, keeper.Subject, null, true));
        Vector3 ball = Ball.GetPosition(MathF.BitDecrement(10), considerHolding: false) with { Y = 0 };
        Assert.Equal(0.5f, Vector3.Distance(keeper.Node.GetRunPosition(10), ball), 0.02f);
    }

    [Theory]
    [InlineData(0, "dive")]
    [InlineData(3, "dive")]
    [InlineData(-0.5f, "dive")]
    [InlineData(-3, "dive mirrored")]
    public void A_beaten_keeper_dives_at_the_ball_unless_he_guessed_the_other_side(float sideways, string name)
    {
        AddWithPath("dive", Tag.GoalKeeper | Tag.Punch, new(3, 0, 0))
            .InputContact!.contactData!.m_CharacterRelativePosition = new(-0.2f, 0, 0);
        ShootThroughOrigin();
        Man keeper = AddMan(new(-3, 0, 0), new(sideways, 0, 0));
        Interpret(new KeeperDeflectBallActionEvent(10, keeper.Subject, null, false));
        Assert.Equal([name], keeper.Plays);
    }

    [Theory]
    [InlineData(9.1f)]
    [InlineData(10)]
    [InlineData(10.2f)]
    public void A_beaten_keeper_throws_himself_at_the_passing_ball_a_blocker_stays_and_both_leave_it_alone(float told)
    {
        AddWithPath("dive", Tag.GoalKeeper | Tag.Punch, ahead, height: 0.3f);
        AddWithPath("block", Tag.Block, ahead, height: 0.3f);
        ShootThroughOrigin();
        Man keeper = AddMan(new(3, 0, 0)), blocker = AddMan(new(-2, 0, 0));
        Vector3 ball = Ball.GetPosition(10, true, false, false);
        Interpret(new KeeperDeflectBallActionEvent(told, keeper.Subject, null, false));
        Interpret(new BlockActionEvent(10, ActionEventType.Block, blocker.Subject, null));
        Assert.Equal((1, 1), (keeper.Plays.Length, blocker.Plays.Length));
        Near(new(1.9f, 0, 0), keeper.Node.GetRunPosition(10), 0.1f);
        Near(new(-2, 0, 0), blocker.Node.GetRunPosition(10));
        Near(ball, Ball.GetPosition(10, true, false, false));
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void A_caught_ball_stays_in_the_hand_until_the_kick_even_without_a_clip(bool isNextPickUpKnown, bool isSmothered)
    {
        AddWithPath("catch", Tag.GoalKeeper | Tag.Scoop, ahead);
        FlyThroughOrigin(ahead);
        Man keeper = AddMan();
        Interpret<ActionEvent>(isSmothered
            ? new KeeperSmotherBallActionEvent(10, keeper.Subject, null)
            : new KeeperTakeBallActionEvent(10, keeper.Subject, null));
        Interpret(new KeeperHoldBallActionEvent(12, keeper.Subject, null));
        if (isNextPickUpKnown)
            _ = new PickUpActionEvent(18, AddMan().Subject, null);
        Interpret(new KeeperKickBallActionEvent(15, keeper.Subject, null));
        Assert.Equal([false, true, true, false], new[] { 9.9f, 10.1f, 14.9f, 15.1f }.Select(Holds.IsAnyoneHoldingBall));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_parried_ball_is_in_the_keepers_hand_only_if_he_goes_on_to_carry_it(bool isCarried)
    {
        FlyThroughOrigin(ahead);
        Man keeper = AddMan();
        Ball.PhysicsBallPathTimeline.SectionAtTime(10).Person = isCarried ? PersonOf(keeper) : null;
        Interpret(new KeeperDeflectBallActionEvent(10, keeper.Subject, null, true));
        Assert.Equal(isCarried, Holds.IsAnyoneHoldingBall(10.5f));
    }

    /// <summary>A person may wait longer with his throw-in than was guessed.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_ball_that_was_picked_up_is_in_the_hand_for_as_long_as_it_is_carried(bool isCarried)
    {
        Man thrower = AddMan();
        _ = new PickUpActionEvent(10, thrower.Subject, null);
        Ball.PhysicsBallPathTimeline.SectionAtTime(18).Person = isCarried ? PersonOf(thrower) : null;
        Assert.Equal(isCarried, Holds.IsAnyoneHoldingBall(18));
    }

    /// <summary>As in a shoot-out, where the ball goes from the keeper's hands to the next kicker.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_catch_that_is_taken_up_late_ends_when_the_ball_is_known_to_leave_the_hand(bool isPlaced)
    {
        Man keeper = AddMan();
        if (isPlaced)
            _ = new PlaceBallActionEvent(15, keeper.Subject, null);
        else
            _ = new PickUpActionEvent(15, AddMan().Subject, null);
        Interpret(new KeeperTakeBallActionEvent(10, keeper.Subject, null));
        Assert.Equal([true, true, false], new[] { 10.1f, 14.9f, 21 }.Select(Holds.IsAnyoneHoldingBall));
        manager.RollbackVisualEngine(13);
        Assert.True(Holds.IsAnyoneHoldingBall(21));
    }

    [Fact]
    public void A_keeper_holds_the_ball_before_his_kick_although_his_last_hold_is_long_over()
    {
        Man keeper = AddMan();
        Interpret(new KeeperTakeBallActionEvent(10, keeper.Subject, null));
        Interpret(new KeeperKickBallActionEvent(15, keeper.Subject, null));
        Interpret(new KeeperKickBallActionEvent(50, keeper.Subject, null));
        Assert.Equal([false, true, false], new[] { 48.9f, 49.5f, 50.1f }.Select(Holds.IsAnyoneHoldingBall));
    }

    [Fact]
    public void A_kick_whose_clip_has_to_wait_for_a_gesture_is_still_run_up_to_evenly()
    {
        Add("sulk", Tag.Reaction, data: (QueryDataType.Emotion, new EmotionData()));
        AddWithPath("pass", Tag.KickBall, 5 * ahead);
        FlyThroughOrigin(10 * ahead);
        Man kicker = AddMan(velocity: 5 * ahead);
        Interpret(new EmotionActionEvent(9.5f, kicker.Subject));
        Interpret(new PassActionEvent(10, kicker.Subject, null));
        Vector3[] way = [.. Enumerable.Range(0, 60).Select(frame => kicker.Node.GetRunPosition(9 + frame / 60f))];
        Assert.All(way.Zip(way[1..], Vector3.Distance), step => Assert.InRange(step, 0, 0.15f));
    }

    [Fact]
    public void A_carried_ball_is_kicked_from_the_height_of_the_foot()
    {
        AddWithPath("from the hand", Tag.GoalKeeper | Tag.KickBall, ahead, height: 0.5f);
        FlyThroughOrigin(20 * ahead, height: 1.5f);
        Man keeper = AddMan();
        PhysicsBallPathTimeline path = Ball.PhysicsBallPathTimeline;
        (path.SectionAtTime(9).Person = PersonOf(keeper)).GetPositionAbs = _ => v3d.zero;
        Interpret(new KeeperKickBallActionEvent(10, keeper.Subject, null));
        // The next touch bends the kick's flight, which is then joined to the carried one anew.
        path.AdjustWithNewPositionAtTime(11, 11, 19 * ahead, -1);
        path.FixBlends();
        Assert.Equal(0.5f, path.Position(10).Y, 0.01f);
    }

    [Theory]
    [InlineData(false, false, "won", "stumble", 9.8f)]
    [InlineData(true, false, "failed", "trick", 9.7f)]
    [InlineData(false, true, "slide", "fall", 9.8f)]
    public void A_tackle_moves_both_men(bool isLost, bool isSlide, string tacklerClip, string dribblerClip, float dribblerStart)
    {
        AddWithPath("slide", Tag.Tackle | Tag.Intercept, 3 * ahead);
        AddWithPath("failed", Tag.Tackle | Tag.Contest | Tag.Reaction, 3 * ahead);
        AddWithPath("won", Tag.Tackle, 3 * ahead);
        AddWithPath("fall", Tag.Fouled, 3 * ahead);
        AddWithPath("stumble", Tag.Fouled | Tag.Reaction, 3 * ahead);
        AddWithPath("trick", Tag.Dribble | Tag.Trick, 3 * ahead);
        FlyThroughOrigin(3 * ahead);
        Man tackler = AddMan(new(-1, 0, 0), new(3, 0, 0)), dribbler = AddMan(behindBall, 3 * ahead);
        TackleActionEvent tackle = Interpret(
            new TackleActionEvent(10, tackler.Subject, null)
            {
                Dribbler = dribbler.Subject, TackleLoss = isLost, ForceSlide = isSlide
            });

        Assert.StartsWith(tacklerClip, Assert.Single(tackler.Plays));
        Assert.StartsWith(dribblerClip, Assert.Single(dribbler.Plays));
        Assert.Equal(dribblerStart, dribbler.Pieces[0].StartTime, 3);
        Assert.True(dribbler.Node.OverrideRunTimeline.HasRunAtTime(10.3f));
        Near(new(-0.5f, 0, 0), tackler.Node.GetRunPosition(10), 0.1f);

        tackle.RemoveAssociatedElements();
        Assert.Empty(tackler.Pieces.Concat(dribbler.Pieces));
        Near(new(-1, 0, 0), tackler.Node.GetRunPosition(10));
    }

    [Theory]
    [InlineData(true, 9.35f, -3.75f)]
    [InlineData(false, 10, -0.5f)]
    public void Who_slides_past_the_ball_goes_for_it_and_gets_up_without_a_leap_to_where_he_has_stopped(
        bool isLost, float atBall, float place)
    {
        AddWithPath("slide", Tag.Tackle | Tag.Intercept, 5 * ahead);
        AddWithPath("late", Tag.Tackle | Tag.Intercept | Tag.Reaction, 5 * ahead);
        FlyThroughOrigin(3 * ahead);
        Man tackler = AddMan(2 * ahead, 8 * ahead);
        tackler.Node.RunTimeline.AddSection(
            PlayerMovementLogicSourceType.RunInterpreter, null, new RunEntry(10.4f, 5.2f * ahead, default, default));
        Interpret(new TackleActionEvent(10, tackler.Subject, null) { TackleLoss = isLost, ForceSlide = true });

        Vector3[] way = [.. Enumerable.Range(0, 180).Select(frame => tackler.Node.GetRunPosition(9.5f + frame / 60f))];
        Assert.All(way.Zip(way[1..], Vector3.Distance), step => Assert.InRange(step, 0, 0.25f));
        Near(place * ahead, tackler.Node.GetRunPosition(atBall), 0.1f);
        Near(5.2f * ahead, way[^1]);
    }

    [Fact]
    public void An_interception_and_a_fifty_fifty_give_winner_and_loser_their_clips()
    {
        AddWithPath("control", Tag.Control | Tag.Intercept, ahead);
        AddWithPath("header", Tag.MultiCharacter2 | Tag.Header, ahead);
        Add("stumble", Tag.Contest);
        AddWithPath("beaten", Tag.Contest | Tag.Intercept, ahead);
        FlyThroughOrigin(3 * ahead);
        Man[] men = [.. Enumerable.Range(0, 5).Select(i => AddMan(new(i, 0, 0)))];
        Interpret(new InterceptActionEvent(10, men[1].Subject, null) { SecondarySubject = men[0].Subject });
        Interpret(new FiftyFiftyActionEvent(10, men[2].Subject, null) { player = men[2].Subject, IsWinner = true });
        Interpret(new FiftyFiftyActionEvent(10, men[2].Subject, null) { player = men[3].Subject });
        Interpret(new ControlActionEvent(10, men[4].Subject, null));
        manager.AnimationPlayer.SetTime(10.2f, 11);

        Assert.Equal(["control", "stumble", "header", "beaten", "control"],
            men.Select(man => Assert.Single(man.Plays).Split(' ')[0]));
        Assert.Equal([true, false, false, false, true], men.Select(man => man.Node.OverrideRunTimeline.HasRunAtTime(10)));
        Assert.Equal(2, AudioManager.Instance!.GetAudioEvents().Count(sound => sound.Volume == 0.2f));
    }

    [Theory]
    [InlineData(6.9f, "Short")]
    [InlineData(7, "Mid")]
    [InlineData(15, "Long")]
    public void A_throw_in_faces_its_target_and_leaves_from_the_hands(float metres, string name)
    {
        foreach (ThrowInDistance band in Enum.GetValues<ThrowInDistance>())
        {
            Add($"{band}", Tag.ThrowIn, output: new() { m_ContactTime = 1, BallIdealHeight = 2 },
                data: (QueryDataType.ThrowInData, new ThrowInData { Distance = band }));
        }
        FlyThroughOrigin(new(metres, 0, 0));
        Man thrower = AddMan();
        Interpret(new ThrowinActionEvent(10, thrower.Subject, null, new Vector3(metres, 0, 0)));

        Assert.Equal([name], thrower.Plays);
        Assert.Equal(9, thrower.Pieces[0].StartTime);
        Assert.Equal([true, false], new[] { 9.9f, 10.1f }.Select(Holds.IsAnyoneHoldingBall));
        Near(new(0, 2, 0), Ball.GetPosition(10, true, false, false));
        Near(Vector3.UnitX, Vector3.Transform(ahead, thrower.Node.GetRotation(9.5f)), 0.05f);
    }

    [Fact]
    public void An_empty_library_or_a_man_without_a_figure_plays_nothing_and_stops_nothing()
    {
        FlyThroughOrigin(3 * ahead);
        Man man = AddMan();
        foreach (ActionEventSubject subject in new[] { man.Subject, new() { EntityID = new(99) } })
        {
            ActionEvent[] actions =
            [
                new PassActionEvent(10, subject, null), new ControlActionEvent(10, subject, null),
                new DribbleActionEvent(10, subject, null),
                new TackleActionEvent(10, subject, null), new ThrowinActionEvent(10, subject, null, default),
                new GoalKickActionEvent(10, subject, null), new PickUpActionEvent(10, subject, null),
                new IdleActionEvent(10, subject, null),
                new FeintActionEvent(10, subject, null), new GetUpActionEvent(10, subject),
                new TurnByAngleActionEvent(10, subject),
                new PositionBallActionEvent(10, subject), new GoalCelebrationActionEvent(10, subject, null),
            ];
            Assert.All(actions, action => Assert.True(Interpret(action).Interpreted));
        }
        Assert.Empty(man.Pieces);
        Assert.Empty(logged.Errors);
    }

    private static Person PersonOf(Man man) => Person.s_GlobalPersonLookUp[man.Subject.EntityID];
}
