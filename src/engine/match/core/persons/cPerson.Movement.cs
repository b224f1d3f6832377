namespace ME;

/// <summary>
/// The commands that give a person its run for a state. Each extends the run from its end and answers how long the
/// added run lasts. Positions are on the ground.
/// </summary>
public partial class cPerson
{
    /// <summary>Stands for the person's own top acceleration.</summary>
    public const float UseMaxAccel = float.MinValue;

    private const float ShortestRun = 0.01f;

    public float moveTo(v3d pos, float topSpeed, float acc = UseMaxAccel)
    {
        BringRunToNow();
        float time = CrossedGoal(RunEnd, pos) is { } goal
            ? newAvoidGoal(goal, RunEnd, pos)
            : newRun.moveTo(pos, topSpeed, Acceleration(acc));
        return EndCommand(time, topSpeed);
    }

    public float moveToTime(v3d pos, float time, float acc = UseMaxAccel)
    {
        BringRunToNow();
        float taken = CrossedGoal(RunEnd, pos) is { } goal
            ? newAvoidGoal(goal, RunEnd, pos)
            : newRun.moveToTime(pos, time, Acceleration(acc));
        return EndCommand(taken, LastSectionSpeed);
    }

    /// <summary>Reaches the point at an end speed.</summary>
    public float moveToX(v3d pos, float endSpeed, float topSpeed)
    {
        BringRunToNow();
        float time = CrossedGoal(RunEnd, pos) is { } goal
            ? newAvoidGoal(goal, RunEnd, pos)
            : newRun.moveToX(pos, endSpeed, topSpeed, maxiAccel);
        return EndCommand(time, topSpeed);
    }

    public float moveToWithoutChecks(v3d pos, float topSpeed, float acc = UseMaxAccel)
    {
        BringRunToNow();
        return EndCommand(newRun.moveTo(pos, topSpeed, Acceleration(acc)), topSpeed);
    }

    public float moveToTimeWithoutAvoid(v3d pos, float time, float acc = UseMaxAccel)
    {
        BringRunToNow();
        return EndCommand(newRun.moveToTime(pos, time, Acceleration(acc)), LastSectionSpeed);
    }

    public float AppendRun(v3d dest, float speed, float acc, int transition, float time)
    {
        return transition == cSoccerEngine.runTypes.SPEED ? moveTo(dest, speed, acc) : moveToTime(dest, time, acc);
    }

    /// <summary>
    /// The general command: at a speed, in a time, or at once with a transition below 1. It does nothing for a person
    /// who has moved in this state.
    /// </summary>
    public float move(
        v3d v, int transition, float exactSpeed, float time = 0f, float stopAtEnd = 0f, float accelMul = 1f,
        bool skipFinish = false)
    {
        if (moved)
            return 0f;

        float startStop;
        if (transition < 1)
        {
            startStop = newRun.stop;
            newRun.teleport(v, v3d.zero, 0.1f);
        }
        else
        {
            if (!skipFinish)
                newRun.FinishAtTime(Match.SimTime);
            startStop = newRun.stop;
            exactSpeed = RunThere(v, transition, exactSpeed, time, maxiAccel * accelMul);
            effort = MathF.Min(1f, exactSpeed / maxiSpeed);
        }
        setNewRun();

        if (stopAtEnd is > 0f and < 100f)
            newRun.stopAtEnd(stopAtEnd, true);
        else if (stopAtEnd >= 100f)
            newRun.FinishAtTime(match.time + (newRun.stop - startStop) + 0.1f);
        return MathF.Max(newRun.stop - startStop, 0.1f);
    }

    /// <summary>Replaces the run, or goes on after an action of the person's own.</summary>
    public float appendRun(v3d v, int transition, float exactSpeed, float time = 0f, float stopAtEnd = 0f, float accelMul = 1f)
    {
        if (isIndependent(0f))
            return appendAvoidGoal(v, transition, exactSpeed, time);
        removeRun();
        float startStop = newRun.stop;
        move(v, transition, exactSpeed, time, stopAtEnd, accelMul);
        return newRun.stop - startStop;
    }

    public float appendAvoidGoal(v3d v, int transition, float exactSpeed, float time, float acceleration = 0f)
    {
        float startStop = newRun.stop;
        v3d destination = v3d.flattenZ(v);
        if (CrossedGoal(RunEnd, destination) is { } goal)
            avoidGoal(goal, RunEnd, destination);
        else
            moveTo(destination, exactSpeed, transition == cSoccerEngine.runTypes.SPEED ? maxiAccel : 15f);
        return newRun.stop - startStop;
    }

    public float MoveWithoutAvoid(
        v3d destination, int transition, float exactSpeed, float time = 0f, float stopAtEnd = 0f,
        float accelMul = 1f, bool debug = false)
    {
        float taken = move(destination, transition, exactSpeed, time, 0f, 1f, true);
        rot = cRot.rotFromRun(newRun, rot.angle(0f), 5f);
        if (stopAtEnd > 0f)
            newRun.stopAtEnd(stopAtEnd);
        return taken;
    }

    public float MoveBehindTime(
        v3d v, float fakeSimTime, int transition, float exactSpeed, float time, float stopAtEnd = 0f,
        float accelMul = 1f, bool debug = false)
    {
        return moveToTime(v, time, maxiAccel * accelMul);
    }

