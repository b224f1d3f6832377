/*
 * Checks how action events turn into pieces of animation on a man. A test first registers clips
 * with Add, then passes events to Interpret, and finally reads what was scheduled from man.Plays,
 * man.Pieces or man.Gestures. Where the outcome depends on the clock, it steps or rolls back the
 * manager and reads the scene objects instead. The clips have to be there before the event,
 * because interpreting it is what chooses among them. xUnit makes a new instance for each case, so
 * the constructor gives each one its own ball flight and man.
 */
using Assets.Character;
using VisualEngine;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Engine.Tests.Visual.Animation;

public class GestureTests : Rehearsal
{
    private readonly Man man;

    public GestureTests()
    {
        FlyThroughOrigin(Vector3.UnitZ);
        man = AddMan();
    }

    /// <summary>
    /// The event lies at 70 while the last interpreted time is expected to be 60, so that field
    /// does not simply copy the event's time. An event that has no interpreter still counts as
    /// interpreted and still reaches the subscribers.
    /// </summary>
    [Fact]
    public void An_event_without_an_interpreter_is_marked_announced_and_warned_of()
    {
        List<ActionEvent> announced = [];
        SoccerActionInterpreter.OnActionInterpreted += announced.Add;
        FouledActionEvent foul = Interpret(new FouledActionEvent(70, man.Subject, null));
        Assert.True(foul.Interpreted);
        Assert.Equal([foul], announced);
        Assert.Equal(60, SoccerActionInterpreter.s_lastInterpretedTime);
        Assert.Contains("[VisualEngine] No Interpreter specified for FouledActionEvent", logged.All);
    }

    /// <summary>
    /// The clip is 2 long and the event is at 10. An input contact at 0.5 splits it at 10.5, and
    /// without any contact it splits halfway, at 11. With only an output contact there is no split:
    /// two pieces both span 10 to 12.
    /// </summary>
    [Theory]
    [InlineData(0.5f, null, "10-10.5 10.5-12")]
    [InlineData(null, 0.5f, "10-12 10-12")]
    [InlineData(null, null, "10-11 11-12")]
    public void A_clip_without_a_path_fades_in_until_its_contact(float? input, float? output, string pieces)
    {
        Add("feint", Tag.Feint, 2, input is { } a ? new() { m_ContactTime = a } : null,
            output is { } b ? new() { m_ContactTime = b } : null);
        Interpret(new FeintActionEvent(10, man.Subject, null));
        // The invariant format keeps the decimal point in "10.5" under any system culture.
        Assert.Equal(pieces,
            string.Join(' ', man.Pieces.Select(piece => FormattableString.Invariant($"{piece.StartTime}-{piece.EndTime}"))));
    }

    /// <summary>
    /// With a pause of 2, GetUp (1.9) and header (1.95) would both fit and are longer than 1.8, yet
    /// 1.8 has to win. With 2.4 the clip of 2.5 is still too long. With 0.5 nothing fits, and the
    /// shortest fall, 1, is taken.
    /// </summary>
    [Theory]
    [InlineData(2, "1.8")]
    [InlineData(2.4f, "1.8")]
    [InlineData(0.5f, "1")]
    public void A_fall_is_the_longest_that_is_over_in_time_and_is_never_a_getting_up(float pause, string name)
    {
        Add("GetUp", Tag.Fouled, 1.9f);
        Add("header", Tag.Fouled | Tag.Header, 1.95f, new() { m_ContactTime = 0.4f });
        // The lengths are added out of order, so taking the first or the last clip that matches
        // would not pass for every row.
        foreach ((string clip, float length) in new[] { ("2.5", 2.5f), ("1", 1), ("1.8", 1.8f) })
            Add(clip, Tag.Fouled, length);
        // PostHeader asks for the clip tagged Header, and gets it even when the pause is 0.5 and
        // the clip lasts 1.95.
        Interpret(new FallOverActionEvent(10, man.Subject) { PauseLength = pause, PostHeader = true });
        Interpret(new FallOverActionEvent(20, man.Subject) { PauseLength = pause });
        // GetUp shares the Fouled tag with the falls. Asking four times makes a random pick among
        // the five clips unlikely to pass.
        for (int i = 0; i < 4; i++)
            Interpret(new GetUpActionEvent(30 + 5 * i, man.Subject) { Speed = VisualEngine.GetUpType.FastSpeed });
        Assert.Equal(["header", name, "GetUp", "GetUp", "GetUp", "GetUp"], man.Plays);
        // The contact at 0.4 has to meet the event at 10, so the clip starts at 9.6.
        Assert.Equal(9.6f, man.Pieces[0].StartTime, 3);
    }

