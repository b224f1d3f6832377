namespace Engine.Tests.Core;

/// <summary>Watches every shown frame of a match and notes what a spectator would not believe.</summary>
internal sealed class MatchObserver(HeadlessMatch game)
{
    private const float FrameSeconds = 1f / 60;
    private const float GoalLine = 45, Touchline = 32, NetBack = 46.95f, Post = 3.66f, EndStand = 70, SideStand = 62;

    // Metres a second.
    private const float FastestMan = 14, FastestDive = 20, FastestBall = 50, Resting = 0.05f;

    // Metres.
    private const float Reach = 2, KeepersReach = 3.5f, RunOut = 2.5f, AtSpot = 1.5f;
    private const float LongestSide = 65, NarrowestSide = 10, FurthestKeeper = 30;

    // Seconds.
    private const float LongestStand = 7, LongestRestInPlay = 3, LongestStoppage = 45, LongestDisorder = 5;

    public enum Fault
    {
        ThroughNet, InTheStands, ManJumps, BallJumps, BallLeavesAlone, WrongSpot, ManStands,
        BallRests, LongStoppage, OffPitch, OutOfShape
    }

    public readonly record struct Finding(Fault Fault, float Time, cPerson? Person, string Detail)
    {
        public override string ToString() =>
            $"{Fault} at {Time:F2} s: {(Person is cPlayer ? Person : Person?.GetType().Name)} {Detail}";
    }

    private readonly cMatch match = game.Match;
    private readonly Dictionary<cPerson, v3d> places = [];
    private readonly Dictionary<(Fault, object), float> since = [];
    private v3d ball;
    private p3d? flight;
    private int state, watchedState;

    /// <summary>Where the ball last went out, or the last offence took place.</summary>
    private v3d stoppedAt;
    private bool isUnderWay;

    public List<Finding> Findings { get; } = [];

    private float Now => game.Time;
    private bool IsInPlay => state is engineStates.PLAYER_IN_CONTROL or engineStates.INTERCEPT or engineStates.FREE_BALL
        or engineStates.KEEPER_MAKING_SAVE or engineStates.HITTING_POST or engineStates.SLIDING_TACKLE;

    public static List<Finding> Watch(HeadlessMatch game)
    {
        var observer = new MatchObserver(game);
        while (!game.IsOver)
            observer.WatchFrame();
        return observer.Findings;
    }

    public void WatchFrame()
    {
        game.Step(FrameSeconds);
        state = match.engineStateVal;
        // The line-up is shown in cuts.
        isUnderWay |= IsInPlay;
        WatchPeople();
        WatchBall();
        foreach (cTeam side in match.teams)
            WatchShape(side);
        Lasting(Fault.LongStoppage, match, isUnderWay && !IsInPlay && state != engineStates.GOAL,
            LongestStoppage, () => $"in state {state}");
    }

    private void WatchPeople()
    {
        foreach (cPerson person in match.persons)
        {
            if (person is cPlayer { onPitch: false })
            {
                places.Remove(person);
                continue;
            }
            v3d place = person.GetPositionAbs(Now);
            if (isUnderWay && places.TryGetValue(person, out v3d before))
                WatchStep(person, before, place);
            places[person] = place;
        }
    }

    private void WatchStep(cPerson person, v3d from, v3d to)
    {
        float speed = v3d.distXY(from, to) / FrameSeconds;
        if (!(speed <= (person is cPlayer { teamPos: 1 } ? FastestDive : FastestMan)))
            Note(Fault.ManJumps, person, $"from {from} to {to}");
        if (CrossesNet(from, to))
            Note(Fault.ThroughNet, person, $"at {to}");
        if (person is not cPlayer player)
            return;
        Lasting(Fault.InTheStands, player, BallColliders.IsBeyondBoards(to), 0, () => $"at {to}");
        bool isIdle = speed < Resting && player.teamPos != 1 && !player.isIndependent(Now - Match.SimTime);
        Lasting(Fault.ManStands, player, IsInPlay && isIdle, LongestStand, () => $"at {to}");
        bool isFarOut = MathF.Abs(to.vx) > GoalLine + RunOut || MathF.Abs(to.vy) > Touchline + RunOut;
        Lasting(Fault.OffPitch, player, IsInPlay && isFarOut, 1, () => $"at {to}");
    }

