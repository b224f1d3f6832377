/*
 * Checks how the engine's match events become the actions that the picture plays. The constructor
 * gives the persons of a match bare figures and sets up the converters. TranslateMEEvent only
 * hands the action back, while OnNewMEEvent also puts it on the time line of the
 * VisualEngineManager, so tests choose between them by what they look at. The handlers and the
 * store of figures are static, so every test ends with a reset.
 */
using VisualEngine;

namespace Engine.Tests.Scene;

public sealed class TranslatorTests : IDisposable
{
    /// <summary>
    /// Does nothing to the pose, and stands in wherever a figure must have a clip.
    /// </summary>
    private static readonly Clip Still = Clip.Make("Still", 1, isLooping: true, (_, _) => { });

    private readonly HeadlessMatch game = new(FixtureMaker.Make(11));
    private readonly VisualEngineManager visuals = new();

    public TranslatorTests()
    {
        MatchdayData.instance.GetMatchBallTransformHandler.Register(() => null);
        // The clock is read afresh from the match on each call. The test of the kicked ball
        // registers another handler in its place.
        MatchdayData.instance.GetSeControllerTimeHandler.Register(() => game.Time);
        VisualEngineVariables.Instance.IdleAnimations = [Still];
        foreach (cPerson person in game.Match.persons)
        {
            var figure = new SceneObject();
            var shown = new PlayerVisuals { playerObject = figure, playerAnimator = figure.Add<Skeleton>() };
            figure.Add(new TurnLeanConfiguration
            {
                LeftLeanClip = Still, RightLeanClip = Still, LeanMask = BodyMask.Trunk, LeanLimitBySpeed = Curve.Line
            });
            // Ten clips at positions (0, 0) to (0, 9), so the blend tree has something to choose
            // from along its second axis.
            figure.Add(new LocomotionBlendTree
            {
                Clips = [.. Enumerable.Range(0, 10).Select(i => new BlendTreeClip { motion = Still, position = new(0, i) })],
            });
            shown.animationPlayerNode = visuals.AnimationPlayer.CreateNode(figure, shown.playerAnimator, "figure");
            PlayerVisualStore.SetPlayerVisuals(person.m_Pointer, shown);
        }
        MatchEventTranslator.InitConverters();
    }

    private Player Home => game.Match.HomeTeam.playerCache[7].Pointer;

    private Player Away => game.Match.AwayTeam.playerCache[4].Pointer;

    [Fact]
    public void Every_event_of_a_match_becomes_the_action_of_its_kind_time_and_person()
    {
        HashSet<MEEventType> kinds = [];
        // The checks run inside the handler while the match is played. An event without a subject
        // must give an action without one, as both sides of the comparison are null then.
        MEEventManager.OnMEEventGenerated += happened =>
        {
            ActionEvent action = MatchEventTranslator.TranslateMEEvent(happened);
            Assert.Equal(((int)happened.EventType, happened.StartTime), ((int)action.EventType, action.StartTime));
            Assert.Equal(happened.Subject?.Id, action.Subject?.EntityID);
            if (happened.Subject is Player player)
                Assert.Equal(player.Team.HomeAway == TeamID.HOME, action.Subject!.Properties.HomeTeam);
            kinds.Add(happened.EventType);
        };
        game.Play();
        // Guards against a match in which hardly anything happened, for the checks above would
        // pass if no event came.
        Assert.True(kinds.Count > 15, $"only {kinds.Count} kinds came");
    }

    [Fact]
    public void A_ball_that_is_played_over_to_the_taker_is_in_nobodys_hand_on_its_way()
    {
        game.Step(1);
        cMatch match = game.Match;
        MEEventManager.OnMEEventGenerated += happened => MatchEventTranslator.TranslateMEEvent(happened);
        // Puts the ball into the first man's hands, so that finding nobody holding it halfway
        // proves that the throw took it from him.
        MEEventHelpers.AddPickUpBallMEEvent(Home, match.time, default);
        // Returns how long the ball is under way, from which the two moments are reckoned: the
        // middle of the flight and 0.1 s after its end.
        float seconds = match.HomeTeam.giveBallToPlayer(
            match.HomeTeam.playerCache[7], match.HomeTeam.playerCache[2], new v3d(-20, 20, 0), 0);
        Assert.False(visuals.m_HoldBallManager.IsAnyoneHoldingBall(match.time + seconds / 2));
        Assert.True(visuals.m_HoldBallManager.IsAnyoneHoldingBall(match.time + seconds + 0.1f));
    }