    /// <summary>
    /// The first play covers 10 to 13. The repeats are scheduled from the latest back to the
    /// earliest, 3 apart: 23, 20, 17, 14. One more step back would give 11, inside the first play.
    /// A clip of length 0 offers no step to repeat by, so it plays just once.
    /// </summary>
    [Theory]
    [InlineData(3, new float[] { 10, 23, 20, 17, 14 })]
    [InlineData(0, new float[] { 10 })]
    public void A_looping_celebration_repeats_until_the_next_action(float length, float[] starts)
    {
        // Each celebration type gets a clip named after it, so the name "Background" in the result
        // proves that IsBackground picked the type.
        foreach (CelebrationType type in Enum.GetValues<CelebrationType>())
        {
            Add($"{type}", Tag.Goal | Tag.Reaction, length,
                data: (QueryDataType.Celebration,
                    new CelebrationMetadata { CelebrationType = type, ToPlayOn = AnimationBody.Upper }));
        }
        Interpret(new GoalCelebrationActionEvent(10, man.Subject, null) { IsBackground = true, NextActionStart = 30 });
        Assert.Equal(starts, man.Gestures.Select(piece => piece.StartTime));
        Assert.All(man.Gestures, piece => Assert.Equal("Background", piece.Clip!.Name));
    }

    /// <summary>
    /// The denial is asked for at 10, but the sending off at 9 pushes its start to 11. The Happy
    /// event has no clip, so it adds no play and leaves one error in the log.
    /// </summary>
    [Fact]
    public void A_denial_waits_for_the_action_before_and_turns_to_the_one_addressed_or_the_official_with_id_1()
    {
        Add("denial", Tag.Reaction, data: (QueryDataType.Emotion, new EmotionData { m_myEmotion = Emotion.Denial }));
        AddMan(new(-5, 0, 0));
        Interpret(new SentOffActionEvent(9, man.Subject, null));
        Interpret(new EmotionActionEvent(10, man.Subject) { Emotion = Emotion.Denial });
        Interpret(new EmotionActionEvent(20, man.Subject) { Emotion = Emotion.Happy });
        Assert.Equal(["denial"], man.Plays);
        Assert.Equal(11, Assert.Single(man.Gestures).StartTime);
        // The event names no target, and the man turns towards the one added at (-5, 0, 0).
        Near(-Vector3.UnitX, Vector3.Transform(Vector3.UnitZ, man.Node.GetRotation(12)));
        Assert.Equal(["EmotionInterpreter: No emotion found for emotion Happy"], logged.Errors);

        Man referee = AddMan(new(5, 0, 0));
        Interpret(new EmotionActionEvent(30, man.Subject) { Emotion = Emotion.Denial, Target = referee.Subject });
        Near(Vector3.UnitX, Vector3.Transform(Vector3.UnitZ, man.Node.GetRotation(32)));
        // Between the two denials the heading swings from -X to +X. A snap would change the
        // heading vector by 2 within one frame, while each sixtieth of a second is allowed only
        // 0.1, so the turn has to be spread over many frames.
        for (float time = 29; time < 34; time += 1 / 60f)
        {
            Vector3 before = Vector3.Transform(Vector3.UnitZ, man.Node.GetRotation(time));
            Near(before, Vector3.Transform(Vector3.UnitZ, man.Node.GetRotation(time + 1 / 60f)), 0.1f);
        }
    }

