/*
 * Plays a headless match through simulated buttons, keys and stick, and checks what the engine
 * makes of them. The constructor joins Hands to the match, and from then on a GameLoop.Step moves
 * the match on by a frame. Most tests wait with Until for a situation that play brings about,
 * press something, step on, and then read the match's input, its state or the DeedLog. GetBall,
 * CarryTo and DefendFromAfar lead to the common starting points, and Kick, Happens and AssertObeys
 * act and judge. The match, the loop and the log's subscription reach into static state, which is
 * why Dispose has to clean up.
 */
using Zavo;

namespace Engine.Tests.Scene;

/// <summary>The buttons on a match without a picture, against opponents who do not tackle.</summary>
public sealed class SteeringTests : IDisposable
{
    /// <summary>
    /// One step in seconds. Margins elsewhere count on it: the 0.05 s in Happens is a little more
    /// than one step of 0.033 s.
    /// </summary>
    private const float Frame = 1 / 30f;

    /// <summary>
    /// Field initialisers run in textual order, so the match exists before the log subscribes to
    /// SeController.instance. The ten minutes also bound the waiting, since Until gives up when the
    /// match is over.
    /// </summary>
    private readonly HeadlessMatch game = new(FixtureMaker.Make(11), minutes: 10);
    private readonly DeedLog log = new();

    public SteeringTests()
    {
        Chance.Seed(5);
        game.Match.EnableTackling = false;
        Hands.Join(() => game.Step(Frame));
    }

    /// <summary>
    /// The x direction in which the home side attacks, as a vector to push the stick along or to
    /// compare with.
    /// </summary>
    private v3d Ahead => new(game.Match.HomeTeam.goalDirection, 0, 0);

    /// <summary>
    /// Where the steered man is, turned so that the home side attacks towards positive x. It throws
    /// while nobody is steered, so CarryTo asks for a current player first.
    /// </summary>
    private v3d Place => v3d.pitchPos(Ahead.vx, Hands.Steered!.GetPositionAbs(game.Time));

    /// <summary>
    /// A tap of 0 s gives power 0.45 with curl 12; a hold of 1 s gives full power 1 with only 4.
    /// </summary>
    [Theory]
    [InlineData(0, 0.45f, 12)]
    [InlineData(1, 1, 4)]
    public void A_pass_is_as_hard_as_its_hold_and_bends_the_less(float seconds, float power, float curl)
    {
        GetBall();
        // The type pattern binds before the &&, so both kinds of pass must be ours to count. With
        // no pass of ours in the last second, the one found at the end has to come from the kick
        // below.
        Assert.DoesNotContain(log.Deeds,
            deed => deed.Type is MEEventType.Pass or MEEventType.PassSpace && IsOurs(deed, game.Time - 1));
        Hands.Hold(GamepadController.CurlLeftKey);
        Hands.Hold(GamepadController.LobKey);
        var pass = Kick<MatchInputPass>(Hands.Pass, Ahead, seconds);
        Assert.Equal((power, curl, true), (pass.power, pass.curl.vx, pass.lofted));
        // Height is left out and the direction is not exact: up to 60 degrees off the stick is
        // allowed, measured from where the passer stands.
        Assert.InRange(v3d.radToDeg(v3d.angleTo(v3d.flattenZ(pass.target - pass.player!.GetPositionAbs(game.Time)), Ahead)),
            0, 60);
        Assert.True(Happens(MEEventType.PassSpace));
    }

    [Theory]
    [InlineData(-1, 0)]
    [InlineData(1, 0)]
    [InlineData(-1, -0.4f)] // a camera that turns towards the goal makes this of a single key
    [InlineData(1, -0.4f)]
    public void A_shot_needs_the_other_half_and_goes_to_the_side_of_the_stick(int side, float ahead)
    {
        GetBall();
        // He is first led back until he is less than 5 m into the other half. From there the shoot
        // button must not yield a MatchInputShoot, which Kick reports as null.
        Until(() => Place.vx < 5, () => Hands.Push(-Ahead));
        Assert.Null(Kick<MatchInputShoot>(Hands.Shoot, Ahead, 0));
        CarryTo(new v3d(20, 0, 0));
        // The side is given in plain pitch coordinates and not turned with the attack, and so is
        // Aim.vy, so their signs can be compared directly.
        v3d way = Ahead * ahead + new v3d(0, side, 0);
        Assert.Equal(side, MathF.Sign(Kick<MatchInputShoot>(Hands.Shoot, way, 0.3f).ShotData.Aim.vy));
        Assert.True(Happens(MEEventType.Shot));
    }

