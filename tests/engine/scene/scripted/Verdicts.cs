using static Engine.Tests.Scene.Press;
using static Engine.Tests.Scene.Spectator;

namespace Engine.Tests.Scene;

/// <summary>What became of each press, judged by what a spectator saw.</summary>
public sealed class Verdicts(ScriptedPlayer script, Spectator seen)
{
    /// <summary>From the moment in which the man has the ball, or a defender is asked, or the taker stands ready.</summary>
    /// <remarks>The slowest kick waits for a sprinter's long touch and then for his turn.</remarks>
    private const float PlaySeconds = 2.5f, DefenceSeconds = 1.2f, RestartSeconds = 3, SlideChaseSeconds = 2.01f;

    public enum Outcome
    {
        Played, NewerPress, KickFirst, BallLost, BallWon, Whistle, InChallenge, OutOfBreath, Greyed, AfterTackle,
        LetGo, OwnGoalSpared, Wrong, Lost
    }

    public sealed record Verdict(Press Press, Outcome Outcome, float Seconds, string Why = "", Touch? Touch = null)
    {
        public override string ToString() => $"{Press}: {Outcome} after {Seconds:F2} s {Why}";
    }

    public List<Verdict> All => field ??= [.. script.Presses.Select(Judge)];

    /// <summary>Kicks and tackles of the steered side that nobody asked for.</summary>
    public IEnumerable<string> Unasked =>
    [
        .. seen.Touches.Where(
            touch => touch.IsKick && touch.Player.team.homeAway == TeamID.HOME && !All.Exists(verdict => verdict.Touch == touch))
            .Select(touch => $"{touch.Deed.EventType} by {touch.Player.playerNum} at {touch.Time:F2}"),
        .. seen.Deeds.Where(deed =>
            deed.Event is TackleMEEvent { IsKeeperCharge: false, PurelyVisual: false }
            && seen.PlayerOf(deed.Person).team.homeAway == TeamID.HOME
            && !script.TackleHeld.Exists(
                held => held.Player == seen.PlayerOf(deed.Person) && deed.Decided - held.Time >= 0
                    && deed.Decided - held.Time <= (((TackleMEEvent)deed.Event).ForceSlide ? SlideChaseSeconds : 1.01f)))
            .Select(deed => $"tackle at {deed.Time:F2}"),
    ];

    /// <summary>A defender who was led somewhere must go on from there, whatever had been planned for him.</summary>
    public IEnumerable<string> Jumps =>
        from press in script.Presses
        where press.Kind is Kinds.Defend or Kinds.Tackle or Kinds.Slide
        let start = seen.Moments.FindIndex(moment => moment.Time >= press.Time)
        from step in seen.Moments.Skip(start).Zip(seen.Moments.Skip(start + 1))
            .TakeWhile(step => step.Second.Time < press.Time + 2)
        where step.Second.Places.ContainsKey(press.Player)
        let metres = v3d.distXY(step.First.Places[press.Player], step.Second.Places[press.Player])
        where metres > 15 * (step.Second.Time - step.First.Time)
        select $"{press}: {metres:F1} m at {step.Second.Time:F2}";

    /// <summary>Whatever came first decides, and it must have come soon.</summary>
    private Verdict Judge(Press press)
    {
        if (press.WasRefused)
            return new Verdict(press, Outcome.Greyed, 0);
        if (Obstacle(press) is { } reason)
            return new Verdict(press, reason, 0);
        bool defends = press.Kind >= Kinds.Defend;
        float from = press.Kind is Kinds.Tackle or Kinds.Slide ? TackleRun(press).Start ?? EndOfShown(press)
            : defends ? press.Time
            : press.Restart != null ? ReadyAt(press) : MathF.Max(press.Time, GetsBallAt(press));
        Verdict? first = null;
        foreach (Verdict? verdict in (Verdict?[])[Effect(press), NewerPress(press), defends
            ? EndOfDefence(press)
            : EndOfPossession(press)])
        {
            if (verdict != null && (first == null || verdict.Seconds < first.Seconds))
                first = verdict;
        }
        // Each pass while he runs sends him to another man.
        if (press.Kind is Kinds.Tackle or Kinds.Slide && first is { Outcome: Outcome.Played }
            && seen.Touches.FindLast(pass => pass.IsKick && pass.Time < press.Time + first.Seconds) is { } latest)
            from = MathF.Max(from, latest.Time);
        float late = first == null ? float.MaxValue : MathF.Max(0, press.Time + first.Seconds - from);
        if (late <= (press.Kind >= Kinds.Defend ? DefenceSeconds : press.Restart != null ? RestartSeconds : PlaySeconds))
            return first! with { Seconds = late };
        // A tap may be over before a man who runs the other way has turned.
        bool isLetGo = press.Kind is Kinds.Tackle or Kinds.Slide && TackleRun(press) is var (start, end)
            && !(end - start >= DefenceSeconds);
        return new Verdict(press, isLetGo ? Outcome.LetGo : Outcome.Lost, late, $"({first?.Outcome})");
    }

