namespace ME;

/// <summary>Free kicks: who takes them, the wall, and where everybody else goes.</summary>
public partial class cTeam
{
    private const float WallGap = 0.75f;

    /// <summary>Steps along the attackers' line, in x and y.</summary>
    private static readonly (float x, float y)[] lineSteps =
    [
        (0.1f, 3), (-0.15f, 2.5f), (0.1f, 2.5f), (0.35f, 3), (-0.25f, 2.5f),
        (0.2f, 3), (-0.15f, 2), (0.1f, 4), (-0.2f, 2.5f), (-0.25f, 2),
    ];

    public freeKickTypes getFreeKickType(v3d pos, cPlayer kickTaker, int kickDirection)
    {
        float x = pos.vx * kickDirection;
        if (x > 53)
            return freeKickTypes.LONG;
        if (x < 37 && MathF.Abs(pos.vy) < 25)
        {
            PlayerData skills = kickTaker.attributes;
            float range = 25 + 5 * (skills.longshots.value + skills.freekicks.value) / 2;
            return x > HalfLength - range ? freeKickTypes.DIRECT : freeKickTypes.INDIRECT;
        }

        return x > 25 ? freeKickTypes.WIDE : freeKickTypes.INDIRECT;
    }

    public int getKickTaker(v3d kickPos, out freeKickTypes fkType)
    {
        int keeper = getKeeperNum();
        int taker;
        if (kickPos.vx * goalDirection < 0)
        {
            taker = kickPos.vx * goalDirection < -10 ? keeper : NearestOutfield(kickPos);
        }
        else if (homeAway == match.managedTeam)
        {
            int position = (kickPos.vy * goalDirection < 0 ? inst.deadballtakerleft : inst.deadballtakerright).value + 1;
            taker = teamPos.TryGetValue(position, out cPlayer? chosen) ? chosen.playerNum : NearestOutfield(kickPos);
        }
        else
        {
            taker = BestOnPitch(player => player.attributes.freekicks.value);
        }

        if (!players.ContainsKey(taker))
            taker = NearestOutfield(kickPos);
        fkType = getFreeKickType(kickPos, playerCache[taker], goalDirection);
        if (fkType == freeKickTypes.WIDE)
            taker = getCornerTaker(kickPos);
        else if (v3d.distXY(kickPos, soccerEngine.places.goal[dirIndex]) < 35)
            taker = keeper;
        return players.ContainsKey(taker) ? taker : NearestOutfield(kickPos);
    }

    internal int NearestOutfield(v3d point) => getClosestPlayers(point, [getKeeperNum()], null, null, float.PositiveInfinity)[0];

    public v3d getFreeKickNearPost(int goalDirection, v3d vBallPos, float yOffset)
    {
        int end = Math.Max(goalDirection, 0);
        return vBallPos.vy > 0
            ? soccerEngine.places.backPost[end] + new v3d(0, yOffset, 0)
            : soccerEngine.places.frontPost[end] - new v3d(0, yOffset, 0);
    }

    /// <summary>From the ball to the middle of the wall, on the line to the near post that this side defends.</summary>
    public v3d getWallOffset(v3d vKickPos)
    {
        v3d toPost = getFreeKickNearPost(-goalDirection, vKickPos, 1) - vKickPos;
        return v3d.normalize(v3d.flattenZ(toPost)) * soccerEngine.matchSetup.dimensions.wall;
    }

    public v3d getFreeKickLineStart(v3d kickPos)
    {
        v3d start = kickPos + otherTeam.getWallOffset(kickPos);
        start.vy += kickPos.vy > 0 ? -10 : 10;
        if (MathF.Abs(start.vx) < 29)
            start.vx = 29 * goalDirection;
        return start;
    }

