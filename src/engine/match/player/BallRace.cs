namespace ME;

/// <summary>
/// Who reaches a ball first, and where: the flight is walked step by step, and every candidate tested against each point.
/// </summary>
internal ref struct BallRace
{
    public const int LastStep = 598;

    private const int LatestSettling = 400, LongestContest = 40;
    /// <summary>Whoever takes the ball down has it at his feet; anybody else may take it from him higher up.</summary>
    private const float TouchHeight = meConst.MAX_HEIGHT_FOOT, ReachHeight = meConst.MAX_HEIGHT_CHEST;
    private const float RollingHeight = 0.1f, CreepingSpeed = 0.5f, KeeperSweepDistance = 20;

    private readonly cPlayer finder;
    private readonly cPlayer.cInterceptPointGenConfig config;
    private readonly float timeStep;
    private readonly cBall ball;
    private readonly v3d[] points;
    private readonly List<cPlayer> players;
    private readonly List<int> tested = new(64);

    private Contest contest = new();
    private FoundEnds found;

    public BallRace(cPlayer finder, cPlayer.cInterceptPointGenConfig config)
    {
        (this.finder, this.config, timeStep) = (finder, config, config.timeStep);
        ball = finder.match.ball;
        points = ball.posList;
        players = Candidates();
    }

    /// <summary>One place on the path where somebody, or a boundary, ends it.</summary>
    private struct PathEnd
    {
        public bool set;
        public cPlayer? player0;
        public cPlayer? player1;
        public int index0;
        public int index1;
        public cCollisionInfo? collision;
        public float oppositionDelay;
        public float closestOther;
    }

    /// <summary>Who has reached the ball so far: the first, his rival, and since which step.</summary>
    private struct Contest()
    {
        public cPlayer.InterceptOption first = new();
        public cPlayer.InterceptOption second = new();
        public int firstIndex;
        public float closestOther = 999;

        public readonly PathEnd EndAt(int index) => new()
        {
            set = true,
            player0 = first.player,
            player1 = second.intercepted ? second.player : null,
            index0 = firstIndex,
            index1 = index,
            oppositionDelay = second.timeBeforeIntercept,
            closestOther = closestOther,
        };

        /// <summary>Whoever reached the ball before it left the pitch has it; else it is out.</summary>
        public readonly PathEnd EndAtBoundary(int index, cCollisionInfo crossing) => first.intercepted
            ? EndAt(index) with { player1 = second.player }
            : EndAt(index) with { player0 = null, player1 = null, index0 = index, collision = crossing };

        /// <summary>Whether a rival may still come while the first man waits for the ball to drop.</summary>
        public readonly bool IsOpenAt(int index, v3d point) => index <= LatestSettling && point.vz >= RollingHeight
            && !second.intercepted && index - firstIndex <= LongestContest;
    }

    /// <summary>Where a search could end; one that follows the whole path finds several places.</summary>
    private struct FoundEnds
    {
        private PathEnd earliest, nearestToTarget, contested;

        public readonly PathEnd Best => nearestToTarget.set ? nearestToTarget : contested.set ? contested : earliest;

        public void Keep(in PathEnd end)
        {
            if (!earliest.set)
                earliest = end;
        }

        /// <summary>True when it is of no use to follow the ball further: an opponent is at it, or it hardly moves.</summary>
        public bool KeepLast(in PathEnd end, TeamID kickers, cPlayer.cInterceptPointGenConfig config, v3d[] points)
        {
            Keep(end);
            if (end.player0!.team.homeAway != kickers || end.player1 != null)
            {
                contested = end;
                return true;
            }
            v3d point = points[end.index1];
            if (config.HasInterceptTarget && IsNearer(point, nearestToTarget, points, config.ballTarget!.interceptPoint))
                nearestToTarget = end;
            // A ball that creeps on would still get nearer to its target after twenty seconds, and nobody waits for that.
            float creeping = CreepingSpeed * config.timeStep;
            return nearestToTarget.set && v3d.distSquared(point, points[end.index1 - 1]) < creeping * creeping;
        }
    }

    /// <summary>
    /// The points of the answer are the ball's own buffer: they hold only until the next race.
    /// </summary>
    public cInterceptPointGenResult? Run()
    {
        p3d flight = config.projectile;
        bool wholePath = config.fullDepth || config.FromUserInput;
        points[0] = flight.kickPosition;
        bool kickedOffPitch = cPlayer.IsOffPitch(points[0]);
        int heightClass = meConst.GetControlHeight(points[0].vz);
        RefreshCaches(points[0].vz);

        TeamID barred = config.pruneUp;
        float t = timeStep + config.extraTime;
        for (int i = 1; i <= LastStep; i++, t += timeStep)
        {
            v3d point = points[i] = flight.position(t);
            ball.posListLength = i + 1;
            if (barred != TeamID.UNDEFINED && flight.velocity(t).vz <= 0)
                barred = TeamID.UNDEFINED;
            if (cPlayer.IsOffPitch(point) && !(i == 1 && kickedOffPitch)
                && finder.Crossing(points[i - 1], point, t - timeStep, timeStep) is { } crossing)
            {
                found.Keep(contest.EndAtBoundary(i, crossing));
                break;
            }

            if (meConst.GetControlHeight(point.vz) != heightClass)
            {
                heightClass = meConst.GetControlHeight(point.vz);
                RefreshCaches(point.vz);
            }
            bool isReached = point.vz < ReachHeight && barred != TeamID.BOTH && TestCandidates(point, i, t, barred);
            if (!contest.first.intercepted || !wholePath && isReached && contest.IsOpenAt(i, point))
                continue;

            if (!wholePath && contest.firstIndex < i)
                contest.second.Reset();
            if (found.KeepLast(contest.EndAt(i), finder.team.homeAway, config, points) || !wholePath)
                break;
            contest = new Contest { closestOther = contest.closestOther };
        }

        if (found.Best is { set: true } best)
            return Answer(best);
        return wholePath ? null : Answer(NearestToLastPoint());
    }

    private List<cPlayer> Candidates()
    {
        List<cPlayer> players = config.players;
        if (config.overrideIntercept)
        {
            players.Clear();
            for (int position = 1; position <= 11; position++)
                cPlayer.AddAt(players, finder.team, position);
            cPlayer.AddAt(players, finder.team.otherTeam, 1);
        }
        if (players.Count > 0)
            return players;
        for (int position = 1; position <= 11; position++)
        {
            cPlayer.AddAt(players, finder.team, position);
            cPlayer.AddAt(players, finder.team.otherTeam, position);
        }
        return players;
    }

    private void RefreshCaches(float ballHeight)
    {
        foreach (cPlayer player in players)
        {
            player.interceptCachedData.RefreshCache(
                player, finder.match.time, config.interval, ballHeight, finder, config.controlling);
        }
    }

    private bool TestCandidates(v3d point, int step, float t, TeamID barred)
    {
        tested.Add(step);
        ref cPlayer.InterceptOption first = ref contest.first, second = ref contest.second;
        bool assigned = false;
        foreach (cPlayer player in players)
        {
            if (player.team.homeAway == barred || point.vz > player.Reach(t, config.canHeader[player.team.index])
                || config.controlling && player == finder && point.vz >= TouchHeight)
                continue;
            float range = t * 1.1f * player.interceptCachedData.MaxSpeed;
            if (v3d.distSquaredXY(player.interceptCachedData.InvervalPosition, point) > range * range)
                continue;

            InterceptPointResult test = player.interceptPoint(finder, point, t, step * config.tolerance,
                config.controlling, config.interval);
            (bool isThere, float early) = (test.success, test.timeUntilIntercept);
            if (!isThere && StandsInTheWay(player, point, step, t))
                (isThere, early) = (true, 0);
            if (!isThere)
            {
                if (player.team == finder.team)
                    continue;
                if (!second.intercepted && early < second.timeBeforeIntercept)
                    second.Set(player, early);
                contest.closestOther = MathF.Min(contest.closestOther, early);
                continue;
            }
            if (!MayTakeBall(player, point, first.intercepted))
                continue;

            assigned = true;
            if (!first.assigned)
            {
                first.Set(player, early);
                contest.firstIndex = step;
            }
            else if (early < first.timeBeforeIntercept)
            {
                if (player.team != first.player!.team)
                    second.Copy(first);
                first.Set(player, early);
            }
            else if (player.team != first.player!.team && early < second.timeBeforeIntercept)
            {
                second.Set(player, early);
            }
        }
        return assigned;
    }

    /// <summary>An opponent whom the ball hits before he can react has it all the same; team-mates get out of its way.</summary>
    private readonly bool StandsInTheWay(cPlayer player, v3d point, int step, float t) =>
        t < player.interceptCachedData.ReactionTime + timeStep && player.team != finder.team
        && player.HitAt(points[0], points[step - 1], point, config.interval + t) >= 0;

    /// <summary>Keepers stay in their area, except a modern one who sweeps up behind a team-mate.</summary>
    private static bool MayTakeBall(cPlayer player, v3d point, bool somebodyIsThere)
    {
        if (player.teamPos != 1 || player.soccerEngine.inPenaltyArea(point, -player.team.goalDirection))
            return true;
        return somebodyIsThere && player.GetPlayerRole(false) == FormationData.PlayerRoles.MODERN_KEEPER
            && v3d.distXY(point, player.OwnGoal) < KeeperSweepDistance;
    }

    private static bool IsNearer(v3d point, in PathEnd best, v3d[] points, v3d target) =>
        !best.set || v3d.distSquared(point, target) < v3d.distSquared(points[best.index1], target);

    private cInterceptPointGenResult Answer(in PathEnd end)
    {
        v3d at = end.collision?.pPosVal ?? points[end.index1];
        v3d before = end.collision?.pPosVal ?? points[end.index1 - 1];
        var result = new cInterceptPointGenResult();
        result.Populate(end.player0, end.player1, end.index0, end.index1, tested, points, at, before,
            end.collision, -10000, end.oppositionDelay, end.closestOther);
        return result;
    }

    /// <summary>Nobody was in time within the whole search: the nearest man fetches the ball where it came to rest.</summary>
    private PathEnd NearestToLastPoint()
    {
        v3d rest = points[LastStep];
        cPlayer nearest = players[0];
        foreach (cPlayer player in players)
        {
            if (v3d.distSquaredXY(player.getPosition(0), rest) < v3d.distSquaredXY(nearest.getPosition(0), rest))
                nearest = player;
        }
        int index = LastStep;
        int arrival =
            (int)MathF.Ceiling(MathF.Min(nearest.getInterceptPointTime(v3d.flattenZ(rest), 0, true) / timeStep, LastStep));
        while (index > Math.Max(arrival, 1) && v3d.distSquared(points[index - 1], rest) < 0.1f)
            index--;
        return contest.EndAt(index) with { player0 = nearest, player1 = null, index0 = index };
    }
}