    [Fact]
    public void From_the_wing_the_through_button_crosses_whatever_the_stick_says()
    {
        CarryTo(new v3d(30, 24, 0));
        // The second press must not take the ball for already crossed.
        foreach (float seconds in (float[])[0.35f, 0])
        {
            v3d target = v3d.pitchPos(Ahead.vx, Kick<MatchInputPass>(Hands.Through, -Ahead, seconds).target);
            // From about y 24 on the wing the ball must go inwards, below 18, stay near the goal
            // beyond x 27, and be aimed off the ground, though the stick points back.
            Assert.True(target is { vx: > 27, vy: < 18, vz: >= 0.4f }, $"it went to {target}");
        }
        Assert.True(Happens(MEEventType.PassSpace));
    }

    [Fact]
    public void The_keeper_comes_out_only_while_the_ball_is_in_his_area_and_the_button_is_held()
    {
        AnalogInputButton button = Hands.Controls.DefensiveButtons()[(int)AnalogInputController.DefensiveButtonType.KeeperCharge];
        // Two waits in a row show the change: first the button is there but cannot be used, then
        // it can. Tapping the ball away whenever we have it keeps the opponents coming.
        Until(() => !Hands.HasBall && button is { Interactable: false, IsActiveAndEnabled: true }, PassOn);
        Until(() => !Hands.HasBall && button.Interactable && game.Match.engineStateVal == engineStates.PLAYER_IN_CONTROL, PassOn);
        // Multiplied by the attacking direction, the home side's own end is negative, so this
        // range lies in front of the goal that it defends.
        Assert.InRange(game.Match.ball.getPositionAbs(game.Match.nextStateTime).vx * Ahead.vx, -50, -28.5f);
        Hands.Hold(Hands.Keeper);
        GameLoop.Step(0);
        Assert.IsType<MatchInputKeeperCharge>(game.Match.Inputs.HomeInput);
        Assert.True(game.Match.HomeTeam.teamPos[1].CanPerformKeeperCharge(0));
        Hands.Hold(Hands.Keeper, false);
        GameLoop.Step(0);
        Assert.False(cPlayer.IsUserHoldingKeeperCharge!());
    }

    [Fact]
    public void A_kick_that_is_being_charged_when_the_window_is_left_is_not_made()
    {
        GetBall();
        // The key is never let go in this test, so only the loss of focus can end the charging.
        // The check before it proves that a kick really was under way.
        Hands.Hold(Key.J);
        GameLoop.Step(Frame);
        Assert.True(Hands.Steered!.IsUsingPower);
        Input.Feed(new InputEvent(InputKind.FocusLost));
        Assert.False(Happens(MEEventType.PassSpace));
        Assert.Equal(AnalogInputButton.Type.Unknown, AnalogInputButton.LastButtonPress);
    }

