namespace ME;

/// <summary>
/// Whom a kicked ball passes within a leg's length can't always have it: he has no time to react, or it still rises. He is
/// seen to go for it all the same. Only the picture knows of it.
/// </summary>
internal static class VainReach
{
    private const float Furthest = 1.3f, HighestBall = 1.7f, Latest = 0.5f, Step = 1 / 60f, Running = 1;

    public static void Show(cPlayer kicker, cPlayResult kicked)
    {
        if (!MEEventHelpers.HasListeners)
            return;
        float until = MathF.Min(kicked.t - Step, Latest);
        foreach ((int position, cPlayer opponent) in kicker.team.otherTeam.teamPos)
        {
            bool getsIt = kicked.teamInPlay == opponent.team.homeAway && kicked.playerOnBall == opponent.playerNum;
            // Whoever has been moved is on his way to the ball, or throws himself before a shot.
            if (position == 1 || getsIt || opponent.moved || !opponent.IsAbleToTackle(0)
                || PassesAt(opponent, until) is not { } time)
                continue;
            MEEventHelpers.AddBlockMEEvent(opponent.Pointer, opponent.match.time + time,
                isOnTheRun: v3d.length(opponent.getVelocity(0)) > Running);
        }
    }

    /// <summary>When the ball is at his side, if it gets there.</summary>
    private static float? PassesAt(cPlayer man, float until)
    {
        (float nearest, float? at) = (Furthest, null);
        for (float time = Step; time < until; time += Step)
        {
            v3d ball = man.match.ball.getPosition(time);
            float apart = v3d.distXY(ball, man.getPosition(time));
            if (apart < nearest && ball.vz < HighestBall)
                (nearest, at) = (apart, time);
        }
        // Else it goes away from him, or ends before him.
        return at > Step * 1.5f && at < until - Step * 1.5f ? at : null;
    }
}
