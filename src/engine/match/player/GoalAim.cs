using static ME.PitchData.Dimensions.Pitch;
using shotTypes = ME.cSoccerEngine.shotTypes;
using shotAimHeight = ME.cSoccerEngine.shotAimHeight;

namespace ME;

/// <summary>Where a shooter means to put the ball, and how hard.</summary>
internal sealed class GoalAim(cPlayer shooter, int goalDirection, v3d toGoal, float distance, float interval)
{
    private const float ThirdOfGoalHeight = p3d.crossbarZ / 3;

    private static readonly shotAimHeight[] heights = [shotAimHeight.LOW, shotAimHeight.MIDDLE, shotAimHeight.HIGH];

    private readonly DeterministicRandom rand = shooter.soccerEngine.rand;
    private readonly cKick speeds = shooter.soccerEngine.matchSetup.kick;
    private readonly v3d ball = shooter.match.ball.getPosition(interval);

    public cPlayer.cShotAimRes Choose(shotTypes shotType)
    {
        List<cPlayer> between = OpponentsBeforeGoal(out int close);
        int side = FreeSide(between);
        var aim = new cPlayer.cShotAimRes { pressure = close >= 2 ? 1 : 0, shotType = shotType };
        shotAimHeight height;
        float y = 0;
        switch (shotType)
        {
            case shotTypes.KICK or shotTypes.VOLLEY:
                height = KickHeight();
                float power = rand.bellCurve(4) + 0.5f;
                bool tapIn = MathF.Abs(toGoal.vx) <= cMatchSetup.aiDefines["maxDistTapIn"] && IsStraightIn(out y);
                bool placed = tapIn || distance <= cMatchSetup.aiDefines["maxDistPlaced"];
                cRange range = placed ? speeds.strike : speeds.drive;
                aim.shotType = placed ? shotTypes.PLACED : shotTypes.DRIVE;
                aim.speed = range.min + power * (range.max - range.min);
                break;
            case shotTypes.HEADER:
                height = rand.list(heights);
                aim.speed = HeaderSpeed();
                break;
            default:
                height = shotAimHeight.MIDDLE;
                aim.speed = speeds.strike.min;
                break;
        }

        if (y == 0)
        {
            float inside = p3d.postY - rand.minMax(0.5f, 1.5f);
            y = side switch { 0 => inside, 2 => -inside, _ => 0 };
            if (goalDirection >= 1)
                y = -y;
        }
        aim.aimPos = new v3d(HalfLength * goalDirection, y, ThirdOfGoalHeight * (int)height + rand.minMax(0, ThirdOfGoalHeight));
        return aim;
    }

    private int FreeSide(List<cPlayer> between)
    {
        int goal = goalDirection > 0 ? 1 : 0;
        cPlaces places = shooter.soccerEngine.places;
        v3d left = goalDirection > 0 ? places.frontPost[goal] : places.backPost[goal];
        v3d right = goalDirection > 0 ? places.backPost[goal] : places.frontPost[goal];
        cTeam opponents = shooter.team.otherTeam;
        return shooter.selectShotSide(
            opponents.getInterceptors(ball, places.goal[goal], between, 1, interval),
            opponents.getInterceptors(ball, left, between, 1, interval),
            opponents.getInterceptors(ball, right, between, 1, interval));
    }

    /// <summary>The opponents in the corridor to the goal, and how many of them are upon the ball.</summary>
    private List<cPlayer> OpponentsBeforeGoal(out int close)
    {
        v3d from = v3d.pitchPos(goalDirection, ball);
        var between = new List<cPlayer>(11);
        close = 0;
        foreach ((_, cPlayer opponent) in shooter.team.otherTeam.teamPos)
        {
            v3d place = v3d.pitchPos(goalDirection, opponent.getPosition(interval));
            if (place.vx <= from.vx || place.vx >= 45.5f || place.vy <= MathF.Min(from.vy, -p3d.postY)
                || place.vy >= MathF.Max(from.vy, p3d.postY))
                continue;
            between.Add(opponent);
            if (v3d.distXY(place, from) < 1)
                close++;
        }
        return between;
    }

    private shotAimHeight KickHeight()
    {
        if (distance < 4)
            return shotAimHeight.LOW;
        if (distance < 8)
            return rand.Float() > 0.5f ? shotAimHeight.LOW : shotAimHeight.MIDDLE;
        if (distance < 20)
            return rand.list(heights);
        return rand.Float() > 0.5f ? shotAimHeight.LOW : shotAimHeight.HIGH;
    }

    /// <summary>From close in the ball goes straight over the line, but not against the post.</summary>
    private bool IsStraightIn(out float y)
    {
        float insidePost = ball.vy < 0 ? ball.vy + p3d.postY : p3d.postY - ball.vy;
        float keptOff = cMatchSetup.aiDefines["inPostAimTapIn"];
        y = 0;
        if (insidePost < 0 && -insidePost >= cMatchSetup.aiDefines["outPostTapIn"])
            return false;
        y = insidePost >= keptOff ? ball.vy : ball.vy < 0 ? keptOff - p3d.postY : p3d.postY - keptOff;
        return true;
    }

    private float HeaderSpeed()
    {
        cRange head = speeds.head;
        v3d velocity = shooter.match.ball.getVelocity(interval);
        float speed = head.max - (head.max - head.min) * rand.Float();
        return v3d.dot(velocity, toGoal) > 0 ? MathF.Min(speed + 0.4f * v3d.length(velocity), 25) : speed;
    }
}