    [Fact]
    public void A_slide_that_lies_ahead_goes_when_the_stick_calls_the_man_back()
    {
        cMatch match = game.Match;
        MEEventManager.OnMEEventGenerated += MatchEventTranslator.OnNewMEEvent;
        // Without this the time line would keep actions of states that the engine has taken back.
        SeController.instance.OnRollback += visuals.ActionEventTimeline.Rollback;
        new SideHandover().TakeOver();
        // A continue still runs the step of 0.2 s, so the match moves on while the opponents are
        // not dribbling.
        for (int calledBack = 0; calledBack < 5; game.Step(0.2f))
        {
            Assert.False(game.IsOver, $"only {calledBack} slides lay ahead");
            if (match.currentState is not { action: actions.DRIBBLE, teamInPlay: TeamID.AWAY })
                continue;
            // The nearest outfield man more than 5 m from the ball. Away here is the local
            // function below, which hides the property of that name.
            cPlayer man = match.HomeTeam.players.Values.Where(man => man.teamPos != 1 && Away(man) > 5).MinBy(Away)!;
            cPlayer.qevDefensive = man;
            match.RollbackDueToTacklePress(true);
            match.SetOffForTackle();
            game.Step(0.05f);
            match.RollbackDueToTackleRelease();
            game.Step(0.05f);
            // Only rounds in which a slide really lay ahead count; otherwise its absence after the
            // call back would prove nothing.
            calledBack += IsSlideAhead(man) ? 1 : 0;
            match.GiveUpTackle();
            // The stick's part: after the tackle is given up he is sent towards his own goal, and
            // the slide must have gone from the time line.
            man.DefensiveAnalogMovement(man.GetMyGoalPos(), 8);
            game.Step(0.05f);
            Assert.False(IsSlideAhead(man));
        }

        float Away(cPlayer man) => v3d.distXY(man.GetPositionAbs(game.Time), match.ball.getPositionAbs(game.Time));

        // What the shown state ends with is settled.
        bool IsSlideAhead(cPlayer man) => visuals.ActionEventTimeline
            .GetEventsWithinTimeRange(match.currentState!.nextStateTime, float.MaxValue)
            .Exists(action => action is TackleActionEvent { ForceSlide: true } && action.Subject!.EntityID.Equals(man.Id));
    }

    [Fact]
    public void A_carried_ball_goes_with_its_man()
    {
        game.Step(1);
        var carried = new CurveSection(0, Vector3.One, default, default, Quaternion.Identity, 0, 0, false, false, Home);
        // Across the pitch the ball is exactly where the man is at that time; only the height is
        // not his.
        Assert.Equal(game.Match.HomeTeam.playerCache[7].GetPositionAbs(1).ToScreen() with { Y = 1.5f },
            visuals.GetBallTimeline().PhysicsBallPathTimeline.Position(1, carried));
    }

    [Fact]
    public void The_rare_events_keep_their_details()
    {
        cMatch match = game.Match;
        var sub = As<SubActionEvent>(new SubMEEvent(5, Home, null, Away, subsOffTime: 9, angleForPlayerOn: 2));
        Assert.Equal((Home.Id, Away.Id, 2f), (sub.LeavingSubject!.EntityID, sub.JoiningSubject!.EntityID, sub.AngleForPlayerOn));
        // The time is kept on the type and not on the action, so it is read after the translation
        // above.
        Assert.Equal(9, SubActionEvent.PlayerLeavePitchTime);

        var card = As<RefereeActionEvent>(
            new RefereeMEEvent(5, match.referee.m_Pointer, Away, RefereeMEEvent.RefereeActionType.RedCard));
        // The subject is the referee, who has no player's number and shows -1.
        Assert.Equal((RefereeActionType.RedCard, -1), (card.RefereeReactionType, card.Subject!.Properties.PlayerID));

        var tackle = As<TackleActionEvent>(new TackleMEEvent(5, Home, null, Away, tackleLoss: false, purelyVisual: false,
            forceSlide: false, allowTackledPlayerReaction: false, keeperCharge: true, forceFall: false, fromInput: true));
        // The flags are given by name and differ among themselves, so two that were mixed up in
        // the converter would show.
        Assert.Equal((true, true, false, Away.Id),
            (tackle.KeeperCharge, tackle.IsFromManualInput, tackle.ForceSlide, tackle.Dribbler!.EntityID));

        var throwIn =
            As<ThrowinActionEvent>(new ThrowinMEEvent(5, Home, null, null, Vector3.One) { isThrowingIntoSpace = false });
        Assert.Equal((false, Vector3.One), (throwIn.isThrowingIntoSpace, throwIn.throwIntoSpaceTarget));

        // A missing wall becomes an empty list, not null; a given one keeps its order.
        Assert.Empty(As<WallJumpActionEvent>(new WallJumpMEEvent(5, Home, null, null)).WallPlayers);
        Assert.Equal([Away.Id, Home.Id],
            As<WallJumpActionEvent>(new WallJumpMEEvent(5, Home, null, [Away, Home])).WallPlayers.Select(man => man.EntityID));
        Assert.True(As<SignalActionEvent>(new SignalMEEvent(5, Home, Vector3.UnitX)).ShouldInterpretImmediately);
    }