    /// <summary>
    /// A signal is placed so that it ends at its event: Signal_Corner lasts 3 and starts at 17 for
    /// the event at 20. Penalty has no clip of its own and falls back to neutral, which lasts 1 and
    /// starts at 29. Sub yields no gesture at all.
    /// </summary>
    [Fact]
    public void The_referee_shows_a_card_around_its_moment_and_ends_a_signal_at_the_restart()
    {
        Add("neutral", Tag.Referee, 1);
        Add("card", Tag.Referee | Tag.ShowCard, 2, new() { m_ContactTime = 0.8f });
        Add("Signal_Corner", Tag.Referee, 3);
        SceneObject card = man.Visuals.playerObject.AddChild(new SceneObject("Card"));
        card.Add(new MeshModel { Material = new Material("Plain") });
        card.Add<RefereeCard>();
        // The card is initialized last, once its mesh, material and RefereeCard component are in
        // place.
        RefereeCard.InitializeRefereeCard(card);
        Interpret(new RefereeActionEvent(10, man.Subject) { RefereeReactionType = VisualEngine.RefereeActionType.YellowCard });
        Interpret(new RefSignalActionEvent(20, man.Subject, null) { eventToSignal = RefSignal.Corner });
        Interpret(new RefSignalActionEvent(30, man.Subject, null) { eventToSignal = RefSignal.Penalty });
        Interpret(new RefSignalActionEvent(40, man.Subject, null) { eventToSignal = RefSignal.Sub });

        Assert.Equal([("card", 9), ("Signal_Corner", 17), ("neutral", 29)],
            man.Gestures.Select(piece => (piece.Clip!.Name, piece.StartTime)));
        // The card clip starts at 9. Its contact at 0.8 brings the card out at 9.8, and its length
        // of 2 puts it away at 11, so the samples lie 0.1 to either side of both moments.
        Assert.Equal([false, true, true, false], new[] { 9.7f, 9.9f, 10.9f, 11.1f }.Select(time =>
        {
            manager.UpdateStep(time, time, false);
            return card.ActiveSelf;
        }));
        // 9.95 is later than the card's appearance at 9.8 but earlier than its event at 10.
        // Undoing the event must therefore also hide a card that was already showing.
        manager.RollbackVisualEngine(9.95f);
        manager.UpdateStep(10.5f, 10.5f, false);
        Assert.False(card.ActiveSelf, "the foul never happened");
    }

    /// <summary>
    /// IKActive goes off while a signal plays. The offside flag starts at its event and runs from
    /// 10 to 13, whereas the throw-in signal ends at its event and runs from 18 to 20.
    /// </summary>
    [Fact]
    public void A_linesman_has_his_flag_hand_free_for_each_signal_that_still_holds()
    {
        Add("flag", Tag.Linesman, 3);
        Add("Signal_ThrowIn", Tag.Referee, 2);
        SceneObject hand = man.Visuals.playerObject.AddChild(new SceneObject("Hand"));
        hand.Add(new LinesmanFlagVisual { ClothFlag = new("Flying"), StaticFlag = new("Furled") });
        LinesmanFlag flag = hand.Add(new LinesmanFlag());
        manager.AddLinesmanFlag(flag);
        Interpret(new LinesmanOffsideAciontEvent(10, man.Subject));
        Interpret(new RefSignalActionEvent(20, man.Subject, null) { eventToSignal = RefSignal.ThrowIn });
        Assert.Equal([true, false, true, false, true], Held(9.9f, 12.9f, 13.1f, 18.1f, 20.1f));
        // The throw-in lies exactly at the rollback time and is dropped, so 18.1 becomes free
        // again. The offside at 10 is kept, so 12.9 stays taken.
        manager.RollbackVisualEngine(20);
        Assert.Equal([false, true], Held(12.9f, 18.1f));

        // Steps the manager to each time before reading the flag, since the flag only shows the
        // state of the last step.
        bool[] Held(params float[] times) => Array.ConvertAll(times, time =>
        {
            manager.UpdateStep(time, time, false);
            return flag.IKActive;
        });
    }

    /// <summary>
    /// The signals for 12 and 30 last 2, so they start at 10 and 28. After the rollback the one
    /// from 10 stays because it is already playing, and the one from 28 goes. The cheer's repeat at
    /// 13 has not begun, but it stays too: its event at 10 lies before the rollback.
    /// </summary>
    [Fact]
    public void A_press_breaks_off_no_gesture_that_is_seen_and_takes_out_those_that_it_prevents()
    {
        Add("cheer", Tag.Goal | Tag.Reaction, 3, data: (QueryDataType.Celebration, new CelebrationMetadata
        {
            CelebrationType = CelebrationType.Scorer, ToPlayOn = AnimationBody.Upper,
        }));
        Add("Signal_ThrowIn", Tag.Referee, 2);
        Interpret(new GoalCelebrationActionEvent(10, man.Subject, null) { NextActionStart = 20 });
        SignalAt(12);
        SignalAt(30);
        // The registered clock answers 11, a moment inside both the cheer (10 to 13) and the first
        // signal (10 to 12).
        MatchdayData.instance.GetSeControllerTimeHandler.Register(() => 11);
        manager.RollbackVisualEngine(11.1f);
        // This signal would start at 10.4, on top of the one kept from 10, and must not add a
        // second gesture.
        SignalAt(12.4f);
        // Sorting the pairs makes the check independent of the order in which the pieces were
        // scheduled.
        Assert.Equal([("cheer", 10), ("cheer", 13), ("Signal_ThrowIn", 10)],
            man.Gestures.Select(piece => (piece.Clip!.Name, piece.StartTime)).Order());

        void SignalAt(float time) =>
            Interpret(new RefSignalActionEvent(time, man.Subject, null) { eventToSignal = RefSignal.ThrowIn });
    }

