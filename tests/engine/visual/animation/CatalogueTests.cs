/*
 * Plays action events against the game's own clips and checks by name which clip each man gets.
 * The constructor adds the real catalogue to the clips of the rehearsal. A test then sends the
 * ball through the origin, places its men around it, and passes an event to Interpret, which
 * leaves clip names in Plays and torso pieces in Gestures. The ball flight and the men must exist
 * before Interpret is called, since the choice depends on both. Some tests go on to check where
 * the bodies and the ball are afterwards.
 */
using Content;
using VisualEngine;

namespace Engine.Tests.Visual.Animation;

/// <summary>The interpreters with the game's own clips: every query, also those that no match raises, finds its family.</summary>
public class CatalogueTests : Rehearsal
{
    /// <summary>
    /// Ball height for the rows with a ball on the ground. It has to be a constant, because
    /// attribute arguments accept nothing else.
    /// </summary>
    private const float Grass = 0.11f;

    /// <summary>
    /// Attributes cannot hold events, so the rows name them by these keys. Each entry is a function
    /// and not a finished event, because the event needs the man whom the test has yet to add. All
    /// of them begin at 10 s, the time around which the tests lay the flight and the runs. The wall
    /// repeats one man thirty times, which gives it its length without thirty figures.
    /// </summary>
    private static readonly Dictionary<string, Func<ActionEventSubject, ActionEvent>> actions = new()
    {
        ["pass"] = man => new PassActionEvent(10, man, null),
        ["shot"] = man => new ShotActionEvent(10, man, null, 28),
        ["control"] = man => new ControlActionEvent(10, man, null),
        ["dribble"] = man => new DribbleActionEvent(10, man, null),
        ["turn with the ball"] = man => new DribbleActionEvent(10, man, null) { IsTurn = true },
        ["position the ball"] = man => new PositionBallActionEvent(10, man),
        ["win a header"] = man => new FiftyFiftyActionEvent(10, man, null) { player = man, IsWinner = true },
        ["lose a header"] = man => new FiftyFiftyActionEvent(10, man, null) { player = man },
        ["block"] = man => new BlockActionEvent(10, ActionEventType.Block, man, null),
        ["block on the run"] = man => new BlockActionEvent(10, ActionEventType.Block, man, null) { IsOnTheRun = true },
        ["parry"] = man => new KeeperDeflectBallActionEvent(10, man, null, true),
        ["miss"] = man => new KeeperDeflectBallActionEvent(10, man, null, false),
        ["catch"] = man => new KeeperTakeBallActionEvent(10, man, null),
        ["hold"] = man => new KeeperHoldBallActionEvent(10, man, null),
        ["smother"] = man => new KeeperSmotherBallActionEvent(10, man, null),
        ["punt"] = man => new KeeperKickBallActionEvent(10, man, null),
        ["goal kick"] = man => new GoalKickActionEvent(10, man, null),
        ["short throw"] = man => new ThrowinActionEvent(10, man, null, new Vector3(5, 0, 0)),
        ["long throw"] = man => new ThrowinActionEvent(10, man, null, new Vector3(20, 0, 0)),
        ["pick up"] = man => new PickUpActionEvent(10, man, null),
        ["put down"] = man => new PlaceBallActionEvent(10, man, null),
        ["wait"] = man => new IdleActionEvent(10, man, null),
        ["turn"] = man => new TurnByAngleActionEvent(10, man) { angle = 100 },
        ["feint"] = man => new FeintActionEvent(10, man, null),
        ["short fall"] = man => new FallOverActionEvent(10, man) { PauseLength = 3 },
        ["long fall"] = man => new FallOverActionEvent(10, man) { PauseLength = 5 },
        ["fall from a header"] = man => new FallOverActionEvent(10, man) { PauseLength = 3, PostHeader = true },
        ["get up"] = man => new GetUpActionEvent(10, man) { Speed = VisualEngine.GetUpType.FastSpeed },
        ["get up hurt"] = man => new GetUpActionEvent(10, man) { Speed = VisualEngine.GetUpType.Injured },
        ["lie hurt"] = man => new MedicCheckPlayerActionEvent(10, man, null) { playerInjured = man },
        ["be sent off"] = man => new SentOffActionEvent(10, man, null),
        ["score"] = man => new GoalCelebrationActionEvent(10, man, null),
        ["cheer"] = man => new GoalCelebrationActionEvent(10, man, null) { IsBackground = true },
        ["warn"] = man => new RefereeActionEvent(10, man) { RefereeReactionType = VisualEngine.RefereeActionType.Warning },
        ["book"] = man => new RefereeActionEvent(10, man) { RefereeReactionType = VisualEngine.RefereeActionType.RedCard },
        ["flag"] = man => new LinesmanOffsideAciontEvent(10, man),
        ["point"] = man => new SignalActionEvent(10, ActionEventType.Signal, man, null),
        ["get low"] = man =>
            new SignalActionEvent(10, ActionEventType.Signal, man, null) { ClipName = SignalActionEvent.GettingLow },
        ["stand in a wall"] = man => new WallJumpActionEvent(10, man, null) { WallPlayers = [.. Enumerable.Repeat(man, 30)] },
    };