    [Fact]
    public void A_lost_pass_is_told_by_no_control_before_an_opponent_touches_it_and_then_a_defender_obeys()
    {
        // Filled inside the condition, so that after the wait it still holds the very state that
        // matched: a home kick which an opponent will control, with more than half a second to go.
        cState? flight = null;
        Until(() => (flight = game.Match.currentState) is
        {
            nextEngineStateVal: engineStates.PLAYER_IN_CONTROL,
            teamInPlay: TeamID.HOME, nextTeamVal: TeamID.AWAY
        }
            && flight.IsKickState() && flight.nextStateTime > game.Time + 0.5f, () =>
        {
            Hands.Push(Ahead);
            if (Hands.HasBall)
                Hands.Tap(Hands.Pass);
        });
        Hands.Push(v3d.zero);
        // Stops two frames short of the end, so that rounding in the steps cannot carry the check
        // past the opponent's touch.
        for (; game.Time + 2 * Frame < flight!.nextStateTime; GameLoop.Step(Frame))
        {
            Assert.True(Hands.HasBall, "the buttons tell it");
            Assert.Equal(flight.playerOnBall, SwipeKickInputController.Instance.GetPlayerInControlOnScreen()!.playerNum);
        }
        // The next state must have begun before the buttons may change over; the extra frame lets
        // them take notice.
        Until(() => game.Match.currentState!.time >= flight.nextStateTime, static () => { });
        GameLoop.Step(Frame);
        Assert.False(Hands.HasBall);
        Assert.True(FocusArrowManager.CanShowCircle(Hands.Steered!));
        float soon = game.Match.nextStateTime;
        v3d ball = game.Match.ball.getPositionAbs(soon);
        // The expected man is worked out here independently: nearest to where the ball will be
        // when the new state ends, leaving out the keeper at position 1 and the man who lost the
        // pass.
        Assert.Same(game.Match.HomeTeam.teamPos.Values.Where(man => man.teamPos != 1 && man.playerNum != flight.playerOnBall)
            .MinBy(man => v3d.dist(man.GetPositionAbs(soon), ball)), Hands.Steered);
        AssertObeys();
    }

    [Fact]
    public void A_man_who_lost_the_ball_in_a_tackle_is_followed_by_one_who_obeys_at_once()
    {
        // The ball can also be lost in other ways. Such a round does not count, and the ball is
        // won again until a state of type "tackle" has taken it.
        for (bool isTackled = false; !isTackled;)
        {
            // Tackling stays off until he has the ball securely, and is turned on only for the run
            // in which he should lose it.
            game.Match.EnableTackling = false;
            GetBall();
            // The rest after a tackle of his own is over then.
            Wait(1.5f);
            game.Match.EnableTackling = true;
            Until(() => !Hands.HasBall, () => Hands.Push(Ahead));
            isTackled = game.Match.currentState!.engineStateInfo.GetText("type") == "tackle";
        }
        AssertObeys();
    }

    [Fact]
    public void A_held_tackle_goes_on_after_a_slide_in_between()
    {
        cPlayer? dribbler = null;
        float slide = 0;
        // A new dribbler brings a slide and sets its time anew, so this ends only when one man has
        // stayed on the ball for more than 4.2 s after the slide.
        Until(() => dribbler != null && game.Time > slide + 4.2f, () =>
        {
            cPlayer? holder = Hands.Moment == AnalogInputActions.ActionState.OpenPlay && !Hands.HasBall
                ? SeController.instance.GetCurrentPlayerOnBall()
                : null;
            if (Hands.HasBall)
                Hands.Tap(Hands.Pass);
            Hands.Hold(Hands.Tackle, holder != null);
            (cPlayer? before, dribbler) = (dribbler, holder);
            // Compared with the holder of the frame before. A man who loses the ball and gets it
            // back counts as new, because null came in between.
            if (holder == null || holder == before)
                return;
            // One frame with tackle held comes first, so that the slide falls into a tackle
            // already begun.
            GameLoop.Step(Frame);
            Hands.Tap(Hands.Slide);
            slide = game.Time;
        });
        Assert.True(game.Match.RealtimeInputTackleEnd > game.Time);
    }

    [Fact]
    public void With_tackle_held_the_next_man_sets_off_as_soon_as_he_is_taken()
    {
        // An opponents' pass to one another with more than a second left gives time to switch men
        // before anybody receives the ball.
        Until(() => !Hands.HasBall && game.Match.currentState is { teamInPlay: TeamID.AWAY, nextTeamVal: TeamID.AWAY } flight
            && flight.IsKickState() && flight.nextStateTime > game.Time + 1, () => Hands.Hold(Hands.Tackle, !Hands.HasBall));
        Hands.Hold(Hands.Tackle);
        GameLoop.Step(Frame);
        Hands.Tap(Hands.Switch);
        Wait(0.1f);
        // Lookups of what a man is busy with take the time less SimTime, whereas positions are
        // asked for by game.Time itself.
        Assert.Equal(indyTypes.OCCUPIED, Hands.Steered!.getIndyType(game.Time - ME.Match.SimTime));
    }