    /// <summary>What was settled before the press, and keeps a defender from obeying it.</summary>
    private Outcome? Obstacle(Press press)
    {
        cState shown = seen.States.FindLast(state => state.time <= press.Time)!;
        if (press.Kind == Kinds.Defend
            && shown.nextEngineStateVal is not (engineStates.PLAYER_IN_CONTROL or engineStates.INTERCEPT))
            return Outcome.Whistle;
        // He is about to cut the ball out, which no button tells before he touches it.
        if (press.Kind == Kinds.Defend && shown.nextTeamVal == TeamID.HOME && shown.nextPlayerOnBall == press.Player.playerNum)
            return Outcome.BallWon;
        // The stick rests for 2 s after a tackle that its man missed, and he tries no other for 4 s.
        bool rests = press.Kind == Kinds.Defend
            ? press.Time < shown.LastInputTackleTime + 2
                && StateOf(press.Player, shown).LastTackleTime > shown.LastInputTackleTime
            : press.Kind is Kinds.Tackle or Kinds.Slide && seen.Deeds.Any(deed => deed.Event is TackleMEEvent { TackleLoss: true }
                && deed.Person.Equals(press.Player.Id) && press.Time - deed.Time is >= 0 and < 4);
        return rests ? Outcome.AfterTackle : null;
    }

    private static cPlayerState StateOf(cPlayer player, cState state) =>
        state.teams[TeamID.HOME].players.Find(saved => saved.playerNum == player.playerNum)!;

    /// <summary>
    /// He sets off when an opponent plays the ball, but not at a first touch or a shot, and only while he is told to. A tap
    /// counts for a second.
    /// </summary>
    private (float? Start, float End) TackleRun(Press press)
    {
        float until = press.Time + 1;
        foreach ((float time, _) in script.TackleHeld.Where(held => held.Time > press.Time))
        {
            if (time > until + 0.1f)
                break;
            until = MathF.Max(until, time);
        }
        return (seen.Touches.Find(touch => touch.Time > press.Time && touch.Time <= until
            && touch.Deed.EventType is not (MEEventType.Control or MEEventType.Shot))?.Time, until);
    }

    private float EndOfShown(Press press) => seen.States.FindLast(state => state.time <= press.Time)!.nextStateTime;

    private float GetsBallAt(Press press) =>
        seen.States.FindLast(state => state.time <= press.Time) is { } shown
            && (seen.OnBall(shown) != press.Player || shown.IsKickState()
                || shown.nextEngineStateVal != engineStates.PLAYER_IN_CONTROL)
            ? shown.nextStateTime : press.Time;

    /// <summary>The ball lies on its spot and the taker has walked to his place.</summary>
    private float ReadyAt(Press press)
    {
        cState? ready = seen.States.Find(state =>
            state.nextStateTime > press.Time && (state.engineStateVal < engineStates.OUT_OF_PLAY && state.time > press.Time
            || state.engineStateVal == engineStates.KICK_OFF_DECISION || state.engineStateInfo.GetBool("doneRunDown")));
        return MathF.Max(press.Time, ready?.time ?? float.MaxValue);
    }

    private Verdict? NewerPress(Press press) =>
        script.Presses.Find(
            next => next.Time > press.Time && !(next.WasRefused && press.IsKick) && (next.IsKick || !press.IsKick)) is { } newer
            ? new Verdict(press, Outcome.NewerPress, newer.Time - press.Time) : null;

    private Verdict? EndOfPossession(Press press)
    {
        cState? end = seen.States.Find(state => state.time > press.Time && (press.Restart != null
            ? state.engineStateVal is engineStates.SECOND_HALF_END or engineStates.MATCH_END_DEPART
            : seen.OnBall(state) != press.Player || state.action is actions.FOUL or actions.OFFSIDE));
        if (end == null)
            return null;
        bool isLost = end.teamInPlay == TeamID.AWAY
            && end.engineStateVal is engineStates.PLAYER_IN_CONTROL or engineStates.KEEPER_MAKING_SAVE;
        return new Verdict(press, seen.OnBall(end) is { } other && other != press.Player || isLost
            ? Outcome.BallLost
            : Outcome.Whistle, end.time - press.Time);
    }