    public CatalogueTests()
    {
        // Registration comes before loading. The turns are held in a store of their own, reached
        // through a static instance, so adding the list of clips would not bring them in.
        MovementLibrary.Register();
        MovementAssets real = MovementAssets.Load()!;
        clips.AddRange(real.Catalogue.AnimationMetaDataList);
        TurnAnimationStore.Instance!.Turns = real.Turns;
    }

    // The ball comes along z and leaves at (x, z); the man runs at (x, z). Kicks brake, so a quicker row may fit best.
    [Theory]
    [InlineData("pass", Grass, 0, 10, 0, 3, "SideFoot_3_0")]
    [InlineData("pass", Grass, -20, 0, 0, 5, "Driven_(5|7.5)_90")]
    [InlineData("pass", Grass, 20, 0, 0, 5, "Driven_(5|7.5)_90_Mirrored")]
    [InlineData("pass", 0.6f, 0, 12, 0, 1, "Volley_0.6_1_0")]
    [InlineData("pass", 2, 0, 12, 0, 4, "Header_2.05_4_0")]
    [InlineData("shot", Grass, 0, 28, 0, 7.5f, "Shot_7.5_0")]
    [InlineData("control", Grass, 0, -3, 0, 0, "Control_0_0_180")]
    [InlineData("control", Grass, 3, 0, 6.5f, 0, "Control_6.5_90_90")]
    [InlineData("control", 0.8f, -3, 0, 0, 0, "Thigh_0_0_90_Mirrored")]
    [InlineData("control", 1.4f, 0, -3, 0, 0, "Chest_0_0_180")]
    [InlineData("dribble", Grass, 0, 5, 0, 4.5f, "Dribble_4.5_0")]
    [InlineData("dribble", Grass, 4, 4, 0, 2.5f, "Dribble_2.5_(45|-45_Mirrored)")]
    [InlineData("turn with the ball", Grass, -3, -3, 0, 2.5f, "TurnWithBall_2.5_135")]
    [InlineData("win a header", 2, 0, -8, 0, 0, "WinHeader_2.05.*")]
    [InlineData("lose a header", 1.8f, 0, -8, 0, 0, "LoseChallenge_1.7_0.*")]
    [InlineData("block", 0.8f, 0, -4, 0, 0, "Block_0.8_.*")]
    [InlineData("parry", 1.5f, 0, -5, -4.9f, 0, "Parry_1.5_2.2")]
    [InlineData("parry", 0.2f, 0, -5, 3.1f, 0, "Parry_0.3_1.4_Mirrored")]
    [InlineData("miss", 2.1f, 0, 20, 0, 0, "Parry_2.1_.*")]
    [InlineData("catch", 1.35f, 0, 0, 0, 0, "Catch_1.35_0(_Mirrored)?")]
    [InlineData("catch", 0.8f, 0, 0, -4.9f, 0, "Catch_0.8_2.2")]
    [InlineData("hold", 0.8f, 0, 0, 0, 0, "Catch_0.8_.*")]
    [InlineData("smother", Grass, 0, 0, 0, -5, "Smother_5.*")]
    [InlineData("punt", 0.5f, 0, 20, 0, 2, "KeeperKick_2.*")]
    [InlineData("goal kick", Grass, 0, 20, 0, 2, "KeeperKick_.*")]
    public void A_touch_gets_the_clip_of_its_grid(
        string action, float height, float ballX, float ballZ, float runX, float runZ, string clip)
    {
        FlyThroughOrigin(new Vector3(ballX, 0, ballZ), height);
        var run = new Vector3(runX, 0, runZ);
        // A standing man is put 0.4 m along z. A running man starts 0.3 m behind the origin on his
        // own line, so that he reaches the ball by running. The two cases must stay apart, because
        // normalising a zero vector gives NaN.
        Man man = AddMan(run == default ? 0.4f * Vector3.UnitZ : Vector3.Normalize(run) * -0.3f, run);
        Interpret(actions[action](man.Subject));
        // The pattern is anchored at both ends, so a row without a suffix refuses the mirrored
        // clip: a pass to -x must get the plain 90 degree clip and a pass to +x its mirrored twin.
        // Numbers in a name are steps of the grid and not the input itself, as when a ball at a
        // height of 2 gets the header of 2.05.
        Assert.Matches($"^{clip}$", Assert.Single(man.Plays));
    }