    [Theory]
    [InlineData(TeamID.HOME)]
    [InlineData(TeamID.AWAY)]
    public void A_boost_ends_the_tackles_on_him_who_used_it_and_on_nobody_else(TeamID side)
    {
        if (side == TeamID.HOME)
            GetBall();
        else
            Until(() => game.Match is { action: actions.DRIBBLE, teamVal: TeamID.AWAY, nextTeamInPlay: TeamID.AWAY }, PassOn);
        cPlayer user = SeController.instance.GetCurrentPlayerOnBall()!;
        const Qev_SpecialAbilitiesData.SpecialAbilityType Boost = Qev_SpecialAbilitiesData.SpecialAbilityType.DribbleBoost;
        SeController.instance.Abilities.SwitchOn(user, Boost, game.Time);
        float end = game.Time + AbilityLedger.SecondsOf(Boost);
        HashSet<(bool IsOnBall, bool IsBoosted)> seen = [];
        // Notes for the states that begin before the boost runs out whether its user is on the
        // ball and whether a boost is in force. Being a set, it keeps a pair once however often it
        // occurs.
        SeController.instance.OnStateBegins += () =>
        {
            if (game.Match.time < end)
                seen.Add((game.Match.FindInSquad(game.Match.teamVal, game.Match.playerOnBall) == user,
                    Qev_SpecialAbilitiesData.InDribbleBoost));
        };
        // Half a second for states with the user on the ball, then time for states without him. We
        // pass it on ourselves; opponents get 4 s to do so, as PassOn does nothing for them.
        Wait(0.5f);
        PassOn();
        Wait(side == TeamID.HOME ? 1 : 4);
        // False sorts before true. Both pairs must have occurred and no mixed one, so the boost
        // holds exactly while its user is on the ball.
        Assert.Equal([(false, false), (true, true)], seen.Order());
    }

    [Fact]
    public void Whoever_is_taken_after_a_missed_tackle_obeys_at_once()
    {
        // A last tackle time above zero that already lies behind the clock tells that the steered
        // man has made his attempt, while the ball is still not ours.
        Until(() => !Hands.HasBall && Hands.Steered is { LastTackleTime: > 0 } beaten && game.Time > beaten.LastTackleTime,
            () => Hands.Hold(Hands.Tackle, !Hands.HasBall));
        Hands.Hold(Hands.Tackle, false);
        Hands.Tap(Hands.Switch);
        GameLoop.Step(Frame);
        AssertObeys();
    }

