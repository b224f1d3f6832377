/*
 * Raises the events of open play, such as tackles, shots, passes and dribbles, and of players'
 * reactions, such as emotions and falls. A helper builds the event, with a ball snapshot where one
 * is wanted, and hands it to Raise, which adds it to the match's eventsTold before it calls the
 * listeners. Values set in an object initializer are in place by then, so listeners see them.
 * Emotion, feint, get-up and fall-over events are built only while somebody listens.
 */
namespace ME;

public static partial class MEEventHelpers
{
    /// <summary>
    /// Tells one player's side of the duel; the action is Kick for winner and loser alike.
    /// </summary>
    public static void AddFiftyFiftyMEEvent(Player player, float time, bool isWinner) =>
        Raise(new FiftyFiftyMEEvent(time, player, BallAround(player), isWinner, FiftyFiftyAction.Kick));

    public static void AddTackleMEEvent(
        Player tackler, float time, Player tacklee, bool success, bool forceSlide, bool allowTackledPlayerReaction,
        bool keeperCharge, bool forceFall, bool fromInput, int specialAbility, bool purelyVisual = false,
        float underWayFrom = float.PositiveInfinity)
    {
        if (forceSlide)
            Log.Info($"Slide Tackle: forcing slide tackle at {time}");
        // The event stores the loss rather than the win, so a successful tackle gives tackleLoss
        // false. The ability and UnderWayFrom are set once the constructor has finished, so
        // nothing in it can depend on them. The default of positive infinity for underWayFrom lies
        // after every finite time.
        Raise(new TackleMEEvent(
            time, tackler, BallAround(tackler), tacklee, tackleLoss: !success, purelyVisual, forceSlide,
            allowTackledPlayerReaction, keeperCharge, forceFall, fromInput)
        {
            SpecialAbilityID = specialAbility,
            UnderWayFrom = underWayFrom,
        });
    }

    public static void AddTackleReactionMEEvent(Player subject, float time) { }

    public static void AddTurnByAngleMEEvent(Player subject, float time, Vector3 targetToFace, float angle) =>
        Raise(new TurnByAngleMEEvent(time, subject, BallAround(subject), angle, targetToFace));

    public static void AddTackleAvoidMEEvent(Player subject, float time) { }

    public static void AddInterceptMEEvent(Player subject, float time, bool goalKeeper, Person? secondarySubject, bool success) =>
        Raise(new InterceptMEEvent(time, subject, BallAround(subject), secondarySubject, success));

    /// <summary>
    /// The ball snapshot ends half a second after the simulation time however long the shot flies;
    /// shotEndTime carries the real end separately.
    /// </summary>
    public static void AddShotMEEvent(
        Player subject, float time, Vector3 shotPosition, bool onTarget, float shotSpeed, float shootingAttribute,
        int specialAbility, bool isSetPiece, float shotEndTime, bool shotIntercepted) =>
        Raise(new ShotMEEvent(
            time, subject, BallAround(subject), shotPosition, onTarget, shotSpeed, shootingAttribute, isSetPiece, shotEndTime,
            shotIntercepted)
        {
            SpecialAbilityID = specialAbility,
        });

    public static void AddSignalMEEvent(Player subject, float time, Vector3 dir) => Raise(new SignalMEEvent(time, subject, dir));

    public static void AddBlockMEEvent(Player subject, float time, bool isOnTheRun = false) =>
        Raise(new BlockMEEvent(time, subject, null) { IsOnTheRun = isOnTheRun });

    public static void AddIdleMEEvent(Player subject, float time) => Raise(new IdleMEEvent(time, subject, null));

    public static void AddTurnMEEvent(Player subject, float time, Vector3 directionToFace) =>
        Raise(new TurnMEEvent(time, subject, directionToFace));

    public static void AddPositionBallMEEvent(Player subject, float time, Vector3 newPosition) =>
        Raise(new PositionBallMEEvent(time, subject, newPosition));