    /// <summary>
    /// These events are checked by the start of the name, which leaves the variant open. Where the
    /// input falls between variants, the row names the one expected: a turn of 100 degrees gets
    /// Turn_90, and pauses of 3 and 5 get Fall_2.9 and Fall_4.9.
    /// </summary>
    [Theory]
    [InlineData("position the ball", "DribbleRunFwd_Quick")]
    [InlineData("short throw", "ThrowIn_Short")]
    [InlineData("long throw", "ThrowIn_Long")]
    [InlineData("pick up", "PickUpBall")]
    [InlineData("put down", "PlaceBall")]
    [InlineData("wait", "Wait_")]
    [InlineData("turn", "Turn_90")]
    [InlineData("feint", "Feint_")]
    [InlineData("short fall", "Fall_2.9")]
    [InlineData("long fall", "Fall_4.9")]
    [InlineData("fall from a header", "Fall_Header")]
    [InlineData("get up", "GetUp")]
    [InlineData("get up hurt", "GetUp_Injured")]
    [InlineData("lie hurt", "Injured_Lying")]
    [InlineData("be sent off", "Emotion_Denial")]
    [InlineData("score", "Celebrate_")]
    [InlineData("cheer", "Celebrate_")]
    [InlineData("warn", "Referee_Warning")]
    [InlineData("book", "Referee_ShowCard")]
    [InlineData("flag", "Linesman_Flag")]
    [InlineData("point", "Pointing")]
    [InlineData("get low", "Getting low")]
    [InlineData("stand in a wall", "Wall_")]
    public void Everything_else_gets_its_family(string action, string family)
    {
        FlyThroughOrigin(Vector3.UnitZ);
        Man man = AddMan();
        Interpret(actions[action](man.Subject));
        // Some events play on the whole body and others on the torso alone, so both lists are
        // joined. The check for emptiness is needed because Assert.All passes on an empty list.
        string[] played = [.. man.Plays, .. man.Gestures.Select(piece => piece.Clip!.Name)];
        Assert.NotEmpty(played);
        Assert.All(played, name => Assert.StartsWith(family, name));
    }

    /// <summary>
    /// The man runs along z and the ball passes through the origin, so from x = -0.8 it is on his
    /// +x side, which the clip names call the right.
    /// </summary>
    [Theory]
    [InlineData(-0.8f, "to the right")]
    [InlineData(0.8f, "to the left")]
    public void Who_runs_on_turns_to_the_side_on_which_the_ball_passes(float x, string side)
    {
        FlyThroughOrigin(-12 * Vector3.UnitZ);
        Man man = AddMan(new(x, 0, 0), 6 * Vector3.UnitZ);
        Interpret(actions["block on the run"](man.Subject));
        // One gesture may be planned in several pieces, so equal names are merged before exactly
        // one is demanded. The empty Plays then shows that his legs go on running.
        Assert.EndsWith(side, Assert.Single(man.Gestures.Select(piece => piece.Clip!.Name).Distinct()));
        Assert.Empty(man.Plays);
    }