    public float buildWall(v3d kickPos, ref List<int>? wallPlayers, freeKickTypes fkType)
    {
        float penaltyArea = soccerEngine.matchSetup.dimensions.penaltyarea.x;
        float upfield = kickPos.vx * otherTeam.goalDirection;
        int size = fkType == freeKickTypes.DIRECT && upfield > 35 - penaltyArea && upfield < 65 - penaltyArea ? 4 : 2;

        v3d offset = getWallOffset(kickPos);
        bool turnBack = otherTeam.goalDirection < 0 ? kickPos.vy > 0 : kickPos.vy <= 0;
        v3d along = v3d.normalize(v3d.rotateXY(offset, turnBack ? -v3d.halfPi : v3d.halfPi));
        v3d firstSpot = kickPos + offset - along * 1.2f;

        List<cPlayer> members = WallCandidates();
        if (members.Count > size)
            members.RemoveRange(0, members.Count - size);

        // Saved states keep the list of the state before.
        wallPlayers = [];
        float longest = 0;
        for (int i = 0; i < members.Count; i++)
        {
            v3d spot = firstSpot + along * (WallGap * i);
            if (MathF.Abs(spot.vx) >= 45.5f)
                continue;
            cPlayer member = members[i];
            wallPlayers.Add(member.playerNum);
            member.syncToState();
            longest =
                MathF.Max(longest, member.moveToX(spot, 0, PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Jog)));
            member.standStill(5);
        }

