using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>A goalkeeper's dive at one shot: where to, and whether he gets a hand to the ball.</summary>
internal sealed class KeeperDive(cPlayer keeper, cPlayer kicker, v3d shotTarget)
{
    private const float SampleStep = 1f / 30;
    private const float Height = 2.6f, FurthestLeap = 6;
    private const float NearGoalLine = 44.5f, WidestWithoutShot = 3.7f;

    private readonly cMatch match = keeper.match;
    private readonly DeterministicRandom rand = keeper.soccerEngine.rand;

    /// <summary>Where the ball is easiest to reach, and the seconds until it is there.</summary>
    private v3d ballPoint;
    private float time;

    private int LastSample => match.ball.posListLength - 2;

    /// <summary>The point of the flight that asks least of him: first to a step, then between the steps.</summary>
    public bool FindPoint()
    {
        v3d[] points = match.ball.posList;
        int best = EasiestSample(Height);
        if (best < 0)
            return false;

        ballPoint = points[best];
        time = best * SampleStep;
        float easiest = float.MaxValue;
        for (int k = 0; k < 16; k++)
        {
            int from = k < 8 ? best - 1 : best;
            v3d sample = v3d.Lerp(points[from], points[from + 1], k % 8 / 8f);
            if (MathF.Abs(sample.vx) >= HalfLength || sample.vz >= Height)
                continue;
            // Between the steps only half the ball's time is counted. It is settled so.
            float at = (best - 1) * SampleStep + k / 480f;
            float effort = keeper.interceptPointDive(sample, at, FurthestLeap);
            if (effort < 0 || effort >= easiest)
                continue;
            easiest = effort;
            ballPoint = sample;
            time = at;
        }
        return true;
    }

    /// <summary>Sends him there. He saves if his hands get to the ball.</summary>
    public bool Saves(int goalDirection, bool isPenalty, bool isOnTarget, bool isQuickEnough)
    {
        v3d target = ballPoint;
        if (!isOnTarget)
            target.vy = Math.Clamp(target.vy, -WidestWithoutShot, WidestWithoutShot);
        if (isPenalty)
        {
            target.vx = ballPoint.vx = goalDirection * NearGoalLine;
            if (!ReadsPenalty())
                target.vy = GuessedSide();
        }
        v3d leap = keeper.CalculateDiveVector(kicker.startPosition, keeper.startPosition, target);
        float reaction = 0;
        keeper.keeperDive(match.ball.getPosition(0), target, time, goalDirection, leap, ref reaction, isPenalty);
        if (isQuickEnough && Reaches(target, reaction) || isPenalty && MeetsBody())
            return true;
        keeper.AddKeeperDiveAnimation(keeper, leap, match.time + time, false);
        return false;
    }

    /// <summary>After a ball that he can't get.</summary>
    public void ShowInVain()
    {
        int best = EasiestSample(float.MaxValue);
        if (best < 0)
            best = Math.Max(LastSample, 0);
        v3d leap = keeper.CalculateDiveVector(kicker.startPosition, keeper.startPosition, shotTarget);
        keeper.AddKeeperDiveAnimation(keeper, leap, match.time + best * SampleStep, false);
    }

    public void WriteSave(cPlayResult result)
    {
        result.playerOnBall = keeper.playerNum;
        result.teamInPlay = keeper.team.homeAway;
        result.t = time;
        result.engineStateVal = engineStates.KEEPER_MAKING_SAVE;
        result.engineStateInfo ??= new ESI();
        result.engineStateInfo.Set("type", "tackle");
        result.engineStateInfo.Set("players", keeper.LastTwoOnBall());
        result.engineStateInfo.Set("saveMethod", 3);
        result.engineStateInfo.Set("shotPos", match.ball.getPosition(0));
    }

    private int EasiestSample(float belowHeight)
    {
        v3d[] points = match.ball.posList;
        int best = -1;
        float easiest = float.MaxValue;
        for (int i = 1; i <= LastSample; i++)
        {
            if (points[i].vz >= belowHeight)
                continue;
            float effort = keeper.interceptPointDive(points[i], i * SampleStep, FurthestLeap);
            if (effort < 0 || effort >= easiest)
                continue;
            easiest = effort;
            best = i;
        }
        return best;
    }

    private bool ReadsPenalty()
    {
        bool reads = rand.Float() < keeper.attributes.savingPenalties.value * 0.85f + 0.05f;
        return reads && rand.Float() >= kicker.attributes.penalties.value * 0.5f + 0.1f;
    }

    private float GuessedSide()
    {
        float y = 3.16f - 1.83f * rand.Float();
        return rand.Float() > 0.5f ? -y : y;
    }

    /// <summary>A penalty may hit him on his way to the wrong side; other shots were tried against all bodies before.</summary>
    private bool MeetsBody()
    {
        v3d[] points = match.ball.posList;
        for (int i = 1; i < match.ball.posListLength; i++)
        {
            float share = keeper.HitAt(points[0], points[i - 1], points[i], i * SampleStep);
            if (share < 0)
                continue;
            time = (i - 1 + share) * SampleStep;
            return true;
        }
        return false;
    }

    private bool Reaches(v3d target, float reaction)
    {
        float size = keeper.attributes.height / 1.8f;
        float boost = 0, arm = 0, slack = 0;
        if (keeper.team.isBot)
        {
            boost = match.m_botAI.CurrentProfile.SaveBallReachBoost;
            // The low divisions go easy on a person; two computer sides have no division.
            int weakness = keeper.team.otherTeam.isBot ? 0 : Math.Clamp(cMatch.CurrentQevDivision - 7, 0, 3);
            if (weakness > 0)
            {
                arm = -0.1f - 0.1f * weakness;
                slack = 0.1f + 0.1f * weakness;
            }
        }
        float shotStopping = Math.Clamp(keeper.attributes.shotStopping.value, 0, 1);
        float ready = Math.Clamp(time / (slack + reaction + (0.7f - 0.3f * shotStopping)), 0, 1);
        v3d hands = keeper.getPosition(time);
        hands.vz = size;
        hands += v3d.normScale(target - hands, MathF.Max(size * (arm + 0.3f + 0.1f * ready), 0.1f));
        return v3d.distXY(hands, ballPoint) <= MathF.Max(size * (boost + 0.1f + 0.45f * ready), 0.1f);
    }
}