    /// <summary>
    /// The two flags choose the pair of clips together. A tackle that wins the ball makes the
    /// dribbler stumble, or trip if it is a slide; a lost one leaves him a clip with the ball in
    /// either case. The tackler comes in at 5 m/s and gets the slide of the 5.5 step.
    /// </summary>
    [Theory]
    [InlineData(false, false, "^Tackle_", "^Stumble_")]
    [InlineData(true, false, "^FailedTackle_", "^(Dribble|StepOver|Chop)_")]
    [InlineData(false, true, "^Slide_5.5", "^Trip_")]
    [InlineData(true, true, "^LateSlide_5.5", "^(Dribble|StepOver|Chop)_")]
    public void A_tackle_has_a_clip_for_both_men(bool isLost, bool isSlide, string tacklerClip, string dribblerClip)
    {
        FlyThroughOrigin(3 * Vector3.UnitZ);
        Man tackler = AddMan(new(-0.7f, 0, 0), new(5, 0, 0)), dribbler = AddMan(new(0, 0, -0.5f), 3 * Vector3.UnitZ);
        Interpret(new TackleActionEvent(10, tackler.Subject, null)
        {
            Dribbler = dribbler.Subject, TackleLoss = isLost, ForceSlide = isSlide
        });
        Assert.Matches(tacklerClip, Assert.Single(tackler.Plays));
        Assert.Matches(dribblerClip, Assert.Single(dribbler.Plays));
    }

    /// <summary>
    /// The tackler slides along x at z = 0, so z tells how far the dribbler stands from the sliding
    /// leg. At 0.2 m he trips over it, while at 0.8 m he loses the ball but stays on his feet.
    /// </summary>
    [Theory]
    [InlineData(-0.2f, "^Trip_")]
    [InlineData(-0.8f, "^Stumble_")]
    public void Who_is_robbed_by_a_slide_falls_only_over_a_leg(float z, string clip)
    {
        FlyThroughOrigin(Vector3.UnitZ);
        Man tackler = AddMan(new(-0.7f, 0, 0), new(5, 0, 0)), dribbler = AddMan(new(0, 0, z));
        Interpret(new TackleActionEvent(10, tackler.Subject, null) { Dribbler = dribbler.Subject, ForceSlide = true });
        Assert.Matches(clip, Assert.Single(dribbler.Plays));
    }

    // The tackler runs along x and plays the ball on to where he wants it next.
    [Theory]
    [InlineData(0)]
    [InlineData(90)]
    [InlineData(180)]
    [InlineData(270)]
    public void The_ball_that_a_slide_wins_goes_through_neither_man(float degrees)
    {
        FlyThroughOrigin(3.5f * Vector3.Transform(Vector3.UnitZ, Headings.Facing(degrees)));
        Man tackler = AddMan(new(-0.7f, 0, 0), new(5, 0, 0)), dribbler = AddMan(new(0, 0, -0.5f), 3 * Vector3.UnitZ);
        Interpret(new TackleActionEvent(10, tackler.Subject, null) { Dribbler = dribbler.Subject, ForceSlide = true });
        const float touching = 0.08f;
        // Starts a tenth of a second after the touch at 10 s, because at the touch itself the ball
        // has to be at the leg.
        for (float time = 10.1f; time < 10.7f; time += 0.05f)
        {
            Vector3 ball = Ball.GetPosition(time);
            foreach (Man man in new[] { tackler, dribbler })
            {
                // The man must be set to the time first, as the limbs are read from his skeleton.
                man.Node.SetTime(time);
                // The ball is given as a segment with equal ends, that is a point, so the length
                // runs from its centre to the nearest point on the limb's axis.
                Assert.All(Limb.All, limb =>
                    Assert.True(Limb.Between(limb.EndsIn(man.Skeleton, 1), (ball, ball)).Length() > limb.Radius + touching));
            }
        }
    }