    private Verdict? EndOfDefence(Press press)
    {
        cState? end = seen.States.Find(state => state.time > press.Time
            && (state.nextTeamVal == TeamID.HOME || press.Kind == Kinds.Defend && IsContested(state)
                || state.nextEngineStateVal is not (engineStates.PLAYER_IN_CONTROL or engineStates.INTERCEPT)));
        if (end == null)
            return null;
        return new Verdict(press, end.nextTeamVal == TeamID.HOME ? Outcome.BallWon
            : IsContested(end) ? Outcome.InChallenge : Outcome.Whistle, end.time - press.Time);
    }

    /// <summary>Two men will reach the flying ball together; the stick then belongs to the user's one of them.</summary>
    private static bool IsContested(cState flight) =>
        flight.nextEngineStateInfo?.Get<cFoul>("checkFoul")?.type == tackleTypes.FIFTY_FIFTY;

    private Verdict? Effect(Press press) => press.Kind switch
    {
        Kinds.Switch =>
            new Verdict(press, press.Other != null && press.Other != press.Player ? Outcome.Played : Outcome.Wrong, 0),
        Kinds.Defend or Kinds.Tackle or Kinds.Slide => Run(press),
        Kinds.Dribble or Kinds.Sprint => Dribble(press),
        _ => Kick(press),
    };

    private Verdict? Kick(Press press)
    {
        if (seen.Touches.Find(
            touch => touch.Time > press.Time && touch.IsKick && touch.Player.team == press.Player.team) is not { } kick)
            return null;
        string fault = press.Restart == null && kick.Player != press.Player ? $"kicked by {kick.Player.playerNum}"
            : press.Kind == Kinds.Shot != kick.Deed is ShotMEEvent ? $"a {kick.Deed.EventType}"
            : press.Kind == Kinds.Shot ? FaultOfShot(press, kick)
            : press.Restart is null or FixedRollbackType.KickOff ? FaultOfSpaceBall(press.Aim, kick)
            : press.Restart == FixedRollbackType.FreeKick ? FaultOfSpread(press.Aim, kick)
            : FaultOfLanding(press, kick);
        Outcome outcome = fault == "" ? Outcome.Played
            : press.Restart == null && press.Kind != Kinds.Shot && IsOwnGoalSpared(press.Aim, kick) ? Outcome.OwnGoalSpared
            : Outcome.Wrong;
        return new Verdict(press, outcome, kick.Time - press.Time, fault, kick);
    }

    /// <summary>Who is told to pass into his own goal puts the ball down beside him.</summary>
    private static bool IsOwnGoalSpared(v3d aim, Touch kick)
    {
        v3d from = kick.Flight.kickPosition, way = aim - from;
        float toLine = (-45 * kick.Player.team.goalDirection - from.vx) / way.vx;
        return toLine is > 0 and < 1 && MathF.Abs(from.vy + way.vy * toLine) < p3d.postY
            && v3d.length(kick.Flight.kickVelocity) < 5;
    }

    /// <summary>It may miss, but it flies at the side of the goal that was asked for.</summary>
    private static string FaultOfShot(Press press, Touch shot)
    {
        (v3d from, v3d speed) = (shot.Flight.kickPosition, shot.Flight.kickVelocity);
        float seconds = (MathF.CopySign(45, press.Aim.vx) - from.vx) / speed.vx, aside =
            (from.vy + speed.vy * seconds) * MathF.Sign(press.Aim.vy);
        return seconds > 0 && aside is > -0.1f and < 5.1f ? "" : $"{aside:F1} m beside the middle";
    }

    /// <summary>
    /// It goes exactly that way, but may be lobbed a little over the place to clear an opponent. Who kicks too hard towards a
    /// line sends it over the line.
    /// </summary>
    private static string FaultOfSpaceBall(v3d aim, Touch kick)
    {
        v3d way = aim - kick.Flight.kickPosition;
        float miss = Miss(aim, kick), degrees = Degrees(kick.Flight.kickVelocity, way);
        bool isBeyondLine = MathF.Abs(aim.vx) > 45 || MathF.Abs(aim.vy) > 32;
        return degrees < 2 && (isBeyondLine || miss <= Leeway(v3d.length(way)))
            ? ""
            : $"{miss:F1} m and {degrees:F0} degrees off over {v3d.length(way):F0} m";
    }

