using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>Which way a shot leaves the keeper's hands. His own goal line lies at x = -45.</summary>
internal readonly struct Parry(v3d ball, v3d ballVelocity, v3d keeperVelocity, DeterministicRandom rand)
{
    private const float SteepestRise = 12, GoalmouthEdge = 3.8f, Clearance = 0.15f;

    public v3d Velocity(float controlTotal)
    {
        v3d relative = ballVelocity - keeperVelocity;
        float control = Math.Clamp(0.2f * controlTotal, 0.1f, 0.5f);
        v3d back = v3d.normalize(new v3d(-relative.vx, -relative.vy, 0));
        float stray = 0.7f * rand.Float();
        back = v3d.normalize(back + rand.randXY(stray));

        v3d velocity = back * (-v3d.dot(back, relative) * (1 + control)) + ballVelocity;
        velocity += v3d.rejectionOf(ballVelocity, keeperVelocity) * 3;
        if (velocity.vx > 0 && rand.Float() > 0.5f)
            velocity.vx = -velocity.vx;
        velocity.vz = MathF.Min(velocity.vz, SteepestRise);
        if (velocity.vx < 0 && MathF.Abs(ball.vy + velocity.vy * (-HalfLength - ball.vx) / velocity.vx) < GoalmouthEdge)
            velocity = AwayFromGoal(velocity);
        float speed = v3d.length(velocity);
        float incoming = v3d.length(ballVelocity);
        if (speed > incoming)
            velocity *= incoming / speed;
        return IsOwnGoal(velocity) ? new v3d(-velocity.vx, velocity.vy, velocity.vz) : velocity;
    }

    /// <summary>From right before the line not even that takes it past the post or over the bar.</summary>
    private bool IsOwnGoal(v3d velocity)
    {
        float seconds = velocity.vx < 0 ? (-HalfLength - ball.vx) / velocity.vx : 0;
        float height = ball.vz + (velocity.vz - meConst.BALL_GRAVITY / 2 * seconds) * seconds;
        return seconds > 0 && MathF.Abs(ball.vy + velocity.vy * seconds) < GoalmouthEdge && height < p3d.crossbarZ + Clearance;
    }

    /// <summary>A high ball goes over the bar, a low one round the post.</summary>
    private v3d AwayFromGoal(v3d velocity)
    {
        float outwards = velocity.vy < 0 ? -1 : 1;
        return ball.vz > 1
            ? new v3d(velocity.vx, velocity.vy + 3 * outwards, MathF.Max(velocity.vz, 0) + 8)
            : new v3d(velocity.vx, velocity.vy + 15 * outwards, velocity.vz);
    }
}