    // The fouled man looks along z.
    [Theory]
    [InlineData(0, -0.8f, true, "Brought down forwards")]
    [InlineData(0.8f, 0, true, "Brought down forwards")]
    [InlineData(0, 0.8f, true, "Brought down backwards")]
    [InlineData(0, 0.8f, false, "Brought down forwards")]
    public void Who_is_pushed_falls_away_from_the_hands_and_who_is_tripped_past_the_leg(
        float x, float z, bool isPushed, string fall)
    {
        FlyThroughOrigin(Vector3.UnitZ);
        Man fouled = AddMan(), fouler = AddMan(new(x, 0, z));
        Interpret(new FallOverActionEvent(10, fouled.Subject)
        {
            PauseLength = 5, Fouler = fouler.Subject, IsPushed = isPushed
        });
        Assert.Equal(fall, Assert.Single(fouled.Plays));
        // A push needs a clip for the man who pushes, while a trip must leave the fouler without
        // one.
        Assert.Equal(isPushed ? ["Pushing a man over"] : [], fouler.Plays);

        // The fouled man stands at the origin, so the reversed direction to the fouler points the
        // way a push sends him.
        Vector3 away = -Vector3.Normalize(new(x, 0, z));
        // His place one second later is also his displacement. A pushed man must have gone at
        // least 0.3 m away from the hands. A tripped man falls forwards even when the fouler is in
        // front of him, so he may come up to 0.35 m nearer.
        Assert.InRange(Vector3.Dot(fouled.Node.GetRunPosition(11), away), isPushed ? 0.3f : -0.35f, 1);
        if (isPushed)
            Assert.InRange(Vector3.Dot(Vector3.Transform(Vector3.UnitZ, fouler.Node.GetRotation(10)), away), 0.98f, 1.01f);
    }

    [Fact]
    public void An_interception_has_a_taker_and_a_loser()
    {
        // skip
        FlyThroughOrigin(3 * Vector3.UnitX);
        Man taker = AddMan(), loser = AddMan(new(1, 0, 0));
        // The event belongs to the man who loses the ball; the one who takes it is the secondary
        // subject.
        Interpret(new InterceptActionEvent(10, loser.Subject, null) { SecondarySubject = taker.Subject });
        Assert.StartsWith("Control_", Assert.Single(taker.Plays));
        Assert.StartsWith("LoseChallenge_0.1", Assert.Single(loser.Plays));
    }

    [Fact]
    public void Every_feeling_every_signal_and_the_physio_have_their_clips()
    {
        FlyThroughOrigin(Vector3.UnitZ);
        Man man = AddMan(), referee = AddMan(), physio = AddMan();
        // The events are set four seconds apart so that they follow one another. The loop takes
        // its values from the enum, so a feeling added later is interpreted here too and may
        // change the count expected below.
        foreach (Emotion emotion in Enum.GetValues<Emotion>())
            Interpret(new EmotionActionEvent(10 + 4 * (int)emotion, man.Subject) { Emotion = emotion });
        foreach (RefSignal signal in Enum.GetValues<RefSignal>())
            Interpret(new RefSignalActionEvent(10 + 4 * (int)signal, referee.Subject, null) { eventToSignal = signal });
        Interpret(new PhysioCheckPlayerActionEvent(50, physio.Subject, null)
        {
            physio = physio.Subject, playerInjured = man.Subject
        });

        Assert.Equal(8, man.Gestures.DistinctBy(piece => piece.Clip).Count());
        // The names come in the order of the enum's values, and two signals share the plain Signal
        // clip. A new signal needs its entry here at the right place.
        Assert.Equal(["ThrowIn", "Corner", "Signal", "FreeKick", "Substitute", "GoalKick", "Signal", "Offside"],
            referee.Gestures.Select(piece => piece.Clip!.Name.Split('_')[1]));
        // The physio may play a clip more than once, so repeats are dropped and the order of first
        // appearance is compared.
        Assert.Equal(["Physio_Run", "Physio_Crouch", "Physio_Stand"], physio.Plays.Distinct());
    }
}
