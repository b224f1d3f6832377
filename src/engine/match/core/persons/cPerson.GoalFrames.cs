namespace ME;

/// <summary>Ways round the goal frames, so that nobody runs through a net.</summary>
public partial class cPerson
{
    private const float GoalLine = PitchData.Dimensions.Pitch.HalfLength;
    private const float PastGoalLine = 45.00001f;
    private const float HalfGoalWidth = 3.66f;
    private const float RouteSpeed = 4f;
    private const int MostCorners = 20;

    /// <summary>The goal whose frame stands in the way, if any.</summary>
    private cGoal? CrossedGoal(v3d from, v3d to)
    {
        cGoal[] goals = match.goals;
        if ((from.vx > PastGoalLine || to.vx > PastGoalLine) && cRun.lineSegVAABB(from, to, goals[1].goalAABBwhole))
            return goals[1];
        if ((from.vx < -PastGoalLine || to.vx < -PastGoalLine) && cRun.lineSegVAABB(from, to, goals[0].goalAABBwhole))
            return goals[0];
        return null;
    }

    /// <summary>Walks round the frame, whatever speed was asked for.</summary>
    private float newAvoidGoal(cGoal goal, v3d start, v3d end)
    {
        float Leg(v3d point) => newRun.moveTo(point, RouteSpeed, maxiAccel);
        return WalkRound(goal, start, end, Leg, Leg);
    }

    /// <summary>
    /// The same way for what is added to a run: each leg is an order of its own, which looks out for the frames again, and the
    /// person turns along the way.
    /// </summary>
    private float avoidGoal(cGoal goal, v3d start, v3d end)
    {
        const float Acceleration = 10f;
        float time = WalkRound(
            goal, start, end,
            point => moveTo(point, RouteSpeed, maxiAccel), point => moveTo(point, RouteSpeed, Acceleration));
        rot = cRot.rotFromRun(newRun, rot.angle(0f), 5f);
        return time;
    }

    private float WalkRound(cGoal goal, v3d start, v3d end, Func<v3d, float> outOfMouth, Func<v3d, float> leg)
    {
        float startStop = newRun.stop;
        bool startsInside = cRun.pointInsideAABB(start, goal.goalAABB);
        bool endsInside = cRun.pointInsideAABB(end, goal.goalAABB);
        if (startsInside && endsInside)
            return outOfMouth(end);
        if (startsInside)
        {
            start = new v3d(GoalLine * goal.sign, start.vy, 0f);
            outOfMouth(start);
        }
        if (endsInside)
            RunIntoMouth(goal, start, end, leg);
        else
            RunRoundFrame(goal, start, end, leg);
        return newRun.stop - startStop;
    }

    private static void RunIntoMouth(cGoal goal, v3d start, v3d end, Func<v3d, float> leg)
    {
        int turn = MathF.Sign(MathF.Abs(end.vy) > MathF.Abs(start.vy) ? end.vy : start.vy);
        end = OffTheNets(goal, end);
        for (int i = 0; i < MostCorners && NetInTheWay(goal, start, end); i++)
        {
            bool besideOrInFront = start.vx * goal.sign < GoalLine || MathF.Abs(start.vy) > HalfGoalWidth;
            v3d corner = !besideOrInFront ? cRun.getAABBEdge(start, end, goal.goalAABBback, -turn)
                : start.vy > 0f ? cRun.getAABBEdge(start, end, goal.goalAABBside0, -goal.sign)
                : cRun.getAABBEdge(start, end, goal.goalAABBside1, goal.sign);
            start = v3d.flattenZ(corner);
            leg(start);
        }
        leg(end);
    }

    private static void RunRoundFrame(cGoal goal, v3d start, v3d end, Func<v3d, float> leg)
    {
        v3d from = cRun.projectPointOutOfAABB(start, goal.goalAABBwhole);
        int side = cRun.getAABBSide(from, end, goal.goalAABBwhole) < 0 ? -1 : 1;
        v3d to = cRun.projectPointOutOfAABB(end, goal.goalAABBwhole);
        for (int i = 0; i < MostCorners && cRun.lineSegVAABB(from, to, goal.goalAABBwhole); i++)
        {
            from = cRun.getAABBEdge(from, to, goal.goalAABBwhole, side);
            leg(from);
        }
        leg(to);
    }

    private static v3d OffTheNets(cGoal goal, v3d end)
    {
        const float Gap = 0.1f;
        float x = goal.sign > 0
            ? MathF.Min(end.vx, goal.goalAABBback[1].vx - Gap)
            : MathF.Max(end.vx, goal.goalAABBback[0].vx + Gap);
        return new v3d(x, Math.Clamp(end.vy, goal.goalAABBside1[0].vy + Gap, goal.goalAABBside0[1].vy - Gap), end.vz);
    }

    private static bool NetInTheWay(cGoal goal, v3d start, v3d end)
    {
        return (start.vx * goal.sign > GoalLine && cRun.lineSegVAABB(start, end, goal.goalAABBback))
            || (start.vy > 0f && cRun.lineSegVAABB(start, end, goal.goalAABBside0))
            || (start.vy < 0f && cRun.lineSegVAABB(start, end, goal.goalAABBside1));
    }
}