    [Fact]
    public void A_shot_leaves_its_skill_with_the_shooter_and_only_the_time_line_gets_the_abilitys_movement()
    {
        var shot = new ShotMEEvent(5, Home, null, Vector3.UnitX, true, 25, shootingAttribute: 0.8f, false, 6, false)
        {
            AbilityAnimOverride = MESpecialAbilityAnimationOverride.AerialShot,
        };
        Assert.Equal(VESpecialAbilityAnimationOverride.None, As<ShotActionEvent>(shot).AbilityAnimOverride);
        // The feint is translated after the shot and carries no skill itself, so the 0.8 must have
        // been left with the shooter's properties.
        Assert.Equal(0.8f, As<FeintActionEvent>(new FeintMEEvent(9, Home, null)).Subject!.Properties.ShotSkill);

        MatchEventTranslator.OnNewMEEvent(shot);
        // The translations above added nothing to the time line, so its first event is this shot,
        // now with the ability's movement.
        Assert.Equal(VESpecialAbilityAnimationOverride.AerialShot, visuals.ActionEventTimeline.GetEvent(0)!.AbilityAnimOverride);
    }

    [Fact]
    public void An_event_without_a_converter_is_named_and_dropped()
    {
        using var log = new LoggedLines();
        MatchEventTranslator.OnNewMEEvent(new MEEvent(5, MEEventType.TackleDodge, Home, null));
        Assert.Contains("NO CONVERTER SET UP FOR TackleDodge", Assert.Single(log.Errors));
        Assert.Equal(0, visuals.ActionEventTimeline.EventCount);
    }

    [Fact]
    public void A_kicked_ball_flies_and_rolls_in_the_picture_as_in_the_engine()
    {
        // The picture takes only flights that lie ahead of it.
        MatchdayData.instance.GetSeControllerTimeHandler.Register(() => -1);
        // Made before the kick and only for what its constructor sets up, hence the discarded
        // result.
        _ = new BallTranslater();
        cBall ball = game.Match.ball;
        ball.kickP3d(new v3d(-10, 5, 0), new v3d(12, -4, 6), false, false);
        // Twenty samples from 0.1 to 5.8 s, in which the two paths may be at most 0.15 apart.
        for (float time = 0.1f; time < 6; time += 0.3f)
        {
            Vector3 shown = visuals.GetBallTimeline().GetPosition(time);
            Assert.InRange(Vector3.Distance(ball.getPositionAbs(time).ToScreen(true), shown), 0, 0.15f);
        }
    }

    [Fact]
    public void An_unknown_person_gets_one_empty_figure_and_an_unknown_id_none()
    {
        var stranger = new Person(new EntityId(500));
        // The order matters: asking by id creates nothing, asking by person creates and stores the
        // figure, and after that the id finds the same one.
        Assert.Null(PlayerVisualStore.GetPlayerVisuals(stranger.Id));
        PlayerVisuals empty = PlayerVisualStore.GetPlayerVisuals(stranger);
        Assert.Same(empty, PlayerVisualStore.GetPlayerVisuals(500));
        MatchStatics.Reset();
        Assert.Empty(PlayerVisualStore.PlayerVisuals);
    }

    public void Dispose() => MatchStatics.Reset();

    /// <summary>
    /// IsType wants exactly this type, so an action of a derived type fails too.
    /// </summary>
    private static T As<T>(MEEvent happened) => Assert.IsType<T>(MatchEventTranslator.TranslateMEEvent(happened));
}