    /// <summary>The side nets begin at the posts.</summary>
    public static bool CrossesNet(v3d from, v3d to)
    {
        (float x0, float y0, float x1, float y1) = (MathF.Abs(from.vx), MathF.Abs(from.vy), MathF.Abs(to.vx), MathF.Abs(to.vy));
        bool throughSide = y0 < Post != y1 < Post && x1 is > GoalLine - 0.1f and < NetBack;
        bool throughBack = x0 < NetBack != x1 < NetBack && y1 < Post;
        return throughSide || throughBack;
    }

    private static bool IsInTheStands(v3d place) => MathF.Abs(place.vx) > EndStand || MathF.Abs(place.vy) > SideStand;

    private void WatchBall()
    {
        v3d place = match.ball.getPositionAbs(Now);
        v3d step = place - ball;
        p3d current = match.ball.findSection(Now);
        if (isUnderWay && current != flight)
            WatchKick(current);
        // Whoever takes the ball up has it in his hands at once. Another is brought when one has flown into the stands.
        float furthest = current.player is { } taker && taker != flight?.player ? ReachOf(taker) : FastestBall * FrameSeconds;
        if (isUnderWay && !BallColliders.IsBeyondBoards(ball) && !(v3d.length(step) <= furthest))
            Note(Fault.BallJumps, null, $"from {ball} to {place}");
        Lasting(Fault.BallRests, match, IsInPlay && v3d.length(step) < Resting * FrameSeconds,
            LongestRestInPlay, () => $"at {place}");
        Lasting(Fault.InTheStands, match, isUnderWay && IsInTheStands(place), 0, () => $"the ball at {place}");
        WatchRestart();
        (ball, flight) = (place, current);
    }

    private static float ReachOf(cPlayer player) => player.teamPos == 1 ? KeepersReach : Reach;

    /// <summary>A new flight goes on from the old one's place, and on another way only from somebody's foot or hands.</summary>
    private void WatchKick(p3d kick)
    {
        v3d from = match.ball.getPositionAbs(MathF.BitDecrement(kick.t));
        v3d start = match.ball.getPositionAbs(kick.t);
        if (BallColliders.IsBeyondBoards(from))
            return;
        if (kick.player == null && v3d.dist(from, start) > 0.75f)
            Note(Fault.BallJumps, null, $"from {from} to {start}");
        bool changes = kick.player != null
            || v3d.distXY(match.ball.getVelocityAbs(MathF.BitDecrement(kick.t)), kick.kickVelocity) > 2;
        if (!changes || state is engineStates.HITTING_POST or engineStates.GOAL or engineStates.OUT_OF_PLAY)
            return;
        float Gap(cPlayer player) => v3d.distXY(player.GetPositionAbs(kick.t), from) - ReachOf(player);
        cPlayer nearest = kick.player ?? places.Keys.OfType<cPlayer>().MinBy(Gap)!;
        if (Gap(nearest) > 0)
            Note(Fault.BallLeavesAlone, nearest, $"is {v3d.distXY(nearest.GetPositionAbs(kick.t), from):F1} m from {from}");
    }

    private void WatchRestart()
    {
        if (match.currentState is not { } shown || shown.stateCount == watchedState)
            return;
        watchedState = shown.stateCount;
        if (IsRestart(state) && !IsRestart(shown.nextEngineStateVal) && shown.nextEngineStateVal < engineStates.MATCH_END_DEPART)
            WatchSpot(shown);
        if (state == engineStates.OUT_OF_PLAY)
            stoppedAt = match.ball.getPositionAbs(shown.time);
        else if (shown.nextEngineStateInfo is { } next && next.GetText("type") is "foul" or "card" or "offside")
            stoppedAt = next.GetVec("foulPos");
    }