    public float moveAndRotate(v3d v, int transition, float exactSpeed, float time = 0f, float stopAtEnd = 0f,
        float accelMul = 1f)
    {
        return TurnAlongRun(move(v, transition, exactSpeed, time, stopAtEnd, accelMul));
    }

    /// <summary>A final speed below 0 means any.</summary>
    public float moveToAndRotate(v3d dest, float topSpeed, float finalSpeed)
    {
        return TurnAlongRun(finalSpeed < 0f ? moveTo(dest, topSpeed, maxiAccel) : moveToX(dest, finalSpeed, topSpeed));
    }

    public float moveToTimeAndRotate(v3d dest, float interval) => TurnAlongRun(moveToTime(dest, interval, maxiAccel));

    /// <summary>
    /// For officials: runs to a point, or to a distance short of it, and stands when nearly there. A speed of 0 means 9 m/s.
    /// </summary>
    public float runToPos(v3d endPos, float speed = 0f, float dist = 0f)
    {
        const float NearSquared = 0.81f;
        const float SlowSquared = 1.5f;
        v3d current = newRun.position(0f);
        v3d target = dist > 0f ? v3d.distanceFrom(endPos, dist, current) : endPos;
        float leftSquared = v3d.distSquared(current, target);
        if (leftSquared < NearSquared && v3d.lengthSquared(newRun.velocity(0f)) < SlowSquared)
        {
            newRun.FinishAtTime(Match.SimTime);
            newRun.addSection(false, 0.1f, current, v3d.zero, v3d.zero);
            return 0.1f;
        }
        return MathF.Max(newRun.moveToX(target, 0f, speed == 0f ? 9f : speed, 9f), 0.1f);
    }

    /// <summary>Arrives at a point at the end of the interval when that is possible, else runs there and waits.</summary>
    public float headFor(v3d pos, float interval, float speed)
    {
        if (interval <= 0f || isIndependent(0f))
            return 0f;
        if (interceptPointNew(pos, interval, 0f))
            return moveToTime(pos, interval, maxiAccel);
        float time = moveTo(pos, speed, maxiAccel);
        if (interval > time)
            standStill(interval - time);
        return time;
    }

    public float standStill(float timeTaken)
    {
        BringRunToNow();
        newRun.standStill(timeTaken);
        setNewRun();
        return timeTaken;
    }

    public float runStandStill(float timeTaken) => standStill(timeTaken);

    public void teleport(v3d pos, v3d vel, float t)
    {
        BringRunToNow();
        newRun.teleport(pos, vel, t);
        setNewRun();
    }

    /// <summary>Cuts the run at the simulation time.</summary>
    public void removeRun()
    {
        newRun.chopEnd(Match.SimTime);
        if (newRun.stop < Match.SimTime)
            newRun.addSection(false, Match.SimTime - newRun.stop, newRun.endPosition(), v3d.zero, v3d.zero);
        moved = false;
        overrideFormations = false;
        runFromFormation = false;
    }

    /// <summary>Lets the run go on from another position and velocity at the simulation time.</summary>
    public void ResetRun(v3d pos, v3d vel)
    {
        newRun.FinishAtTime(Match.SimTime);
        newRun.addSection(0f, pos, vel);
    }

    public void AddRunSection(float time, v3d pos, v3d vel, v3d acc) => newRun.addSection(time, pos, vel, acc);

    public float leavePitch(string type, int dirIndex)
    {
        cPlaces places = cSoccerEngine.instance.places;
        v3d destination = type switch
        {
            "tunnel" => places.tunnel,
            "bench" => places.bench[dirIndex],
            "subEntrance" => places.subEntrance[0],
            _ => v3d.zero,
        };
        syncToState();
        return moveTo(destination, 6f, maxiAccel);
    }

    /// <summary>New orders never reach back into a past that may have been seen.</summary>
    private void BringRunToNow()
    {
        if (newRun.stop < Match.SimTime)
            newRun.FinishAtTime(Match.SimTime);
    }

    private v3d RunEnd => newRun.sectionCount > 0 ? newRun.endPosition() : startPosition;

    private float LastSectionSpeed =>
        newRun.sectionCount > 0 ? v3d.length(newRun.sections[newRun.sectionCount - 1].LastSectionVel) : 0f;

    private float Acceleration(float acc) => acc == UseMaxAccel ? maxiAccel : acc;

    private float EndCommand(float time, float speed)
    {
        setNewRun();
        effort = MathF.Min(1f, effort + speed / maxiSpeed);
        return MathF.Max(time, ShortestRun);
    }

    private float RunThere(v3d v, int transition, float speed, float time, float acceleration)
    {
        v3d destination = v3d.flattenZ(v);
        if (transition == cSoccerEngine.runTypes.SPEED)
        {
            moveTo(destination, speed, acceleration);
            return speed;
        }
        moveToTime(destination, time, acceleration);
        return v3d.length(newRun.endVelocity());
    }

    private float TurnAlongRun(float runTime)
    {
        runTime = MathF.Max(runTime, ShortestRun);
        float turning = rot.angvel(0f);
        rot = cRot.rotFromRun(newRun, rot.angle(0f), 5f);
        if (runTime < 1f)
            rot = cRot.moveToTime(rot.angle(0f), rot.angle(runTime), turning, runTime, 0, 30f, 60f);
        return runTime;
    }
}
