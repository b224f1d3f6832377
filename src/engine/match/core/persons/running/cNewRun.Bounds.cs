namespace ME;

/// <summary>
/// Momentum carries people off the straight line that their orders were checked on. Here it is kept from carrying them
/// through a net or far over a line.
/// </summary>
public partial class cNewRun
{
    private const float GoalLine = PitchData.Dimensions.Pitch.HalfLength, Touchline = PitchData.Dimensions.Pitch.HalfWidth;

    /// <summary>Metres by which momentum may take a person over a line, or further out than he started or is sent.</summary>
    private const float RunOut = 1f;
    private const float RoomToBoards = 4.2f;
    private const float GapToNet = 0.25f;
    private const float HardBraking = 25f;

    /// <summary>A manoeuvre while its pieces are appended.</summary>
    private struct Course(v3d pos, v3d vel, v3d target)
    {
        public v3d Pos = pos, Vel = vel;
        public bool IsBegun, Strays;

        private readonly float limitX = Limit(GoalLine, pos.vx, target.vx), limitY = Limit(Touchline, pos.vy, target.vy);

        public void Advance(float duration, v3d acc)
        {
            Strays |= GoalNets.FirstContact(Pos, Vel, acc, duration) <= duration
                || TurnsBeyond(limitX, Pos.vx, Vel.vx, acc.vx, duration) || TurnsBeyond(limitY, Pos.vy, Vel.vy, acc.vy, duration);
            Pos = cRunSection.EvaluatePositionCurve(duration, Pos, Vel, acc);
            Vel = cRunSection.EvaluateVelocityCurve(duration, Vel, acc);
            IsBegun = true;
        }

        private static bool TurnsBeyond(float limit, float place, float speed, float acceleration, float duration)
        {
            float turning = speed * acceleration < 0f ? MathF.Min(-speed / acceleration, duration) : duration;
            return MathF.Abs(place + (speed + acceleration * turning / 2f) * turning) > limit;
        }
    }

    private static float Limit(float line, float from, float to)
    {
        float furthest = MathF.Max(line, MathF.Max(MathF.Abs(from), MathF.Abs(to))), boards = line + RoomToBoards;
        return furthest > boards ? furthest + RunOut : MathF.Min(furthest + RunOut, boards);
    }

    /// <summary>
    /// Takes back a manoeuvre that strayed: the person stops first, and steps round a post that is in the way. Answers
    /// whether he can go straight to the target from there.
    /// </summary>
    private bool StopsInstead(float startStop, v3d target)
    {
        chopEnd(startStop);
        runToStandstill(HardBraking);
        standStill(0f, true);
        v3d here = endPosition();
        target = OnGround(target);
        float blockedAt = GoalNets.FirstContact(here, target - here, v3d.zero, 1f);
        if (blockedAt > 1f)
            return true;

        v3d corner = GoalNets.BeforeNearestPost(v3d.Lerp(here, target, blockedAt));
        if (GoalNets.AreBetween(here, corner) || GoalNets.AreBetween(corner, target))
            return false;
        PlanArrival(corner, 0f, PlayerMovementModel.JogSpeed, HardBraking);
        standStill(0f, true);
        return true;
    }

    /// <summary>How far a person may go on in a direction.</summary>
    private static float RoomAhead(v3d pos, v3d direction, float wanted)
    {
        float toNet = GoalNets.FirstContact(pos, direction, v3d.zero, wanted + GapToNet) - GapToNet;
        float toEnd = (Limit(GoalLine, pos.vx, 0f) - pos.vx * MathF.Sign(direction.vx)) / MathF.Abs(direction.vx);
        float toSide = (Limit(Touchline, pos.vy, 0f) - pos.vy * MathF.Sign(direction.vy)) / MathF.Abs(direction.vy);
        return MathF.Max(MathF.Min(toNet, MathF.Min(toEnd, toSide)), 0f);
    }
}