    public static void AddEmotionMEEvent(Player subject, float time, MEEmotion emotion, Person? target)
    {
        // Without a listener the event isn't even built, so it doesn't reach eventsTold either,
        // unlike events raised without this check.
        if (HasListeners)
            Raise(new EmotionMEEvent(time, subject, emotion, target));
    }

    /// <summary>
    /// Both offsets are 0, so the entry and exit positions are the same point, the ball's place
    /// now. The duration is set on the event and doesn't stretch the snapshot.
    /// </summary>
    public static void AddDribbleMEEvent(Player subject, float time, float duration, bool isTakingControl, bool isTurn) =>
        Raise(new DribbleMEEvent(time, subject, CreateBall(subject.match.Ball, 0, 0), isTakingControl, isTurn)
        {
            Duration = duration
        });

    public static void AddReceiveMEEvent(Player subject, float time) =>
        Raise(new ReceiveMEEvent(time, subject, CreateBall(subject.match.Ball, time, time + Around), control: false));

    public static void AddControlMEEvent(Player subject, float time, float duration)
    {
        var control = new ControlMEEvent(time, subject, BallAround(subject)) { Duration = duration };
        Log.Info($"Acrobat Pass: adding control event at {time}");
        Raise(control);
    }

    public static void AddPassMEEvent(
        Player subject, float passTime, Player receiver, float receiveTime, bool success, bool isSetPiece, int specialAbility)
    {
        // CreateBall counts from the simulation time, so the snapshot runs from now to now plus
        // the length of the pass: one played at 10 and received at 11.5 gives offsets 0 and 1.5.
        // This fits the flight when passTime is the simulation time.
        MEBallData ball = CreateBall(subject.match.Ball, 0, receiveTime - passTime);
        Raise(new PassMEEvent(passTime, subject, ball, receiver, isSetPiece) { SpecialAbilityID = specialAbility });
        Log.Info($"Acrobat Pass: adding pass at {passTime}|");
    }

    public static void AddPassSpaceMEEvent(
        Player subject, float time, Vector3 targetPosition, bool isSetPiece, int specialAbilityID)
    {
        // No receive time is known for a pass into space, so the snapshot covers half a second
        // either side of now instead of the whole flight.
        var pass = new PassSpaceMEEvent(time, subject, BallAround(subject), targetPosition, isSetPiece)
        {
            SpecialAbilityID = specialAbilityID
        };
        Log.Info($"Acrobat Pass: adding pass space at {time}|");
        Raise(pass);
    }

    public static void AddFeintMEEvent(Player subject, float time)
    {
        if (HasListeners)
            Raise(new FeintMEEvent(time, subject, BallAround(subject)));
    }

    /// <summary>
    /// The time is moved 0.1 earlier, so a context asked for at 30 carries about 29.9 and comes
    /// before an event at 30 when ordered by StartTime. It's still raised at once.
    /// </summary>
    public static void AddContextMEEEvent(Player subject, float time, string context) =>
        Raise(new ContextMEEvent(time - 0.1f, subject, null, context));

    public static void AddGoalCelebrationMEEvent(Player subject, float time, float intensity, bool isBackground) =>
        Raise(new GoalCelebrationMEEvent(time, subject, null, isBackground));

    public static void AddGetUpMEEvent(Player subject, float time, GetUpMEEvent.GetUpType speed)
    {
        // As with emotions, no listener means no event and no entry in eventsTold.
        if (HasListeners)
            Raise(new GetUpMEEvent(time, subject, speed));
    }

    public static void AddFallOverMEEvent(
        Player subject, float time, FallOverMEEvent.SeverityType severity, float pausedMotionDuration, bool postHeader,
        Player? fouler = null, bool isPushed = false)
    {
        // The fouler and the push are set before Raise runs, so listeners can rely on them; a fall
        // without a foul keeps the defaults null and false.
        if (HasListeners)
            Raise(new FallOverMEEvent(time, subject, severity, pausedMotionDuration, postHeader)
            {
                Fouler = fouler, IsPushed = isPushed,
            });
    }
}
