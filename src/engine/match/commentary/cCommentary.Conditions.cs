using static System.MathF;

namespace ME;

// What can be said of an incident, as bits for the table of lines. The table also asks for some that are never set.
public partial class cCommentary
{
    [Flags]
    public enum saveFlags { Dive = 2, Catch = 4, Bar = 8, Post = 16, High = 32, Corner = 64 }

    [Flags]
    public enum goalFlags
    {
        OffPost = 2, OffBar = 4, OverKeeper = 8, Dived = 16, Touched = 32, Corner = 64, Top = 128, Fast = 256,
    }

    [Flags]
    public enum shotFlags
    {
        Header = 2, LongRange = 4, ShortRange = 8, NarrowAngle = 16, ChestDown = 32, FirstTouch = 64, GoalCorner = 128,
        GoalTop = 256, Penalty = 512,
    }

    [Flags]
    public enum missFlags
    {
        OverBar = 2, Wide = 4, HitPost = 8, HitBar = 16, NearPost = 32, NearBar = 64, Dived = 128, WrongWay = 256, Fast = 512,
    }

    [Flags]
    public enum passFlags
    {
        high = 2, toWing = 4, toSpace = 8, header = 16, counterAttack = 32, longPass = 64, forward = 128, backward = 256,
        square = 512, movingForward = 1024, intoPenArea = 2048, throughBall = 4096, infield = 8192, crossfield = 16384,
        onWing = 32768, underPressure = 65536, marked = 131072, oneTwo = 262144, bothInBox = 524288, toRunner = 1048576,
        wonChallenge = 4194304,
    }

    [Flags]
    public enum foulFlags { InArea = 2, BoxEdge = 4 }

    private const float Post = 3.66f, Bar = 2.44f, CornerOfGoal = 2.16f, HeadHigh = 1.5f, KneeHigh = 0.5f, FastBall = 20;
    private const int DivingSave = 3, HeadedShot = 4;

    /// <summary>Who ends a flight may hold the ball from then on, which says nothing of how high it came.</summary>
    private const float JustBefore = 0.01f;

    public static saveFlags getSaveFlags(cMatch match)
    {
        saveFlags flags = If(Dives(match.engineStateInfo), saveFlags.Dive) | If(IsCaught(match), saveFlags.Catch)
            | If(HeightOfSave(match) > HeadHigh, saveFlags.High);
        if (match.nextEngineStateVal != engineStates.OUT_OF_PLAY)
            return flags;
        v3d end = FlightOf(match).End;
        return flags | (Abs(end.vy) > Post ? saveFlags.Post : If(end.vz > Bar, saveFlags.Bar))
            | If(match.nextTeamInPlay != match.teamVal, saveFlags.Corner);
    }

    public static missFlags getMissFlags(cMatch match)
    {
        v3d now = match.ball.getPosition(0);
        missFlags flags = If(Dives(match.engineStateInfo), missFlags.Dived) | If(IsFast(match), missFlags.Fast);
        if (Abs(now.vy) > Post)
            flags |= missFlags.Wide | If(Abs(now.vy) < 6.16f, missFlags.NearPost);
        else if (now.vz > Bar)
            flags |= missFlags.OverBar | If(now.vz < 4.44f, missFlags.NearBar);
        if (match.prevEngineState == engineStates.HITTING_POST && PostHitBefore(match) is >= 0 and int post)
            flags |= post == Crossbar ? missFlags.HitBar : missFlags.HitPost;
        return flags;
    }

    public static shotFlags getShotFlags(cMatch match)
    {
        (v3d now, v3d end) = FlightOf(match);
        v3d way = end - now;
        return If(v3d.length(way) > 18, shotFlags.LongRange) | If(v3d.length(way) < 5, shotFlags.ShortRange)
            | If(way.vy != 0 && Abs(way.vx / way.vy) < 0.25f, shotFlags.NarrowAngle)
            | If(match.newPOB(), shotFlags.FirstTouch)
            | If(match.engineStateInfo.GetInt("shotType") == HeadedShot, shotFlags.Header)
            | If(match.engineStateVal == engineStates.PENALTY, shotFlags.Penalty)
            | If(Abs(end.vy) is > CornerOfGoal and < Post, shotFlags.GoalCorner)
            | If(HeightOfShot(match) > HeadHigh, shotFlags.GoalTop);
    }

