namespace ME;

/// <summary>Who reaches the ball first, and where.</summary>
public partial class cPlayer
{
    private const int LastStep = 598;
    private const int LatestSettling = 400;
    private const int LongestContest = 40;
    private const float TouchHeight = meConst.MAX_HEIGHT_FOOT;
    private const float ReachHeight = meConst.MAX_HEIGHT_CHEST;
    private const float RollingHeight = 0.1f;
    private const float CreepingSpeed = 0.5f;
    private const float KeeperSweepDistance = 20;

    // Searches never run inside one another.
    [OutlivesMatch] private static readonly v3d[] pathPiece = new v3d[2];
    internal static readonly List<cPlayer> contenders = new(22);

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
        public InterceptOption first = new();
        public InterceptOption second = new();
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
        public bool KeepLast(in PathEnd end, TeamID kickers, cInterceptPointGenConfig config, v3d[] points)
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
    /// Walks a ball flight step by step and tests every candidate against each point. The points of the answer are the
    /// ball's own buffer: they hold only until the next search.
    /// </summary>
    public cInterceptPointGenResult? interceptPointGen(cInterceptPointGenConfig config)
    {
        cBall ball = match.ball;
        v3d[] points = ball.posList;
        p3d flight = config.projectile;
        float timeStep = config.timeStep;
        bool wholePath = config.fullDepth || config.FromUserInput;
        List<cPlayer> players = Candidates(config);
        var tested = new List<int>(64);
        points[0] = flight.kickPosition;
        bool kickedOffPitch = IsOffPitch(points[0]);
        int heightClass = meConst.GetControlHeight(points[0].vz);
        RefreshCaches(players, config, points[0].vz);

        var contest = new Contest();
        FoundEnds found = default;
        TeamID barred = config.pruneUp;
        float t = timeStep + config.extraTime;
        for (int i = 1; i <= LastStep; i++, t += timeStep)
        {
            v3d point = points[i] = flight.position(t);
            ball.posListLength = i + 1;
            if (barred != TeamID.UNDEFINED && flight.velocity(t).vz <= 0)
                barred = TeamID.UNDEFINED;
            if (IsOffPitch(point) && !(i == 1 && kickedOffPitch)
                && Crossing(points[i - 1], point, t - timeStep, timeStep) is { } crossing)
            {
                found.Keep(contest.EndAtBoundary(i, crossing));
                break;
            }

            if (meConst.GetControlHeight(point.vz) != heightClass)
            {
                heightClass = meConst.GetControlHeight(point.vz);
                RefreshCaches(players, config, point.vz);
            }
            bool isReached = point.vz < (config.controlling ? TouchHeight : ReachHeight) && barred != TeamID.BOTH
                && TestCandidates(players, config, point, i, t, barred, tested, ref contest);
            if (!contest.first.intercepted || !wholePath && isReached && contest.IsOpenAt(i, point))
                continue;

            if (!wholePath && contest.firstIndex < i)
                contest.second.Reset();
            if (found.KeepLast(contest.EndAt(i), team.homeAway, config, points) || !wholePath)
                break;
            contest = new Contest { closestOther = contest.closestOther };
        }

        if (found.Best is { set: true } best)
            return Answer(best, tested, points);
        return wholePath ? null : Answer(NearestToLastPoint(players, points, timeStep, contest), tested, points);
    }

    /// <summary>The same for this player alone. None when the flight ends without him.</summary>
    public cInterceptPointGenSingleResult? interceptPointGenSingle(p3d projectile, float timeStep,
        float tolerance, bool pruneUp, float interval, float extraTime)
    {
        cBall ball = match.ball;
        v3d[] points = ball.posList;
        var tested = new List<int>(64);
        points[0] = projectile.kickPosition;
        ball.posListLength = 1;
        interceptCachedData.RefreshCache(this, match.time, interval, points[0].vz, this, false);
        float reach = attributes.height + meConst.HEADER_JUMP_DISTANCE;
        bool outside = IsOffPitch(points[0]);

        for (int i = 1; i <= LastStep; i++)
        {
            float t = i * timeStep;
            v3d point = projectile.position(t);
            points[i] = point;
            ball.posListLength = i + 1;
            bool rising = pruneUp && projectile.velocity(t).vz > 0;

            if (!IsOffPitch(point))
                outside = false;
            else if (!outside)
                return new cInterceptPointGenSingleResult(false, points, tested);

            if (point.vz < reach && !rising)
            {
                tested.Add(i);
                if (interceptPoint(this, point, t + extraTime, i * tolerance, false, interval).success)
                    return new cInterceptPointGenSingleResult(true, points, tested);
            }
            pruneUp = rising;
        }
        cDebugMatch.breaky();
        return null;
    }

    /// <summary>Lets go of the last match's players.</summary>
    public static void PlayerInterceptCleanup() => contenders.Clear();