    /// <summary>Before a long ball comes down he is up again, so only the moment itself tells that he is on the ground.</summary>
    [Fact]
    public void Nobody_is_led_out_of_a_slide()
    {
        Until(() => !Hands.HasBall && Hands.Steered?.IsAbleToTackle(game.Time - ME.Match.SimTime) == true
            && game.Match.currentState is
            {
                teamInPlay: TeamID.AWAY, nextTeamVal: TeamID.AWAY, nextEngineStateVal: engineStates.PLAYER_IN_CONTROL
            } flight
            && game.Time > flight.time + 0.11f && flight.nextStateTime > game.Time + 0.7f, PassOn);
        cPlayer slider = Hands.Steered!;
        slider.SlideInVainMidState();
        // The slide is stretched to 0.6 s, longer than the 0.5 s waited below plus one frame of
        // overshoot, so he must still be on the ground at the check.
        slider.GetIndySectionAtTime(game.Time - ME.Match.SimTime).endTime = game.Time + 0.6f;
        game.Match.PlayOnFromRunOf(slider);
        Hands.Push(Ahead);
        Wait(0.5f);
        Assert.Equal(indyTypes.SLIDING, slider.getIndyType(game.Time - ME.Match.SimTime));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_was_sent_by_the_mouse_is_called_back_only_by_a_new_push(bool isNew)
    {
        // For the push that is not new, the stick points away before he is sent, and the later
        // push in the same direction changes nothing.
        v3d away = DefendFromAfar(isPushedAway: !isNew);
        game.Match.RollbackDueToTacklePress(isSlide: true);
        // The end lies 2 s ahead and only three frames follow, so an end in the past can only mean
        // that he was called back.
        game.Match.RealtimeInputTackleEnd = game.Time + 2;
        game.Match.SetOffForTackle();
        GameLoop.Step(Frame);
        Hands.Push(away);
        GameLoop.Step(Frame);
        GameLoop.Step(Frame);
        Assert.Equal(isNew, game.Match.RealtimeInputTackleEnd < game.Time);
    }

    /// <param name="button">None for an ability, which nobody calls off.</param>
    [Theory]
    [InlineData(Hands.Slide, false, false)]
    [InlineData(Hands.Slide, true, true)]
    [InlineData(Hands.Tackle, false, false)]
    [InlineData(Hands.Tackle, true, true)]
    [InlineData(null, false, false)]
    [InlineData(null, true, false)]
    public void Who_was_sent_from_afar_is_called_back_by_a_new_push_but_not_by_one_that_was_there(
        PadButton? button, bool isNew, bool comesBack)
    {
        v3d away = DefendFromAfar(isPushedAway: !isNew);
        if (button is { } pressed)
        {
            Hands.Hold(pressed);
            GameLoop.Step(Frame);
            Hands.Hold(pressed, false);
        }
        else
            AnalogInputButtonSlideTackle.instance!.PerformSuperSlide();
        GameLoop.Step(Frame);
        Hands.Push(away);
        // Kept before the steps below, so that the same man is measured even if another is steered
        // by then.
        cPlayer defender = Hands.Steered!;
        for (float end = game.Time + 0.7f; game.Time < end;)
            GameLoop.Step(Frame);
        v3d way = defender.GetPositionAbs(game.Time) - defender.GetPositionAbs(game.Time - 0.2f);
        // Away points from the ball to the man, so a positive product means that over the last 0.2
        // s he moved off from the ball.
        Assert.Equal(comesBack, v3d.dot(way, away) > 0);
    }

    [Fact]
    public void A_kick_off_without_an_aim_reaches_a_team_mate()
    {
        Until(() => Hands.Restart == FixedRollbackType.KickOff, static () => { });
        Hands.Tap(Hands.Pass);
        Until(() => game.Match.engineStateVal == engineStates.PLAYER_IN_CONTROL, static () => { });
        Assert.Equal(TeamID.HOME, game.Match.teamVal);
    }

    /// <summary>
    /// OnMEEventGenerated is static and outlives the test; without Stop the log would go on noting
    /// the deeds of later matches.
    /// </summary>
    public void Dispose()
    {
        log.Stop();
        GameLoop.Reset();
    }

    /// <summary>
    /// The upper bound matters because the log also holds deeds that are generated but still ahead
    /// of the clock. A person who is not found, or who is no home player, gives false.
    /// </summary>
    private bool IsOurs(DeedLog.Deed deed, float since) => deed.Time >= since && deed.Time <= game.Time
        && game.Match.persons.Find(person => person.Id.Equals(deed.Person)) is cPlayer { team.homeAway: TeamID.HOME };

    /// <summary>
    /// Asks before it acts, so go does not run at all if the situation is there already. Otherwise
    /// it acts, moves one frame and asks again, and fails once the match is over instead of looping
    /// for good.
    /// </summary>
    private void Until(Func<bool> hasCome, Action go)
    {
        for (; !hasCome(); GameLoop.Step(Frame))
        {
            Assert.False(game.IsOver, "it never came");
            go();
        }
    }

    /// <summary>
    /// Goes on in whole frames until the time is reached, so it may overshoot by up to one; zero
    /// seconds make no step.
    /// </summary>
    private void Wait(float seconds)
    {
        for (float end = game.Time + seconds; game.Time < end;)
            GameLoop.Step(Frame);
    }

    /// <summary>Gives the way from the ball, on which the stick is perhaps held already.</summary>
    private v3d DefendFromAfar(bool isPushedAway)
    {
        // Between 9 and 15 m the man is far enough off that a slide or tackle is still on its way
        // when the stick calls him.
        Until(() => !Hands.HasBall && Hands.Steered != null
            && game.Match is { action: actions.DRIBBLE, teamVal: TeamID.AWAY, nextTeamInPlay: TeamID.AWAY }
            && v3d.length(FromBall()) is > 9 and < 15, PassOn);
        v3d away = FromBall();
        Hands.Push(isPushedAway ? away : v3d.zero);
        // The stick's position has to be taken in before the caller sends him, or a held push
        // would look like a new one.
        GameLoop.Step(Frame);
        return away;

        v3d FromBall() => v3d.flattenZ(Hands.Steered!.GetPositionAbs(game.Time) - game.Match.ball.getPositionAbs(game.Time));
    }

    private static void PassOn()
    {
        if (Hands.HasBall)
            Hands.Tap(Hands.Pass);
    }

    private void AssertObeys()
    {
        cPlayer defender = Hands.Steered!;
        // Nobody runs there by himself.
        var aside = new v3d(0, defender.GetPositionAbs(game.Time).vy - game.Match.ball.getPositionAbs(game.Time).vy, 0);
        Hands.Push(aside);
        // Out of a run he needs a moment to turn.
        Wait(0.6f);
        v3d way = defender.GetPositionAbs(game.Time) - defender.GetPositionAbs(game.Time - 0.2f);
        // The way covered in 0.2 s along the stick must exceed 0.4 m, which is a speed of more
        // than 2 m/s.
        Assert.True(v3d.dot(way, v3d.normalize(aside)) > 0.4f, "he does not run where the stick points");
    }

    private void GetBall()
    {
        // Set to now whenever the home side is not in an unbroken dribble, so the wait ends only
        // after more than a second of one. Until then tackle is held while the ball is not ours.
        float since = game.Time;
        Until(() => game.Time > since + 1, () =>
        {
            Hands.Hold(Hands.Tackle, !Hands.HasBall);
            if (!Hands.HasBall
                || game.Match is not { action: actions.DRIBBLE, teamVal: TeamID.HOME, nextTeamInPlay: TeamID.HOME })
                since = game.Time;
        });
    }

    /// <summary>As seen by a side that attacks the positive end.</summary>
    private void CarryTo(v3d place) => Until(() => Hands.Controls.CurrentPlayer != null && v3d.distXY(Place, place) < 4, () =>
    {
        // If the ball is lost on the way, it is won back first and the walk goes on from there.
        if (Hands.Controls.CurrentPlayer == null)
            GetBall();
        // The difference is taken as seen by the attacking side and turned back into pitch
        // coordinates, in which the stick is read.
        Hands.Push(v3d.pitchPos(Ahead.vx, place - Place));
    });

    /// <summary>
    /// Presses, holds for the given seconds, aims only just before letting go, and steps once so
    /// that the input is made. At 0 s press and release fall into the same frame. The result is
    /// null if the home input is of another kind, which the shot test relies on.
    /// </summary>
    private T Kick<T>(PadButton button, v3d way, float seconds) where T : MatchInput
    {
        Input.Feed(new InputEvent(InputKind.PadDown, Code: (int)button));
        for (float end = game.Time + seconds; game.Time < end;)
            GameLoop.Step(Frame);
        Hands.Push(way);
        Input.Feed(new InputEvent(InputKind.PadUp, Code: (int)button));
        GameLoop.Step(Frame);
        return (game.Match.Inputs.HomeInput as T)!;
    }

    /// <summary>
    /// Lets a little over three seconds pass in either case, then looks back. The 0.05 s before the
    /// question cover the frame that Kick has already stepped.
    /// </summary>
    private bool Happens(MEEventType type)
    {
        float asked = game.Time;
        Until(() => game.Time > asked + 3, () => { });
        return log.Deeds.Exists(deed => deed.Type == type && IsOurs(deed, asked - 0.05f));
    }
}
