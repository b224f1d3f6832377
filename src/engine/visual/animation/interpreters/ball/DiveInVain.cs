using ME;
using static VisualEngine.ActionInterpreterHelpers;

namespace VisualEngine;

/// <summary>
/// How a keeper goes for a ball that beats him. The simulation often leaves him standing, or tells of his dive when the ball is
/// still far off; he is seen to try as it passes him, and it never flies through him.
/// </summary>
internal static class DiveInVain
{
    private const float Step = 1 / 60f, LongestFlight = 1.5f;
    private const float GoalLine = PitchData.Dimensions.Pitch.HalfLength, PenaltySpot = GoalLine - 11;

    /// <summary>He doesn't dive for a ball that comes no nearer, as somebody else turned it away, or that rolls past.</summary>
    private const float FurthestTry = 4.5f, SlowestShot = 7;

    /// <summary>From a shot to a full dive, and how late he is at most.</summary>
    private const float Reaction = 0.5f, Latest = 0.12f;

    /// <summary>How near to the ball's way his root gets, and how far at most he throws himself beyond his run.</summary>
    private const float BallMissedBy = 0.8f, FurthestStretch = 1.1f;

    /// <summary>A ball so near to him beats him by being there first; he still dives, over the place where it was.</summary>
    private const float Near = 1.5f, LateWhenNear = 0.18f, LateLeap = 1.4f, ShortestLeap = 1.1f;

    private const float LeapSeconds = 0.45f, LeastWrongMetres = 0.5f;

    /// <summary>When the ball passes him, on the flight of which he was told; none when it doesn't come to him.</summary>
    public static float? WhenBallPasses(BallTimeline ball, AnimationPlayerNode keeper, float told)
    {
        PhysicsBallPathTimeline path = ball.PhysicsBallPathTimeline;
        float kick = path.TravelSectionAtTime(told).StartTime, next = path.GetNextKickTime(told);
        float until = next > told ? MathF.Min(next, kick + LongestFlight) : MathF.Max(told, kick) + LongestFlight;
        (float passes, float least) = (told, float.MaxValue);
        for (float time = MathF.Max(kick, told - LongestFlight); time < until; time += Step)
        {
            Vector3 place = ball.GetPosition(time, considerHolding: false);
            float away = Vector3.DistanceSquared(place with { Y = 0 }, keeper.GetRunPosition(time) with { Y = 0 });
            if (MathF.Abs(place.X) > GoalLine)
                break;
            if (away < least)
                (passes, least) = (time, away);
        }
        Vector3 way = ball.GetPosition(passes, considerHolding: false) - ball.GetPosition(passes - Step, considerHolding: false);
        bool isNear = least < FurthestTry * FurthestTry && way.Length() > SlowestShot * Step;
        return IsPenalty(ball.GetPosition(kick, considerHolding: false)) || isNear && GoesForIt(ball, keeper, passes)
            ? passes
            : null;
    }

    /// <summary>He chooses his side before he sees where the ball goes.</summary>
    private static bool IsPenalty(Vector3 from) =>
        MathF.Abs(MathF.Abs(from.X) - PenaltySpot) < 0.1f && MathF.Abs(from.Z) < 0.1f;

    /// <summary>He lets a ball go that flies over the bar, or past the post from which he runs away.</summary>
    private static bool GoesForIt(BallTimeline ball, AnimationPlayerNode keeper, float passes)
    {
        Vector3 place = ball.GetPosition(passes, considerHolding: false);
        for (float time = passes; MathF.Abs(place.X) < GoalLine; time += Step)
        {
            if (time > passes + LongestFlight)
                return true;
            place = ball.GetPosition(time, considerHolding: false);
        }
        if (place.Y > p3d.crossbarZ)
            return false;
        Vector3 here = keeper.GetRunPosition(passes);
        float towards = (here.Z - keeper.GetRunPosition(passes - LeapSeconds).Z) * MathF.Sign(place.Z - here.Z);
        return MathF.Abs(place.Z) < p3d.postY || towards > -LeastWrongMetres;
    }

    /// <summary>
    /// Puts him where he misses the ball, at the moment when he is at full stretch. With time, he dives to just short of its way.
    /// A ball from near, or one that passes close by him, beats him by being there first. And he who guessed wrong at a penalty,
    /// or is caught running the other way, dives to the side that he goes to.
    /// </summary>
    public static void Aim(QueryInformation info, float kick)
    {
        QueryInformation.PositionData keeper = info.CharacterPositionData;
        Vector3 away = Vector3.Transform(Vector3.UnitX, Heading(info.BaseAnimationRotation));
        float fromBall = Vector3.Dot(away, info.ContactDiff);
        if (fromBall < 0)
            (away, fromBall) = (-away, -fromBall);
        float leaves = Vector3.Dot(away, keeper.PositionAtContactXZ - keeper.GetPositionRelativeToContactTime(-LeapSeconds));
        bool isNear = fromBall < Near;
        float soonest = kick + Reaction - info.ContactTime, place;
        float late = isNear ? MathF.Max(soonest, LateWhenNear) : Math.Clamp(soonest, 0, Latest);
        if (leaves > LeastWrongMetres)
        {
            info.ContactDiffNormalised = -away;
            place = MathF.Max(fromBall, BallMissedBy) + FurthestStretch;
        }
        else
        {
            info.ContactDiffNormalised = away;
            float start = Vector3.Dot(away, keeper.GetPositionRelativeToContactTime(late - LeapSeconds)
                - info.BallPositionData.PositionAtContactXZ);
            place = isNear
                ? MathF.Max(start, BallMissedBy) - LateLeap
                : MathF.Max(fromBall - FurthestStretch, BallMissedBy);
            info.ContactTime += late;
        }
        keeper.PositionAtContact += away * (place - fromBall);
        keeper.PositionAtContactXZ = keeper.PositionAtContact with { Y = 0 };
    }

    /// <summary>Not a parry on his feet: it would look as if he let the ball pass.</summary>
    public static bool IsDive(QueryPotentialResult result)
    {
        QueryPotentialResult.RootMotionPath path = result.PlayerRootMotionPath!;
        return Vector3.Distance(path.AnimPositionAtContact, path.AnimPositionsBefore[0]) > ShortestLeap;
    }
}