    /// <summary>This player and the whole other side. The list holds until the next search.</summary>
    internal List<cPlayer> AgainstOpposition(cPlayer player)
    {
        contenders.Clear();
        contenders.Add(player);
        foreach ((_, cPlayer opponent) in team.otherTeam.players)
            contenders.Add(opponent);
        return contenders;
    }

    private List<cPlayer> Candidates(cInterceptPointGenConfig config)
    {
        List<cPlayer> players = config.players;
        if (config.overrideIntercept)
        {
            players.Clear();
            for (int position = 1; position <= 11; position++)
                AddAt(players, team, position);
            AddAt(players, team.otherTeam, 1);
        }
        if (players.Count > 0)
            return players;
        for (int position = 1; position <= 11; position++)
        {
            AddAt(players, team, position);
            AddAt(players, team.otherTeam, position);
        }
        return players;
    }

    private static void AddAt(List<cPlayer> players, cTeam side, int position)
    {
        if (side.teamPos.TryGetValue(position, out cPlayer? player))
            players.Add(player);
    }

    private void RefreshCaches(List<cPlayer> players, cInterceptPointGenConfig config, float ballHeight)
    {
        foreach (cPlayer player in players)
            player.interceptCachedData.RefreshCache(player, match.time, config.interval, ballHeight, this, config.controlling);
    }

    private bool TestCandidates(List<cPlayer> players, cInterceptPointGenConfig config, v3d point,
        int step, float t, TeamID barred, List<int> tested, ref Contest contest)
    {
        tested.Add(step);
        ref InterceptOption first = ref contest.first, second = ref contest.second;
        bool assigned = false;
        foreach (cPlayer player in players)
        {
            if (player.team.homeAway == barred || point.vz > player.Reach(t, config.canHeader[player.team.index]))
                continue;
            float range = t * 1.1f * player.interceptCachedData.MaxSpeed;
            if (v3d.distSquaredXY(player.interceptCachedData.InvervalPosition, point) > range * range)
                continue;

            InterceptPointResult test = player.interceptPoint(this, point, t, step * config.tolerance,
                config.controlling, config.interval);
            float early = test.timeUntilIntercept;
            if (!test.success)
            {
                if (player.team == team)
                    continue;
                if (!second.intercepted && early < second.timeBeforeIntercept)
                    second.Set(player, early);
                contest.closestOther = MathF.Min(contest.closestOther, early);
                continue;
            }
            if (!player.MayTakeBallAt(point, first.intercepted))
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

    /// <summary>How high the player gets at the ball; a jump takes its time.</summary>
    private float Reach(float t, bool mayJump)
    {
        if (!mayJump)
            return attributes.height;
        int frame = Math.Clamp((int)((t + reactionTime) * 30), 0, meConst.HEADER_JUMP_LIST_LAST_INDEX);
        return attributes.height + meConst.JUMP_HEIGHT_LIST[frame];
    }

    /// <summary>Keepers stay in their area, except a modern one who sweeps up behind a team-mate.</summary>
    private bool MayTakeBallAt(v3d point, bool somebodyIsThere)
    {
        if (teamPos != 1 || soccerEngine.inPenaltyArea(point, -team.goalDirection))
            return true;
        return somebodyIsThere && GetPlayerRole(false) == FormationData.PlayerRoles.MODERN_KEEPER
            && v3d.distXY(point, new v3d(-45 * team.goalDirection, 0, 0)) < KeeperSweepDistance;
    }

    private cCollisionInfo? Crossing(v3d from, v3d to, float time, float timeStep)
    {
        pathPiece[0] = from;
        pathPiece[1] = to;
        return p3d.collidePoints(pathPiece, match.ball, 2, true, timeStep, time);
    }

    private static bool IsNearer(v3d point, in PathEnd best, v3d[] points, v3d target) =>
        !best.set || v3d.distSquared(point, target) < v3d.distSquared(points[best.index1], target);

    private static cInterceptPointGenResult Answer(in PathEnd end, List<int> tested, v3d[] points)
    {
        v3d at = end.collision?.pPosVal ?? points[end.index1];
        v3d before = end.collision?.pPosVal ?? points[end.index1 - 1];
        var result = new cInterceptPointGenResult();
        result.Populate(end.player0, end.player1, end.index0, end.index1, tested, points, at, before,
            end.collision, -10000, end.oppositionDelay, end.closestOther);
        return result;
    }

    /// <summary>Nobody was in time within the whole search: the nearest man fetches the ball where it came to rest.</summary>
    private static PathEnd NearestToLastPoint(List<cPlayer> players, v3d[] points, float timeStep, in Contest contest)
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

    private static bool IsOffPitch(v3d point) => MathF.Abs(point.vx) > 45 || MathF.Abs(point.vy) > 32;
}