    /// <summary>
    /// The event is at 100. The run is repeated backwards from there, eight times, to a start at
    /// 84. The crouch lasts 3, so standing up begins at 103. The same event also lays the injured
    /// man down.
    /// </summary>
    [Fact]
    public void The_physio_runs_in_crouches_and_stands_up()
    {
        Add("lying", Tag.Fouled | Tag.Injured);
        Add("Run", Tag.Physio);
        Add("Crouch after Run", Tag.Physio, 3);
        Add("Stand", Tag.Physio);
        Man physio = AddMan();
        Interpret(new PhysioCheckPlayerActionEvent(100, physio.Subject, null)
        {
            physio = physio.Subject, playerInjured = man.Subject
        });
        Assert.Equal(["lying"], man.Plays);
        Assert.Equal([.. Enumerable.Repeat("Run", 8), "Crouch after Run", "Stand"], physio.Plays);
        Assert.Equal((84, 103), (physio.Pieces[0].StartTime, physio.Pieces[^1].StartTime));
    }

    /// <summary>
    /// A quarter of 200 is 50, and the range allows chance 15 to either side. The same man is
    /// listed 200 times, so his plays count the jumps.
    /// </summary>
    [Fact]
    public void About_one_in_four_of_a_wall_jumps()
    {
        Add("jump", Tag.Wall);
        Interpret(new WallJumpActionEvent(10, man.Subject, null) { WallPlayers = [.. Enumerable.Repeat(man.Subject, 200)] });
        Assert.InRange(man.Plays.Length, 35, 65);
        // A piece with a start weight of 0 is one that fades in, so the filter keeps the
        // beginnings of jumps. These may be scattered by 0.1 around the event.
        Assert.All(man.Pieces.Where(piece => piece.StartWeight == 0), piece => Assert.InRange(piece.StartTime, 9.9f, 10.1f));
    }

    /// <summary>
    /// Picking up and placing are matched by their MiscFlag data. Positioning the ball goes by
    /// name: DribbleRunFwd_Quick wins although "better" carries the Dribble tag and both contacts.
    /// The contact at 0.5 makes the pick-up for 10 start at 9.5.
    /// </summary>
    [Fact]
    public void Handling_the_ball_finds_its_clips_by_flag_and_by_name()
    {
        foreach (MiscFlag flag in new[] { MiscFlag.PlaceBall, MiscFlag.PickUpBall })
            Add($"{flag}", Tag.Idle, input: new() { m_ContactTime = 0.5f },
                data: (QueryDataType.MiscFlag, new MiscFlagData { MyData = flag }));
        Add("better", Tag.Dribble, input: new(), output: new());
        Add("DribbleRunFwd_Quick", Tag.Dribble | Tag.Quick);
        Interpret(new PickUpActionEvent(10, man.Subject, null));
        Interpret(new PlaceBallActionEvent(20, man.Subject, null));
        Interpret(new PositionBallActionEvent(30, man.Subject));
        Assert.Equal(["PickUpBall", "PlaceBall", "DribbleRunFwd_Quick"], man.Plays);
        Assert.Equal(9.5f, man.Pieces[0].StartTime);
    }

    /// <summary>
    /// Halfway from 350 to 10 degrees the shorter way passes 0, which faces +Z. Interpolating the
    /// plain numbers would give 180 and face -Z.
    /// </summary>
    [Fact]
    public void A_facing_is_turned_the_shorter_way()
    {
        ActionInterpreterHelpers.ModifyPlayerRotationByLerpEnabled(new TurnActionEvent(10, man.Subject),
            man.Node, default, 10, 12,
            Rotations.FromEulerDegrees(new(0, 350, 0)), Rotations.FromEulerDegrees(new(0, 10, 0)));
        Near(Vector3.UnitZ, Vector3.Transform(Vector3.UnitZ, man.Node.GetRotation(11)));
    }
}