    public static passFlags getPassFlags(cMatch match)
    {
        const float wing = 28;
        (v3d now, v3d end) = FlightOf(match);
        int direction = match.teams[match.teamVal].goalDirection;
        float from = Abs(now.vy), to = Abs(end.vy), gain = (end.vx - now.vx) * direction, aside = Abs(from - to);
        return If(match.ball.maxHeight(match.time) > 2, passFlags.high)
            | If(match.soccerEngine.inPenaltyArea(end, direction), passFlags.intoPenArea)
            | If(now.vz > HeadHigh, passFlags.header)
            | If(v3d.dist(now, end) > 15, passFlags.longPass)
            | If(from > wing && to < 15, passFlags.infield)
            | If(to > wing && from < 18, passFlags.toWing)
            | If(from > wing, passFlags.onWing)
            | If(now.vy * end.vy < 0 && to < 15 && from > 15, passFlags.crossfield)
            | (gain > aside ? passFlags.forward : -gain > aside ? passFlags.backward : passFlags.square);
    }

    public static foulFlags getFoulFlags(cMatch match)
    {
        const float near = 8;
        int direction = match.engineStateInfo.Get<cFoul>("checkFoul")!.tackledPlayer.team.goalDirection;
        v3d place = match.nextEngineStateInfo?.GetVec("foulPos") ?? v3d.zero;
        if (match.soccerEngine.inPenaltyArea(place, direction))
            return foulFlags.InArea;
        cRect area = match.soccerEngine.places.penaltyArea[1];
        place = v3d.pitchPos(direction, place);
        return If(place.vx > area.topLeft.vx - near && place.vx < area.bottomRight.vx
            && place.vy > area.topLeft.vy - near && place.vy < area.bottomRight.vy + near, foulFlags.BoxEdge);
    }

    public static goalFlags getGoalFlags(cMatch match)
    {
        v3d now = match.ball.getPosition(0);
        return If(Dives(match.prevEngineStateInfo), goalFlags.Dived) | If(Abs(now.vy) > CornerOfGoal, goalFlags.Corner)
            | If(now.vz > 1.44f, goalFlags.Top) | If(IsFast(match), goalFlags.Fast)
            | PostHitBefore(match) switch { < 0 => 0, Crossbar => goalFlags.OffBar, _ => goalFlags.OffPost };
    }

    private static (v3d Now, v3d End) FlightOf(cMatch match) =>
        (match.ball.getPosition(0), match.ball.getPosition(match.timeTaken));

    private static float HeightOfSave(cMatch match) => match.ball.getPosition(-JustBefore).vz;

    private static float HeightOfShot(cMatch match) => match.ball.getPosition(match.timeTaken - JustBefore).vz;

    /// <summary>The table knows only high and low. Between knee and head neither is said.</summary>
    private static bool IsHalfHigh(float height) => height is > KneeHigh and <= HeadHigh;

    /// <summary>The ranges are those of the ball's flight. A blocked one tells nothing, and from the area none is long.</summary>
    private static shotFlags UnsaidOfShot(cMatch match, shotFlags flags)
    {
        const shotFlags ranges = shotFlags.LongRange | shotFlags.ShortRange;
        bool isFromArea = match.soccerEngine.inPenaltyArea(match.ball.getPosition(0), match.teams[match.teamVal].goalDirection);
        return If(IsHalfHigh(HeightOfShot(match)), shotFlags.GoalTop)
            | (match.nextEngineStateVal == engineStates.INTERCEPT ? ranges : If(isFromArea, flags & shotFlags.LongRange));
    }

    private static bool IsCaught(cMatch match) => match.ball.findSection(match.time).player != null;

    private static bool Dives(ESI? info) => info?.GetInt("saveMethod") == DivingSave;

    private static bool IsFast(cMatch match) => v3d.length(match.ball.getVelocity(0)) > FastBall;

    private static int PostHitBefore(cMatch match) => match.prevEngineStateInfo?.GetInt("post", -1) ?? -1;

    private static T If<T>(bool holds, T flag) where T : struct, Enum => holds ? flag : default;
}