        return longest;
    }

    /// <summary>Everybody free but the keeper and the most advanced player.</summary>
    private List<cPlayer> WallCandidates()
    {
        cPlayer? mostAdvanced = null;
        foreach ((_, cPlayer player) in teamPos)
            if (mostAdvanced == null || player.getPosition(0).vx * goalDirection > mostAdvanced.getPosition(0).vx * goalDirection)
                mostAdvanced = player;

        var candidates = new List<cPlayer>();
        foreach ((int position, cPlayer player) in teamPos)
            if (position != 1 && player != mostAdvanced && !player.isIndependent(0))
                candidates.Add(player);
        return candidates;
    }

    public void freezeWall(v3d kickPos, List<int> wallPlayers, bool jump, cPlayer kickTaker)
    {
        var members = new List<Player>();
        v3d ball = match.ball.getPosition(0);
        foreach (int number in wallPlayers)
        {
            if (!players.TryGetValue(number, out cPlayer? member))
                continue;
            member.newRun.slowToStop(9, 9);
            member.KeepRun();
            member.rot = cRot.moveTo(member.rot.angle(0), cRot.vectorToAngle(member.getPosition(0), ball),
                member.rot.angvel(0), 0, 0, cRot.maxSpeed, cRot.maxAcc);
            members.Add(member.Pointer);
        }

        MEEventHelpers.AddWallJumpMEEvent(kickTaker.Pointer, match.time, members);
    }

    /// <summary>Asked of the attacking side; places both.</summary>
    public float freekickFormations(freeKickTypes fkType, v3d kickPos, v3d formationPos, float kickerTime, int formationPosFlag)
    {
        if (fkType == freeKickTypes.WIDE)
            return wideFreeKickPositioning(kickPos, kickerTime, formationPosFlag);

        var options = new cFormation.cFormationOptions { speed = 3, destOffside = true };
        float longest = kickerTime;
        if (fkType == freeKickTypes.INDIRECT && kickPos.vx * goalDirection < 15)
        {
            options.freeKick = true;
        }
        else
        {
            options.pullScale = 1;
            formationPos = new v3d(38 * goalDirection, 0, 0);
            if (otherTeam.teamPos.TryGetValue(1, out cPlayer? keeper))
            {
                keeper.moveToX(new v3d(43.5f * goalDirection, kickPos.vy >= 0 ? -0.25f : 0.25f, 0), 0, 3);
                keeper.standStill(0.1f);
            }

            float centre = buildFreekickCentre(kickPos, kickerTime);
            float line = buildFreekickLine(kickPos, kickerTime);
            match.nextTeamInPlay = match.teamVal;
            match.nextPlayerOnBall = match.playerOnBall;
            otherTeam.markPlayers(kickerTime, true);
            longest = MathF.Max(longest, MathF.Max(centre, line));
        }

        longest = MathF.Max(longest, formationToBallPos(formationPos, homeAway, options));
        longest = MathF.Max(longest, otherTeam.formationToBallPos(formationPos, homeAway, new cFormation.cFormationOptions
        {
            speed = 3,
            playersToIgnore = otherTeam.PositionsOf(match.engineStateInfo?.Get<List<int>>("wallPlayers")),
        }));
        longest = MathF.Max(longest, otherTeam.fixEncroachment(kickPos, soccerEngine.matchSetup.dimensions.wall, kickerTime, ""));
        if (kickPos.vx * goalDirection > 0)
            longest = MathF.Max(longest, otherTeam.fixDeepDefenders(kickPos, kickerTime));
        return longest;
    }

    private List<int> PositionsOf(List<int>? numbers) =>
        [.. teamPos.Where(entry => Contains(numbers, entry.Value.playerNum)).Select(entry => entry.Key)];

    public float buildFreekickLine(v3d kickPos, float kickerTime)
    {
        int step = rand.Int(lineSteps.Length);
        v3d point = getFreeKickLineStart(kickPos);
        int side = kickPos.vy > 0 ? -1 : 1;
        bool kicking = match.engineStateVal == engineStates.FREE_KICK;
        float longest = 0.1f;
        for (int position = 11; position >= 6; position--)
        {
            if (!teamPos.TryGetValue(position, out cPlayer? player) || player.moved)
                continue;
            v3d target = point + rand.randXY(1.75f);
            if (kicking && rand.Float() > 0.25f)
                target += new v3d(15 * goalDirection, -8 * side, 0);
            player.syncToState();
            longest = MathF.Max(longest, player.headFor(target, kickerTime, kicking ? 10 : 3));
            point += new v3d(lineSteps[step].x * goalDirection, lineSteps[step].y * side, 0);
            step = (step + 1) % lineSteps.Length;
        }

        return longest;
    }

    public float buildFreekickCentre(v3d kickPos, float kickerTime)
    {
        match.freeKickSidekick = -1;
        float longest = 0.1f;
        for (int position = 2; position <= 10 && match.freeKickSidekick < 0; position++)
        {
            if (!teamPos.TryGetValue(position, out cPlayer? sidekick) || sidekick.moved)
                continue;
            v3d beside = new(kickPos.vx >= 0 ? -3.5f : 3.5f, kickPos.vy >= 0 ? -3 : 3, 0);
            longest = MathF.Max(longest, sidekick.headFor(kickPos + beside + rand.randXY(1.5f), kickerTime, 3));
            match.freeKickSidekick = sidekick.playerNum;
        }

        longest = MathF.Max(longest, HeadForCentre(this, 2, new v3d(0, -5, 0), 3.75f));
        longest = MathF.Max(longest, HeadForCentre(this, 3, new v3d(0, 5, 0), 3.75f));
        for (int position = 11; position >= 2; position--)
        {
            if (!otherTeam.teamPos.TryGetValue(position, out cPlayer? opponent) || opponent.moved)
                continue;
            longest = MathF.Max(longest, HeadForCentre(otherTeam, position, v3d.zero, 2.75f));
            break;
        }

        return longest;

        float HeadForCentre(cTeam side, int position, v3d point, float spread) =>
            side.teamPos.TryGetValue(position, out cPlayer? player) && !player.moved
                ? player.headFor(point + rand.randXY(spread), kickerTime, 3)
                : 0;
    }

    public float wideFreeKickPositioning(v3d crossPos, float kickerTime, int formationPosFlag)
    {
        SerializableDictionary<int, v3d> attackers =
            getCornerPreferredAttackingPositions(match.playerOnBall, formationPosFlag, crossPos, goalDirection);
        SerializableDictionary<int, v3d> defenders =
            otherTeam.getCornerPreferredDefendingPositions(formationPosFlag, attackers, crossPos, goalDirection);
        headForMulti(attackers, kickerTime);
        otherTeam.headForMulti(defenders, kickerTime);

        if (formationPosFlag is 0 or 1 && otherTeam.teamPos.TryGetValue(1, out cPlayer? keeper))
            keeper.headFor(new v3d(-44.5f * otherTeam.goalDirection, 0, 0), kickerTime,
                PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Jog));
        if (teamPos.TryGetValue(1, out cPlayer? ownKeeper))
            ownKeeper.standStill(0.1f);
        return kickerTime;
    }

    /// <summary>Sends this side's players the right distance away from the ball, and out of the areas at a penalty.</summary>
    public float fixEncroachment(v3d vBallPos, float minDist, float testTime, string type)
    {
        float longest = 0;
        Span<v3d> taken = stackalloc v3d[teamPos.Count];
        int count = 0;
        foreach ((int position, cPlayer player) in teamPos)
        {
            v3d end = player.newRun.endPosition();
            taken[count++] = end;
            if (position == 1 || player.isOnGround(0) || (player.moved && !player.runFromFormation))
                continue;

            v3d point = end;
            if (type == "pen")
                point = OutsidePenaltyAreas(point);
            if (tooCloseToDeadBall(minDist, vBallPos, point))
                point = AwayFromBall(vBallPos, point, minDist);
            if (point == end)
                continue;

            // They would all step back to the same edge.
            point = RoomAmongMates.Beside(taken[..(count - 1)], point, point + (point - vBallPos));
            taken[count - 1] = point;
            player.syncToState();
            longest = MathF.Max(longest,
                player.headFor(point, testTime, PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Jog)));
        }

        return longest;
    }

    /// <summary>Whatever sends them, none of this side's men walks through the room that the taker of a free kick has.</summary>
    public void KeepClearOfFreeKick(v3d ball, float stateSeconds)
    {
        float room = soccerEngine.matchSetup.dimensions.wall;
        foreach ((int position, cPlayer player) in teamPos)
        {
            if (position == 1 || player.isIndependent(0))
                continue;
            // Else he would go on beyond his place as fast as he comes there.
            player.newRun.slowToStop(Braking, 5);
            if (!ComesNear(player, ball, room, stateSeconds))
                continue;
            v3d next = RoomAroundBall.NextStop(ball, player.getPosition(0), player.newRun.endPosition(), room);
            player.syncToState();
            player.moveToX(next, 0, Jog);
            if (tooCloseToDeadBall(room, ball, player.getPosition(0)) || !ComesNear(player, ball, room, stateSeconds))
                continue;
            // Too fast to turn: he stops first.
            player.syncToState();
            player.newRun.slowToStop(Braking, 5);
        }
    }

    /// <summary>Also soon after the state, when it would be too late to brake.</summary>
    private bool ComesNear(cPlayer player, v3d ball, float distance, float stateSeconds)
    {
        const float BrakingSeconds = 1.5f, Step = 0.1f;
        for (float time = 0; time < stateSeconds + BrakingSeconds; time += Step)
        {
            if (tooCloseToDeadBall(distance, ball, player.getPosition(time)))
                return true;
        }
        return false;
    }

    private v3d OutsidePenaltyAreas(v3d point)
    {
        v2d area = soccerEngine.matchSetup.dimensions.penaltyarea;
        float depthLine = HalfLength - area.x;
        if (MathF.Abs(point.vx) > depthLine && MathF.Abs(point.vy) < area.y / 2)
            point.vx = MathF.Sign(point.vx) * (depthLine - 0.5f);
        return point;
    }

    private static v3d AwayFromBall(v3d ball, v3d point, float distance)
    {
        v3d offset = v3d.flattenZ(point - ball);
        if (v3d.lengthSquared(offset) < 0.0001f)
            offset = new v3d(ball.vx > 0 ? -1 : 1, 0, 0);
        offset = v3d.normalize(offset) * distance;
        if (MathF.Abs(ball.vx + offset.vx) > HalfLength)
            offset.vx = -offset.vx;
        if (MathF.Abs(ball.vy + offset.vy) > 32)
            offset.vy = -offset.vy;
        return v3d.flattenZ(ball) + offset;
    }

    public float fixDeepDefenders(v3d kickPos, float time)
    {
        v3d line = otherTeam.getFreeKickLineStart(kickPos);
        float longest = 0;
        foreach ((int position, cPlayer player) in teamPos)
        {
            if (position == 1 || (player.moved && !player.runFromFormation))
                continue;
            v3d there = player.getPosition(time);
            if ((line.vx - there.vx) * goalDirection <= 8)
                continue;
            player.syncToState();
            longest = MathF.Max(longest,
                player.moveTo(line + (there - line) * 0.25f, PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Jog)));
        }

        return longest;
    }

    public bool matchReadyForFreeKick(v3d kickPos, float waitStart) => true;
}