    private static string FaultOfSpread(v3d circle, Touch kick) =>
        Miss(circle, kick) is var miss && miss <= Leeway(v3d.distXY(circle, kick.Flight.kickPosition)) ? "" : $"{miss:F1} m off";

    private static float Leeway(float metres) => 3 + 0.15f * metres;

    /// <summary>How near the ball comes, low enough to be played, to the place.</summary>
    private static float Miss(v3d aim, Touch kick)
    {
        const float headHeight = 2.3f;
        float miss = float.MaxValue;
        for (float seconds = 0; seconds < 5; seconds += 0.02f)
        {
            if (kick.PlaceAfter(seconds) is { vz: < headHeight } ball)
                miss = MathF.Min(miss, v3d.distXY(ball, aim));
        }
        return miss;
    }

    /// <summary>A throw or a long ball comes down in the circle; a keeper who kicks from his hands strays by an eighth.</summary>
    private static string FaultOfLanding(Press press, Touch kick)
    {
        v3d landing = kick.Flight.sections[Math.Min(1, kick.Flight.sections.Count - 1)].pos;
        float miss = v3d.distXY(landing, press.Aim), length = v3d.distXY(kick.Flight.kickPosition, press.Aim);
        float stray = press.Restart == FixedRollbackType.KeeperKick ? length / 8 : 0;
        return miss <= press.Radius + 0.1f + stray ? "" : $"down {miss:F1} m off over {length:F0} m";
    }

    private Verdict? Dribble(Press press)
    {
        foreach (Touch touch in seen.Touches.Where(touch => touch.Time > press.Time && touch.Player == press.Player))
        {
            // The kick that was asked for just before goes first.
            if (touch.IsKick)
                return new Verdict(press, Outcome.KickFirst, touch.Time - press.Time);
            if (Degrees(touch.Flight.kickVelocity, press.Aim) > 15)
                continue;
            cPlayerState runner = StateOf(press.Player, touch.State);
            if (runner.IsSprinting == (press.Kind == Kinds.Sprint))
                return new Verdict(press, Outcome.Played, touch.Time - press.Time);
            if (runner.Energy_Qev_Start <= 0)
                return new Verdict(press, Outcome.OutOfBreath, touch.Time - press.Time);
        }
        return null;
    }

    /// <summary>He runs the way he is sent, or to cut the ball off, up to 3 m before it.</summary>
    private Verdict? Run(Press press)
    {
        int start = seen.Moments.FindIndex(moment => moment.Time >= press.Time);
        foreach ((Moment before, Moment now) in seen.Moments.Skip(start).Zip(seen.Moments.Skip(start + 1)).Take(50))
        {
            cState shown = seen.States.FindLast(state => state.time <= now.Time)!;
            bool goesForBall = shown.nextEngineStateInfo?.Get<cFoul>("checkFoul")?.tackledPlayer == press.Player;
            if (!now.Places.TryGetValue(press.Player, out v3d place) || now.Down.Contains(press.Player) || goesForBall)
                return new Verdict(press, Outcome.InChallenge, now.Time - press.Time);
            v3d speed = (place - before.Places[press.Player]) / (now.Time - before.Time);
            v3d ballSoon = seen.Moments.Find(moment => moment.Time >= shown.nextStateTime)?.Ball ?? now.Ball;
            bool obeys = press.Kind == Kinds.Defend
                ? v3d.length(speed) > 3 && Degrees(speed, press.Aim) < 15
                : v3d.length(speed) > 3 && DegreesOffWayToCut(speed, place, ballSoon) < 35 || v3d.distXY(place, ballSoon) < 3.5f;
            if (obeys)
                return new Verdict(press, Outcome.Played, now.Time - press.Time);
        }
        return null;
    }

    /// <summary>He cuts the dribbler off up to 3 m before him on the way to the goal.</summary>
    private static float DegreesOffWayToCut(v3d speed, v3d place, v3d ball)
    {
        v3d goal = new(-45 * cMatch.instance.HomeTeam.goalDirection, 0, 0);
        return Enumerable.Range(0, 4).Min(metres => Degrees(speed, ball + v3d.normScale(goal - ball, metres) - place));
    }

    private static float Degrees(v3d one, v3d other) => v3d.radToDeg(v3d.angleTo(v3d.flattenZ(one), v3d.flattenZ(other)));
}