    private void WatchSpot(cState kick)
    {
        v3d taken = match.ball.getPositionAbs(kick.time);
        if (!IsRightSpot(taken, match.teams[kick.teamInPlay].goalDirection))
            Note(Fault.WrongSpot, null, $"state {state} from {taken}, stopped at {stoppedAt}");
    }

    private static bool IsRestart(int code) => code is >= engineStates.KICK_OFF and <= engineStates.KEEPER_KICK
        or >= engineStates.KICK_OFF_PREPARE and <= engineStates.KICK_OFF_DECISION or engineStates.FREE_KICK_PREPARE
        or engineStates.KEEPER_KICK_PREPARE;

    private bool IsRightSpot(v3d taken, int attack)
    {
        bool At(float x, float y) => v3d.distXY(taken, new v3d(x, y, 0)) < AtSpot;
        bool InOwnArea(float depth, float width) => taken.vx * attack <= depth - GoalLine && MathF.Abs(taken.vy) <= width / 2;
        float flank = MathF.CopySign(Touchline, stoppedAt.vy);
        return state switch
        {
            engineStates.KICK_OFF => At(0, 0),
            engineStates.THROW_IN or engineStates.THROW_IN_PREPARE => At(stoppedAt.vx, flank),
            engineStates.CORNER or engineStates.CORNER_PREPARE => At(GoalLine * attack, flank) && stoppedAt.vx * attack > 0,
            engineStates.GOAL_KICK or engineStates.GOAL_KICK_PREPARE => InOwnArea(5.6f, 18.4f) && stoppedAt.vx * attack < 0,
            engineStates.PENALTY or engineStates.PENALTY_PREPARE => At((GoalLine - 11) * attack, 0),
            engineStates.KEEPER_KICK or engineStates.KEEPER_KICK_PREPARE => InOwnArea(16.6f, 40.4f),
            _ => At(stoppedAt.vx, stoppedAt.vy),
        };
    }

    private void WatchShape(cTeam side)
    {
        (float back, float front, float left, float right) = (GoalLine, -GoalLine, Touchline, -Touchline);
        float keeperOut = 0;
        foreach (var (position, player) in side.teamPos)
        {
            v3d place = v3d.pitchPos(side.goalDirection, player.GetPositionAbs(Now));
            if (position == 1)
                keeperOut = v3d.distXY(place, new v3d(-GoalLine, 0, 0));
            else
                (back, front, left, right) = (MathF.Min(back, place.vx), MathF.Max(front, place.vx),
                    MathF.Min(left, place.vy), MathF.Max(right, place.vy));
        }
        bool isOut = front - back > LongestSide || right - left < NarrowestSide || keeperOut > FurthestKeeper;
        Lasting(Fault.OutOfShape, side, IsInPlay && isOut, LongestDisorder,
            () => $"{side.homeAway} is {front - back:F0} m long and {right - left:F0} m wide, the keeper {keeperOut:F0} m out");
    }

    /// <summary>Notes what goes on for longer than it may, once.</summary>
    private void Lasting(Fault fault, object subject, bool holds, float seconds, Func<string> detail)
    {
        if (!holds)
            since.Remove((fault, subject));
        else if (!since.TryAdd((fault, subject), Now) && Now - since[(fault, subject)] > seconds)
        {
            since[(fault, subject)] = float.MaxValue;
            Note(fault, subject as cPerson, detail());
        }
    }

    private void Note(Fault fault, cPerson? person, string detail)
    {
        if (!Findings.Any(found => found.Fault == fault && found.Person == person && Now - found.Time < 1))
            Findings.Add(new Finding(fault, Now, person, detail));
    }
}
